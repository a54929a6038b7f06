/*
 * Tests the staff list through its screen and useStaffList through the hook alone, against a
 * scripted back end. inTurn lines up the answers for successive requests, so the order of the
 * steps in a test must match the order of its answers. The cases cover a failed first load, filter
 * and search together, and a failed refresh of staff already in the store.
 */
import { backEnd, dispatch, inTurn, later, noConnection, open, press, pressBackButton, run, screen, showHook, store, type, wait } from '@/testing';
import { setStaffAccountFirstLaunch, setStaffs } from '../state/actions';
import { useStaffList } from './useStaffList';

test('a list that could not be loaded is not an empty one, and only a shop without staff is told what they are for', async () => {
  const slow = later();
  // The first request hangs until slow.give is called; the second, sent by "Try again", brings an
  // empty list.
  backEnd({ 'GET settings/staff': inTurn(slow, { staff: [] }) });
  await open('ALL_ACCOUNT');
  // No staff are in the store yet, but the load is still running, so the introduction has to wait.
  expect(screen.queryByText('Next')).toBeNull();
  slow.give(noConnection);
  await wait();
  expect(screen.getByText('Your staff could not be loaded')).toBeOnTheScreen();
  expect(screen.queryByText('Next')).toBeNull();
  await press('Try again');
  await press('Next');
  expect(screen.getByText('Click this button to add a new staff to your store.')).toBeOnTheScreen();
  await pressBackButton();
  expect(screen.queryByText('Click this button to add a new staff to your store.')).toBeNull();
  expect(screen.getByText('You have no staff yet.')).toBeOnTheScreen();
  // "Next" cleared the flag already, before the hint was closed.
  expect(store.getState().staffaccount.isStaffAccountFirstLaunch).toBe(false);
});

test('a role is found in whatever letters, together with the search, and records full of gaps are rows too', async () => {
  // Opening the screen fetches anew; as that fails, the records put into the store below remain.
  backEnd({ 'GET settings/staff': noConnection });
  dispatch(
    setStaffAccountFirstLaunch(false),
    setStaffs([
      { id: 1, name: 'Sam', email: 'sam@x.ng', role: 'Manager', status: 'PENDING' },
      { id: 2, name: 'Ada', email: 'ada@x.ng', role: 'manager' },
      { id: 3, name: 'Obi', email: 'obi@x.ng', role: 'Sales' },
      { id: 4, name: null, role: null, status: null },
    ]),
  );
  await open('ALL_ACCOUNT');
  // Only Sam has the status; a missing one and null don't count as pending.
  expect(screen.getAllByText('Pending')).toHaveLength(1);
  await press(/filter/i);
  // "Manager" and "manager" are offered separately, but withRole ignores case, so either one gives
  // both Sam and Ada.
  await press('manager', { at: 0 });
  const shown = () => ['Sam', 'Ada', 'Obi'].filter((name) => screen.queryByText(name));
  expect(shown()).toEqual(['Sam', 'Ada']);
  await type('Search by staff name and email ', 'ADA@');
  expect(shown()).toEqual(['Ada']);
  // Obi is in Sales, so the filter still set hides him; clearing it leaves the search, which then
  // finds him.
  await type('Search by staff name and email ', 'obi');
  expect(screen.getByText('No staff match your search terms')).toBeOnTheScreen();
  await press('Clear Filter');
  expect(shown()).toEqual(['Obi']);
});

test('staff that could not be refreshed when their list was opened stay, and say so until they were', async () => {
  // One record is enough to make a failure count as "refresh"; with none it would be "load".
  dispatch(setStaffs([{ id: 41 }]));
  // Opening the list loads it anew: an invitation may have been accepted.
  backEnd({ 'GET settings/staff': inTurn(noConnection, noConnection, { staff: [{ id: 41, status: 'active' }] }) });
  const list = await showHook(useStaffList);
  expect(list.current).toMatchObject({ rows: [{ id: 41 }], failed: 'refresh' });
  // The second request fails like the one on opening, the third succeeds. Its answer has the same
  // id, yet it is another array, and that is how the hook tells success from failure.
  for (const failed of ['refresh', undefined]) {
    await run(() => list.current.refresh());
    expect(list.current).toMatchObject({ rows: [{ id: 41 }], failed });
  }
});
