import { internalAPIResource } from '@/services/rest';
import { acceptedAnswer, listOf } from '@/utils/answer';
import {
  ACTIVATE_THEME_URL,
  INSTALL_THEME_URL,
  MIGRATE_THEME_URL,
  MY_SINGLE_THEME_URL,
  MY_THEMES_URL,
  OPT_IN_URL,
  OPT_OUT_URL,
  PURCHASE_THEME_URL,
  PURCHASE_THEME_WITH_COUPON_URL,
  SINGLE_THEME_URL,
  THEMES_URL,
} from '../constants';
import type { StorefrontTheme } from '../types';

type Id = number | string;

/** An answer without its list is a failure, not a shop without themes. */
async function listFrom(path: string, signal?: AbortSignal) {
  const { data } = acceptedAnswer(await internalAPIResource().get<{ data?: StorefrontTheme[] }>(path, { signal }));
  if (!Array.isArray(data)) throw new Error('The answer holds no themes');
  return listOf(data);
}

async function themeFrom(path: string, signal?: AbortSignal) {
  const theme = acceptedAnswer(await internalAPIResource().get<Partial<StorefrontTheme>>(path, { signal }));
  if (theme.id === undefined) throw new Error('The answer holds no theme');
  return theme as StorefrontTheme;
}

// These give an operation, which serves a query and a prefetch alike.
export const fetchThemes = (signal?: AbortSignal) => () => listFrom(THEMES_URL(), signal);
export const fetchSingleTheme = (id: Id, signal?: AbortSignal) => () => themeFrom(SINGLE_THEME_URL(id), signal);
export const fetchMyThemes = (signal?: AbortSignal) => () => listFrom(MY_THEMES_URL(), signal);
export const fetchMySingleTheme = (id: Id, signal?: AbortSignal) => () => themeFrom(MY_SINGLE_THEME_URL(id), signal);

// These are sent at once.
export const activateTheme = (id: Id) => internalAPIResource().post<unknown>(ACTIVATE_THEME_URL(id));
export const installTheme = (id: Id) => internalAPIResource().post<unknown>(INSTALL_THEME_URL(id));
interface CouponAnswer {
  status?: string;
  message?: string;
  data?: { discounted_amount?: number | string | null };
}
/** A refused coupon has the `status` "error". */
export const applyCoupon = (id: Id, coupon: { coupon_code: string }) =>
  internalAPIResource().post<CouponAnswer | null>(PURCHASE_THEME_WITH_COUPON_URL(id), coupon);
/** Starts a purchase, which goes on at the address in the answer. */
export const purchaseTheme = (id: Id, coupon: { coupon_code?: string }) =>
  internalAPIResource().post<{ data?: { authorization_url?: string } } | null>(PURCHASE_THEME_URL(id), coupon);
export const optIntoBetaProgram = (body: { status: boolean }) => internalAPIResource().post<unknown>(OPT_IN_URL(), body);
/** Leaves the programme. Nothing asks for it so far. */
export const optOutBetaProgram = (body: { status: boolean }) => internalAPIResource().post<unknown>(OPT_OUT_URL(), body);
/** Moves a shop from its single template to the themes. */
export const migrateTheme = () => internalAPIResource().post<unknown>(MIGRATE_THEME_URL(), {});
