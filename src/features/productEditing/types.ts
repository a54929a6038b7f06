import type { Collection, ProductRecord, ProductVariationRecord } from '@/features/products/types';

/** A product as it stands in the form: one that was never saved has no id, nor have its new variations. */
export type ProductDraft = Partial<Omit<ProductRecord, 'variations'>> & { variations?: Partial<ProductVariationRecord>[] | null };

/** What other screens hand back to the product form. */
export type ProductAction =
  | { type: 'set_product_tags'; /** By their ids. */ data: Record<string, Collection> }
  | { type: 'set_product_variations'; data: { productWithVariations: ProductDraft } };
