import { internalAPIResource } from '@/services/rest';
import { listOf } from '@/utils/answer';
import {
  ACTIVATE_THEME_URL, INSTALL_THEME_URL, MIGRATE_THEME_URL, MY_SINGLE_THEME_URL, MY_THEMES_URL, OPT_IN_URL, PURCHASE_THEME_URL, PURCHASE_THEME_WITH_COUPON_URL,
  SINGLE_THEME_URL, THEMES_URL,
} from '../constants';
import type { StorefrontTheme } from '../types';

type Id = number | string;

/** An answer without its list is a failure, not a shop without themes. */
async function listFrom(path: string) {
  const answer = await internalAPIResource().get<{ data?: StorefrontTheme[] }>(path);
  if (!Array.isArray(answer?.data)) throw new Error('The answer holds no themes');
  return listOf(answer.data);
}

async function themeFrom(path: string) {
  const answer = await internalAPIResource().get<Partial<StorefrontTheme>>(path);
  if (answer?.id === undefined) throw new Error('The answer holds no theme');
  return answer as StorefrontTheme;
}

// These give an operation, which serves a query and a prefetch alike.
export const fetchThemes = () => () => listFrom(THEMES_URL());
export const fetchSingleTheme = (id: Id) => () => themeFrom(SINGLE_THEME_URL(id));
export const fetchMyThemes = () => () => listFrom(MY_THEMES_URL());
export const fetchMySingleTheme = (id: Id) => () => themeFrom(MY_SINGLE_THEME_URL(id));

// These are sent at once.
export const activateTheme = (id: Id) => internalAPIResource().post<unknown>(ACTIVATE_THEME_URL(id));
export const installTheme = (id: Id) => internalAPIResource().post<unknown>(INSTALL_THEME_URL(id));
interface CouponAnswer { status?: string; message?: string; data?: { discounted_amount?: number | string | null } }
/** A refused coupon has the `status` "error". */
export const applyCoupon = (id: Id, coupon: { coupon_code: string }) =>
  internalAPIResource().post<CouponAnswer | null>(PURCHASE_THEME_WITH_COUPON_URL(id), coupon);
/** Starts a purchase, which goes on at the address in the answer. */
export const purchaseTheme = (id: Id, coupon: { coupon_code?: string }) =>
  internalAPIResource().post<{ data?: { authorization_url?: string } } | null>(PURCHASE_THEME_URL(id), coupon);
export const optIntoBetaProgram = (body: { status: boolean }) => internalAPIResource().post<unknown>(OPT_IN_URL(), body);
/** Moves a shop from its single template to the themes. */
export const migrateTheme = () => internalAPIResource().post<unknown>(MIGRATE_THEME_URL(), {});
