import { createSelector } from 'reselect';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import { product_units } from '../constants';
import type { Collection, ProductRecord } from '../types';

export const getAllProducts = ({ products }: RootState) => recordsIn(products.products);
export const getFormattedProducts = createSelector(getAllProducts, newestFirst<ProductRecord>);
/** Nothing uses it so far. */
export const getProductPagination = (state: RootState) => state.products.product_pagination;
export const getProductActivityLogSelector = (state: RootState) => state.products.activityLog;
export const getAllTags = ({ products }: RootState) => recordsIn(products.tags);
export const getFormattedTags = createSelector(getAllTags, newestFirst<Collection>);

export const resolveProductsFromApi = mapOf<ProductRecord>;
export const resolveTagsFromApi = mapOf<Collection>;

export const getProductUnitsForSelect = () => product_units;
