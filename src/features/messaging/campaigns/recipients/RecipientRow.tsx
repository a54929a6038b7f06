/*
 * Draws one customer in the list from which the recipients of a campaign are ticked. `recipientOf`
 * turns customer and channel into an id and a name, and `isReachable` then decides between two
 * layouts: a row that toggles this recipient in the shared selection, or a faded one that leads to
 * the reason and to the edit form. The ticks live in `selection`, not here, and `isAll` overrides
 * them on screen.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CheckMark } from '@/components/forms/CheckMark';
import { Icon } from '@/components/icons/Icon';
import { TickRow } from '@/components/lists/TickRow';
import { useIsChosen, type Selection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { InvalidMark } from '@/features/customers/public';
import type { CustomerRecord } from '@/features/customers/types';
import { Colors, Typography } from '@/theme';
import type { Channel, Recipient } from '../../logic/campaignForm';
import { isReachable, recipientOf } from '../../logic/recipients';

/**
 * The id makes the first, bigger line. An empty one shows as '---', so the row keeps two lines of
 * text.
 */
const Texts = ({ id, name }: Recipient) => (
  <View style={styles.texts}>
    <Text numberOfLines={1} style={Typography.bodyBig}>
      {id || '---'}
    </Text>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

interface RecipientRowProps {
  customer: CustomerRecord;
  channel: Channel;
  selection: Selection<Recipient>;
  /** Every customer is chosen, whoever is ticked. */
  isAll: boolean;
  explain: () => void;
  edit: (customer: CustomerRecord) => void;
}

/** A customer to tick by the contact that the campaign needs; one whom it would not reach can have that corrected. */
export const RecipientRow = memo(({ customer, channel, selection, isAll, explain, edit }: RecipientRowProps) => {
  const recipient = recipientOf(customer, channel);
  // Has to stay above the early return: React needs the same hooks in the same order at each
  // render, and a corrected contact can turn an unreachable row into a reachable one.
  const isTicked = useIsChosen(selection, recipient.id);
  if (isReachable(customer, channel)) {
    return (
      <TickRow isTicked={isAll || isTicked} disabled={isAll} handlePress={() => selection.toggle(recipient)}>
        <Texts {...recipient} />
      </TickRow>
    );
  }
  // The box is drawn unticked even while `isAll` holds, because this customer is left out of the
  // campaign all the same.
  return (
    <View style={styles.row}>
      <View style={[styles.person, styles.unreachable]}>
        <CheckMark isChecked={false} />
        <Texts {...recipient} />
      </View>
      <InvalidMark label={`Invalid information of ${recipient.name}`} handlePress={explain} />
      <Pressable
        role="button"
        aria-label={`Edit ${recipient.name}`}
        onPress={() => edit(customer)}
        style={({ pressed }) => [styles.edit, pressed && styles.unreachable]}
      >
        <Icon name="edit" size={16} color={Colors.primary} />
        <Text style={styles.editText}>Edit</Text>
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingRight: 8 },
  unreachable: { opacity: 0.45 },
  texts: { flex: 1 },
  name: { ...Typography.bodyMedium, color: Colors.textGrey },
  edit: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 14, paddingLeft: 6, paddingRight: 16 },
  editText: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
