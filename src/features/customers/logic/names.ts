import type { Subject } from '@/services/recordChanges';
import { isRecord, textsOf } from '@/utils/answer';
import type { CustomerAddress, CustomerGroup, CustomerRecord } from '../types';
import type { CustomerFormValues } from './customerForm';
import { fullName, readCustomer, readGroup } from './readCustomer';

type Named = Pick<CustomerRecord, 'name' | 'first_name' | 'last_name'>;

/** What a customer is called on the screen; empty for one without a name. */
export const shownName = (customer: Named) => readCustomer(customer).name;

/** What a customer is called in a list. Those without a name were recorded by something else that tells them apart. */
export function listedName(customer: CustomerRecord | CustomerFormValues) {
  const { name, phone, handle, email } = readCustomer(customer);
  return name || phone || handle || email;
}

/** What a change of the customer belongs to. */
export const customerSubject = (customer: CustomerRecord): Subject => ({ key: `customer ${customer.id}`, name: listedName(customer) || 'Customer' });
/** What adding or linking somebody who writes to the shop belongs to: done twice at once, it would make two customers of them. */
export const writerSubject = (igsid?: string, name?: string | null): Subject | undefined =>
  igsid ? { key: `instagram ${igsid}`, name: name || 'Customer' } : undefined;
export const groupSubject = (group: CustomerGroup): Subject => ({ key: `customer group ${group.id}`, name: readGroup(group).name });

/** Who paid: the payment's customer, else the buyer as written on its order. */
export function getCustomerName(payment?: { customer?: Named | null; order?: { customer_details?: Named | null } | null } | null): { customerName: string } {
  const details: unknown = payment?.order?.customer_details;
  return { customerName: readCustomer(payment?.customer).name || (isRecord(details) ? fullName(details) : '') };
}

const addressFields = ['first_name', 'last_name', 'street', 'city', 'state', 'country', 'phone', 'alternative_phone'] as const;

/** An address as text of up to four lines. What is missing takes its separator along. */
export function formatCustomerAddress(address?: Partial<CustomerAddress> | null): string {
  const { first_name, last_name, street, city, state, country, phone, alternative_phone } = textsOf(address, addressFields);
  return [
    first_name,
    last_name && ` ${last_name}`,
    street && `\n${street}`,
    city && `, ${city}`,
    state && `\n${state}`,
    country && `, ${country}.`,
    phone && `\n${phone}`,
    alternative_phone && `, ${alternative_phone}`,
  ]
    .filter(Boolean)
    .join('');
}
