import { Pressable, StyleSheet } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/theme';

/** Stands beside a contact that the back end could not reach; a tap says what is wrong with it. */
export const InvalidMark = ({ label = 'Invalid information', handlePress }: { label?: string; handlePress: () => void }) => (
  <Pressable role="button" aria-label={label} onPress={handlePress} style={({ pressed }) => [styles.mark, pressed && styles.pressed]}>
    <Icon name="alert-circle" size={SIZE} color={Colors.redDark} />
  </Pressable>
);

const SIZE = 18;
const styles = StyleSheet.create({ mark: touchArea(SIZE), pressed: { opacity: 0.6 } });
