/*
 * Draws a field's error text and ties its view to the search for the first wrong field, through
 * the ref that the hook returns.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { useWrongFieldMessage } from './firstWrongField';

interface FieldMessageProps {
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
}

/** What is wrong with a field, under it. */
export function FieldMessage({ text, containerStyle, style }: FieldMessageProps) {
  // Has to run before the early return: React needs the same hooks at each render, also when the
  // text comes or goes. An empty text counts as no error.
  const message = useWrongFieldMessage(Boolean(text));
  if (!text) return null;
  return (
    <View ref={message} style={[styles.row, containerStyle]} aria-live="polite">
      <Text style={[styles.text, style]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 8 },
  text: { ...Typography.bodySmall, color: Colors.red },
});
