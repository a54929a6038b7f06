import type { StyleProp, ViewStyle } from 'react-native';
import { OptionListDialog } from '@/components/overlays/OptionListDialog';
import { transferFor } from '@/features/orderEntry/public';
import type { RecordPaymentRequest } from '@/features/orderEntry/types';
import { PAYMENT_TYPE } from '../constants';
import type { OrderRecord } from '../types';

interface ConfirmPaymentModalProps {
  order: OrderRecord;
  isModalVisible: boolean;
  handleModalDismiss: () => void;
  /** Asks for the amount, when only a part of it came. */
  handleModalButtonPress: () => void;
  /** Tells the merchant what came of it, and never rejects. */
  performRecordPaymentAction: (payment: RecordPaymentRequest) => Promise<unknown>;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

const labels = PAYMENT_TYPE.map(({ label, value }) => ({ key: value, label }));

/** Says of a pending payment that it came, whole or in part. */
export const ConfirmPaymentModal = ({ order, handleModalButtonPress, performRecordPaymentAction, ...dialog }: ConfirmPaymentModalProps) => (
  <OptionListDialog
    {...dialog}
    modalTitle="Confirm Payment"
    labels={labels}
    handleChoice={(label) => (label === labels[0]?.label ? performRecordPaymentAction(transferFor(order, order.amount_due)) : handleModalButtonPress())}
  />
);
