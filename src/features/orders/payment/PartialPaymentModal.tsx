import { useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { MoneyInput } from '@/components/forms/FormInput';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { transferFor } from '@/features/orderEntry/public';
import type { RecordPaymentRequest } from '@/features/orderEntry/types';
import { useAppSelector } from '@/state/rootState';
import { currencySymbol } from '@/utils/lookups';
import { amountOf } from '@/utils/money';
import type { OrderRecord } from '../types';

interface PartialPaymentModalProps {
  ref: RefObject<SheetRef | null>;
  order: OrderRecord;
  isLocked: boolean;
  /** Tells the merchant what came of it, and never rejects. */
  performRecordPaymentAction: (payment: RecordPaymentRequest) => Promise<unknown>;
}

/** Asks how much came of a payment. What was typed stays, also for the next time, unless less is due by then. */
export function PartialPaymentModal({ ref, order, isLocked, performRecordPaymentAction }: PartialPaymentModalProps) {
  const storeCurrency = useAppSelector(({ settings }) => settings.store?.currency);
  // Until something is typed, it is all that is due.
  const [typed, setTyped] = useState<{ amount: string; due: OrderRecord['amount_due'] }>();
  const isTyped = typed && (typed.due === order.amount_due || amountOf(typed.amount) <= amountOf(order.amount_due));
  const amount = isTyped ? typed.amount : (order.amount_due ?? '');
  const isAmount = amountOf(amount) > 0;
  const [isBusy, setBusy] = useState(false);
  const record = async () => {
    if (!isAmount) return;
    setBusy(true);
    await performRecordPaymentAction(transferFor(order, amount));
    setBusy(false);
    ref.current?.close();
  };
  return (
    <BottomModal
      ref={ref}
      title="Partially Paid"
      hasAutoHeight
      primaryButtonTitle="Record Payment"
      handlePrimaryButtonPress={record}
      loading={isBusy || isLocked}
    >
      <View style={styles.form}>
        <Text>How much was paid?</Text>
        <MoneyInput
          label="Amount "
          value={amount}
          handleValueChange={(text) => setTyped({ amount: text, due: order.amount_due })}
          disabled={isBusy}
          hasCustomError={!isAmount}
          customError="Please enter an amount"
          leftTextAffix={currencySymbol(order.currency_code || storeCurrency)}
        />
      </View>
      <ActivityIndicatorInternal isVisible={isBusy} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
