import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { readGroup } from '../logic/readCustomer';
import type { CustomerGroup } from '../types';

export const GroupRow = ({ group }: { group: CustomerGroup }) => (
  <PressableRow leadsOn handlePress={() => navigateToRoute('CUSTOMER_GROUP_DETAILS', { id: group.id })}>
    <Icon name="users" size={22} color={Colors.primary} />
    <Text numberOfLines={1} style={styles.name}>
      {readGroup(group).name}
    </Text>
  </PressableRow>
);

const styles = StyleSheet.create({ name: { ...Typography.bodyBig, flex: 1 } });
