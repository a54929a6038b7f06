import type { CustomerRecord } from '@/features/customers/types';
import type { ShippingTypeRecord } from '@/features/shipping/types';
import type { TaxType } from '@/features/taxes/types';
import type { Page } from '@/services/usePagedQuery';
import type { Amount } from '@/utils/money';

/** A buyer's or a delivery's address as it stands on the order. */
export interface OrderAddress {
  first_name?: string | null;
  last_name?: string | null;
  street?: string | null;
  city?: string | null;
  state?: string | null;
  zip?: string | null;
  country?: string | null;
  phone?: string | null;
  alternative_phone?: string | null;
  /** Only the buyer's. */
  email?: string | null;
}

export interface OrderItem {
  /** The product's. */
  id: number;
  /** The variation's id, where one was sold. */
  variant?: number | null;
  /** "Gown: Red-M" for a variation. */
  name?: string | null;
  quantity: Amount;
  /** Of one unit. */
  price: Amount;
  total?: Amount;
  price_formatted?: string;
  description?: string | null;
  thumbnail_url?: string | null;
  url?: string;
  /** How many units the stock did not cover. */
  unavailable_quantity?: Amount;
  taxes?: { id?: number; tax_type_id?: number; amount?: Amount }[] | null;
}

/** A payment as it stands on its order. */
interface OrderTransaction {
  id: number;
  method?: string;
  transaction_date?: string;
  amount?: Amount;
  currency?: string;
}

export interface OrderRefund {
  id: number;
  transaction_date?: string;
  amount?: Amount;
}

/** The order as it was before an edit. */
export interface OrderHistoryEntry {
  created_at: string;
  order?: OrderRecord | null;
  order_items?: OrderItem[] | null;
}

/**
 * An order as the back end sends it; any field but the id may be missing, and amounts may be texts. Much of it is sent back whole, so it
 * is kept as it came: `readOrder` gives what can be shown and counted.
 */
export interface OrderRecord {
  id: number;
  /** What people call it by. */
  order_number?: string | number | null;
  status?: string | null;
  payment_status?: string | null;
  shipping_status?: string | null;
  /** The sales channel. */
  origin?: string | null;
  order_date?: string | null;
  /** The order's date as text. */
  formattedOrderDate?: string;
  created_at?: string;
  currency_code?: string | null;

  customer_id?: number | null;
  customer?: Pick<CustomerRecord, 'id' | 'name' | 'first_name' | 'last_name' | 'phone' | 'shipping_address'> | null;
  /** The buyer as written on this order. */
  customer_details?: OrderAddress | null;
  shipping_details?: OrderAddress | null;

  items?: OrderItem[] | null;
  sub_total?: Amount;
  discount_type?: string | null;
  /** As it was entered: a percentage or an amount. */
  discount?: Amount;
  /** What it comes to. */
  discount_val?: Amount;
  coupon_code?: string | null;
  has_tax?: boolean | number;
  tax?: Amount;
  taxes?: TaxType[] | null;
  shipping_option?: Partial<ShippingTypeRecord> | null;
  shipping_price?: Amount;
  total?: Amount;

  amount_paid?: Amount;
  /** Below 0 when more than the total was paid. */
  amount_due?: Amount;
  should_refund?: boolean | number;
  transactions?: OrderTransaction[] | null;
  refunds?: OrderRefund[] | null;
  /** These two are of the first payment, recorded with the sale. */
  payment_method?: string | null;
  payment_amount?: Amount;
  transaction_method?: string | null;

  /** One entry for each edit. */
  order_history?: OrderHistoryEntry[] | null;
  note?: string | null;
  tag?: string | null;
  proof_of_payment?: unknown[] | null;
  /** Pictures of the proofs. */
  proof_urls?: string[] | null;
  /** These two need the session's token. */
  invoice_pdf?: string | null;
  shipping_slip?: string | null;
  /** The address of its public page. */
  order_page?: string | null;
  /** Until when its goods are kept for the buyer. */
  reserved_until?: string | null;
}

export interface OrdersPage {
  orders: Page<OrderRecord> & Partial<Record<'from' | 'last_page' | 'per_page' | 'to' | 'total', number | null>>;
}

/** What narrows a list of orders; an empty value counts as none. */
export interface OrderFilters {
  search?: string;
  customer_id?: number;
  from_date?: string | Date | null;
  to_date?: string | Date | null;
  /** One status or several, with commas between. */
  paid_status?: string;
  shipping_status?: string;
  status?: string;
  channel?: string;
}

/** The text on all invoices of the shop; it keeps several and uses one. */
export interface InvoiceNoteRecord {
  id: number;
  title: string;
  /** In HTML. */
  content: string;
  active: number | boolean;
}

export type InvoiceNoteValues = Pick<InvoiceNoteRecord, 'title' | 'content'> & { active: 0 | 1 };

export type OrdersTab = 'paid' | 'unpaid' | 'pending' | 'all';

/** The filters of the Orders tab. A date is a text after a restart. */
export interface OrdersTabFilters {
  origin?: string;
  orderDateFrom?: string | Date | null;
  orderDateTo?: string | Date | null;
  payment_status?: string;
  shipping_status?: string;
  status?: string;
}

export interface OrdersState {
  /** By id; null until the first were fetched. */
  orders: Record<string, OrderRecord> | null;
  filters: OrdersTabFilters;
  /** `currentPage` until a page was fetched, then what the back end says of it. */
  pagination: { currentPage: number } | Partial<Record<'current_page' | 'from' | 'last_page' | 'per_page' | 'to' | 'total', number | null>>;
  ui: string;
  /** The first order from the shop's website, while the home screen has yet to celebrate it. */
  firstOnlineOrder: OrderRecord | null;
  terminalInfoModalVisible: boolean;
  /** How often the order form was opened since it last spoke of the payment terminal. */
  createOrderVisitCountForTerminalInfo: number;
  filterTabCurrentTab: OrdersTab;
}

declare module '@/state/rootState' {
  interface RootState {
    orders: OrdersState;
  }
}
