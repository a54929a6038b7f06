import type { ActionCallback } from '@/state/slice';
import type { ActivityStatus, Collection, ProductActivityPage, ProductFilters, ProductRecord, ProductsState } from '../types';

type Products = Record<string, ProductRecord>;

// These make the worker fetch something. Only the latest command of each kind goes on. Requests of the same names are called by `requests.`
export const FETCH_ALL_PRODUCTS = 'products/FETCH_ALL_PRODUCTS';
export const SEARCH_PRODUCTS = 'SEARCH_PRODUCTS';
export const FETCH_ALL_TAGS = 'products/FETCH_ALL_TAGS';
export const FETCH_PRODUCT_ACTIVITY_LOG_BY_STATUS = 'FETCH_PRODUCT_ACTIVITY_LOG_BY_STATUS';

/** The first page takes the place of the products that were kept, a later one adds to them. */
export const fetchAllProducts = (page = 1, callback?: ActionCallback) => ({ type: FETCH_ALL_PRODUCTS, payload: { page }, callback }) as const;
/** Adds what the back end finds to the products that are kept. At the end it always says "completed". */
export const searchProduct = (search: string, callback?: ActionCallback) => ({ type: SEARCH_PRODUCTS, payload: { search }, callback }) as const;
/** Fetches the shop's collections again. */
export const fetchAllTags = () => ({ type: FETCH_ALL_TAGS }) as const;
export const getProductActivityLogInfoByStatus = (productId: number, status: ActivityStatus, callback?: ActionCallback) =>
  ({ type: FETCH_PRODUCT_ACTIVITY_LOG_BY_STATUS, payload: { productId, status }, callback }) as const;

/** Takes the place of all products that were kept. */
export const setProducts = (products: Products) => ({ type: 'products/SET_PRODUCTS', payload: { products } }) as const;
export const updateProducts = (newProducts: Products) => ({ type: 'products/UPDATE_PRODUCTS', payload: { newProducts } }) as const;
export const addProduct = (product: ProductRecord) => ({ type: 'products/ADD_PRODUCT', payload: { product } }) as const;
/** For products that were deleted. */
export const removeProducts = (ids: readonly number[]) => ({ type: 'products/REMOVE_PRODUCTS', payload: { ids } }) as const;
export const setProductsPagination = (pagination: ProductsState['product_pagination']) =>
  ({ type: 'products/SET_PRODUCTS_PAGINATION', payload: { pagination } }) as const;
export const setProductsUIState = (uiState: string) => ({ type: 'SET_PRODUCTS_UI_STATE', payload: { uiState } }) as const;
/** Takes the place of all collections that were kept. */
export const setTags = (tags: Record<string, Collection>) => ({ type: 'products/SET_TAGS', payload: { tags } }) as const;
export const removeTag = (tagId: number) => ({ type: 'products/REMOVE_TAG', payload: { tagId } }) as const;
export const setProductFilters = (filters: ProductFilters) => ({ type: 'products/SET_PRODUCT_FILTERS', payload: { filters } }) as const;
export const setProductActivityLogInfoByStatus = (status: ActivityStatus, log: ProductActivityPage['product_activities'], productId: number) =>
  ({ type: 'SET_PRODUCT_ACTIVITY_LOG_BY_STATUS', payload: { status, log, productId } }) as const;
