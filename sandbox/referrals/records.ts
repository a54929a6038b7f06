/*
 * Makes up the merchants whom a shop has referred and hands out the table that keeps them.
 */
import type { Referral } from '@/features/referrals/types';
import { personName, phoneNumber } from '../data/names';
import { choices, daysAgo, madeOnce, stamp } from '../data/values';
import { Table } from '../table';
import { perShop } from '../world';

const businesses = ['Fabrics', 'Kitchen', 'Beauty Place', 'Phones and Accessories', 'Kids', 'Interiors & Event Planning Limited'];

const sampleReferrals = madeOnce((index, count): Referral => {
  const record = `referral ${index + 1}`;
  const { chance, pick } = choices(record);
  const { first_name, name } = personName(record);
  // The ids run from the oldest to the newest, nine days apart: of 34, the last was made today and
  // the first 33 * 9 = 297 days ago.
  return {
    id: index + 1,
    referral_name: `${first_name.toLowerCase()} ${pick('business', businesses)}`,
    status: chance('has paid', 0.6) ? 'successful' : 'pending',
    name: chance('gave a name', 0.8) ? name : null,
    phone: phoneNumber(record),
    created_at: stamp(daysAgo((count - 1 - index) * 9)),
  };
});

/**
 * A shop without orders starts with an empty table.
 */
export const referralsOf = perShop((shop) => new Table<Referral>(sampleReferrals(shop.size.orders === 0 ? 0 : 34)));
