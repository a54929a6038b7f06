/*
 * Derives the parameters of the product editing screens from the sandbox's own sample data, so
 * that ids, options and variations belong together. One product and its first variation serve
 * nearly all entries; only the reserved quantity looks for an order with a reservation.
 */
import { sampleOrders } from '../../sandbox/orders/data';
import { sampleProducts } from '../../sandbox/products/data';
import type { Samples } from './samples';

/**
 * More than three variations are asked for, so variations[0] below exists. Without such a product
 * the file fails while loading.
 */
const { id, title, price, options, variations } = sampleProducts(1000).findLast((product) => product.variations.length > 3)!;
const variation = variations[0]!;
/**
 * The editor's copy of a variation has no stock, but a quantity taken from entry 1 of it.
 */
const product = {
  id,
  title,
  price,
  options,
  variations: variations.map(({ stock, ...shown }) => ({ ...shown, quantity: stock[1] })),
  variationCount: variations.length,
};
const editor = { action: 'SCREEN_EDIT_PRODUCT', id, isEditScreen: true, fromViewProductVariations: true, product } as const;

export const samples: Samples = {
  PRODUCT: { params: { action: 'SCREEN_EDIT_PRODUCT', id } },
  ADD_PRODUCT_VARIATION: { params: editor },
  PRODUCT_VARIATION: { params: { ...editor, previousProductOptions: options } },
  VIEW_PRODUCT_VARIATION: { params: { id } },
  PRODUCT_VARTIATIONS_DETAILS: { params: { product_id: id, variation_id: variation.id } },
  VIEW_PRODUCT_HISTORY: { params: { id, variation_id: variation.id } },
  RESERVED_QUANTITY: { params: { product_id: sampleOrders(5000).find(({ reserved_until }) => reserved_until)!.items[0]!.id } },
  VIEW_PRODUCT_ACTIVITY_LOG: { params: { id, status: 'product_sold' } },
  PRODUCT_STOCK_CHANGE_SUCCESS: {
    params: {
      action: 'add',
      isEditingProduct: false,
      id,
      location_id: 1,
      variations: [{ product_variation_id: variation.id, variant: variation.variant, new_quantity: 5 }],
    },
  },
};
