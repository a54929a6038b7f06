import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors, Typography } from '@/theme';
import { Text } from './Text';

/** Says what a part of a page means: `<Note>You can only select a maximum of 10 products.</Note>`. */
export const Note = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <View style={styles.sign}>
      <Icon name="info" size={18} color={Colors.primary} />
    </View>
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  // Beside the first line, however many there are.
  sign: { height: Typography.bodyMedium.lineHeight, justifyContent: 'center' },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
});
