/*
 * Checks how the two shipping lists load, fail and follow the current location, by rendering the
 * hooks against a scripted back end.
 */
import type { ListState } from '@/services/usePagedQuery';
import { setCurrentLocation } from '@/state/global/actions';
import { backEnd, dispatch, inTurn, later, run, showHook, status } from '@/testing';
import { useDeliveryCompanies, useShippingTypes } from './queries';

const ikeja = { id: 1, name: 'Within Ikeja' };

test('shipping types are asked for when they were never fetched; a failure is told from an empty shop', async () => {
  // The first request is refused and the second answered. An empty list with `failed` set is what
  // tells a failure from a shop without types.
  backEnd({ 'GET shippings?location_id=7': inTurn(status(403), { shippingTypes: [ikeja] }) });
  const list = await showHook(useShippingTypes);
  expect(list.current).toMatchObject({ rows: [], isLoading: false, failed: 'load' });
  await run(() => list.current.refresh());
  expect(list.current).toMatchObject({ rows: [ikeja], isRefreshing: false, failed: undefined });
});

test('types of a location that was left meanwhile give way to those of the new one', async () => {
  const late = later();
  // The answer for location 7 is held back until location 2 is the current one. It must then be
  // dropped and the types of location 2 fetched in its place.
  backEnd({ 'GET shippings?location_id=7': late, 'GET shippings?location_id=2': { shippingTypes: [{ id: 2, name: 'Abuja' }] } });
  const list = await showHook(useShippingTypes);
  dispatch(setCurrentLocation({ id: 2, name: 'Abuja' }));
  await run(() => late.give({ shippingTypes: [ikeja] }));
  expect(list.current.rows.map(({ name }) => name)).toEqual(['Abuja']);
});

test('without a location, or a list in the answer, nothing could be loaded', async () => {
  // The answer reports success but holds no `logistics`, which has to count as a failed load and
  // not as an empty list.
  backEnd({ 'GET logistics/companies': { success: true } });
  dispatch(setCurrentLocation(null));
  for (const useIt of [useShippingTypes, useDeliveryCompanies])
    expect((await showHook<ListState<object>>(useIt)).current).toMatchObject({ isLoading: false, failed: 'load' });
});
