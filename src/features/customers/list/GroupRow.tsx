import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import type { CustomerGroup } from '../types';

export const GroupRow = ({ group: { id, name } }: { group: CustomerGroup }) => (
  <Pressable role="button" onPress={() => navigateToRoute('CUSTOMER_GROUP_DETAILS', { id })} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Icon name="users" size={22} color={Colors.primary} />
    <Text numberOfLines={1} style={styles.name}>{name}</Text>
    <Icon name="chevron-right" size={20} color={Colors.arrowGrey} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingHorizontal: 16 },
  name: { ...Typography.bodyBig, flex: 1 },
  pressed: { opacity: 0.5 },
});
