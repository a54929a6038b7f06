import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/state/rootState';
import { listOf } from '@/utils/answer';
import { resolveArrayToObject } from '@/utils/object';
import { product_units } from '../constants';
import type { Collection, ProductRecord } from '../types';

const noProducts: Record<string, ProductRecord> = {};
const noTags: Record<string, Collection> = {};

/** The newest first. A record without a date keeps its place. */
const byAge = (one: { created_at?: string }, other: { created_at?: string }) =>
  (one.created_at && other.created_at ? String(other.created_at).localeCompare(String(one.created_at)) : 0);
const newestFirst = <Item extends { created_at?: string }>(map: Record<string, Item>) => listOf(Object.values(map)).sort(byAge);

export const getProductState = (state: RootState) => state.products;
export const getAllProducts = (state: RootState) => getProductState(state).products ?? noProducts;
export const getFormattedProducts = createSelector(getAllProducts, newestFirst<ProductRecord>);
export const getProductPagination = (state: RootState) => getProductState(state).product_pagination;
export const getProductFilters = (state: RootState) => getProductState(state).filters;
export const getProductActivityLogSelector = (state: RootState) => getProductState(state).activityLog;
export const getAllTags = (state: RootState) => getProductState(state).tags ?? noTags;
export const getFormattedTags = createSelector(getAllTags, newestFirst<Collection>);

export const resolveProductsFromApi = (products: ProductRecord[]) => resolveArrayToObject(listOf(products), 'id');
export const resolveTagsFromApi = (tags: Collection[]) => resolveArrayToObject(listOf(tags), 'id');

export const getProductUnitsForSelect = () => product_units;
