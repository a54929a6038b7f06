import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/state/rootState';
import { resolveArrayToObject } from '@/utils/object';
import type { ProductRecord } from '../types';

/** The newest first. A product without a date keeps its place. */
const byAge = (one: ProductRecord, other: ProductRecord) =>
  (one.created_at && other.created_at ? other.created_at.localeCompare(one.created_at) : 0);

export const getFormattedProducts = createSelector((state: RootState) => state.products.products, (products) => Object.values(products ?? {}).sort(byAge));

export const resolveProductsFromApi = (products: ProductRecord[]) => resolveArrayToObject(products, 'id');
