import type { Page } from '@/services/usePagedQuery';

/** Amounts may come as texts. */
type Money = number | string | null;

export interface OrderItem { name: string; quantity: number; price: Money }

/** An order as the back end sends it; any field but the id may be missing. */
export interface OrderRecord {
  id: number;
  order_number?: string;
  created_at?: string;
  /** The order's date as text. */
  formattedOrderDate?: string;
  /** The address of its public page. */
  order_page?: string | null;
  customer?: { id: number; first_name?: string; phone?: string | null } | null;
  /** The buyer as written on this order. */
  customer_details?: { first_name?: string } | null;
  items?: OrderItem[];
  currency_code?: string | null;
  discount?: Money;
  discount_val?: Money;
  discount_type?: string | null;
  shipping_option?: { name?: string; description?: string | null; price_formatted?: string; visible?: boolean | number } | null;
  has_tax?: boolean | number;
  tax?: Money;
  total?: Money;
  amount_paid?: Money;
  amount_due?: Money;
  payment_status?: string;
}

export interface OrdersPage { orders: Page<OrderRecord> }

export interface OrdersState {
  /** By id; null until the first were fetched. */
  orders: Record<string, OrderRecord> | null;
  filters: {
    origin?: string;
    orderDateFrom?: string;
    orderDateTo?: string;
    payment_status?: string;
    shipping_status?: string;
    status?: string;
  };
  /** `currentPage` until a page was fetched, then what the back end says of it. */
  pagination: { currentPage: number } | Partial<Record<'current_page' | 'from' | 'last_page' | 'per_page' | 'to' | 'total', number>>;
  ui: string;
  firstOnlineOrder: object | null;
  terminalInfoModalVisible: boolean;
  createOrderVisitCountForTerminalInfo: number;
  filterTabCurrentTab: string;
}

declare module '@/state/rootState' {
  interface RootState { orders: OrdersState }
}
