import { useState } from 'react';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { MatchOrder } from '../matching/MatchOrder';
import type { Transaction } from '../types';
import { TransactionHistoryDetailsModal } from './TransactionHistoryDetailsModal';

/**
 * What a press on a payment opens, with the way to match it to an order:
 *
 *   const details = useSheetFor<Transaction>();
 *   <TransactionHistoryCard transaction={payment} onSelectItem={details.open} />
 *   <TransactionDetails sheet={details} />
 */
export function TransactionDetails({ sheet }: { sheet: SheetFor<Transaction> }) {
  const [match, setMatch] = useState<{ visible: boolean; transaction: Transaction | null }>({ visible: false, transaction: null });
  return (
    <>
      <TransactionHistoryDetailsModal sheet={sheet} onMatchOrder={(transaction) => setMatch({ visible: true, transaction })} />
      <MatchOrder {...match} onClose={() => setMatch({ visible: false, transaction: null })} />
    </>
  );
}
