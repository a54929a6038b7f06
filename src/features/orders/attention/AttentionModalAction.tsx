import { StatusWarning } from '@/assets/pictures/StatusWarning';
import { CenterModal } from '@/components/overlays/CenterModal';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { formatMoney } from '@/utils/money';
import type { ResolveAction } from '../logic/attention';
import { readOrder, type ReadOrder } from '../logic/readOrder';
import type { OrderRecord } from '../types';
import { RefundExcessSheet } from './RefundExcessSheet';

/** Asked in a dialog; what the excess comes to takes a sheet of its own. */
const questions = {
  'REFUND ALL': {
    title: 'Confirm Full Refund',
    body: ({ amount_paid, currency_code }: ReadOrder) =>
      `Are you sure you want to issue a full refund of ${formatMoney(amount_paid, currency_code)} to the customer? This will cancel their entire order.`,
    confirm: 'Yes, I Refunded',
  },
  FULFIL: {
    title: 'Fulfil this order',
    body: () => 'The quantity of the products below will be increased in order to resolve this order.',
    confirm: 'Fulfil This Order',
  },
};

interface AttentionModalActionProps {
  order: OrderRecord;
  /** What is asked about, if anything is. */
  action: ResolveAction | undefined;
  excess: SheetFor<OrderRecord>;
  closeModal: () => void;
  resolve: (action: ResolveAction) => unknown;
  isBusy: boolean;
}

/** Has the merchant confirm how an order is resolved. */
export function AttentionModalAction({ order, action, excess, closeModal, resolve, isBusy }: AttentionModalActionProps) {
  const question = action && action !== 'REFUND' ? questions[action] : undefined;
  const handleModalClosing = () => {
    excess.handleModalClosing();
    closeModal();
  };
  return (
    <>
      <RefundExcessSheet sheet={{ ...excess, handleModalClosing, subject: excess.subject && order }} confirm={() => resolve('REFUND')} isBusy={isBusy} />
      <CenterModal
        isModalVisible={question !== undefined}
        handleModalDismiss={closeModal}
        ModalIcon={<StatusWarning width={36} height={36} />}
        modalTitle={question?.title}
        modalBody={question?.body(readOrder(order))}
        modalButtonTitle={question?.confirm}
        modalButtonLoading={isBusy}
        handleModalButtonPress={() => action && resolve(action)}
      />
    </>
  );
}
