/*
 * Shortens a text by its length and marks the cut with three dots, which come on top of the limit.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from './Text';

interface LimitTextComponentProps {
  text?: string | null;
  /**
   * With 5, "abcdefg" becomes "abcde...", while "abcde" stays whole.
   */
  limit: number;
  textStyle?: StyleProp<TextStyle>;
}

/** A text cut to its first `limit` characters. */
export const LimitTextComponent = ({ text, limit, textStyle }: LimitTextComponentProps) => (
  <Text style={textStyle}>{text && text.length > limit ? `${text.slice(0, limit)}...` : text}</Text>
);
