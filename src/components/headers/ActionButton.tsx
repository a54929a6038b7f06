import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';

interface ActionButtonProps {
  handlePress?: () => unknown;
  disabled?: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Without any, the box only keeps its place: nobody is led to it, and a tap there does nothing. */
  children?: ReactNode;
}

/** The area round a glyph or a short text of a bar that takes its taps: larger than what is seen, without moving it. */
export function ActionButton({ handlePress, disabled = false, label, style, children }: ActionButtonProps) {
  const press = usePressOnce(handlePress);
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      aria-hidden={!children}
      tabIndex={children ? 0 : -1}
      disabled={disabled || !children}
      onPress={press}
      style={({ pressed }) => [styles.area, pressed && styles.pressed, disabled && styles.disabled, style]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', padding: 10, margin: -10 },
  pressed: { opacity: 0.5 },
  disabled: { opacity: 0.4 },
});
