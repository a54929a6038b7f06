/*
 * Stands above the customers in the picker, with a row that ticks them all and a notice of how
 * many the channel can't reach. Whether all are chosen is held by the caller; this component shows
 * it and passes the presses on. The count comes from a request of its own.
 */
import { StyleSheet } from 'react-native';
import { TickRow } from '@/components/lists/TickRow';
import { Text } from '@/components/text/Text';
import { useCustomers } from '@/features/customers/public';
import { Colors, Typography } from '@/theme';
import { amountOf } from '@/utils/money';
import type { Channel } from '../../logic/campaignForm';
import { channels } from '../../logic/recipients';
import { Notice } from '../Notice';

interface ChooseAllProps {
  channel: Channel;
  isAll: boolean;
  toggleAll: () => void;
  /** A search shows some of the customers, which are not to be taken for all. */
  isSearching: boolean;
  showExcluded: () => void;
}

/** Chooses all customers, and says how many of them the campaign won't reach. */
export function ChooseAll({ channel, isAll, toggleAll, isSearching, showExcluded }: ChooseAllProps) {
  // Asks for a single customer, because just the count beside the customers is read here.
  const { answers } = useCustomers({ withCampaignParams: 1, limit: 1 });
  const { invalidCount } = channels[channel];
  // The optional steps cover the time before the answer has come. With all chosen and a count of 3
  // the notice appears, and it stays during a search, although the row to tick is hidden then.
  const count = amountOf(answers[0]?.campaignParams?.[invalidCount]);
  return (
    <>
      {isAll && count > 0 ? (
        <Notice style={styles.notice}>
          {count} customer(s) are not selected due to invalid {channel === 'email' ? 'email address' : 'phone numbers'}.{' '}
          <Text role="link" onPress={showExcluded} style={styles.link}>
            Click to see affected customers
          </Text>
        </Notice>
      ) : null}
      {isSearching ? null : (
        <TickRow isTicked={isAll} handlePress={toggleAll}>
          <Text style={Typography.bodyBigMedium}>Select all customers</Text>
        </TickRow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: 16, marginVertical: 8 },
  link: { ...Typography.bodyMediumSemiBold, color: Colors.primary, textDecorationLine: 'underline' },
});
