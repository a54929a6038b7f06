import type { FilterFieldSpec } from '@/components/forms/FeatureFilter';
import { getOrderStatusesForSelect, getPaymentStatusesForSelect, getSalesChannelsForSelect, getShippingStatusesForSelect, type Option } from '../constants';
import type { OrdersTabFilters } from '../types';

type Name = keyof OrdersTabFilters;
type Field = (name: string) => FilterFieldSpec;
const select =
  (label: string, width: FilterFieldSpec['width'], options: readonly Option[]): Field =>
  (name) => ({ name, type: 'select', width, props: { label, options } });
const date =
  (label: string): Field =>
  (name) => ({ name, type: 'date', width: 'half', props: { label } });

const fields: Record<Name, Field> = {
  origin: select('Sales Channel', 'full', getSalesChannelsForSelect()),
  orderDateFrom: date('Order Date (From)'),
  orderDateTo: date('Order Date (To)'),
  payment_status: select('Payment Status', 'half', getPaymentStatusesForSelect()),
  shipping_status: select('Shipping Status', 'half', getShippingStatusesForSelect()),
  status: select('Order Status', 'full', getOrderStatusesForSelect()),
};
/** The fields of the filter sheet. */
export const filterFields: readonly FilterFieldSpec[] = Object.entries(fields).map(([name, fieldOf]) => fieldOf(name));

/** What each is called above the list once it narrows it. */
export const filterNames: Record<Name, string> = {
  origin: 'Channel',
  orderDateFrom: 'Date from',
  orderDateTo: 'Date to',
  payment_status: 'Payment Status',
  shipping_status: 'Shipping Status',
  status: 'Status',
};
