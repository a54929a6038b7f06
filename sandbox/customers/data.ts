import { personName, phoneNumber, places } from '../data/names';
import { choices, daysAgo, madeOnce, stamp } from '../data/values';

const addressOf = (type: 'BILLING' | 'SHIPPING', seed: number) => {
  const { first_name, last_name } = personName(seed);
  const { city, state, street } = choices(seed).pick(places);
  return { type, default: type === 'BILLING' ? 1 : 0, country: 'Nigeria', first_name, last_name, street, city, state, zip: '100001', phone: phoneNumber(seed), email: '', alternative_phone: '' };
};
type Address = ReturnType<typeof addressOf>;

function customer(index: number, count: number) {
  const { chance } = choices(index);
  const person = personName(index);
  const addresses: Address[] = chance(0.8) ? [addressOf('BILLING', index), ...(chance(0.5) ? [addressOf('SHIPPING', index)] : [])] : [];
  return {
    id: index + 1,
    ...person,
    email: chance(0.9) ? `${person.first_name}.${person.last_name}${index + 1}@example.com`.toLowerCase() : null,
    email_valid: chance(0.95),
    phone: phoneNumber(index),
    phone_valid: chance(0.97),
    alternative_phone: null as string | null,
    handle: chance(0.3) ? `${person.first_name}.${index + 1}`.toLowerCase() : '',
    notes: chance(0.1) ? 'Prefers delivery after 5 pm' : '',
    avatar: null as string | null,
    address: { country: 'Nigeria' },
    addresses,
    billing_address: addresses[0] ?? null,
    shipping_address: addresses[1] ?? null,
    customer_social_credentials: [] as { provider: string; provider_id: string }[],
    created_at: stamp(daysAgo(((count - 1 - index) / count) * 500)),
  };
}

export type Customer = ReturnType<typeof customer>;
export const sampleCustomers = madeOnce(customer);
