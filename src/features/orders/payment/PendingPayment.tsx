import { useEffect, useRef } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import type { RecordPaymentRequest } from '@/features/orderEntry/types';
import type { OrderRecord } from '../types';
import { ConfirmPaymentModal } from './ConfirmPaymentModal';
import { PartialPaymentModal } from './PartialPaymentModal';

interface PendingPaymentProps {
  order: OrderRecord;
  isAsked: boolean;
  /** While the order may not be as it is shown. */
  isLocked: boolean;
  handleDismiss: () => void;
  performRecordPaymentAction: (payment: RecordPaymentRequest) => Promise<unknown>;
}

/** Asks whether a pending payment came whole or in part, and then how much. */
export function PendingPayment({ isAsked, isLocked, handleDismiss, ...payment }: PendingPaymentProps) {
  const part = useRef<SheetRef>(null);
  const isPending = payment.order.payment_status === 'PENDING';
  useEffect(() => {
    if (!isPending) part.current?.close();
  }, [isPending]);
  return (
    <>
      <ConfirmPaymentModal {...payment} isModalVisible={isAsked} handleModalDismiss={handleDismiss} handleModalButtonPress={() => part.current?.open()} />
      <PartialPaymentModal {...payment} ref={part} isLocked={isLocked} />
    </>
  );
}
