import { saveIdToken } from '@/features/auth/public';
import { backEnd, later, settled } from '@/state/backEnd.fixture';
import { initState, logout, setCurrentLocation } from '@/state/global/actions';
import { store } from '@/state/store';
import { forgetDeletedShippingType } from '../api/kept';
import { fetchAllShippingTypes, setDeliveryCompanies, setShippingTypes } from './actions';
import { getFormattedDeliveryCompanies, getFormattedShippingTypes } from './selectors';

const lagos = { id: 1, name: 'Lagos', price: '1500.00' };
const abuja = { id: 2, name: 'Abuja', price: '4000.00' };
const names = () => getFormattedShippingTypes(store.getState()).map(({ name }) => name);
const kept = () => store.getState().shipping;
const at = (id: number) => `shippings?location_id=${id}`;

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
  store.dispatch(setCurrentLocation({ id: 1, name: 'Lagos' }));
});
afterEach(() => { jest.restoreAllMocks(); });

test.each<[string, unknown, object]>([
  ['a list', { shippingTypes: [abuja] }, { 2: abuja }], ['an empty list', { shippingTypes: [] }, {}], ['no list', {}, {}],
  ['a refusal', { status: 403, shippingTypes: [abuja] }, { 1: lagos }], ['a page of the network', '<html>', { 1: lagos }],
])('after a fetch that brings %s', async (_, answer, expected) => {
  backEnd({ [at(1)]: [answer] });
  store.dispatch(setShippingTypes({ 1: lagos }));
  store.dispatch(fetchAllShippingTypes());
  await settled();
  expect(kept().shippingTypes).toEqual(expected);
});

test('the companies stay when an answer brings none, and go when it says that there are none', async () => {
  backEnd({ [at(1)]: [{}], 'logistics/companies': [{}, { logistics: [] }] });
  store.dispatch(setDeliveryCompanies({ 1: { id: 1, name: 'Swift' } }));
  for (const expected of [1, 0]) {
    store.dispatch(initState());
    await settled();
    expect(getFormattedDeliveryCompanies(store.getState())).toHaveLength(expected);
  }
});

test('another location never sells at the prices of the last one', async () => {
  const late = later();
  backEnd({ [at(1)]: [late.answer] });
  store.dispatch(setShippingTypes({ 1: lagos }));
  store.dispatch(setCurrentLocation({ id: 1, name: 'Lagos, renamed' }));
  expect(names()).toEqual(['Lagos']);
  store.dispatch(fetchAllShippingTypes());
  store.dispatch(setCurrentLocation({ id: 2, name: 'Abuja' }));
  expect(kept().shippingTypes).toBeNull();
  late.give({ shippingTypes: [lagos] });
  await settled();
  expect(kept().shippingTypes).toBeNull();
});

test('without a location nothing is asked for', async () => {
  const requests = backEnd({});
  store.dispatch(setCurrentLocation(null));
  store.dispatch(fetchAllShippingTypes());
  await settled();
  expect(requests).toEqual([]);
});

test('a list asked for before a type was deleted doesn\'t bring it back', async () => {
  const early = later();
  backEnd({ [at(1)]: [early.answer, { shippingTypes: [abuja] }] });
  store.dispatch(setShippingTypes({ 1: lagos, 2: abuja }));
  store.dispatch(fetchAllShippingTypes());
  forgetDeletedShippingType(1);
  expect(names()).toEqual(['Abuja']);
  early.give({ shippingTypes: [lagos, abuja] });
  await settled();
  expect(names()).toEqual(['Abuja']);
});
