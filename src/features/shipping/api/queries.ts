import { useKeptList } from '@/services/useKeptList';
import { useAppSelector } from '@/state/rootState';
import { getFormattedDeliveryCompanies, getFormattedShippingTypes } from '../state/selectors';
import { reloadDeliveryCompanies, reloadShippingTypes } from './kept';

/** The current location's, the newest first. While a shop has none of its own, `sampleShippingTypes` are shown instead. */
export const useShippingTypes = () =>
  useKeptList(useAppSelector(getFormattedShippingTypes), useAppSelector(({ shipping }) => shipping.shippingTypes === null), reloadShippingTypes);

export const useDeliveryCompanies = () =>
  useKeptList(useAppSelector(getFormattedDeliveryCompanies), useAppSelector(({ shipping }) => shipping.deliveryCompanies === null), reloadDeliveryCompanies);
