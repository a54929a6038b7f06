import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyTransactions } from '@/assets/pictures/EmptyTransactions';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { useSheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { useParams } from '@/navigation/core/useParams';
import { Colors, Layout, Typography } from '@/theme';
import { useTransactions } from '../api/queries';
import { TransactionDetails } from '../details/TransactionDetails';
import { TransactionHistoryCard } from '../details/TransactionHistoryCard';
import { defaultFilter } from '../logic/historyFilter';
import type { Transaction } from '../types';
import { FilterPanel } from './FilterPanel';

/** All money that came in at the current location, within some days and by one channel or all. */
export default function TransactionHistory() {
  const { defaultChannel } = useParams('ALL_TRANSACTIONS_HISTORY');
  const [edited, setEdited] = useState(() => defaultFilter(defaultChannel));
  const [applied, setApplied] = useState(edited);
  const { from: from_date, to: to_date, ...others } = applied;
  const transactions = useTransactions({ from_date, to_date, ...others });
  const details = useSheetFor<Transaction>();
  const renderTransaction = useCallback(
    (transaction: Transaction) => <TransactionHistoryCard transaction={transaction} onSelectItem={details.open} />,
    [details.open],
  );
  const clear = () => {
    const defaults = defaultFilter(defaultChannel);
    setEdited(defaults);
    setApplied(defaults);
  };
  return (
    <Screen>
      <Header title="Transaction History" left />
      <View style={Layout.screen}>
        <PagedList
          hasPictures
          name="transactions"
          // Its spinner stands at the end during every load, not only that of a further page.
          list={{ ...transactions, isLoadingMore: transactions.query.isFetching }}
          renderRow={renderTransaction}
          pinnedHeader={
            <FilterPanel filter={edited} change={(part) => setEdited((filter) => ({ ...filter, ...part }))} apply={() => setApplied(edited)} clear={clear} />
          }
          empty={
            <View style={styles.empty}>
              <EmptyTransactions width={75} height={75} />
              <Text style={styles.emptyText}>Transaction history is empty</Text>
            </View>
          }
        />
      </View>
      <TransactionDetails sheet={details} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  empty: { margin: 16, paddingVertical: 40, alignItems: 'center', gap: 12, borderRadius: 8, backgroundColor: Colors.greyLight },
  emptyText: { ...Typography.bodyBigMedium, color: Colors.textGrey },
});
