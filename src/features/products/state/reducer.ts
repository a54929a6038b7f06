import { sliceReducer } from '@/state/slice';
import { UI_STATE_FETCHING_PRODUCTS_DONE } from '../constants';
import type { ProductsState } from '../types';

export const initialState: ProductsState = {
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

export const ProductReducer = sliceReducer()(initialState, {});
