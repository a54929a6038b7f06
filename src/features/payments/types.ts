import type { CustomerRecord } from '@/features/customers/types';
import type { TransactionMode } from '@/features/orders/constants';
import type { OrderRecord } from '@/features/orders/types';
import type { Page } from '@/services/usePagedQuery';
import type { Pagination } from '@/state/useSlicePages';
import type { Amount } from '@/utils/money';
import type { TransactionChannelsSelectOption } from './constants';

export type TransactionChannel = (typeof TransactionChannelsSelectOption)[number]['value'];

/** A payment that the shop received. One that came on the terminal has no order until the merchant matches it to one. */
export interface Transaction {
  id: number;
  amount?: Amount;
  /** Of the amount. Both may be there, or one. */
  currency_code?: string | null;
  currency?: string | null;
  channel?: TransactionChannel | null;
  method?: TransactionMode | null;
  /** Whether a payment on the website has been paid out to the shop. */
  settled?: boolean | number;
  order_id?: number | null;
  order?: Pick<OrderRecord, 'origin' | 'customer_details'> | null;
  customer?: (Pick<CustomerRecord, 'name' | 'first_name' | 'last_name'> & { balance?: Amount }) | null;
  /** What the bank says of a transfer. */
  meta?: { sender_name?: string | null; sender_bank?: string | null; sender_bank_account_number?: string | null; narration?: string | null } | null;
  created_at?: string;
}
export interface TransactionsPage {
  transactions: Page<Transaction>;
}

/** What narrows a list of payments. */
export interface TransactionFilters {
  /** Days, both included. */
  from_date?: string | Date;
  to_date?: string | Date;
  /** Null for all, as is none. */
  channel?: string | null;
  type?: string;
  /** Only those without an order. */
  unmatched?: true;
}

export interface MatchOrderRequest {
  /** Without one the back end refuses. */
  transaction_id?: number;
  order_id: number;
  /** Missing for an order without a customer. */
  customer_id?: number;
}

/** In the shop's currency. */
export interface TransactionSummary {
  /** Received, but not yet paid out to the shop. */
  pending?: Amount;
  online?: Amount;
  offline?: Amount;
}

/** What was received on one day, paid out to the shop's bank account. */
export interface Settlement {
  id: number;
  /** In naira, whatever the shop's currency. */
  total?: Amount;
  transaction_date?: string;
  created_at?: string;
  account_number?: string | null;
  bank?: string | null;
  /** Fetched when the settlement is opened. */
  settlement_info?: SettlementInfo;
}
export interface SettlementInfo {
  orders?: (OrderRecord | null)[] | null;
}
/** All rows that were fetched, with the numbers of the last page. */
export interface Settlements extends Pagination {
  data?: Settlement[];
}
export interface SettlementsPage {
  settlements?: Settlements;
}

/** A bank account of the shop whose incoming payments are announced on WhatsApp. */
export interface TerminalAccount {
  id: number;
  bank_name?: string | null;
  account_name?: string | null;
  account_number?: string | null;
  /** The address of a poster for the counter. */
  banner?: string | null;
  whatsapp_phone_numbers?: string[] | null;
}
/** Whose account a number is. */
export interface TerminalLink {
  account_number?: string;
  account_name?: string;
}

export interface PaymentMethod {
  /** Whether the shop is shown it at all. */
  display?: boolean | number;
  enabled?: boolean | number;
  /** Whether the customer pays the gateway's charges. */
  charge_customer?: boolean | number;
}
export type PaymentChannel = 'paystack' | 'terminal' | 'bank_transfer';
type PaymentMethods = Partial<Record<PaymentChannel, PaymentMethod>>;
export interface PaymentMethodsAnswer {
  data?: { online?: PaymentMethods | null; offline?: PaymentMethods | null; others?: unknown };
}
export interface CustomerChargeRequest {
  charge_customer: boolean;
  channel: PaymentChannel;
  enabled: boolean;
}
/** How the charge and each channel stand after the change. */
export interface CustomerChargeAnswer {
  data?: { charge_customer?: boolean; payment_settings?: Partial<Record<string, boolean>> };
}

export interface TransactionsState {
  /** The summary is on its way. */
  uIrefreshing: boolean;
  transactionSummary: TransactionSummary | null;
  settlements: Settlements;
}

declare module '@/state/rootState' {
  interface RootState {
    transactions: TransactionsState;
  }
}
