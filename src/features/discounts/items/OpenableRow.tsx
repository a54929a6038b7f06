import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';

interface OpenableRowProps {
  isOpen: boolean;
  handlePress: () => void;
  children: ReactNode;
}

/** A product whose variations are ticked one by one: a press shows or hides them. */
export const OpenableRow = ({ isOpen, handlePress, children }: OpenableRowProps) => (
  <Pressable role="button" aria-expanded={isOpen} onPress={handlePress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.greyDark} />
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: Colors.greyLight },
});
