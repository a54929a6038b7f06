import { StyleSheet, View } from 'react-native';
import { useChosen, type Selection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import type { CustomerRecord } from '../../types';

interface MemberCountProps {
  members: Selection<CustomerRecord>;
  /** The selection that was refused because nobody was in it. */
  refused?: readonly CustomerRecord[];
}

/** How many customers are ticked, and that one is needed, until the next tick. */
export function MemberCount({ members, refused }: MemberCountProps) {
  const chosen = useChosen(members);
  return (
    <View style={styles.box}>
      <View style={Layout.rowSpacedNoFlex}>
        <Text style={Typography.bodyMediumMedium}>Select group members</Text>
        <Text style={styles.number}>Selected: {chosen.length}</Text>
      </View>
      {chosen === refused ? (
        <Text role="alert" numberOfLines={1} style={styles.missing}>
          Please select a customer to add to this group
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 4, paddingHorizontal: 16, paddingBottom: 8 },
  number: { ...Typography.bodyMedium, color: Colors.textGrey },
  missing: { ...Typography.bodyMedium, color: Colors.red },
});
