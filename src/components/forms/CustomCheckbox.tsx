import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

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
    <View style={[styles.box, isChecked && styles.checked]}>
      {isChecked ? <Icon name="check" size={18} color={Colors.white} /> : null}
    </View>
    {label ? <Text style={styles.label} numberOfLines={6}>{label}</Text> : null}
  </Pressable>
);

const UNCHECKED_BORDER = '#ccc';
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minWidth: 44, minHeight: 44 },
  box: {
    width: 20, height: 20, alignItems: 'center', justifyContent: 'center',
    borderWidth: 1, borderRadius: 4, borderColor: UNCHECKED_BORDER, backgroundColor: Colors.white,
  },
  checked: { borderColor: Colors.primary, backgroundColor: Colors.primary },
  label: { ...Typography.bodySmall, flexShrink: 1, marginLeft: 8, fontSize: 12, lineHeight: 17, color: Colors.textDeepGrey },
});
