/*
 * Shows in a sheet which customers a campaign won't reach, and how many they are.
 * InvalidCustomerListModal is the bare sheet, which its caller opens by the ref and fills.
 * ExcludedOfAll and ExcludedOfGroups fetch the customers from different queries and bring rows and
 * summary into the one shape that Excluded draws, so the heading and the rows look the same for
 * both.
 */
import { useCallback, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { Text } from '@/components/text/Text';
import { useCustomers, useInvalidCustomerContacts } from '@/features/customers/public';
import type { CustomerRecord, CustomersPage, InvalidContactsSummary } from '@/features/customers/types';
import type { ListState, Page } from '@/services/usePagedQuery';
import { Colors, Typography } from '@/theme';
import { amountOf } from '@/utils/money';
import type { Channel } from '../../logic/campaignForm';
import { channels } from '../../logic/recipients';

/** Shows whom a campaign won't reach: one of the lists below, and what can be done then. */
export function InvalidCustomerListModal({ ref, children }: { ref: Ref<SheetRef>; children: ReactNode }) {
  // Read from the window by a hook, so the sheet follows when the device is turned. A window 840
  // high gives a sheet of 700.
  const { height } = useWindowDimensions();
  return (
    <Sheet
      ref={ref}
      label="Excluded Selections"
      height={height / 1.2}
      withHandle={false}
      header={(close) => <SheetHeader handleClose={close} style={styles.close} />}
    >
      {children}
    </Sheet>
  );
}

/**
 * Stands in for the page when an answer brings none, so that the list has an empty page to read.
 */
const nobody: Page<CustomerRecord> = { data: [], current_page: 1 };

/** Those among all customers. */
export function ExcludedOfAll({ channel }: { channel: Channel }) {
  const { invalid } = channels[channel];
  // The customers out of reach lie in a page of their own inside campaignParams. The function
  // takes that page out of the answer, so the list shows them and not the customers that the
  // answer holds otherwise.
  const list = useCustomers({ withCampaignParams: 1, limit: 10 }, true, ({ campaignParams }: CustomersPage) => campaignParams?.[invalid] ?? nobody);
  // Stays undefined until the first answer has come. An answer without campaignParams gives an
  // empty object instead, which counts as arrived.
  return <Excluded channel={channel} list={list} summary={list.answers[0] && (list.answers[0].campaignParams ?? {})} />;
}

/** Those in some groups. */
export function ExcludedOfGroups({ channel, groups }: { channel: Channel; groups: readonly number[] }) {
  // The answer itself serves as the summary here. The groups are sent as a JSON text, so the ids 3
  // and 5 become "[3,5]".
  const list = useInvalidCustomerContacts({ customerGroups: JSON.stringify(groups) }, channel);
  return <Excluded channel={channel} list={list} summary={list.answers[0]} />;
}

interface ExcludedProps {
  channel: Channel;
  list: ListState<CustomerRecord>;
  /** Missing until it has come. */
  summary: Partial<InvalidContactsSummary> | undefined;
}

function Excluded({ channel, list, summary }: ExcludedProps) {
  // Finds the row that gets the lower corners. With 3 rows it is 2; with a single row it is 0, so
  // that row is rounded above and below; with none it is -1, which matches no row.
  const last = list.rows.length - 1;
  // Made anew when last changes: once more rows have come, the row that was last has to lose its
  // round corners. A customer without a name is called by the parts there are, so a first name
  // alone stands without a trailing blank, and without any part it is 'Unnamed Customer'.
  const renderCustomer = useCallback(
    ({ name, first_name, last_name }: CustomerRecord, index: number) => (
      <View style={[styles.row, index === 0 && styles.first, index === last && styles.last]}>
        <Text>{name || [first_name, last_name].filter(Boolean).join(' ') || 'Unnamed Customer'}</Text>
      </View>
    ),
    [last],
  );
  // With 4 customers out of reach the heading reads "Excluded Selections (4)"; until the summary
  // has come it stands without a number. An empty list adds nothing below the heading and its
  // text.
  return (
    <PagedList
      name="customers"
      list={list}
      renderRow={renderCustomer}
      header={
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            Excluded Selections{summary ? ` (${amountOf(summary[channels[channel].invalidCount])})` : ''}
          </Text>
          <Text style={styles.text}>
            The customers listed below are not selected due to incorrect {channels[channel].many} required to send the campaign message. Update customer details
            with the correct information to be able to send campaign email.
          </Text>
        </View>
      }
      empty={<View />}
      footer={<View style={styles.end} />}
    />
  );
}

const styles = StyleSheet.create({
  close: { paddingTop: 20, paddingBottom: 0 },
  head: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  title: { ...Typography.header1, textAlign: 'center' },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'center' },
  row: { marginHorizontal: 16, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: Colors.whitishGrey },
  first: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  end: { height: 40 },
});
