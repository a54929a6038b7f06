import { banners } from '@/services/feedback';
import { backEnd, later, settled, signIn } from '../backEnd.fixture';
import { setAccountInfo } from '../settings/actions';
import { store } from '../store';
import * as actions from './actions';

const lagos = { id: 1, name: 'Lagos' };
const abuja = { id: 2, name: 'Abuja' };
const state = () => store.getState().global;

beforeEach(() => {
  store.dispatch(actions.logout());
  signIn();
});
afterEach(() => { jest.restoreAllMocks(); });

test('figures are asked for the location in use only, and empty ones replace nothing', async () => {
  const requests = backEnd({ 'stats/home?location_id=1': [{ stats: { orders: { today: 4 } } }, { stats: {} }, {}, '<html>', null] });
  store.dispatch(actions.initState());
  await settled();
  expect(requests.filter((path) => path.startsWith('stats'))).toEqual([]);
  store.dispatch(actions.setCurrentLocation(lagos));
  for (let count = 1; count <= 5; count++) {
    store.dispatch(actions.resolveStats());
    await settled();
    expect(state().stats).toEqual({ orders: { today: 4 } });
  }
});

test('of two requests for figures only the later one counts', async () => {
  const [first, second] = [later(), later()];
  backEnd({ 'stats/home?location_id=1': [first.answer, second.answer] });
  store.dispatch(actions.setCurrentLocation(lagos));
  store.dispatch(actions.resolveStats());
  store.dispatch(actions.resolveStats());
  second.give({ stats: { orders: { today: 2 } } });
  first.give({ stats: { orders: { today: 1 } } });
  await settled();
  expect(state().stats).toEqual({ orders: { today: 2 } });
});

test.each([
  ['none yet', null, null, { assigned_locations: [lagos, abuja], logged_in_location: abuja }, [lagos, abuja], abuja],
  ['one in use', lagos, null, { assigned_locations: [lagos, abuja], logged_in_location: abuja }, [lagos, abuja], lagos],
  ['one chosen meanwhile', null, lagos, { assigned_locations: [lagos], logged_in_location: abuja }, [lagos], lagos],
  ['an answer without locations', null, null, {}, [], null],
  ['an answer that is half rubbish', null, null, { assigned_locations: [null, lagos], logged_in_location: 'Abuja' }, [lagos], null],
])('the list of locations arrives with %s', async (_, before, meanwhile, data, locations, currentLocation) => {
  const { answer, give } = later();
  backEnd({ 'locations/users/info': [answer] });
  store.dispatch(actions.setCurrentLocation(before));
  store.dispatch(actions.getLocations());
  if (meanwhile) store.dispatch(actions.setCurrentLocation(meanwhile));
  give({ data });
  await settled();
  expect(state()).toMatchObject({ locations, currentLocation });
});

test('countries and states come with an answer to the sender; what is no list counts as a failure', async () => {
  backEnd({ 'country/all': [[null, { name: 'Nigeria' }], '<html>'], 'country/states/Sierra Leone': [['Northern', 'Southern']] });
  const callback = jest.fn();
  store.dispatch(actions.getCountries(callback));
  store.dispatch(actions.getStates('Sierra Leone', callback));
  await settled();
  expect(callback.mock.calls).toEqual([['success', [null, { name: 'Nigeria' }]], ['success', ['Northern', 'Southern']]]);
  store.dispatch(actions.getCountries(callback));
  store.dispatch(actions.getStates('Chad', callback));
  await settled();
  expect(callback.mock.calls.slice(2).map(([status]) => status)).toEqual(['error', 'error']);
  expect(state()).toMatchObject({ countries: [{ name: 'Nigeria' }], states: ['Northern', 'Southern'] });
});

test('a list of locations that does not come is told to the user', async () => {
  backEnd({});
  store.dispatch(actions.getLocations());
  await settled();
  expect(banners.items().at(-1)).toMatchObject({ message: 'An error occurred' });
});

test('every push token is registered, and the account follows each answer that holds one', async () => {
  const requests = backEnd({ setpushtoken: [{ user: { name: 'Ada' } }, {}] });
  store.dispatch(setAccountInfo({ name: 'old' }));
  store.dispatch(actions.setPushNotificationToken('one'));
  store.dispatch(actions.setPushNotificationToken('two'));
  await settled();
  expect(requests).toHaveLength(2);
  expect(store.getState().settings.account).toEqual({ name: 'Ada' });
});
