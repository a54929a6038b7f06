/*
 * Holds the themes on offer and what each shop has done with them. Every shop gets its own table
 * made from the same offers, in which buying sets has_purchased and activating sets active. The
 * routes reach the table through the functions below.
 */
import type { StorefrontTheme } from '@/features/themes/types';
import { Table } from '../table';
import { perShop, type Shop } from '../world';

/**
 * Prices come as numbers and as text, so convert them with Number before calculating.
 */
const offers: [id: number, name: string, category: string, price: number | string, features: string[]][] = [
  [11, 'zavlo', 'fashion', 0, ['Works on every phone', 'Search and filters']],
  [12, 'classic', 'fashion', '25000', ['Size guide/chart', 'Fast checkout', 'Lookbook on the first page']],
  [13, 'circuit', 'electronics', 32000, ['Comparison of products', 'Technical details in a table', 'Featured brands']],
  [14, 'aso rock', 'fashion', '18500.00', ['Large pictures', 'Countdown to product and collection launch and sales']],
  [15, 'gadget street and phone accessories', 'electronics', 1234567, []],
  [16, 'adire', 'fashion', 40000, ['Gift box at checkout', 'Stories of the makers']],
];

/**
 * The slug also names the picture: "aso rock" becomes aso-rock-theme.jpg.
 */
const theme = ([id, name, category, price, features]: (typeof offers)[number]): StorefrontTheme => {
  const slug = name.replaceAll(' ', '-');
  return { id, name, slug, category, price, features, preview_image: `{origin}/bucket/products/${slug}-theme.jpg`, active: false, has_purchased: false };
};

/** All themes; a shop has those that it bought and the one that every shop has. */
const themesOf = perShop(
  (shop) =>
    new Table<StorefrontTheme>(offers.map(theme).map((one) => ({ ...one, active: one.id === 11, has_purchased: shop.size.orders > 0 && one.id === 14 }))),
);

/**
 * list() gives the newest first; reversing its fresh array brings back the order of the offers.
 */
export const marketOf = (shop: Shop) => themesOf(shop).list().reverse();
export const ownThemesOf = (shop: Shop) => marketOf(shop).filter(({ id, has_purchased }) => id === 11 || has_purchased);
export const themeOf = (shop: Shop, id: string) => themesOf(shop).get(id);
export const buy = (shop: Shop, id: number) => themesOf(shop).change(id, { has_purchased: true });

/**
 * Goes through all themes, so that the one active before is switched off. An id that isn't in the
 * table would leave none active, so callers look it up first.
 */
export function activate(shop: Shop, chosen: number) {
  for (const { id } of themesOf(shop).list()) themesOf(shop).change(id, { active: id === chosen });
}

/** The price with a coupon; undefined for a code that nobody gave out. */
export function discounted({ price }: StorefrontTheme, code: string): number | undefined {
  // Theme 12 costs 25000, so THEME20 makes it 20000. FREETHEME gives 0, a valid price, which is
  // why callers must test for undefined and not for a falsy value.
  const share = { THEME20: 0.8, FREETHEME: 0 }[code.toUpperCase()];
  return share === undefined ? undefined : Number(price) * share;
}
