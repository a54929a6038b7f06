import { Pressable, StyleSheet } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Colors, Typography } from '@/theme';
import { Text } from './Text';

interface ChevronLinkProps {
  text: string;
  handlePress: () => unknown;
}

/** A short text beside others that leads to another screen: `<ChevronLink text="10% off" handlePress={openDiscount} />`. */
export function ChevronLink({ text, handlePress }: ChevronLinkProps) {
  const press = usePressOnce(handlePress);
  return (
    <Pressable role="link" onPress={press} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <Icon name="chevron-right" size={16} color={Colors.primary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // The chevron's point, not its empty box, ends in line with what stands above.
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, ...touchArea(44, Typography.bodyMedium.lineHeight), marginRight: -5 },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMediumMedium, color: Colors.primary, flexShrink: 1 },
});
