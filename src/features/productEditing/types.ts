import type { Collection, ProductRecord, ProductVariationRecord } from '@/features/products/types';
import type { Amount } from '@/utils/money';

/** A variation that may be new: then it has no id yet. */
export type VariationDraft = Partial<ProductVariationRecord>;
/** A product as it stands in the form: one that was never saved has no id, nor have its new variations. */
export type ProductDraft = Partial<Omit<ProductRecord, 'variations'>> & { variations?: VariationDraft[] | null };

/** What the product form holds: the whole record, which goes back as it came, and the form's own marks. */
export interface ProductValues extends ProductDraft {
  /** As typed for a new product. */
  stock?: Amount;
  add_more_details?: boolean;
  has_variation?: boolean;
  show_cost_discount_price?: boolean;
  apply_discount_to_variations?: boolean;
}

/** What other screens hand back to the product form. */
export type ProductAction =
  | { type: 'set_product_tags'; /** By their ids. */ data: Record<string, Collection> }
  | { type: 'set_product_variations'; data: { productWithVariations: ProductDraft; /** The back end has them already. */ isSaved?: boolean } };
