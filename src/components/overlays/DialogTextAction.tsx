/*
 * Shows a text that acts as a button and passes a press on to its owner.
 */
import { Pressable, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface DialogTextActionProps {
  text?: string;
  /**
   * Called without the press event, and may be missing.
   */
  handlePress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
}

/** The quiet way out of a dialog, such as "Cancel". */
export const DialogTextAction = ({ text, handlePress, containerStyle, style }: DialogTextActionProps) => (
  <Pressable role="button" onPress={() => handlePress?.()} style={({ pressed }) => [styles.touch, pressed && styles.pressed, containerStyle]}>
    <Text style={[styles.text, style]}>{text}</Text>
  </Pressable>
);

/**
 * The minimums stand after the spread, so they hold whatever touchArea returns: a short word can
 * still be pressed on 44 by 44 points. A containerStyle from the caller comes later and can change
 * them.
 */
const styles = StyleSheet.create({
  touch: { ...touchArea(44, Typography.bodyBig.lineHeight), minWidth: 44, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center' },
});
