/*
 * A pressable heading with a plus while closed and a minus while open. It keeps no state: the
 * parent passes `isOpen`, changes it in `handlePress` and renders the part below, while
 * `aria-expanded` tells a screen reader the same as the icon.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface ToggleRowProps {
  title: string;
  isOpen: boolean;
  handlePress: () => void;
}

/** Opens and closes the part of the form that follows it. */
export const ToggleRow = ({ title, isOpen, handlePress }: ToggleRowProps) => (
  <Pressable role="button" aria-expanded={isOpen} onPress={handlePress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Icon name={isOpen ? 'minus' : 'plus'} size={20} color={Colors.primary} />
    <Text style={styles.title}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  pressed: { opacity: 0.6 },
  title: { ...Typography.bodyBigMedium, color: Colors.primary },
});
