import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { CheckMark } from './CheckMark';

interface CustomCheckboxProps {
  label?: string;
  isChecked: boolean;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
  /** For a box whose text stands elsewhere. */
  'aria-label'?: string;
}

/** A check box with its label, driven by its caller. */
export const CustomCheckbox = ({ label, isChecked, onToggle, style, 'aria-label': name = label }: CustomCheckboxProps) => (
  <Pressable role="checkbox" aria-label={name} aria-checked={isChecked} onPress={() => onToggle()} style={[styles.row, style]}>
    <CheckMark isChecked={isChecked} />
    {label ? <Text style={styles.label} numberOfLines={6}>{label}</Text> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minWidth: 44, minHeight: 44 },
  label: { ...Typography.bodySmall, flexShrink: 1, marginLeft: 8, fontSize: 12, lineHeight: 17, color: Colors.textDeepGrey },
});
