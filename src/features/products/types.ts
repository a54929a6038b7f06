import type { OrderRecord } from '@/features/orders/types';
import type { UploadedImage } from '@/services/images/types';
import type { Page } from '@/services/usePagedQuery';
import type { Amount } from '@/utils/money';

/** A flag comes as true or false, or as 1 or 0. */
type Flag = boolean | number;

/** A discount on an item; `type` is "percentage", "fixed" or another word. */
export interface ItemDiscount {
  id: number;
  type: string;
  value: Amount;
  is_active?: Flag;
}

/** What is sold: a product, or one of its variations. `readProduct` and `readVariation` give safe values for odd ones. */
interface Item {
  id: number;
  price?: Amount;
  /** The price of a sale, which counts unless it is 0. */
  sales?: Amount;
  cost?: Amount;
  price_formatted?: string;
  sales_formatted?: string | null;
  /** In stock at the location that the request named. */
  quantity?: Amount;
  /** What unpaid orders hold of it. */
  reserved_quantity?: Amount;
  has_discount?: Flag;
  /** Only the first is shown. */
  discounts?: ItemDiscount[] | null;
}

/** One sellable variant of a product. */
export interface ProductVariationRecord extends Item {
  /** The option values in the order of the options, joined by "-". */
  variant: string;
  /** Where its picture lies, below the address of the file bucket. */
  image?: string | null;
  /** Only in the answer for one variation. */
  product?: ProductRecord;
  /** What was there before a change. Editors set it; the back end sends none. */
  stock?: Amount;
  /** What a change has just added or taken, for the screen that confirms it. */
  new_quantity?: Amount;
}

/** What makes variations of a product, such as its sizes. The back end calls it by `name` or by `title`. */
export interface ProductOption {
  name?: string;
  title?: string;
  values: string[];
}

/** A named group of products, which the back end calls a tag. */
export interface Collection {
  id: number;
  tag: string;
  /** The address of its public page. */
  url?: string;
  products_count?: number;
  /** Only in the answer for one collection. */
  products?: ProductRecord[];
  image?: string | null;
  thumbnail_url?: string | null;
  created_at?: string;
}

/** A product as the back end sends it; any field but the id and the title may be missing. */
export interface ProductRecord extends Item {
  title: string;
  name?: string;
  description?: string | null;
  /** The full description, as HTML. */
  details?: string | null;
  /** The address of its public page. */
  url?: string;
  /** 1 published, 0 not. The only field by which it is published. */
  status?: number;
  published?: Flag;
  draft?: Flag;
  featured?: Flag;
  in_stock?: Flag;
  currency_code?: string;
  /** Over the variations. */
  min_selling_price?: Amount;
  max_selling_price?: Amount;
  /** Stock is counted. */
  manage_stock?: Flag;
  reserved_orders?: OrderRecord[] | null;
  unit?: string;
  /** Stocked for each location. */
  use_multilocation?: Flag;
  /** Says whether there is a picture; `thumbnail_url` is the one to show. */
  image?: string | null;
  thumbnail_url?: string | null;
  image_url?: string | null;
  images?: UploadedImage[] | null;
  tags?: Collection[] | null;
  options?: ProductOption[] | null;
  /** Lists come without them, but with their number. */
  variations?: ProductVariationRecord[] | null;
  variationCount?: number;
  created_at?: string;
}

/** A product as it is saved: its collections go by their names. Fields that are left out stay as they are. */
export type ProductChanges = Partial<Omit<ProductRecord, 'tags' | 'variations'>> & {
  tags?: string[];
  /** All that the product is to have: one that is missing is deleted, one without an id is new. */
  variations?: Partial<ProductVariationRecord>[];
  stock?: number;
  location_id?: number;
  location_ids?: number[];
};

interface StockChange {
  action: 'add' | 'remove';
  /** The product's. */ id: number;
  location_id?: number;
}
export interface VariationStockChange {
  product_variation_id: number;
  quantity: number;
  stock?: Amount;
  variant?: string;
}
/** A product without variations changes by the amount as typed, others by their variations. */
export type StockChangeRequest = StockChange & ({ quantity?: string; variations?: undefined } | { variations: VariationStockChange[]; quantity?: undefined });

/** One movement of stock. */
export interface StockLedgerEntry {
  /** What caused it; `LEDGER_SOURCE_ORDER` for an order, which `source_id` then names. */
  source_type?: string | null;
  source_id?: number | null;
  action: string;
  /** Negative for what went out. */
  quantity: Amount;
  quantity_before: Amount;
  quantity_after: Amount;
  /** None for a sale on the website. */
  user?: { name?: string | null; first_name?: string | null; last_name?: string | null } | null;
  created_at: string;
}

/** What was moved since the product exists, or in the time that a page of the ledger covers. */
export interface StockLedgerSummary {
  total_sold?: Amount;
  total_removed?: Amount;
  total_returned?: Amount;
  total_added?: Amount;
}
export interface StockLedgerPage {
  ledger_history: StockLedgerSummary & { history: Page<StockLedgerEntry> };
}

export type ActivityStatus = 'product_added' | 'product_removed' | 'product_sold' | 'product_returned';
export interface ProductActivityEntry {
  /** The product as it was. */
  subject?: Partial<ProductRecord> | null;
  properties?: { product_variation_id?: number | null; quantity?: Amount } | null;
  description?: string;
  created_at: string;
}
export interface ProductActivityPage {
  status?: unknown;
  product_activities: { data: ProductActivityEntry[] };
}

/** What the product list is narrowed to. A field that was emptied again stays as an empty text, and counts as not set. */
export interface ProductFilters {
  status?: number | '' | null;
  /** The id of one collection. */
  tags?: number | '' | null;
  stock_status?: 'out_of_stock' | 'low_stock' | '' | null;
  stockMin?: string | null;
  stockMax?: string | null;
}

/** What the back end can narrow its list by. */
export interface ProductListParameters {
  search?: string;
  limit?: number;
  status?: number | '';
  collection?: number | '';
  min_stock?: number | string;
  max_stock?: number | string;
  /** False leaves the variations out. */
  variations?: boolean;
}

export interface ProductsPage {
  products: Page<ProductRecord> & { last_page?: number; per_page?: number; total?: number };
}
/** Every collection of the shop. */
export interface CollectionsPage {
  status?: string;
  tags: Collection[];
}

/** By the names of their groups. */
export interface InventorySettings {
  inventory_settings: Record<string, { value: unknown }[] | undefined>;
}

export interface ProductsState {
  /** By id; null until the first were fetched. */
  products: Record<string, ProductRecord> | null;
  /** What the last page said of itself. */
  product_pagination: Partial<Omit<ProductsPage['products'], 'data'>>;
  /** The shop's collections by id. */
  tags: Record<string, Collection> | null;
  filters: ProductFilters;
  temp_product: object;
  ui: string;
  /** By product id, then by what happened. */
  activityLog: Record<string, Partial<Record<ActivityStatus, { description?: ProductActivityPage['product_activities']; week_summary?: Amount }>>>;
  history: object;
  showVariationWalkthrough: boolean;
}

declare module '@/state/rootState' {
  interface RootState {
    products: ProductsState;
  }
}
