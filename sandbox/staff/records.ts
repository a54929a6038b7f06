/*
 * Makes up the further colleagues of a busy shop and the log of what a person has done. Both are
 * worked out at each call from ids and positions, with names, rights and deeds drawn under text
 * keys such as `staff 41`; nothing is stored here.
 */
import { personName } from '../data/names';
import { choices, daysAgo, stamp } from '../data/values';
import { accountInfo } from '../shops';
import type { Person, Shop } from '../world';

/**
 * One colleague for each entry, with ids 41 to 48 by position. An entry put in between would shift
 * the ids, and with them the names, of those after it.
 */
const roles = ['Manager', 'Sales', 'Store keeper', 'Sales', 'Dispatch rider', 'Accountant', 'sales', 'Social media and customer care, weekends only'];

/** Who works at a busy shop beside those who can sign in. */
export const colleaguesAt = (shop: Shop): Person[] =>
  shop.size.orders === 0
    ? []
    : roles.map((role, index) => {
        const id = 41 + index;
        const { chance, pick } = choices(`staff ${id}`);
        const { name, first_name } = personName(`staff ${id}`);
        const right = (area: string) => {
          const manage = chance(`manages ${area}`, 0.4);
          // Whoever may manage an area may also see it; the second draw matters only for the
          // others.
          return { view: manage || chance(`sees ${area}`, 0.6), manage };
        };
        // Joining dates go down the list in steps of 60 days: the first came 500 days ago, the
        // eighth 80.
        return {
          account: accountInfo(id, `${first_name}.${id}@example.com`.toLowerCase(), name, { role, is_staff: 1, created_at: stamp(daysAgo(500 - index * 60)) }),
          password: '',
          shop,
          locations: chance('is everywhere', 0.3) ? shop.locations : [pick('location', shop.locations)],
          permissions: {
            products: right('products'),
            orders: right('orders'),
            messaging: right('messaging'),
            analytics: { view: chance('sees analytics', 0.3) },
          },
        };
      });

const done = [
  ['created', 'Order'],
  ['updated', 'Order'],
  ['loaded', 'Order'],
  ['loaded', 'Product'],
  ['created', 'Product'],
  ['updated', 'Product'],
  ['created', 'Customer'],
  ['deleted', 'Expense'],
  ['updated', 'User'],
] as const;

/** What somebody has done since they joined, the newest first; every fifth entry is a sign-in. */
export const activitiesOf = ({ account: { id, created_at = '' }, invitation }: Person) =>
  invitation
    ? []
    : Array.from({ length: 150 }, (_, index) => {
        // Index 0 counts as a fifth entry too, so the newest one is a sign-in.
        const [description, subject] = index % 5 === 0 ? ['logged in', 'User'] : choices(`activity ${id}.${index}`).pick('deed', done);
        // Ids fall as entries get older: person 4 has 4000 down to 3851. Fewer than 1000 entries
        // each keeps the ranges of two people apart. The last entry lies 89.4 days back.
        return { id: id * 1000 - index, description, subject_type: `App\\${subject}`, created_at: stamp(daysAgo(index * 0.6)) };
      }).filter((activity) => activity.created_at >= created_at);
