import type { CustomerRecord } from '../types';

/** Whom an address is for. */
export interface Addressee {
  first_name: string;
  last_name: string;
  phone: string;
}
/** Those of the billing and of the shipping address. */
export type Addressees = [billing: Addressee, shipping: Addressee];

const addresseeAt = (customer: CustomerRecord | undefined, index: number): Addressee => {
  const { first_name, last_name, phone } = customer?.addresses?.[index] ?? {};
  return { first_name: first_name ?? '', last_name: last_name ?? '', phone: phone ?? '' };
};

export const addresseesOf = (customer?: CustomerRecord): Addressees => [addresseeAt(customer, 0), addresseeAt(customer, 1)];

/**
 * The addressees of a new customer, after the customer's own name or phone changed. The first two words of a name count, and a last
 * name stays when the second word goes. The shipping address is left alone while it is to be the same as the other.
 */
export function followCustomer([billing, shipping]: Addressees, { name, phone }: { name?: string | null; phone?: string }, isShippingSame: boolean): Addressees {
  const [first_name, last_name] = name?.split(' ') ?? [];
  const changes = { ...(first_name !== undefined && { first_name }), ...(last_name && { last_name }), ...(phone !== undefined && { phone }) };
  return [{ ...billing, ...changes }, isShippingSame ? shipping : { ...shipping, ...changes }];
}
