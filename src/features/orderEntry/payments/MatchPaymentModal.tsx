import { useCallback, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EmptyTransactions } from '@/assets/pictures/EmptyTransactions';
import { IconButton } from '@/components/buttons/IconButton';
import { EmptyStateView } from '@/components/display/EmptyStateView';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { Text } from '@/components/text/Text';
import { TransactionHistoryCard, useTransactions } from '@/features/payments/public';
import type { Transaction } from '@/features/payments/types';
import { Colors, Typography } from '@/theme';

interface MatchPaymentModalProps {
  modalRef: RefObject<SheetRef | null>;
  onPaymentSelected: (payment: Transaction) => void;
}

/** The transfers to the shop's terminal that belong to no order yet. */
export const useUnmatchedPayments = (enabled = true) => useTransactions({ channel: 'TERMINAL', unmatched: true }, enabled);

/** Finds the transfer that pays an order. It only chooses: its owner ties the two together. */
export function MatchPaymentModal({ modalRef, onPaymentSelected }: MatchPaymentModalProps) {
  const { height } = useWindowDimensions();
  const payments = useUnmatchedPayments();
  const renderPayment = useCallback(
    (payment: Transaction) => <TransactionHistoryCard transaction={payment} onSelectItem={onPaymentSelected} style={styles.card} />,
    [onPaymentSelected],
  );
  const title = (
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        Match Payment
      </Text>
      <IconButton icon="refresh" label="Refresh" handlePress={payments.refresh} />
    </View>
  );
  return (
    <Sheet
      ref={modalRef}
      label="Match Payment"
      height={height / 1.2}
      withHandle={false}
      header={(close) => <SheetHeader titleComponent={title} handleClose={close} />}
    >
      <PagedList list={payments} name="payments" hasDividers={false} renderRow={renderPayment} empty={nothing} />
    </Sheet>
  );
}

const nothing = <EmptyStateView Icon={<EmptyTransactions width={60} height={60} />} title="No payment to match" hasPrimaryButton={false} />;

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...Typography.header1, flexShrink: 1 },
  card: { marginHorizontal: 16, marginBottom: 8, paddingHorizontal: 12, borderRadius: 8, backgroundColor: Colors.greyLight },
});
