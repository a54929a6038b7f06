import type { Collection, ProductRecord } from '../types';

export const FETCH_ALL_TAGS = 'products/FETCH_ALL_TAGS';

/** Takes the place of all products that were kept. */
export const setProducts = (products: Record<string, ProductRecord>) => ({ type: 'products/SET_PRODUCTS', payload: { products } }) as const;
export const addProduct = (product: ProductRecord) => ({ type: 'products/ADD_PRODUCT', payload: { product } }) as const;
/** Fetches the shop's collections again. */
export const fetchAllTags = () => ({ type: FETCH_ALL_TAGS }) as const;
export const setTags = (tags: Record<string, Collection>) => ({ type: 'products/SET_TAGS', payload: { tags } }) as const;
