import { personName } from '../data/names';
import { choices, daysAgo, stamp } from '../data/values';
import { accountInfo } from '../shops';
import type { Person, Shop } from '../world';

const roles = ['Manager', 'Sales', 'Store keeper', 'Sales', 'Dispatch rider', 'Accountant', 'sales', 'Social media and customer care, weekends only'];

/** Who works at a busy shop beside those who can sign in. */
export const colleaguesAt = (shop: Shop): Person[] => (shop.size.orders === 0 ? [] : roles.map((role, index) => {
  const id = 41 + index;
  const { chance, pick } = choices(id);
  const { name, first_name } = personName(id);
  const right = () => {
    const manage = chance(0.4);
    return { view: manage || chance(0.6), manage };
  };
  return {
    account: accountInfo(id, `${first_name}.${id}@example.com`.toLowerCase(), name, { role, is_staff: 1, created_at: stamp(daysAgo(500 - index * 60)) }),
    password: '', shop, locations: chance(0.3) ? shop.locations : [pick(shop.locations)],
    permissions: { products: right(), orders: right(), messaging: right(), analytics: { view: chance(0.3) } },
  };
}));

const done = [
  ['created', 'Order'], ['updated', 'Order'], ['loaded', 'Order'], ['loaded', 'Product'], ['created', 'Product'], ['updated', 'Product'], ['created', 'Customer'],
  ['deleted', 'Expense'], ['updated', 'User'],
] as const;

/** What somebody has done, the newest first; every fifth entry is a sign-in. */
export const activitiesOf = ({ account: { id }, invitation }: Person) => (invitation ? [] : Array.from({ length: 150 }, (_, index) => {
  const [description, subject] = index % 5 === 0 ? ['logged in', 'User'] : choices(id * 1000 + index).pick(done);
  return { id: id * 1000 - index, description, subject_type: `App\\${subject}`, created_at: stamp(daysAgo(index * 0.6)) };
}));
