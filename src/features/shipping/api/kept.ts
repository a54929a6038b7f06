import { getCurrentLocation } from '@/state/global/selectors';
import { withoutShop } from '@/state/recordMap';
import { store } from '@/state/store';
import { acceptedAnswer } from '@/utils/answer';
import { addShippingType, fetchAllShippingTypes, removeShippingType, setDeliveryCompanies, setShippingTypes, updateShippingType } from '../state/actions';
import { resolveDeliveryCompaniesFromApi, resolveShippingTypesFromApi } from '../state/selectors';
import type { ShippingTypeRecord } from '../types';
import { fetchDeliveryCompanies, fetchShippingTypes } from './requests';

const currentLocationId = () => getCurrentLocation(store.getState())?.id;

/** A list that was asked for before the change may still be on its way, and would undo it: a newer fetch takes its place. */
const refetch = () => { store.dispatch(fetchAllShippingTypes()); };

/** For a shipping type that was added or changed, as the back end answered it. */
export function keepSavedShippingType(saved: ShippingTypeRecord, isNew: boolean) {
  store.dispatch(isNew ? addShippingType(withoutShop(saved)) : updateShippingType(saved));
  refetch();
}

export function forgetDeletedShippingType(id: number) {
  store.dispatch(removeShippingType(id));
  refetch();
}

/** Those of the current location. An answer without any empties the list; a failure changes nothing and rejects. */
export async function reloadShippingTypes() {
  const location = currentLocationId();
  if (location === undefined) return;
  const { shippingTypes } = acceptedAnswer(await fetchShippingTypes(location));
  if (currentLocationId() === location) store.dispatch(setShippingTypes(resolveShippingTypesFromApi(shippingTypes)));
}

export async function reloadDeliveryCompanies() {
  const { logistics } = acceptedAnswer(await fetchDeliveryCompanies());
  if (!Array.isArray(logistics)) throw new Error('The answer holds no companies');
  store.dispatch(setDeliveryCompanies(resolveDeliveryCompaniesFromApi(logistics)));
}
