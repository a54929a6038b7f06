import { internalAPIResource, Request } from '@/services/rest';
import { fetchOver } from '@/state/sliceRecords';
import { acceptedAnswer } from '@/utils/answer';
import {
  ADD_SHIPPING_TYPE_URL,
  GET_DELIVERYCOMPANIES_URL,
  GET_SHIPPING_TYPES_URL,
  REMOVE_SHIPPING_TYPE_URL,
  SEND_PICKUPREQUEST_URL,
  UPDATE_SHIPPING_TYPE_URL,
} from '../constants';
import { resolveShippingTypesFromApi } from '../state/selectors';
import type { DeliveryCompany, PickupRequest, ShippingTypeRecord, ShippingTypeRequest } from '../types';

interface ShippingTypes {
  shippingTypes?: ShippingTypeRecord[];
}
interface DeliveryCompanies {
  logistics?: DeliveryCompany[];
}

/** As the slice keeps them. */
const shippingTypesIn = (request: () => Promise<ShippingTypes | undefined | false>) =>
  fetchOver(
    ({ shipping }) => shipping.shippingTypes,
    async () => resolveShippingTypesFromApi(acceptedAnswer(await request()).shippingTypes),
  );
export const fetchShippingTypes = (locationId: number, signal?: AbortSignal) =>
  shippingTypesIn(() => Request.get<ShippingTypes>({ path: GET_SHIPPING_TYPES_URL(locationId), signal }));
export const fetchDeliveryCompanies = (signal?: AbortSignal) => Request.get<DeliveryCompanies>({ path: GET_DELIVERYCOMPANIES_URL(), signal });

// The same in the background: nobody is told of a lost connection.
export const fetchShippingTypesSilently = (locationId: number, signal: AbortSignal) =>
  shippingTypesIn(() => internalAPIResource().get<ShippingTypes>(GET_SHIPPING_TYPES_URL(locationId), { signal }));
export const fetchDeliveryCompaniesSilently = (signal: AbortSignal) => internalAPIResource().get<DeliveryCompanies>(GET_DELIVERYCOMPANIES_URL(), { signal });

/** Saved only if `success` says so. */
interface SaveAnswer {
  success?: boolean;
  shippingType?: ShippingTypeRecord;
}
export const performAddShippingType = (body: ShippingTypeRequest) => Request.post<SaveAnswer>({ path: ADD_SHIPPING_TYPE_URL(), body });
export const performUpdateShippingType = (id: number, body: ShippingTypeRequest) => Request.put<SaveAnswer>({ path: UPDATE_SHIPPING_TYPE_URL(id), body });
/** One as it is by now, for a save that sends all of it. That it is gone is for the save to find out. */
export const newestShippingType = async (known: ShippingTypeRecord, locationId: number) => (await fetchShippingTypes(locationId))[known.id] ?? known;
export const deleteShippingType = (id: number) => Request.delete<{ success?: boolean }>({ path: REMOVE_SHIPPING_TYPE_URL(id) });

/** Orders a courier. Done only if `status` is truthy and no refusal. */
export const requestPickup = (body: PickupRequest) => Request.post<{ status?: unknown }>({ path: SEND_PICKUPREQUEST_URL(), body });
