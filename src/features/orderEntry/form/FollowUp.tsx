import { useRef, useState } from 'react';
import { Icon } from '@/components/icons/Icon';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { CenterModal } from '@/components/overlays/CenterModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { recheckOrder, shareOrder, surplusOf, useRefundMutation } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage } from '@/services/feedback';
import { Colors } from '@/theme';
import type { AfterEdit } from '../logic/request';
import { RecordTransactionModal } from '../payments/RecordTransactionModal';
import { everywhere } from './recorded';

interface FollowUpProps {
  /** As it now stands. */
  order: OrderRecord;
  next: AfterEdit;
  setNext: (next: AfterEdit) => void;
}

const done: AfterEdit = { step: 'done' };
const showUpdated = () => ShowFlashMessage({ message: 'Order details updated successfully', type: 'success' });

/** What an edit of a paid order leaves to do: more money is due, or some has to be given back. */
export function FollowUp({ order, next, setNext }: FollowUpProps) {
  const payment = useRef<SheetRef>(null);
  const [isFinished, setFinished] = useState(false);
  useLeaveWhen(isFinished);
  const dismiss = () => setNext(done);

  const handleRecordTransaction = () => {
    void trackEvent(AnalyticsConstants.ZAVLO_ORDER_RECORD_PAYMENT, undefined, everywhere);
    showUpdated();
    setFinished(true);
  };
  const refunding = useRefundMutation(order, {
    tools: everywhere,
    handleDone: () => setFinished(true),
    handleFailed: ({ isUnsure }) => {
      // After a lost answer the money may be noted as refunded already.
      if (!isUnsure) setNext(next);
    },
  });
  const handleRefund = () => {
    dismiss();
    if (next.step === 'refund') void refunding.run(next.amount);
  };
  const handleRefundLater = () => {
    dismiss();
    showUpdated();
    setFinished(true);
  };

  return (
    <>
      <CenterModal
        isModalVisible={next.step === 'record payment'}
        handleModalDismiss={dismiss}
        ModalIcon={<Icon name="check-circle" size={48} color={Colors.primary} />}
        modalTitle="Order Edited Successfully"
        modalBody="Next step: Record payment if you've received payment or share this order with your customer to receive payment if you haven't."
        modalButtonTitle="Record Payment"
        handleModalButtonPress={() => {
          dismiss();
          // A colleague may have recorded the same money while the question stood.
          recheckOrder(order.id);
          payment.current?.open();
        }}
        hasSecondaryButton
        secondaryButtonTitle="Share Order"
        handleSecondaryButtonPress={() => shareOrder(order, everywhere)}
      />
      <CenterModal
        isModalVisible={next.step === 'refund' && surplusOf(order) > 0}
        handleModalDismiss={dismiss}
        ModalIcon={<Icon name="alert-circle" size={48} color={Colors.yellow1} />}
        modalTitle="Did you refund this customer?"
        modalBody="Record how much payment was refunded to account for products removed from this order."
        modalButtonTitle="Yes, I Refunded"
        handleModalButtonPress={handleRefund}
        modalButtonLoading={refunding.isBusy}
        hasSecondaryButton
        secondaryButtonTitle="I'll Refund Later"
        handleSecondaryButtonPress={handleRefundLater}
      />
      <RecordTransactionModal ref={payment} order={order} onSuccess={handleRecordTransaction} />
      <ActivityIndicatorInternal isVisible={refunding.isSending} loadingText="Updating order..." />
    </>
  );
}
