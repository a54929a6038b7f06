import type { TransactionMode } from '@/features/orders/constants';
import type { OrderItem, OrderRecord } from '@/features/orders/types';
import type { Transaction } from '@/features/payments/types';
import type { ShippingTypeRecord } from '@/features/shipping/types';
import type { TaxType } from '@/features/taxes/types';
import type { Amount } from '@/utils/money';

/** A line while a sale is entered. The id is the variation's where one was chosen, and `productId` then its product's. */
export interface OrderLine extends OrderItem {
  productId?: number;
}
/** By the line's id. Products and variations may share one: whoever adds a line uses `addLine` or `toggleLine`. */
export type OrderLines = Record<string, OrderLine>;

/** What the order form's own fields hold. */
export interface OrderFormValues {
  order_date: Date | string | null;
  origin: string;
  payment_status: string;
  /** These two are of the first payment. */
  payment_method: string;
  payment_amount: string;
  discount_type: string;
  note: string;
}

/** All that the order form knows of a sale. */
export interface OrderDraft extends OrderFormValues {
  customer: { id: number; name: string } | null;
  lines: OrderLines;
  /** As typed: a percentage or an amount. */
  discount: string;
  shipping_option: Partial<ShippingTypeRecord> | null;
  /** By their ids. */
  taxes: Record<string, TaxType>;
  /** The transfer to the shop's terminal that pays the order. */
  terminalPayment: Transaction | null;
}

export interface OrderRequest extends Pick<OrderFormValues, 'origin' | 'payment_status' | 'discount_type' | 'note'> {
  /** With the day first. */
  order_date: string | null;
  /** These are there for a new order that is paid, all or in part. */
  payment_method?: string;
  payment_amount?: number | string;
  hasPayment?: 1;
  transaction_id?: number;
  discount: number | string;
  discount_val: number;
  items: OrderItem[];
  shipping_option: OrderDraft['shipping_option'];
  /** Empty without a shipping option. */
  shipping_price: Amount;
  sub_total: number;
  tax: number;
  taxes: TaxType[];
  total: number;
  location_id?: number;
  customer_id?: number;
  /** Only of an order that is edited. */
  shipping_status?: string | null;
}

/** Money that came for an order. */
export interface RecordPaymentRequest {
  method: TransactionMode;
  customer_id?: number | null;
  amount: Amount;
  order_id: number;
  due: Amount;
  /** With the day first. */
  transaction_date: string;
  notes?: string;
}

/** What a picker hands back to the order form. */
export type OrderAction =
  | { type: 'add_items'; data: OrderLines }
  | { type: 'set_customer'; data: { id: number; name: string } }
  | { type: 'set_shipping_option'; data: ShippingTypeRecord }
  | { type: 'set_taxes'; data: Record<string, TaxType> };

/** What the screen after a saved order says and does. */
export interface OrderSuccessParams {
  message?: string;
  removeShareOrder?: boolean;
  /** How many screens "Done" closes; 1 if missing. */
  popCount?: number;
  orderPage?: string | null;
  order?: OrderRecord;
}
