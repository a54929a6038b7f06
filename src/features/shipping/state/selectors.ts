/*
 * Reads the two shipping maps from the store and turns them into lists for display. The last two
 * exports go the other way, from a fetched list to a map.
 */
import { createSelector } from 'reselect';
import { listOf } from '@/utils/answer';
import { mapOf, newestFirst, recordsIn } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import type { DeliveryCompany, ShippingTypeRecord } from '../types';

export const getAllShippingTypes = ({ shipping }: RootState) => recordsIn(shipping.shippingTypes);
export const getFormattedShippingTypes = createSelector(getAllShippingTypes, newestFirst<ShippingTypeRecord>);
export const getAllDeliveryCompanies = ({ shipping }: RootState) => recordsIn(shipping.deliveryCompanies);
/**
 * `Object.values` yields integer keys in ascending order, so id 2 comes before 10.
 */
export const getFormattedDeliveryCompanies = createSelector(getAllDeliveryCompanies, (companies) => listOf(Object.values(companies)));

export const resolveShippingTypesFromApi = mapOf<ShippingTypeRecord>;
export const resolveDeliveryCompaniesFromApi = mapOf<DeliveryCompany>;
