import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import type { CenterModal } from '@/components/overlays/CenterModal';
import type { CustomerRecord } from '@/features/customers/types';
import { Colors, StyleConstants } from '@/theme';
import { formatPrice } from '@/utils/money';
import type { ShippingAction } from '../constants';
import { readOrder } from '../logic/readOrder';
import { getPaymentOptions, isCancellable, nextShippingAction, surplusOf } from '../logic/status';
import type { OrderRecord } from '../types';
import type { useOrderActions } from './useOrderActions';

export type DialogName = 'orderId' | 'cancel' | 'editPending' | 'reject' | 'requestPayment' | 'refund' | ShippingAction;

interface DialogContext {
  order: OrderRecord;
  customer: CustomerRecord | undefined;
  actions: ReturnType<typeof useOrderActions>;
  close: () => void;
  /** Another one in this one's place. */
  askToReject: () => void;
  confirmPayment: () => void;
}
type Dialog = Omit<ComponentProps<typeof CenterModal>, 'isModalVisible' | 'handleModalDismiss'>;

const danger = { modalButtonConfig: StyleConstants.PRIMARY_BUTTON_CONFIG_DANGER };

export const whatFollows: Record<ShippingAction, string> = {
  markAsShipped: 'This will notify the customer via email that their order has been shipped',
  markAsDelivered: 'This will send a delivery confirmation and order review email to your customer',
  markAsReturned: 'This will update the status to returned, return the items to inventory, and adjust the transaction amounts accordingly.',
};

const nameOf = (customer: Pick<CustomerRecord, 'name' | 'first_name' | 'last_name'> | null | undefined) =>
  customer?.name || [customer?.first_name, customer?.last_name].filter(Boolean).join(' ');

/** Whether the order, as it is by now, still poses the question of a dialog. */
export function isPosed(name: DialogName, order: OrderRecord): boolean {
  if (name === 'orderId') return true;
  if (name === 'cancel') return isCancellable(order);
  if (name === 'refund') return surplusOf(order) > 0;
  if (name === 'requestPayment') return getPaymentOptions(order).includes('Send Payment Request');
  if (name === 'reject' || name === 'editPending') return order.payment_status === 'PENDING';
  return nextShippingAction(order) === name;
}

/** What each dialog of an order says and does. */
export function dialogOf(name: DialogName, { order, customer, actions, close, askToReject, confirmPayment }: DialogContext): Dialog {
  const cancel = { hasSecondaryText: true, secondaryText: 'Cancel', handleSecondaryTextPress: close };
  switch (name) {
    case 'orderId':
      return {
        hasDismissButton: false,
        ModalIcon: (
          <View style={styles.aboveText}>
            <Icon name="info" size={25} color={Colors.primary} />
          </View>
        ),
        modalBody: `The order ID is #${order.id}`,
      };
    case 'cancel':
      return {
        ModalIcon: (
          <View style={styles.frame}>
            <Icon name="orders" size={20} color={Colors.primary} />
          </View>
        ),
        modalTitle: 'Cancel Order',
        modalBody: 'This  will cancel the order, return the items to inventory, and adjust the transaction amounts accordingly.',
        modalButtonTitle: 'Yes',
        handleModalButtonPress: actions.cancelOrder,
        modalButtonContainerStyle: styles.half,
        modalButtonStyle: styles.yes,
        modalButtonTitleStyle: styles.yesText,
        hasSecondaryButton: true,
        secondaryButtonTitle: 'NO',
        handleSecondaryButtonPress: close,
        secondaryButtonContainerStyle: styles.half,
        secondaryButtonStyle: styles.no,
        secondaryButtonTitleStyle: styles.noText,
        buttonContainerstyle: styles.sideBySide,
      };
    case 'editPending':
      return {
        ModalIcon: <Icon name="info" size={36} color={Colors.yellow1} />,
        modalTitle: 'Attention',
        modalBody: 'To edit a pending order, you have to confirm or reject payment for the order first.',
        modalButtonTitle: 'Confirm Payment',
        handleModalButtonPress: confirmPayment,
        hasSecondaryButton: true,
        secondaryButtonTitle: 'Reject Payment',
        handleSecondaryButtonPress: askToReject,
      };
    case 'reject':
      return {
        ...danger,
        ...cancel,
        modalTitle: 'Are you sure you want to reject this payment?',
        modalBody: 'The customer will be notified via email and the order status will update to unpaid',
        modalButtonTitle: 'Reject Payment',
        handleModalButtonPress: () => actions.rejectPayment(),
      };
    case 'requestPayment':
      return {
        ...cancel,
        modalTitle: 'Send Payment Request',
        modalBody: `You're about to send a payment request SMS worth 3 messaging credits to ${nameOf(customer ?? order.customer)}`,
        modalButtonTitle: 'Yes, Send',
        handleModalButtonPress: actions.requestOrderPayment,
      };
    case 'refund':
      return {
        ...danger,
        ...cancel,
        modalTitle: 'Confirm Refund',
        modalBody: `Are you sure you've refunded the amount of ${formatPrice(surplusOf(order), readOrder(order).currency_code)}?`,
        modalButtonTitle: "Yes, I've Refunded",
        handleModalButtonPress: actions.refund,
      };
    default:
      return {
        ...cancel,
        modalTitle: 'Set Shipping Status',
        modalBody: whatFollows[name],
        modalButtonTitle: 'Yes, Continue',
        handleModalButtonPress: () => actions.setShippingStatus(name),
      };
  }
}

const styles = StyleSheet.create({
  aboveText: { marginBottom: 12 },
  frame: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
  sideBySide: { flexDirection: 'row', gap: 12, marginTop: 22 },
  half: { flex: 1, width: 'auto', marginTop: 0, elevation: 0 },
  yes: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.red },
  yesText: { color: Colors.red },
  no: { backgroundColor: Colors.primary },
  noText: { color: Colors.white },
});
