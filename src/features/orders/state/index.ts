import * as logos from '@/assets/pictures/salesChannels';
import { SALES_CHANNEL_VALUES_ITEMS } from '@/constants/salesChannels';
import { CUSTOMER_PAGINATION_LIMIT } from '@/features/customers/constants';
import { GET_DELIVERYCOMPANIES_URL, SEND_PICKUPREQUEST_URL } from '@/features/shipping/constants';
import { shareText } from '@/services/sharing';
import * as constants from '../constants';
import { DOCUMENT_TYPE_INVOICE, DOCUMENT_TYPE_INVOICE_RECEIPT, DOCUMENT_TYPE_RECEIPT } from '../constants';
import * as downloads from '../documents/downloads';
import { generateInvoiceReceiptHtml } from '../documents/InvoiceReceiptDocument';
import * as looks from '../documents/looks';
import { tagsStyles } from '../documents/styleSheet';
import { getOrderMessage } from '../logic/orderMessage';
import { searchOrders } from '../logic/searchOrders';
import { doesOrderHaveReceipt } from '../logic/status';

export * as OrderActions from './actions';
export const OrderConstants = {
  ...constants,
  ...logos,
  CUSTOMER_PAGINATION_LIMIT,
  GET_DELIVERYCOMPANIES_URL,
  SALES_CHANNEL_VALUES_ITEMS,
  SEND_PICKUPREQUEST_URL,
};
export { OrderReducer } from './reducer';
export const OrderUtils = { ...downloads, doesOrderHaveReceipt, getOrderMessage, searchOrders };
export const SharingUtils = {
  ...looks,
  DOCUMENT_TYPE_INVOICE,
  DOCUMENT_TYPE_INVOICE_RECEIPT,
  DOCUMENT_TYPE_RECEIPT,
  generateInvoiceReceiptHtml,
  shareText,
  tagsStyles,
};
