/*
 * Draws a hint in a tinted panel that brings its own margins; the caller's styles stand last in
 * each array, so they win wherever both set the same property.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Colors, Typography } from '@/theme';
import { Text } from './Text';

interface HelperTextProps {
  /**
   * Left out, it becomes an empty string, and the panel is still drawn.
   */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A hint in a panel of its own. */
export const HelperText = ({ text = '', textStyle, containerStyle }: HelperTextProps) => (
  <View style={[styles.panel, containerStyle]}>
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { backgroundColor: Colors.greenLighter, borderRadius: 5, paddingVertical: 8, paddingHorizontal: 12, marginHorizontal: 16, marginBottom: 16 },
  text: { ...Typography.bodyMediumMedium, color: Colors.primary },
});
