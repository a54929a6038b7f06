/*
 * Draws a pressable cross and reports the press to its owner, hiding nothing itself.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';

interface CloseButtonProps {
  /**
   * Called without the press event; when it is missing, a press does nothing.
   */
  handlePress?: () => void;
  disabled?: boolean;
  /**
   * Sets the icon and is also what touchArea works from, so the two change together.
   */
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The cross that closes a sheet or a dialog, whose touch area takes no room of its own. */
export const CloseButton = ({ handlePress, disabled = false, size = 24, color = Colors.grey, style }: CloseButtonProps) => (
  <Pressable
    role="button"
    aria-label="Close"
    aria-disabled={disabled}
    disabled={disabled}
    onPress={() => handlePress?.()}
    style={({ pressed }) => [touchArea(size), styles.room, (pressed || disabled) && styles.pressed, style]}
  >
    <Icon name="close" size={size} color={color} />
  </Pressable>
);

/**
 * The dimmed look serves both a press and the disabled state.
 */
const styles = StyleSheet.create({ room: { alignItems: 'center' }, pressed: { opacity: 0.75 } });
