/*
 * Holds the products area of the store and answers its actions, each handler returning the next
 * state from the old one and the action's fields. Products and collections are kept as maps by id,
 * or null before anything was stored, which is why they pass through the record helpers before
 * they are merged. Both ways of changing collections go through one function, so that the filters
 * cannot point at a collection that is gone.
 */
import { recordsIn, withoutRecord, withRecord } from '@/state/recordMap';
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { UI_STATE_FETCHING_PRODUCTS_DONE } from '../constants';
import type { ProductsState } from '../types';
import type * as actions from './actions';

const initialState: ProductsState = {
  products: null,
  product_pagination: {},
  tags: null,
  filters: {},
  temp_product: {},
  ui: UI_STATE_FETCHING_PRODUCTS_DONE,
  activityLog: {},
  history: {},
  showVariationWalkthrough: true,
};

/** A list narrowed to a collection that is gone would be empty, and nothing could take the filter away. */
const withTags = (state: ProductsState, tags: ProductsState['tags']): ProductsState => {
  // With filters { status: 1, tags: 3 } and only collection 4 left, { status: 1 } remains. If 3 is
  // still there, or no collection was chosen, the last spread adds nothing and the old filters
  // object stays.
  const { tags: wanted, ...filters } = state.filters;
  return { ...state, tags, ...(wanted && !recordsIn(tags)[wanted] && { filters }) };
};

export const ProductReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'products/SET_PRODUCTS': (state, { products }) => ({ ...state, products }),
  'products/UPDATE_PRODUCTS': (state, { newProducts }) => ({ ...state, products: { ...recordsIn(state.products), ...newProducts } }),
  'products/ADD_PRODUCT': (state, { product }) => ({ ...state, products: withRecord(state.products, product) }),
  'products/REMOVE_PRODUCTS': (state, { ids }) => ({ ...state, products: withoutRecord(state.products, ...ids) }),
  'products/SET_PRODUCTS_PAGINATION': (state, { pagination }) => ({ ...state, product_pagination: pagination }),
  // Returning the same object for an unchanged value spares subscribers a needless update.
  SET_PRODUCTS_UI_STATE: (state, { uiState }) => (state.ui === uiState ? state : { ...state, ui: uiState }),
  'products/SET_TAGS': (state, { tags }) => withTags(state, tags),
  'products/REMOVE_TAG': (state, { tagId }) => withTags(state, withoutRecord(recordsIn(state.tags), tagId)),
  'products/SET_PRODUCT_FILTERS': (state, { filters }) => ({ ...state, filters }),
  SET_PRODUCT_ACTIVITY_LOG_BY_STATUS: (state, { status, log, productId }) => {
    const product = state.activityLog[productId];
    // For the first log of a product both inner spreads get undefined and add nothing. Later kinds
    // are put beside it: product 7 can hold "product_sold" and "product_added" at once.
    return { ...state, activityLog: { ...state.activityLog, [productId]: { ...product, [status]: { ...product?.[status], description: log } } } };
  },
});
