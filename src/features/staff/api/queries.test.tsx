/*
 * Checks the paged activity list of a staff member and the changes that the staff list shows at
 * once. The scripted pages count requests as well as rows, since pages without anything to show
 * are skipped within a single load.
 */
import { asked, backEnd, dispatch, noConnection, run, showHook, store } from '@/testing';
import { setStaffs } from '../state/actions';
import { forgetRemovedMember, keepSavedMember } from './kept';
import { useStaffActivities } from './queries';

const page = (...data: (object | null)[]) => ({ success: true, activities: { data } });
const order = (id: number) => ({ id, description: 'created', subject_type: 'App\\Order' });
const login = (id: number) => ({ id, description: 'loaded', subject_type: 'App\\User' });

test('pages with nothing to show are passed over, and an empty one ends the list', async () => {
  const path = (number: number) => `GET settings/staff/41/activities?page=${number}&limit=50`;
  backEnd({
    [path(1)]: page(login(9), login(8)),
    [path(2)]: page(order(7), null, login(6)),
    [path(3)]: page(order(7), order(5)),
    [path(4)]: page(),
  });
  // Page 1 holds only sign-ins, so the first load goes on to page 2, where order 7 alone is left.
  const list = await showHook(() => useStaffActivities(41, 'activity'));
  expect(list.current.rows).toMatchObject([{ id: 7, description: 'Added an order' }]);
  await run(() => list.current.loadMore!());
  await run(() => list.current.loadMore!());
  // Page 3 repeats order 7, which must appear once. Page 4 is empty and takes `loadMore` away,
  // after four requests in all.
  expect(list.current.rows.map(({ id }) => id)).toEqual([7, 5]);
  expect([list.current.loadMore, asked().length]).toEqual([undefined, 4]);
});

test('sign-ins are shown as they come; a refused page is a failure, no end', async () => {
  const path = (number: number) => `GET settings/staff/41/activities?type=login&page=${number}&limit=50`;
  backEnd({ [path(1)]: page(login(9)), [path(2)]: { success: false, activities: { data: [] } } });
  const list = await showHook(() => useStaffActivities(41, 'login'));
  expect(list.current.rows).toEqual([login(9)]);
  await run(() => list.current.loadMore!());
  // `success: false` counts as a failure even with an empty list beside it; the row of page 1
  // stays.
  expect([list.current.rows.length, list.current.failed]).toEqual([1, 'more']);
});

test('the list shows a change before it has loaded again, also when it can’t', async () => {
  backEnd({ 'GET settings/staff': noConnection });
  dispatch(
    setStaffs([
      { id: 1, name: 'Sam', email: 'sam@x.ng' },
      { id: 2, name: 'Ada' },
    ]),
  );
  await run(() => keepSavedMember({ id: 1, name: 'Samuel' }));
  await run(() => forgetRemovedMember(2));
  // The saved record had no email, so Sam's address shows that the change is merged into the old
  // record.
  expect(store.getState().staffaccount.storeStaffs).toEqual([{ id: 1, name: 'Samuel', email: 'sam@x.ng' }]);
});
