/*
 * Draws a feature's name beside a check mark, with a pill after it when the name is on a fixed
 * list. The name is lowercased before the lookup, so 'FEATURED BRANDS' finds 'featured brands';
 * entries of that list must therefore be written in lower case.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { makeLowerCase } from '@/utils/text';

/** Told of by themes that don't have them yet. */
const toCome = ['size guide/chart', 'countdown to product and collection launch and sales', 'gift box at checkout', 'featured brands'];

/** One thing that a theme can do. */
export const ThemeDetailsRow = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View style={styles.sign}>
      <Icon name="check-circle" size={15} color={Colors.primary} />
    </View>
    <Text style={styles.text}>{text}</Text>
    {toCome.includes(makeLowerCase(text)) ? (
      <View style={styles.pill}>
        <Text style={styles.pillText}>Coming soon</Text>
      </View>
    ) : null}
  </View>
);

/**
 * The icon's box is as high as one line of text, which keeps the icon beside the first line when a
 * long name wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  sign: { height: Typography.bodyMedium.lineHeight, justifyContent: 'center' },
  text: { ...Typography.bodyMedium, fontSize: 14, color: Colors.textGreyfaint, flexShrink: 1 },
  pill: { paddingHorizontal: 8, borderWidth: 1, borderRadius: 20, borderColor: Colors.yellow },
  pillText: { ...Typography.bodySmall, fontSize: 12, color: Colors.yellow },
});
