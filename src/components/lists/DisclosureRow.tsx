import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface DisclosureRowProps {
  title: string;
  isOpen: boolean;
  handlePress: () => void;
}

/** Opens and closes what follows it: `<DisclosureRow title="More Details" isOpen={isOpen} handlePress={() => setOpen(!isOpen)} />`. */
export const DisclosureRow = ({ title, isOpen, handlePress }: DisclosureRowProps) => (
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
