import { useState } from 'react';
import { View } from 'react-native';
import { EmptyProducts } from '@/assets/pictures/EmptyProducts';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { PagedList } from '@/components/lists/PagedList';
import { useProductHistories } from '@/features/products/public';
import type { StockLedgerEntry } from '@/features/products/types';
import { useRecordId } from '@/navigation/core/useRecordId';
import { Layout } from '@/theme';
import { rangeOf, type TimeFrame } from '../logic/ledger';
import { LedgerEntryRow } from './LedgerEntryRow';
import { LedgerHeader } from './LedgerHeader';

const FIRST: TimeFrame = 'week';
const loadingText = { title: 'Loading history...' };
const empty = <EmptyStateView Icon={<EmptyProducts width={72} height={72} />} title="History is empty" hasPrimaryButton={false} />;
const renderEntry = (entry: StockLedgerEntry) => <LedgerEntryRow entry={entry} />;

/** Every movement of the stock of a product, or of one of its variations, within a time frame. */
export default function ProductHistory() {
  const id = useRecordId();
  const variationId = useRecordId('variation_id');
  const [range, setRange] = useState(() => rangeOf(FIRST));
  const product_id = variationId ?? id;
  const ledger = useProductHistories({ ...range, product_id, is_variation: variationId !== undefined });
  const isLoading = product_id !== undefined && ledger.isLoading;
  return (
    <Screen>
      <Header title="Product History" left />
      <View style={Layout.screen}>
        <PagedList
          name="history"
          list={{ ...ledger, isLoading }}
          renderRow={renderEntry}
          loadingText={loadingText}
          loadingMoreText="Loading more..."
          empty={empty}
          header={
            <LedgerHeader
              timeframe={FIRST}
              setTimeframe={(timeframe) => setRange(rangeOf(timeframe))}
              totals={ledger.answers[0]?.ledger_history}
              isLoading={isLoading ?? false}
            />
          }
        />
      </View>
    </Screen>
  );
}
