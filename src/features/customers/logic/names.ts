import type { CustomerAddress, CustomerRecord } from '../types';

type Named = Pick<CustomerRecord, 'name' | 'first_name' | 'last_name'>;

const joined = ({ first_name, last_name }: Named) => `${first_name ?? ''} ${last_name ?? ''}`.trim();

/** What a customer is called on the screen; empty for one without a name. */
export const shownName = (customer: Named) => customer.name || joined(customer);

/** What tells a customer from the others of a list: whoever has no name was recorded by another means. */
export const listedName = (customer: CustomerRecord) => shownName(customer) || customer.phone || customer.handle || customer.email || '';

/** Who paid: the payment's customer, else the buyer as written on its order. */
export function getCustomerName(payment?: { customer?: Named | null; order?: { customer_details?: Named | null } | null } | null): { customerName: string } {
  const { customer, order } = payment ?? {};
  return { customerName: (customer && shownName(customer)) || joined(order?.customer_details ?? {}) };
}

/** An address as text of up to four lines. What is missing takes its separator along. */
export function formatCustomerAddress(address?: Partial<CustomerAddress> | null): string {
  const { first_name, last_name, street, city, state, country, phone, alternative_phone } = address ?? {};
  return [
    first_name, last_name && ` ${last_name}`, street && `\n${street}`, city && `, ${city}`, state && `\n${state}`, country && `, ${country}.`,
    phone && `\n${phone}`, alternative_phone && `, ${alternative_phone}`,
  ].filter(Boolean).join('');
}
