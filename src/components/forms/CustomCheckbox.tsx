/*
 * Draws a tappable row with the square and an optional label, and leaves the state to its caller:
 * a tap calls `onToggle`, and the square changes once a new `isChecked` comes back.
 */
import { Pressable, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { CheckMark } from './CheckMark';

interface CustomCheckboxProps {
  /**
   * Also the name that screen readers get, unless `aria-label` gives another.
   */
  label?: string;
  isChecked: boolean;
  /**
   * Gets neither the press event nor the new value; the caller works out the latter.
   */
  onToggle: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** For a box whose text stands elsewhere. */
  'aria-label'?: string;
}

/** A check box with its label, driven by its caller. */
export const CustomCheckbox = ({ label, isChecked, onToggle, disabled = false, style, labelStyle, 'aria-label': name = label }: CustomCheckboxProps) => (
  <Pressable
    role="checkbox"
    aria-label={name}
    aria-checked={isChecked}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={() => onToggle()}
    style={[styles.row, disabled && styles.disabled, style]}
  >
    <CheckMark isChecked={isChecked} />
    {label ? (
      <Text style={[styles.label, labelStyle]} numberOfLines={6}>
        {label}
      </Text>
    ) : null}
  </Pressable>
);

/**
 * The square measures 20, so the minimum of 44 gives a finger enough room even without a label.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minWidth: 44, minHeight: 44 },
  disabled: { opacity: 0.5 },
  label: { ...Typography.bodySmall, flexShrink: 1, marginLeft: 8, fontSize: 12, lineHeight: 17, color: Colors.textDeepGrey },
});
