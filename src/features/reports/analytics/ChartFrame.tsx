import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme';

/** The card around a chart or a list, over the whole width of the page. */
export const ChartFrame = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => <View style={[styles.card, style]}>{children}</View>;

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderWidth: 1, borderRadius: 8, borderColor: Colors.borderGrey, backgroundColor: Colors.white, overflow: 'hidden' },
});
