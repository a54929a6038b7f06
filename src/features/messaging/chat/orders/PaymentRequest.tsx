/*
 * Shows a payment request as the customer will read it and passes the order on once Send is
 * pressed. The wording and the order's page address are shared with paymentRequestText, which
 * OrderSheets uses to build the outgoing message. The modal itself sends nothing: its owner
 * supplies the send function and closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { Text } from '@/components/text/Text';
import { readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { Colors, Typography } from '@/theme';

/**
 * Used by both the preview and the sent text, so that a change of wording reaches the two
 * together. In the message a line break and the page address follow it.
 */
const request = 'Kindly use the link below to make payment for your order.';
/** What the customer reads. */
export const paymentRequestText = (order: OrderRecord) => `${request}\n${readOrder(order).order_page}`;

interface PaymentRequestProps {
  /**
   * Its subject is the order to be paid. Without one the address stays blank and pressing Send
   * does nothing.
   */
  sheet: SheetFor<OrderRecord>;
  /** Of the customer. */
  name: string;
  /**
   * The result is ignored, so an async function fits, but it has to deal with its own failures.
   */
  send: (order: OrderRecord) => unknown;
}

/** Shows the request for the payment of an order before it is sent. */
export const PaymentRequest = ({ sheet, name, send }: PaymentRequestProps) => (
  <BottomModal
    ref={sheet.ref}
    handleModalClosing={sheet.handleModalClosing}
    handleModalClose={sheet.handleModalClose}
    title="Send Payment Request"
    hasCustomHeight
    customHeight={0.61}
    primaryButtonTitle="Send"
    handlePrimaryButtonPress={() => sheet.subject && send(sheet.subject)}
    modalMainContainerStyle={styles.content}
  >
    <Text style={styles.about}>You’re about to send a payment request to</Text>
    <Text style={styles.name}>{name}</Text>
    <View style={styles.message}>
      <Text style={styles.label}> Message </Text>
      <Text>{request}</Text>
      <View style={styles.link}>
        <Text style={styles.address}>{sheet.subject && readOrder(sheet.subject).order_page}</Text>
      </View>
    </View>
  </BottomModal>
);

/**
 * The top margin of 28 on the message box leaves room for the label, which reaches 12 above the
 * box.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  about: { color: Colors.textGrey, textAlign: 'center' },
  name: { ...Typography.bodyBiggerSemiBold, textAlign: 'center' },
  message: { alignSelf: 'stretch', gap: 12, marginTop: 28, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: Colors.grey },
  // Cuts through the border.
  label: { ...Typography.bodyMedium, position: 'absolute', top: -12, left: 12, backgroundColor: Colors.white, color: Colors.textGrey },
  link: { minHeight: 44, justifyContent: 'center', padding: 12, borderRadius: 8, backgroundColor: Colors.greyLight },
  address: { ...Typography.bodyMedium, color: Colors.linkBlue },
});
