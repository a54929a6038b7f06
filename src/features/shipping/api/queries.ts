/*
 * Offers the shipping types and the delivery companies as lists that are read from the state and
 * loaded into it. A loader only dispatches what it fetched; the rows reach the screen through the
 * selectors. Whatever a loader throws becomes the list's failure.
 */
import { useStore } from 'react-redux';
import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector, type RootState } from '@/state/rootState';
import { acceptedAnswer } from '@/utils/answer';
import { setDeliveryCompanies, setShippingTypes } from '../state/actions';
import { getFormattedDeliveryCompanies, getFormattedShippingTypes, resolveDeliveryCompaniesFromApi } from '../state/selectors';
import { fetchDeliveryCompanies, fetchShippingTypes } from './requests';

/** The current location's, the newest first. While a shop has none of its own, `sampleShippingTypes` are shown instead. */
export function useShippingTypes() {
  const store = useStore<RootState>();
  // Read from the store at the moment of the call. A value taken while rendering would still name
  // the old location after the request, and the comparison below could never differ.
  const locationNow = () => getCurrentLocation(store.getState())?.id;
  // Stays empty-handed until the types were fetched once, so "never fetched" can be told from
  // "none".
  const rows = useAppSelector((state) => state.shipping.shippingTypes && getFormattedShippingTypes(state));
  return useSliceList(rows, async function load(signal): Promise<void> {
    const locationId = locationNow();
    // Thrown rather than returned, so that the list reports a failed load instead of an empty
    // shop.
    if (locationId === undefined) throw new Error('No location is known yet');
    const shippingTypes = await fetchShippingTypes(locationId, signal);
    // Another location has its own prices.
    if (locationNow() !== locationId) return load(signal);
    dispatch(setShippingTypes(shippingTypes));
  });
}

async function refreshDeliveryCompanies(signal: AbortSignal) {
  const { logistics } = acceptedAnswer(await fetchDeliveryCompanies(signal));
  // Checked before the dispatch, so an answer without a list leaves the companies already kept as
  // they are.
  if (!Array.isArray(logistics)) throw new Error('The answer holds no companies');
  dispatch(setDeliveryCompanies(resolveDeliveryCompaniesFromApi(logistics)));
}

export const useDeliveryCompanies = () =>
  useSliceList(
    useAppSelector((state) => state.shipping.deliveryCompanies && getFormattedDeliveryCompanies(state)),
    refreshDeliveryCompanies,
  );
