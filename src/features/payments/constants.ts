import { orderedQueryText } from '@/utils/url';

/** The size of every page. */
export const TRANSACTIONS_PAGINATION_LIMIT = 10;
export const SETTLEMENTS_PAGINATION_LIMIT = 20;

const newestFirst = { orderByField: 'created_at', orderBy: 'desc' };

export const GET_TRANSACTIONS_URL = (parameters: object = {}) => `transactions?${orderedQueryText({ ...parameters, ...newestFirst })}`;
export const GET_TRANSACTION_SUMMARY_URL = () => 'transactions/summary';
export const ADD_TRANSACTION_URL = () => 'transactions';
/** Of one payment, as is the next. Nothing changes or removes one so far. */
export const UPDATE_TRANSACTION_URL = (id: number) => `transactions/${id}`;
export const REMOVE_TRANSACTION_URL = (id: number) => `transactions/${id}`;
export const MATCH_ORDER_URL = () => 'match-order';
export const GET_SETTLEMENTS_URL = (parameters: object = {}) => `settlements?${orderedQueryText({ ...parameters, ...newestFirst })}`;
export const GET_SETTLEMENT_DETAILS_URL = (transactionDate: string) => `settlements/${transactionDate}`;

export const GET_STORE_TERMINALS = () => 'store/terminals';
export const GET_CHECKOUT_TERMINALS = () => 'store/checkout-terminal';
export const CHECK_TERMINAL_LINK = () => 'store/terminal/check-link';
export const LINK_TERMINAL_TO_STORE = () => 'store/terminal/link';
export const CREATE_TERMINAL = () => 'store/terminal/create';
export const ADD_NOTIFICATION_NUMBER = () => 'store/terminal/notification-number/add';
export const REMOVE_NOTIFICATION_NUMBER = () => 'store/terminal/notification-number/remove';
export const GET_PAYMENTS_METHODS = () => 'integrations/settings/payment-methods';
export const UPDATE_CUSTOMER_CHARGE = () => 'integrations/settings/payments/customer-charge';

/** Where money comes in. */
export const TransactionChannelsSelectOption = (['WEB', 'MOBILE', 'TERMINAL', 'POS'] as const).map((channel) => ({ label: channel, value: channel }));

/** Where the merchant gives or sees the phone numbers that are told of payments to the terminal. */
export const ALERT_NUMBERS_TEXT =
  'These are the numbers that will receive WhatsApp notifications when you receive a payment. ' +
  'These numbers wouldn’t see your account balance in the notification.';

/** The shop has one: it is made, or linked, once. */
export const terminalSubject = { key: 'terminal', name: 'Zavlo Terminal' };
