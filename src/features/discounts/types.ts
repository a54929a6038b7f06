import type { Page } from '@/services/usePagedQuery';
import type { Amount } from '@/utils/money';

export type OfferKind = 'discount' | 'coupon';

/** What discounts and coupons have in common; any field but the id may be missing. */
interface Offer {
  id: number;
  /** Any other word than "fixed" stands for a percentage. */
  type?: 'percentage' | 'fixed';
  value?: Amount;
  /** The most that a percentage takes off in all; 0 for no limit. */
  max_discount?: Amount;
  valid_from?: string;
  valid_till?: string;
  is_active?: boolean | number;
  is_valid?: boolean | number;
  description?: string | null;
  created_at?: string;
}

/** Lowers the price of some products, or of all. */
export interface DiscountRecord extends Offer {
  /** The address to share. */
  url?: string | null;
  products_count?: number;
  collections_count?: number;
  product_variations_count?: number;
}

/** A code that buyers enter on the shop's website. */
export interface CouponRecord extends Offer {
  code?: string | null;
  /** What the cart has to hold for it; 0 for anything. */
  minimum_value?: Amount;
  /** Whether it lowers the price of the whole cart, or of some items. */
  class?: 'cart' | 'item';
  /** Covers every product. */
  all?: boolean | number;
  /** How many buyers have used it. */
  total_usage?: number;
}

/** One thing that a discount covers. Of a coupon the same fields begin with "couponable". */
export interface DiscountItem {
  /** "App\\Collection", "App\\ProductVariation"; any other is a product. */
  discountable_type?: string;
  discountable_id?: number;
  discountable?: object | null;
  couponable_type?: string;
  couponable_id?: number;
  couponable?: object | null;
}
export type DiscountItemsPage = Page<DiscountItem> & { total?: number };

/** Ids of a product, a variation and a collection may be equal: only with its kind does an id say what is meant. */
export interface ItemRef {
  kind: 'product' | 'variation' | 'collection';
  elementId: number;
}

/** Items on their way to the back end. */
export interface ItemLists {
  products: number[];
  collections: number[];
  product_variations: number[];
}
/** The same while they are chosen. `all` stands for every product, whatever else is in the lists. */
export type ChosenItems = ItemLists & { all: boolean };
/** All products are meant where `all` is true, and none are named. */
export type ItemChoice = (ItemLists & { all: false }) | { collections: number[]; all: true };

export interface OfferRequest {
  type: 'percentage' | 'fixed';
  value: number;
  max_discount: number;
  /** "YYYY-MM-DD HH:mm", as are both. */
  valid_from: string;
  valid_till: string;
}
export type DiscountRequest = OfferRequest & ItemChoice;
export type CouponRequest = OfferRequest & ItemChoice & { code: string; description: string; minimum_value: number; class: 'cart' | 'item' };

export interface OfferFilters {
  /** Missing for expired ones. */
  status?: 'active' | 'inactive';
  expired: 1 | '';
  search: string;
}

/** Both by id; null until the first were fetched. No screen reads them so far: lists and details have the server-state cache. */
export interface DiscountsState {
  discounts: Record<string, DiscountRecord> | null;
  coupons: Record<string, CouponRecord> | null;
}

declare module '@/state/rootState' {
  interface RootState {
    discounts: DiscountsState;
  }
}
