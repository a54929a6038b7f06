/*
 * Runs the location switcher, the one-time flags and the What's-new sheet against the real store
 * and a back end that the tests script. Each test signs an account in or out, acts, lets time pass
 * and then compares the store, the screen and the requests that were sent. The waits are chosen
 * around the delays in the code, 500 ms for the first choice and 1000 ms for a mark, so a change
 * to those delays has to be followed here.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { setAssignedLocations, setCurrentLocation, setLocations } from '@/state/global/actions';
import { setAccountInfo } from '@/state/settings/actions';
import type { AccountInfo, AppFlags } from '@/state/settings/types';
import {
  asked,
  backEnd,
  dispatch,
  fireEvent,
  inTurn,
  later,
  press,
  run,
  said,
  screen,
  sent,
  show,
  showHook,
  showNavigator,
  signOut,
  status,
  store,
  wait,
} from '@/testing';
import { MultiLocationSelect } from './MultiLocationSelect';
import { useAppFlags } from './useAppFlags';
import { WhatsNewModal } from './WhatsNewModal';

/**
 * The ids return in the scripted calls: 2 makes `PATCH locations/2/switch`.
 */
const main = { id: 1, name: 'Main' };
const market = { id: 2, name: 'Market' };
const depot = { id: 3, name: 'Depot' };
const flags = 'POST set/appflags';

/**
 * The name is needed: `processViewedFlag` does nothing for an account without one. Fields passed
 * in win, so `{ id: 2 }` makes another user.
 */
const signInAs = (account: AccountInfo = {}) => dispatch(setAccountInfo({ id: 1, name: 'Ada', ...account }));
beforeEach(() => {
  dispatch(setLocations([main, market, depot]), setCurrentLocation(main));
  // Reads follow a success.
  backEnd({ '*': {} });
});

describe('the location switcher', () => {
  const current = () => store.getState().global.currentLocation?.name;
  const open = async (account?: AccountInfo) => {
    signInAs(account);
    await show(<MultiLocationSelect />);
    await press(/^Store location/);
  };
  // Doesn't wait between presses, so several taps can follow each other as quickly as a double
  // tap.
  const tap = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

  test('sends quick switches one after the other and ends on the last one accepted', async () => {
    // Both answers are held back until `give`, which leaves the test to decide when each switch
    // ends.
    const [first, second] = [later(), later()];
    backEnd({ 'PATCH locations/2/switch': first, 'PATCH locations/3/switch': second });
    await open();
    // The second half of a double tap is no switch of its own.
    tap('Market');
    tap('Market');
    tap('Depot');
    // Time enough for Depot's request to go out if it didn't have to wait for Market's.
    await wait(50);
    expect(sent().map(([call]) => call)).toEqual(['PATCH locations/2/switch']);
    await run(() => first.give({}));
    expect(current()).toBe('Market');
    // The refused switch leaves the store alone, so the app stays on Market, the last one that was
    // accepted.
    await run(() => second.give(status(422, { message: 'This location is closed' })));
    expect([current(), said()]).toEqual(['Market', ['This location is closed']]);
    expect(sent()).toHaveLength(2);
  });

  test('stays open with the location as it was when a switch fails, and closes after one that worked', async () => {
    // The first call fails and the second works, so the same row can be pressed twice with
    // different ends.
    backEnd({ 'PATCH locations/3/switch': inTurn(status(500), {}) });
    await open();
    await press('Depot');
    expect(current()).toBe('Main');
    // The sheet must still be open for this press to find the row.
    await press('Depot');
    expect(screen.queryByText('Select Location')).toBeNull();
    expect(screen.getByText('Depot')).toBeTruthy();
  });

  test('explains itself to staff with a single location', async () => {
    dispatch(setAssignedLocations([main]));
    // As a text, to cover one of the forms in which `is_staff` arrives.
    await open({ is_staff: '1' });
    expect(screen.queryByText('Select Location')).toBeNull();
    expect(said()).toEqual([expect.stringMatching(/^Location Change Not Available/)]);
  });

  test('asks staff with several locations once, on the visible screen alone', async () => {
    const Tabs = createBottomTabNavigator();
    signInAs({ is_staff: 1 });
    dispatch(setAssignedLocations([market, depot]));
    // With `lazy: false` both tabs are mounted at once, so two switchers have a choice due and
    // only the one in view may ask.
    await showNavigator(
      <Tabs.Navigator screenOptions={{ lazy: false }}>
        <Tabs.Screen name="HOME" component={MultiLocationSelect} />
        <Tabs.Screen name="MORE" component={MultiLocationSelect} />
      </Tabs.Navigator>,
    );
    await wait(1000);
    expect(screen.getAllByText('Choose a location to continue', { includeHiddenElements: true })).toHaveLength(1);
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    // Nothing is ticked yet: Main isn't among the assigned ones, and Continue without a choice
    // must change nothing.
    expect(current()).toBe('Main');
    tap('Depot');
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    await wait(400);
    expect([current(), store.getState().global.hasViewedLocationModal]).toEqual(['Depot', true]);
    expect(screen.getByText('Change Store Location')).toBeTruthy();
    // The mark leaves a second after Continue; with the 400 ms before, this wait goes past it.
    await wait(1000);
    expect(
      sent()
        .filter(([call]) => call === flags)
        .map(([, body]) => Object.keys((body as AppFlags).mobile_updates!)),
    ).toEqual([['first_time_location_modal_key']]);
  });

  test('is not there without any location', async () => {
    signOut();
    await show(<MultiLocationSelect />);
    expect(screen.queryByRole('button')).toBeNull();
  });
});

describe('one-time flags', () => {
  // An older version than the 1.9.0 of new marks, so that a kept mark can be told from one made
  // again.
  const seen = { status: 'viewed', app_version: '1.8.0', viewed_at: '2024-01-01T00:00:00.000Z' };
  const mark = async (...keys: string[]) => {
    const { current } = await showHook(useAppFlags);
    for (const key of keys) current.processViewedFlag(key);
  };
  const marks = () => sent().map(([call, body]) => [call, (body as AppFlags).onboarding_status, Object.keys((body as AppFlags).mobile_updates!)]);

  test('are sent whole, and a mark keeps those that were sent just before it', async () => {
    signInAs({ app_flags: { onboarding_status: 1, mobile_updates: { old: seen } } });
    // The profile never answers, so the account's record doesn't learn of `one`. The second body
    // can have it only from the mutation that was sent before.
    backEnd({ 'GET settings/profile': later() });
    await mark('one', 'two', 'old');
    // One millisecond short of the delay: nothing may have left yet.
    await wait(999);
    expect(sent()).toEqual([]);
    await wait(50);
    // `old` gets no request of its own, as it was viewed already, but is carried along in both
    // bodies.
    expect(marks()).toEqual([
      [flags, 1, ['old', 'one']],
      [flags, 1, ['old', 'one', 'two']],
    ]);
    expect(sent()[1]![1]).toMatchObject({ mobile_updates: { old: seen, two: { status: 'viewed', app_version: '1.9.0' } } });
    expect(asked()).toContain('settings/profile');
  });

  // The first case is stopped by the missing name, the second by the id, which is no longer the
  // one that the timer started with.
  test.each([
    ['the user signs out', () => signOut()],
    [
      'another user signs in',
      () => {
        signOut();
        signInAs({ id: 2 });
      },
    ],
  ])('are not sent when %s within that second', async (_, leave) => {
    signInAs();
    await mark('one');
    leave();
    await wait(2000);
    expect(sent()).toEqual([]);
  });
});

describe("the What's-new sheet", () => {
  const sheet = <WhatsNewModal key_name="page" title="Updates" data={[{ title: 'Filters', description: 'New ones' }]} />;

  test('opens a second after its screen and is marked at that moment', async () => {
    signInAs();
    await show(sheet);
    await wait(1500);
    expect(screen.getByText('New ones')).toBeTruthy();
    expect(screen.queryByText('Learn More')).toBeNull();
    expect(sent()).toHaveLength(1);
  });

  test('is not marked when its screen is left before', async () => {
    signInAs();
    await show(sheet);
    // Still within the second; taking the sheet away clears the timer, so the long wait after it
    // finds nothing sent.
    await wait(900);
    await show(<></>);
    await wait(2000);
    expect(sent()).toEqual([]);
  });
});
