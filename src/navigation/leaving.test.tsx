import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { Text } from '@/components/text/Text';
import { queryCache } from '@/services/queryCache';
import { alerts } from '@/services/feedback';
import { internalAPIResource } from '@/services/rest';
import { backEnd, noConnection, press, run, said, screen, showNavigator, status } from '@/testing';
import { handleDeeplinkNavigation } from './core/links';
import { goBack, navigateToRoute, navigationRef, openRoute, replaceRoute } from './core/navigate';
import { useLeaveGuard } from './core/useLeaveGuard';
import { useLeaveWhen } from './core/useLeaveWhen';
import { useLeaveWithoutRecord } from './core/useLeaveWithoutRecord';
import { useParams } from './core/useParams';

/**
 * `hasChanges` is read through a function whenever the guard asks, so a test can flip it without a
 * render. `letGo` does nothing until a `Form` is mounted and puts its own release here.
 */
const form = { hasChanges: true, letGo: () => {} };
function Form() {
  const letGo = useLeaveGuard(() => form.hasChanges);
  // Hands the guard's release to the tests, and hands it over again if the hook returns another
  // function; otherwise a test would call an outdated one.
  useEffect(() => {
    form.letGo = letGo;
  }, [letGo]);
  return <Text>Form</Text>;
}

function Detail() {
  const { id } = useParams('CUSTOMER_DETAILS') as { id?: number };
  // The id is part of the key, so each customer has a cache entry of its own. Without an id the
  // query is switched off, which `useLeaveWithoutRecord` treats as a record that is gone.
  const customer = useQuery({
    queryKey: ['customer', id],
    queryFn: () => internalAPIResource().get<{ name: string }>(`customers/${id}`),
    enabled: id !== undefined,
  });
  useLeaveWithoutRecord(customer, { gone: 'Customer no longer exists', failed: 'An error occured while fetching customer' });
  return (
    <>
      <Text>{customer.data?.name ?? 'Loading'}</Text>
      <Deletion />
    </>
  );
}

const deletion = { finish: () => {} };
/**
 * Stands for a deletion that the screen makes itself. As a child of `Detail` its effects run
 * before those of `Detail` in the same commit, so its leaving comes ahead of the check for a
 * missing record.
 */
function Deletion() {
  const [isDone, setDone] = useState(false);
  useEffect(() => {
    deletion.finish = () => setDone(true);
  }, []);
  useLeaveWhen(isDone);
  return null;
}

const Stack = createNativeStackNavigator();
const Blank = () => null;
/**
 * The routes of the root stack from the bottom up, as one text: a form over the tabs reads
 * 'MAIN_TABS CUSTOMER'.
 */
const open = () =>
  navigationRef
    .getRootState()!
    .routes.map(({ name }) => name)
    .join(' ');

// With no initial route named, the stack starts at its first screen, MAIN_TABS. The expected texts
// therefore begin with it.
beforeEach(() =>
  showNavigator(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MAIN_TABS" component={Blank} />
      <Stack.Screen name="CUSTOMER" component={Form} />
      <Stack.Screen name="CUSTOMER_DETAILS" component={Detail} />
      <Stack.Screen name="ORDER_SUCCESS" component={Blank} />
      <Stack.Screen name="PROFILE" component={Blank} />
    </Stack.Navigator>,
  ),
);

// Each row holds a name, a way to leave and the stack expected once the changes are discarded. An
// opened route that is a screen of its own ends up on the tabs in place of the form, not above it.
test.each<[string, () => void, string]>([
  ['going back', () => goBack(), 'MAIN_TABS'],
  ['the way to a screen below', () => navigateToRoute('MAIN_TABS'), 'MAIN_TABS'],
  ['a link to a screen above the tabs', () => handleDeeplinkNavigation({ value: 'MAIN_TABS', subValue: 'PROFILE' }), 'MAIN_TABS PROFILE'],
  ['what is left of an earlier home screen', () => openRoute('WELCOME_DASHBOARD'), 'MAIN_TABS'],
  ['a screen that takes its place', () => replaceRoute('ORDER_SUCCESS'), 'MAIN_TABS ORDER_SUCCESS'],
])('%s asks before changes are lost', async (_, leave, left) => {
  form.hasChanges = true;
  await run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_ADD_CUSTOMER' }));
  await run(leave);
  await press('Continue Editing');
  expect(open()).toBe('MAIN_TABS CUSTOMER');
  // The same way is tried again after the refusal: staying must neither use up the guard nor let
  // the next attempt pass unasked.
  await run(leave);
  await press('Discard');
  expect(open()).toBe(left);
});

test.each<[string, () => void, string]>([
  [
    'an untouched form',
    () => {
      // Set within the step that leaves, because the test body marks the form as changed before it
      // opens it. In the other case the flag stays true and only `letGo` opens the way.
      form.hasChanges = false;
      goBack();
    },
    'MAIN_TABS',
  ],
  [
    'a saved form',
    () => {
      form.letGo();
      goBack();
    },
    'MAIN_TABS',
  ],
])('%s goes without a question', async (_, leave, left) => {
  form.hasChanges = true;
  await run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_ADD_CUSTOMER' }));
  await run(leave);
  expect(open()).toBe(left);
  expect(said()).toEqual([]);
});

test('a form that is opened for another customer asks first, and keeps nothing of the one before', async () => {
  const edit = (id: number) => run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_EDIT_CUSTOMER', id }));
  form.hasChanges = true;
  await run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_ADD_CUSTOMER', isForMessaging: true }));
  const before = navigationRef.getCurrentRoute();
  await edit(7);
  // While the question is open, the route must keep its key and its parameters. Had the new id
  // been merged in at once, the form would already show another customer.
  expect(navigationRef.getCurrentRoute()).toEqual(before);
  await press('Discard');
  expect([open(), navigationRef.getCurrentRoute()!.params]).toEqual(['MAIN_TABS CUSTOMER', { action: 'customers/SCREEN_EDIT_CUSTOMER', id: 7 }]);
  // Another key means another instance of the screen, so no state of the first form can leak into
  // the second. The parameters are replaced as well: `isForMessaging` is gone.
  expect(navigationRef.getCurrentRoute()!.key).not.toBe(before!.key);
});

test('two pushes over a changed form ask one question, which goes with the form', async () => {
  const push = (id: number) => handleDeeplinkNavigation({ value: 'MAIN_TABS', subValue: 'CUSTOMER_DETAILS', props: { id } });
  answer({ name: 'Ada' });
  form.hasChanges = true;
  await run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_ADD_CUSTOMER' }));
  await run(() => push(1));
  await run(() => push(2));
  // The second push arrives while the first one's question is still open and must not stack
  // another on top. After discarding, the later push wins, so the detail on the stack has id 2.
  expect(alerts.items()).toHaveLength(1);
  await press('Discard');
  expect([open(), navigationRef.getCurrentRoute()!.params, alerts.items()]).toEqual(['MAIN_TABS CUSTOMER_DETAILS', { id: 2 }, []]);
});

test('a form saved under another screen goes along with it', async () => {
  form.hasChanges = true;
  await run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_ADD_CUSTOMER' }));
  await run(() => navigateToRoute('ORDER_SUCCESS'));
  // Both calls share one step, so the release has to count at once, without waiting for a render.
  // The form lies under ORDER_SUCCESS here, yet its guard would still see the way back to the tabs
  // remove it.
  await run(() => {
    form.letGo();
    navigateToRoute('MAIN_TABS');
  });
  expect(open()).toBe('MAIN_TABS');
});

/**
 * Gives the one reply to whatever is requested. An earlier test uses it too, which works because
 * test bodies run only after the whole module has been evaluated.
 */
const answer = (how: unknown) => backEnd({ '*': how });

// With no id the back end would answer well, but the query is off, so the text is the one for a
// gone record. With no connection the error carries no status, so it isn't a 404 and the text is
// the one for a failure.
test.each<[string, () => void, { id?: number }, string]>([
  ['a record that is gone', () => answer(status(404)), { id: 7 }, 'Customer no longer exists'],
  ['no id', () => answer({ name: 'Ada' }), {}, 'Customer no longer exists'],
  ['no answer', () => answer(noConnection), { id: 7 }, 'An error occured while fetching customer'],
])('with %s the detail closes and says why', async (_, prepare, params, text) => {
  prepare();
  await run(() => navigateToRoute('CUSTOMER_DETAILS', params as { id: number }));
  expect(open()).toBe('MAIN_TABS');
  expect(said()).toEqual([text]);
});

test('a detail that is shown stays when its refresh fails, until the record is gone', async () => {
  const refresh = () =>
    run(() => {
      void queryCache.invalidateQueries({ queryKey: ['customer'] });
    });
  answer({ name: 'Ada' });
  await run(() => navigateToRoute('CUSTOMER_DETAILS', { id: 7 }));
  // A 500 leaves the cached customer in `data`, so the record counts neither as gone nor as
  // missing and the screen stays.
  answer(status(500));
  await refresh();
  expect(screen.getByText('Ada')).toBeTruthy();
  // Opened again, the last failure is still on record.
  await run(() => goBack());
  answer({ name: 'Ada' });
  await run(() => navigateToRoute('CUSTOMER_DETAILS', { id: 7 }));
  expect(open()).toBe('MAIN_TABS CUSTOMER_DETAILS');

  // Covered, it leaves the screen above it alone.
  await run(() => navigateToRoute('CUSTOMER', { action: 'customers/SCREEN_ADD_CUSTOMER' }));
  answer(status(404));
  await refresh();
  // The 404 has made the record missing, but `Detail` isn't focused, so its effect does nothing
  // yet.
  expect(open()).toBe('MAIN_TABS CUSTOMER_DETAILS CUSTOMER');
  expect(said()).toEqual([]);
  // Lets the form above go without a question, whatever an earlier test left in `hasChanges`.
  form.letGo();
  await run(() => goBack());
  // One step back closes two screens: the form by the call itself, then the detail, which finds
  // its record missing as soon as it has the focus again.
  expect(open()).toBe('MAIN_TABS');
  expect(said()).toEqual(['Customer no longer exists']);
});

test('a record that its own covered screen has deleted closes that screen alone, and without a word', async () => {
  answer({ name: 'Ada' });
  await run(() => navigateToRoute('CUSTOMER_DETAILS', { id: 7 }));
  await run(() => navigateToRoute('ORDER_SUCCESS'));
  answer(status(404));
  // Puts both reasons to leave in place while the detail is covered: its own deletion is done, and
  // the refresh meets a 404. Neither may touch ORDER_SUCCESS.
  await run(() => {
    deletion.finish();
    void queryCache.invalidateQueries({ queryKey: ['customer'] });
  });
  await run(() => goBack());
  // Back in view, the detail is closed by `Deletion`. `useLeaveWithoutRecord` then finds the
  // screen without focus and stops before it leaves a second time or says that the customer is
  // gone.
  expect([open(), said()]).toEqual(['MAIN_TABS', []]);
});
