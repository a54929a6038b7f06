import { showAlert } from '@/services/feedback';
import { documentTypeOf } from '../logic/status';
import type { OrderRecord } from '../types';
import { downloadInvoiceAsync, downloadShippingSlipAsync } from './downloads';

/** Gives whether it was shared; the merchant has read of it when it was not. */
const telling = (shared: Promise<unknown>): Promise<boolean> =>
  shared.then(
    () => true,
    () => {
      showAlert({ title: 'Failed to share', desc: 'Please try again. If issue persist, please contact support.' });
      return false;
    },
  );

/** Sends the order's invoice, or its receipt once money has come for it. */
export const sendDocument = (order: OrderRecord) => telling(downloadInvoiceAsync(order.invoice_pdf, documentTypeOf(order)));
export const printShippingSlip = (order: OrderRecord) => telling(downloadShippingSlipAsync(order.shipping_slip));
