/*
 * Reads the products slice for screens and sagas, turning a missing map into an empty one, and
 * turns lists from the API into the maps the slice keeps.
 */
import { createSelector } from 'reselect';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import { product_units } from '../constants';
import type { Collection, ProductRecord } from '../types';

export const getProductState = ({ products }: RootState) => products;
export const getAllProducts = (state: RootState) => recordsIn(getProductState(state).products);
/**
 * Sorted again only when getAllProducts returns another object, so rerenders in between get the
 * same array.
 */
export const getFormattedProducts = createSelector(getAllProducts, newestFirst<ProductRecord>);
/** Nothing uses it so far. */
export const getProductPagination = (state: RootState) => getProductState(state).product_pagination;
export const getProductActivityLogSelector = (state: RootState) => getProductState(state).activityLog;
export const getAllTags = (state: RootState) => recordsIn(getProductState(state).tags);
export const getFormattedTags = createSelector(getAllTags, newestFirst<Collection>);

/**
 * The type argument fixes the record type here, so callers pass just the list.
 */
export const resolveProductsFromApi = mapOf<ProductRecord>;
export const resolveTagsFromApi = mapOf<Collection>;

export const getProductUnitsForSelect = () => product_units;
