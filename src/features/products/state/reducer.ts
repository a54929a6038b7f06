import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { UI_STATE_FETCHING_PRODUCTS_DONE } from '../constants';
import type { ProductsState } from '../types';
import type * as actions from './actions';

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

export const ProductReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'products/SET_PRODUCTS': (state, { products }) => ({ ...state, products }),
  'products/ADD_PRODUCT': (state, { product }) => ({ ...state, products: { ...state.products, [product.id]: product } }),
  'products/SET_TAGS': (state, { tags }) => ({ ...state, tags }),
});
