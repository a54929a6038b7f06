/*
 * Lays buttons out in a row on a white bar and keeps them clear of the screen's edges by adding
 * the safe-area insets as padding. `containerStyle` styles the outer bar, `mainContainerStyle` the
 * row inside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, Shadows } from '@/theme';
import { isFlat } from './isFlat';

interface BottomActionsProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
  /**
   * False drops the bottom inset alone; the left and right ones stay.
   */
  hasBottomInset?: boolean;
}

/** The bar at the bottom of a screen or sheet that holds its buttons. */
export function BottomActions({ children, containerStyle, mainContainerStyle, hasBottomInset = true }: BottomActionsProps) {
  const { left, right, bottom } = useSafeAreaInsets();
  // Comes before `containerStyle` in the style list, so a `paddingBottom` given there replaces the
  // inset instead of adding to it.
  const insets = { paddingLeft: left, paddingRight: right, paddingBottom: hasBottomInset ? bottom : 0 };
  return (
    <View style={[styles.bar, insets, isFlat(containerStyle) && styles.flat, containerStyle]}>
      <View style={[styles.row, mainContainerStyle]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', backgroundColor: Colors.white, boxShadow: Shadows.bar },
  flat: { boxShadow: 'none' },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', padding: 16, backgroundColor: Colors.white },
});
