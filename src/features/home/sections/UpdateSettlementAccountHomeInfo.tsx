import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface UpdateSettlementAccountHomeInfoProps {
  title: string;
  subtitle: string;
  onPress: () => void;
}

/** Says what keeps the shop's money from its bank account, and leads to what mends it. */
export function UpdateSettlementAccountHomeInfo({ title, subtitle, onPress }: UpdateSettlementAccountHomeInfoProps) {
  const press = usePressOnce(onPress);
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.notice, pressed && styles.pressed]}>
      <Icon name="alert-circle" size={20} color={Colors.yellow} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <Icon name="chevron-right" size={16} color={Colors.textGrey} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.lightOrange },
  pressed: { opacity: 0.7 },
  texts: { flex: 1 },
  title: Typography.bodyMediumMedium,
  subtitle: { ...Typography.bodyMedium, lineHeight: 19 },
});
