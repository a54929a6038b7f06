import { daysAgo, stamp } from '../data/values';
import { perShop, type Shop } from '../world';

/** The report on a shop's year; its page notes that it was viewed. */
export const reportOf = perShop((shop) => ({
  link: `{origin}/outside/wrapped/${shop.info.id}`,
  expires_at: stamp(daysAgo(-30)),
  has_viewed: false,
}));

/** What comes with the store's record. A young shop has no year to look back on. */
export const wrapsOf = (shop: Shop) => (shop.size.orders > 1000 ? { zavlo_2024: reportOf(shop) } : {});
