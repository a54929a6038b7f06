/*
 * Makes the sample customers and customer groups that a shop starts with. Names, contacts and
 * addresses follow from a record name such as "customer 12", so they come out alike in every run;
 * only the dates move with the clock. Groups hold no customers themselves but ids, which fit the
 * ids from 1 up to the count that customer gives out.
 */
import type { CustomerAddress } from '@/features/customers/types';
import { personName, phoneNumber, places } from '../data/names';
import { choices, daysAgo, madeOnce, stamp } from '../data/values';

/**
 * Name and phone are drawn from the customer alone, so both addresses of one customer agree in
 * them. The place is drawn from "customer 12 BILLING" or "customer 12 SHIPPING", so the two may
 * differ.
 */
const addressOf = (type: CustomerAddress['type'], customer: string): CustomerAddress => {
  const { first_name, last_name } = personName(customer);
  const { city, state, street } = choices(`${customer} ${type}`).pick('place', places);
  return {
    type,
    default: type === 'BILLING' ? 1 : 0,
    country: 'Nigeria',
    first_name,
    last_name,
    street,
    city,
    state,
    zip: '100001',
    phone: phoneNumber(customer),
    email: '',
    alternative_phone: '',
  };
};

/** The addresses as they stand in a customer's record: the list, and each again under its own name. */
export const addressFields = (addresses: CustomerAddress[]) => ({ addresses, billing_address: addresses[0] ?? null, shipping_address: addresses[1] ?? null });

/**
 * The highest id is the newest: of 2000 customers, index 1999 was created now and index 0 about
 * 499.75 days ago. A shipping address is drawn only where there is a billing address, so about 40%
 * have both, and the billing address stands first, as addressFields expects.
 */
function customer(index: number, count: number) {
  const record = `customer ${index + 1}`;
  const { chance } = choices(record);
  const person = personName(record);
  const addresses = chance('billing', 0.8) ? [addressOf('BILLING', record), ...(chance('shipping', 0.5) ? [addressOf('SHIPPING', record)] : [])] : [];
  return {
    id: index + 1,
    ...person,
    name: person.name as string | null,
    email: chance('email', 0.9) ? `${person.first_name}.${person.last_name}${index + 1}@example.com`.toLowerCase() : null,
    email_valid: chance('email valid', 0.95),
    phone: phoneNumber(record) as string | null,
    phone_valid: chance('phone valid', 0.97),
    alternative_phone: null as string | null,
    handle: chance('handle', 0.3) ? `${person.first_name}.${index + 1}`.toLowerCase() : '',
    notes: chance('notes', 0.1) ? 'Prefers delivery after 5 pm' : '',
    avatar: null as string | null,
    address: { country: 'Nigeria' },
    ...addressFields(addresses),
    customer_social_credentials: [] as { provider: string; provider_id: string }[],
    created_at: stamp(daysAgo(((count - 1 - index) / count) * 500)),
  };
}

export type Customer = ReturnType<typeof customer>;
/**
 * Asking again for the same count gives the same array with the same objects. A change made in
 * place would therefore show in other worlds too.
 */
export const sampleCustomers = madeOnce(customer);

/** Groups by the ids of their members. */
export interface Group {
  id: number;
  name: string;
  members: number[];
}

const groupNames = [
  'Aso-ebi buyers',
  'Wholesale',
  'Lekki deliveries',
  'Bridal orders December',
  'VIP',
  'Instagram giveaway winners',
  'Tailors and fashion designers',
  'Owes a balance',
  'Birthday in January',
  'Ankara lovers',
  'Church choir uniforms',
  'Abuja customers',
  'New this month',
  'Corporate gifts',
  'Adire workshop',
  'School uniforms',
  'Repeat buyers who always ask for a discount and free delivery',
  'Lace only',
];
/**
 * Ids run from 10 and sizes grow by three: 4, 7, 10 and so on. With 2000 customers, place 2 of the
 * group at index 1 is (74 + 11) % 2000 + 1 = 86. Without customers the remainder would be NaN,
 * hence the empty list.
 */
export const sampleGroups = (customerCount: number): Group[] =>
  customerCount === 0
    ? []
    : groupNames.map((name, index) => ({
        id: index + 10,
        name,
        members: Array.from({ length: 4 + index * 3 }, (_, place) => ((place * 37 + index * 11) % customerCount) + 1),
      }));
