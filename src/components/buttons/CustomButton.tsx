/*
 * Draws a button with an optional icon before its text and a spinner after it. The variant picks
 * the colors, the press goes through `usePressOnce`, and the caller's styles come last in each
 * list, so they win over the built-in ones.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Fonts } from '@/theme';
import { usePressOnce } from './usePressOnce';

interface CustomButtonProps {
  text?: string;
  onPress?: () => unknown;
  /**
   * Blocks the press and fades the row to half; `loading` does neither.
   */
  disabled?: boolean;
  /** "primary" is filled; anything else is a pale button. */
  variant?: string;
  ButtonIcon?: ReactNode;
  /** Shows a spinner; the button still answers. */
  loading?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * A color given here changes the text alone: the spinner keeps that of the variant.
   */
  textStyle?: StyleProp<TextStyle>;
  /**
   * For the pressable around the row, while `buttonStyle` is for the row itself. An opacity set
   * here also overrides the fading on press.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A compact button in two looks. */
export function CustomButton({
  text = '',
  onPress,
  disabled = false,
  variant,
  ButtonIcon,
  loading = false,
  buttonStyle,
  textStyle,
  containerStyle,
}: CustomButtonProps) {
  const press = usePressOnce(onPress);
  const isPrimary = variant === 'primary';
  const color = isPrimary ? Colors.white : Colors.primary;
  // A text of blanks alone gives no label, since the trimmed text is empty and turns into
  // undefined.
  return (
    <Pressable
      role="button"
      aria-label={text.trim() || undefined}
      aria-disabled={disabled}
      aria-busy={loading}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [pressed && styles.pressed, containerStyle]}
    >
      <View style={[styles.row, isPrimary && styles.primary, disabled && styles.disabled, buttonStyle]}>
        {ButtonIcon ? <View style={styles.icon}>{ButtonIcon}</View> : null}
        <Text style={[styles.text, { color }, textStyle]}>{text}</Text>
        {loading ? <ActivityIndicator size="small" color={color} style={styles.spinner} /> : null}
      </View>
    </Pressable>
  );
}

/**
 * The icon's right margin of -6 and the text's 12 leave a gap of 6 between them.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.32 },
  row: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: 'rgba(113, 135, 156, 0.1)' },
  primary: { backgroundColor: Colors.primary },
  disabled: { opacity: 0.5 },
  // As far from the edge as the text, and close to it.
  icon: { marginLeft: 12, marginRight: -6 },
  text: { fontFamily: Fonts.CalibreMedium, fontSize: 15, lineHeight: 20, textAlign: 'center', marginHorizontal: 12, flexShrink: 1 },
  spinner: { marginRight: 12 },
});
