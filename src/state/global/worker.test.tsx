/*
 * Runs the global workers in the app's store against a faked back end. A test lays out answers by
 * method and path, dispatches, waits until the work is done and then looks at the state, the
 * requests or the messages. The store is shared, so what one test stores is still there in the
 * next.
 */
import { asked, backEnd, inTurn, later, noConnection, said, sent, store, wait } from '@/testing';
import { setAccountInfo } from '../settings/actions';
import { GlobalActions as actions } from '.';

const lagos = { id: 1, name: 'Lagos' };
const abuja = { id: 2, name: 'Abuja' };
/**
 * A function, since the reducer replaces the slice with each change; a kept reference would show
 * old values.
 */
const state = () => store.getState().global;

// Leaves no location in use, so that a test decides itself when figures can be asked for.
beforeEach(() => {
  store.dispatch(actions.setCurrentLocation(null));
});

// Only the first of the six answers holds a group of figures. `{ orders: null }` does have a key,
// but `readStats` drops it, which leaves nothing to store.
test('figures are asked for the location in use only, and empty ones replace nothing', async () => {
  backEnd({
    'GET stats/home?location_id=1': inTurn({ stats: { orders: { today: 4 } } }, { stats: {} }, { stats: { orders: null } }, {}, '<html>', null),
    '*': noConnection,
  });
  // Starts `prefetch`, which asks for figures; without a location `loadStats` returns before any
  // request.
  store.dispatch(actions.initState());
  await wait();
  expect(asked().filter((path) => path.startsWith('stats'))).toEqual([]);
  store.dispatch(actions.setCurrentLocation(lagos));
  // One round for each answer laid out above; the figures of the first must outlast the other
  // five.
  for (let count = 1; count <= 6; count++) {
    store.dispatch(actions.resolveStats());
    await wait();
    expect(state().stats).toEqual({ orders: { today: 4 } });
  }
});

// The answers come in reverse order: the first request's run was ended by the second, so its late
// answer of 1 must not replace the 2.
test('of two requests for figures only the later one counts', async () => {
  const [first, second] = [later(), later()];
  backEnd({ 'GET stats/home?location_id=1': inTurn(first, second) });
  store.dispatch(actions.setCurrentLocation(lagos));
  store.dispatch(actions.resolveStats());
  store.dispatch(actions.resolveStats());
  second.give({ stats: { orders: { today: 2 } } });
  first.give({ stats: { orders: { today: 1 } } });
  await wait();
  expect(state().stats).toEqual({ orders: { today: 2 } });
});

// Columns: case, location before the request, one chosen while it is on its way, the answer, and
// the list and location expected after it. Where Lagos was taken away, neither it nor the
// `logged_in_location` is among the assigned ones, so the first assigned, Abuja, is taken. With an
// empty list and none in use it stays null.
test.each([
  ['none yet', null, null, { assigned_locations: [lagos, abuja], logged_in_location: abuja }, [lagos, abuja], abuja],
  ['one in use', lagos, null, { assigned_locations: [lagos, abuja], logged_in_location: abuja }, [lagos, abuja], lagos],
  ['one chosen meanwhile', null, lagos, { assigned_locations: [lagos], logged_in_location: abuja }, [lagos], lagos],
  // Whoever was moved must not go on selling the stock of a place where they don't work any more.
  ['one that was taken away', lagos, null, { assigned_locations: [abuja], logged_in_location: lagos }, [abuja], abuja],
  ['an answer without locations', null, null, {}, [], null],
  ['an answer that is half rubbish', null, null, { assigned_locations: [null, lagos], logged_in_location: 'Abuja' }, [lagos], null],
])('the list of locations arrives with %s', async (_, before, meanwhile, data, locations, currentLocation) => {
  const answer = later();
  backEnd({ 'GET locations/users/info': answer });
  store.dispatch(actions.setCurrentLocation(before));
  store.dispatch(actions.getLocations());
  if (meanwhile) store.dispatch(actions.setCurrentLocation(meanwhile));
  answer.give({ data });
  await wait();
  expect(state()).toMatchObject({ locations, currentLocation });
});

// The callback gets the raw answer, null entry included, while the state holds the list without
// it.
test('countries and states come with an answer to the sender; what is not a list counts as a failure', async () => {
  backEnd({
    'GET country/all': inTurn([null, { name: 'Nigeria' }], '<html>'),
    'GET country/states/Sierra Leone': ['Northern', 'Southern'],
    'GET country/states/Chad': noConnection,
  });
  const callback = jest.fn();
  store.dispatch(actions.getCountries(callback));
  store.dispatch(actions.getStates('Sierra Leone', callback));
  await wait();
  expect(callback.mock.calls).toEqual([
    ['success', [null, { name: 'Nigeria' }]],
    ['success', ['Northern', 'Southern']],
  ]);
  // '<html>' arrives as an answer, yet `storeList` throws on it, so it ends as 'error' just like
  // the lost connection. The lists stored before stay.
  store.dispatch(actions.getCountries(callback));
  store.dispatch(actions.getStates('Chad', callback));
  await wait();
  expect(callback.mock.calls.slice(2).map(([status]) => status)).toEqual(['error', 'error']);
  expect(state()).toMatchObject({ countries: [{ name: 'Nigeria' }], states: ['Northern', 'Southern'] });
});

test('a list of locations that does not come is told to the user', async () => {
  backEnd({ 'GET locations/users/info': noConnection });
  store.dispatch(actions.getLocations());
  await wait();
  // The message may stand alone or be followed by " /" and more.
  expect(said().at(-1)).toMatch(/^An error occurred( \/|$)/);
});

// The second answer has no user, so the account must remain the one from the first. If a new token
// ended the earlier run, 'Ada' would never be stored.
test('every push token is registered, and the account follows each answer that holds one', async () => {
  backEnd({ 'POST setpushtoken': inTurn({ user: { name: 'Ada' } }, {}) });
  store.dispatch(setAccountInfo({ name: 'old' }));
  store.dispatch(actions.setPushNotificationToken('one'));
  store.dispatch(actions.setPushNotificationToken('two'));
  await wait();
  expect(sent()).toHaveLength(2);
  expect(store.getState().settings.account).toEqual({ name: 'Ada' });
});
