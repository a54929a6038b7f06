/*
 * Wraps its children in a touch area that dims when pressed or disabled.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface LauncherProps {
  /**
   * Spoken in place of the content, which may be no more than an icon.
   */
  label: string;
  /**
   * Called without the press event, so a handler with optional parameters doesn't receive it by
   * mistake.
   */
  handlePress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What starts the picking of a photo, within a picture's frame. */
export const Launcher = ({ label, handlePress, disabled = false, style, children }: LauncherProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={() => handlePress()}
    style={({ pressed }) => [styles.touch, style, pressed && styles.pressed, disabled && styles.disabled]}
  >
    {children}
  </Pressable>
);

/**
 * Both states set the opacity; `disabled` comes later in the style list and wins.
 */
const styles = StyleSheet.create({
  touch: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
});
