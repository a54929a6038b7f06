/*
 * Leads from a customer's list of orders to a message sent to Instagram. The subject of the
 * incoming sheet, invoice or payment, decides which list OrderChoice shows and which of two
 * further sheets a chosen order opens. That second sheet shows what will go out and hands it back
 * to a send function here. Both sheets then close before the sending starts, and a status message
 * follows once it has succeeded.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Sheet } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import { useSheetFor, type SheetFor } from '@/components/overlays/useSheetFor';
import type { CustomerRecord } from '@/features/customers/types';
import type { OrderRecord } from '@/features/orders/types';
import type { useSends } from '../useSends';
import { InvoicePreview } from './InvoicePreview';
import { OrderChoice } from './OrderChoice';
import { PaymentRequest, paymentRequestText } from './PaymentRequest';

export type OrderPurpose = 'invoice' | 'payment';

interface OrderSheetsProps {
  /** Says what one of the customer's orders is chosen for. */
  sheet: SheetFor<OrderPurpose>;
  /**
   * While it is undefined the choosing sheet stays mounted with an empty body, since OrderChoice
   * needs an id to list by.
   */
  customer: CustomerRecord | undefined;
  name: string;
  sends: ReturnType<typeof useSends>;
  showStatusMessage: (text: string) => void;
}

/** Sends the invoice of an order, or asks for its payment: first the order is chosen, then what will be sent is shown. */
export function OrderSheets({ sheet, customer, name, sends, showStatusMessage }: OrderSheetsProps) {
  const { height } = useWindowDimensions();
  // Held above the sheet, so the typed text outlives an unmounted OrderChoice and is shared by
  // both purposes.
  const [search, setSearch] = useState('');
  const invoice = useSheetFor<OrderRecord>();
  const payment = useSheetFor<OrderRecord>();

  const closeBoth = (confirmation: SheetFor<OrderRecord>) => {
    sheet.ref.current?.close();
    confirmation.ref.current?.close();
  };
  // The picture is passed as an argument, so closing the preview first loses nothing. A falsy
  // result of the send shows no message from here.
  const sendInvoice = async (picture: string) => {
    closeBoth(invoice);
    if (await sends.sendInvoiceImageToIG(picture)) showStatusMessage('Invoice Sent Successfully');
  };
  const sendPaymentRequest = async (order: OrderRecord) => {
    closeBoth(payment);
    if (await sends.sendTextMessageToIG(paymentRequestText(order), 'TEXT_MESSAGE_TYPE_PAYMENT_REQUEST')) showStatusMessage('Payment Requested Successfully');
  };

  // An unset subject counts as invoice, so the title has a value even before a purpose is chosen.
  const isPayment = sheet.subject === 'payment';
  const title = isPayment ? 'Request Payment' : 'Share Invoice/Receipt';
  return (
    <>
      <Sheet
        ref={sheet.ref}
        label={title}
        height={0.88 * height}
        header={(close) => <SheetHeader title={title} handleClose={close} />}
        handleModalClosing={sheet.handleModalClosing}
        handleModalClose={sheet.handleModalClose}
      >
        {customer ? (
          <OrderChoice customerId={customer.id} isUnpaid={isPayment} search={search} setSearch={setSearch} select={(isPayment ? payment : invoice).open} />
        ) : null}
      </Sheet>
      <InvoicePreview sheet={invoice} name={name} send={sendInvoice} />
      <PaymentRequest sheet={payment} name={name} send={sendPaymentRequest} />
    </>
  );
}
