import { createSelector } from '@reduxjs/toolkit';
import { mapOf, newestFirst } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import { product_units } from '../constants';
import type { Collection, ProductRecord } from '../types';

const noProducts: Record<string, ProductRecord> = {};
const noTags: Record<string, Collection> = {};

export const getAllProducts = (state: RootState) => state.products.products ?? noProducts;
export const getFormattedProducts = createSelector(getAllProducts, newestFirst<ProductRecord>);
export const getProductPagination = (state: RootState) => state.products.product_pagination;
export const getProductActivityLogSelector = (state: RootState) => state.products.activityLog;
export const getAllTags = (state: RootState) => state.products.tags ?? noTags;
export const getFormattedTags = createSelector(getAllTags, newestFirst<Collection>);

export const resolveProductsFromApi = mapOf<ProductRecord>;
export const resolveTagsFromApi = mapOf<Collection>;

export const getProductUnitsForSelect = () => product_units;
