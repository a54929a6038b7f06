/*
 * Builds the stock history of a product at a location from two sources: the moves recorded since
 * the sandbox started, and an invented past that leads up to the starting stock. The past is
 * reckoned backwards from what lay there before the recorded moves, so its quantities join up with
 * theirs. It is worked out anew at each call and written nowhere. The merged list then goes
 * through entryOf or totalsOf on its way to an answer.
 */
import type { StockLedgerEntry } from '@/features/products/types';
import { choices, daysAgo, stamp } from '../data/values';
import { sampleOrders } from '../orders/data';
import { placedIn, type Shop } from '../world';
import { movementsOf, productsOf, quantityAt, type Movement, type StockMove } from './records';

type Place = Pick<StockMove, 'product_id' | 'variation_id' | 'location_id'>;
/**
 * A variation id of null and one left out count as the same, so a move recorded with null still
 * matches a place without one.
 */
const isAt =
  (place: Place) =>
  ({ product_id, variation_id, location_id }: Place) =>
    product_id === place.product_id && (variation_id ?? undefined) === (place.variation_id ?? undefined) && location_id === place.location_id;

/**
 * The quantities before and after are missing here, as they can't be known until sales and
 * additions are sorted together.
 */
type Past = Pick<Movement, 'quantity' | 'reason' | 'order_id' | 'created_at' | 'user'>;

const soldStatuses = ['PAID', 'PARTIALLY_PAID', 'PARTIALLY_REFUNDED'];
const owner = { name: 'Adunni Balogun' };

const salesOf = (shop: Shop, { product_id, variation_id, location_id }: Place): Past[] =>
  placedIn(shop, sampleOrders(shop.size.orders))
    .filter((order) => order.location_id === location_id && soldStatuses.includes(order.payment_status))
    .flatMap(({ id, origin, created_at, items }) =>
      items
        .filter((item) => item.id === product_id && (item.variant ?? undefined) === (variation_id ?? undefined))
        .map(({ quantity }): Past => ({ quantity: -quantity, reason: 'sold', order_id: id, created_at, user: origin === 'website' ? undefined : owner })),
    );

/** New goods came each month, and now and then something was damaged. */
function otherMovements({ product_id, variation_id, location_id }: Place): Past[] {
  const { between, chance } = choices(`stock of ${product_id} ${variation_id ?? ''} at ${location_id}`);
  // Additions lie 40 to 600 hours, about 1.7 to 25 days, into their 30-day month, and damage at
  // 26.3 days. In month 2 damage is thus 86.3 days ago, earlier than that month's addition.
  return Array.from({ length: 12 }, (_, month): Past[] => [
    {
      quantity: between(`added ${month}`, 2, 12),
      reason: 'added',
      user: owner,
      created_at: stamp(daysAgo(month * 30 + between(`hour ${month}`, 40, 600) / 24)),
    },
    ...(chance(`damaged ${month}`, 0.15) ? [{ quantity: -1, reason: 'removed' as const, created_at: stamp(daysAgo(month * 30 + 26.3)), user: owner }] : []),
  ]).flat();
}

/** What led to the stock with which the sandbox starts, reckoned backwards from it. */
function pastOf(shop: Shop, place: Place): Movement[] {
  const moved = movementsOf(shop)
    .filter(isAt(place))
    .reduce((sum, { quantity }) => sum + quantity, 0);
  // With 13 in stock now and recorded moves of +5 and -2, the past must end at 10. From here on
  // left is what lay there after the movement being looked at, so the walk has to go from the
  // latest to the oldest.
  let left = quantityAt(shop, place) - moved;
  return [...salesOf(shop, place), ...otherMovements(place)]
    .sort((one, other) => other.created_at.localeCompare(one.created_at))
    .flatMap((past) => {
      // An addition can't exceed what was there after it, or the quantity before would be
      // negative: with 4 left, an addition of 9 shrinks to 4. At 0 left, additions drop out until
      // an older sale raises left again.
      const quantity = past.quantity > 0 ? Math.min(past.quantity, left) : past.quantity;
      if (quantity === 0) return [];
      const movement = { ...place, ...past, quantity, quantity_before: left - quantity, quantity_after: left };
      // A sale is negative, so this raises left: a sale of 2 that ended at 5 began at 7.
      left -= quantity;
      return [movement];
    });
}

/** All movements of a product or of one of its variations at a location, the latest first. */
export function movementsAt(shop: Shop, location_id: number, product_id: number, variation_id?: number): Movement[] {
  const product = productsOf(shop).get(product_id);
  // Without a variation id, a product with variations gives the histories of all of them, each
  // with its own running quantities. The list with one undefined stands for the product itself.
  const ids = variation_id || product.variations.length === 0 ? [variation_id] : product.variations.map(({ id }) => id);
  // Products numbered above the shop's sample count have just their recorded moves.
  const hasPast = product_id <= shop.size.products;
  return ids
    .flatMap((id) => {
      const place = { product_id, variation_id: id, location_id };
      return [...movementsOf(shop).filter(isAt(place)), ...(hasPast ? pastOf(shop, place) : [])];
    })
    .sort((one, other) => other.created_at.localeCompare(one.created_at));
}

export const entryOf = ({ reason, order_id, user, quantity, quantity_before, quantity_after, created_at, product_id }: Movement): StockLedgerEntry => ({
  source_type: order_id ? 'App\\Order' : 'App\\Product',
  source_id: order_id ?? product_id,
  action: reason,
  quantity,
  quantity_before,
  quantity_after,
  user: user ?? null,
  created_at,
});

export function totalsOf(movements: Movement[]) {
  // Signs are dropped, so sales of -3 and -2 give 5. A reason without movements gives 0.
  const total = (wanted: StockMove['reason']) => movements.filter(({ reason }) => reason === wanted).reduce((sum, { quantity }) => sum + Math.abs(quantity), 0);
  return { total_sold: total('sold'), total_added: total('added'), total_removed: total('removed'), total_returned: total('returned') };
}
