/*
 * Runs the fetches of the shipping area against a scripted back end and checks what the store
 * holds afterwards. Each test first fills the store, then dispatches a fetch and lets `wait` pass
 * before it looks. Held answers, made with `later`, let a test change the location or delete a
 * type while a request is still open.
 */
import { initState, setCurrentLocation } from '@/state/global/actions';
import { asked, backEnd, inTurn, later, noConnection, status, store, wait } from '@/testing';
import { forgetDeletedShippingType } from '../api/kept';
import { fetchAllShippingTypes, setDeliveryCompanies, setShippingTypes } from './actions';
import { getFormattedDeliveryCompanies, getFormattedShippingTypes } from './selectors';

const lagos = { id: 1, name: 'Lagos', price: '1500.00' };
const abuja = { id: 2, name: 'Abuja', price: '4000.00' };
const names = () => getFormattedShippingTypes(store.getState()).map(({ name }) => name);
const kept = () => store.getState().shipping;
const at = (id: number) => `GET shippings?location_id=${id}`;

beforeEach(() => {
  store.dispatch(setCurrentLocation({ id: 1, name: 'Lagos' }));
});

// Each row gives a title, the answer and the map expected when Lagos was kept before. `{ success:
// true }` without a list empties the map, while a bare `{}` leaves Lagos in place.
test.each<[string, unknown, object]>([
  ['a list', { shippingTypes: [abuja] }, { 2: abuja }],
  ['an empty list', { shippingTypes: [] }, {}],
  ['no list', { success: true }, {}],
  ['nothing at all', {}, { 1: lagos }],
  ['a refusal', status(403), { 1: lagos }],
  ['a refusal in the body', { status: 403, shippingTypes: [abuja] }, { 1: lagos }],
  ['a page of the network', '<html>', { 1: lagos }],
])('after a fetch that brings %s', async (_, answer, expected) => {
  backEnd({ [at(1)]: answer });
  store.dispatch(setShippingTypes({ 1: lagos }));
  store.dispatch(fetchAllShippingTypes());
  await wait();
  expect(kept().shippingTypes).toEqual(expected);
});

test('the companies stay when an answer brings none, and go when it says that there are none', async () => {
  backEnd({ [at(1)]: {}, 'GET logistics/companies': inTurn({}, { logistics: [] }), '*': noConnection });
  store.dispatch(setDeliveryCompanies({ 1: { id: 1, name: 'Swift' } }));
  // The first round gets `{}`, so the one company stays; the second gets an empty `logistics`
  // list, which clears it.
  for (const expected of [1, 0]) {
    store.dispatch(initState());
    await wait();
    expect(getFormattedDeliveryCompanies(store.getState())).toHaveLength(expected);
  }
});

test('another location never sells at the prices of the last one', async () => {
  const late = later();
  backEnd({ [at(1)]: late });
  store.dispatch(setShippingTypes({ 1: lagos }));
  // The id is still 1, so a new name alone must not drop the prices.
  store.dispatch(setCurrentLocation({ id: 1, name: 'Lagos, renamed' }));
  expect(names()).toEqual(['Lagos']);
  store.dispatch(fetchAllShippingTypes());
  store.dispatch(setCurrentLocation({ id: 2, name: 'Abuja' }));
  expect(kept().shippingTypes).toBeNull();
  // The answer for location 1 arrives when 2 is current, and has to be dropped.
  late.give({ shippingTypes: [lagos] });
  await wait();
  expect(kept().shippingTypes).toBeNull();
});

test('without a location nothing is asked for', async () => {
  store.dispatch(setCurrentLocation(null));
  store.dispatch(fetchAllShippingTypes());
  await wait();
  expect(asked()).toEqual([]);
});

test("a list asked for before a type was deleted doesn't bring it back", async () => {
  const early = later();
  backEnd({ [at(1)]: inTurn(early, { shippingTypes: [abuja] }) });
  store.dispatch(setShippingTypes({ 1: lagos, 2: abuja }));
  store.dispatch(fetchAllShippingTypes());
  forgetDeletedShippingType(1);
  expect(names()).toEqual(['Abuja']);
  // This answer was asked for before the deletion and still lists Lagos.
  early.give({ shippingTypes: [lagos, abuja] });
  await wait();
  expect(names()).toEqual(['Abuja']);
});
