import type { FilterFieldSpec } from '@/components/forms/FeatureFilter';
import { ORDER_STATUSES, PAYMENT_STATUSES, SALES_CHANNELS, SHIPPING_STATUSES, type Option } from '../constants';
import type { OrdersTabFilters } from '../types';

type Name = keyof OrdersTabFilters;
const select = (name: Name, label: string, width: FilterFieldSpec['width'], options: readonly Option[]): FilterFieldSpec =>
  ({ name, type: 'select', width, props: { label, options } });
const date = (name: Name, label: string): FilterFieldSpec => ({ name, type: 'date', width: 'half', props: { label } });

/** The fields of the filter sheet. */
export const filterFields: readonly FilterFieldSpec[] = [
  select('origin', 'Sales Channel', 'full', SALES_CHANNELS),
  date('orderDateFrom', 'Order Date (From)'),
  date('orderDateTo', 'Order Date (To)'),
  select('payment_status', 'Payment Status', 'half', PAYMENT_STATUSES),
  select('shipping_status', 'Shipping Status', 'half', SHIPPING_STATUSES),
  select('status', 'Order Status', 'full', ORDER_STATUSES),
];

/** What each is called above the list once it narrows it. */
export const filterNames: Record<Name, string> = {
  origin: 'Channel', orderDateFrom: 'Date from', orderDateTo: 'Date to', payment_status: 'Payment Status', shipping_status: 'Shipping Status', status: 'Status',
};
