import { sampleThreads } from '../messaging/data';
import { Table } from '../table';
import { perShop, type Shop } from '../world';
import { sampleCustomers, sampleGroups, type Customer, type Group } from './data';

export const customersOf = perShop((shop) => {
  const customers = new Table<Customer>(sampleCustomers(shop.size.customers));
  // One of the newest is known from Instagram.
  if (shop.size.conversations)
    customers.change(1994, { customer_social_credentials: [{ provider: 'instagram', provider_id: sampleThreads(1)[0]!.person.id }] });
  return customers;
});
/** The first id is that of the group that every shop has. */
export const EVERYONE = 1;
export const groupsOf = perShop((shop) => new Table<Group>(sampleGroups(shop.size.customers), EVERYONE + 1));

/** Whoever is in one of these groups, the newest first. */
export function customersIn(shop: Shop, groups: readonly number[]): Customer[] {
  if (groups.includes(EVERYONE)) return customersOf(shop).list();
  const members = new Set(groups.flatMap((id) => groupsOf(shop).get(id).members));
  return customersOf(shop)
    .list()
    .filter(({ id }) => members.has(id));
}
