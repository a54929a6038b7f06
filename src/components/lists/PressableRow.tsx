import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';

interface PressableRowProps {
  handlePress: () => unknown;
  /** With a chevron at its end: the press opens another screen. */
  leadsOn?: boolean;
  disabled?: boolean;
  /** What a screen reader calls it; needed where it holds no text. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** From left to right. */
  children: ReactNode;
}

/** A row that takes a press anywhere: `<PressableRow leadsOn handlePress={open}><Text>{tax.name}</Text></PressableRow>`. */
export function PressableRow({ handlePress, leadsOn = false, disabled = false, label, style, children }: PressableRowProps) {
  const press = usePressOnce(handlePress);
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, disabled && styles.disabled, style]}
    >
      {children}
      {leadsOn ? <Icon name="chevron-right" size={20} color={Colors.arrowGrey} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  pressed: { backgroundColor: Colors.greyLight },
  disabled: { opacity: 0.5 },
});
