/*
 * Draws a centred line of text and logo, with no props or state, for the foot of a terminal page.
 */
import { StyleSheet, View } from 'react-native';
import { Logo } from '@/assets/pictures/Logo';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** Who runs the terminal. */
export const PoweredBy = () => (
  <View style={styles.row}>
    <Text style={styles.text}> Powered by </Text>
    <Logo width={68} height={22} />
  </View>
);

/**
 * The row brings its own 16 above and below, so a page need not add any.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, paddingVertical: 16 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey },
});
