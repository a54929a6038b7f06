import { useStore } from 'react-redux';
import { getCurrentLocation } from '@/state/global/selectors';
import { useAppSelector, type RootState } from '@/state/rootState';
import { useKeptList } from '@/state/useKeptList';
import { acceptedAnswer } from '@/utils/answer';
import { setDeliveryCompanies, setShippingTypes } from '../state/actions';
import { getFormattedDeliveryCompanies, getFormattedShippingTypes, resolveDeliveryCompaniesFromApi, resolveShippingTypesFromApi } from '../state/selectors';
import { fetchDeliveryCompanies, fetchShippingTypes } from './requests';

/** The current location's, the newest first. While a shop has none of its own, `sampleShippingTypes` are shown instead. */
export function useShippingTypes() {
  const store = useStore<RootState>();
  const locationNow = () => getCurrentLocation(store.getState())?.id;
  const reload = async () => {
    const locationId = locationNow();
    if (locationId === undefined) return;
    const { shippingTypes } = acceptedAnswer(await fetchShippingTypes(locationId));
    if (locationNow() === locationId) store.dispatch(setShippingTypes(resolveShippingTypesFromApi(shippingTypes)));
  };
  return useKeptList(useAppSelector(getFormattedShippingTypes), useAppSelector(({ shipping }) => shipping.shippingTypes === null), reload);
}

export function useDeliveryCompanies() {
  const { dispatch } = useStore();
  const reload = async () => {
    const { logistics } = acceptedAnswer(await fetchDeliveryCompanies());
    if (!Array.isArray(logistics)) throw new Error('The answer holds no companies');
    dispatch(setDeliveryCompanies(resolveDeliveryCompaniesFromApi(logistics)));
  };
  return useKeptList(useAppSelector(getFormattedDeliveryCompanies), useAppSelector(({ shipping }) => shipping.deliveryCompanies === null), reload);
}
