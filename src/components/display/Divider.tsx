/*
 * Draws a grey line whose style is picked by its orientation, so the keys of the styles must match
 * the orientation's values.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme';

export interface DividerProps {
  style?: StyleProp<ViewStyle>;
  orientation?: 'horizontal' | 'vertical';
}

/** The thinnest line that the screen draws. */
export const Divider = ({ style, orientation = 'horizontal' }: DividerProps) => <View style={[styles[orientation], style]} />;

/**
 * The vertical line has no height of its own: it stretches to that of the row around it.
 */
const styles = StyleSheet.create({
  horizontal: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.grey },
  vertical: { width: StyleSheet.hairlineWidth, alignSelf: 'stretch', backgroundColor: Colors.grey },
});
