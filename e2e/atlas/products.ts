/*
 * Gives ids of a product and a collection, and chosen tags keyed by id.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  PRODUCT_DETAILS: { params: { id: 994 } },
  COLLECTION_DETAILS: { params: { id: 3 } },
  SELECT_TAGS: { params: { productTags: { 3: { id: 3, tag: 'Under ₦20,000' } } } },
};
