/*
 * Tests the parts around the screens one at a time: the update page, the failure page, the
 * campaign popup and the chat's user. Each is mounted alone, while the store and the faked
 * services stand in for the rest of the app. Answers of a service are set before the step that
 * asks for them.
 */
import { Linking } from 'react-native';
import { Text } from '@/components/text/Text';
import type { PushNotificationPayload } from '@/platform/outside/push';
import { setShowNotificationPopupModal } from '@/state/global/actions';
import { setAccountInfo } from '@/state/settings/actions';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { dispatch, outside, press, said, screen, showAlone, showHook, signOut, store, wait } from '@/testing';
import { ErrorBoundary } from './ErrorBoundary';
import { NativeUpdate } from './NativeUpdate';
import { NotificationPopup } from './NotificationPopup';
import { useFreshchat } from './useFreshchat';

const calls = (service: string) => outside.calls.filter((call) => call.service === service);

beforeEach(() => {
  signOut();
  outside.reset();
});

describe('a version that is too old', () => {
  const start = () =>
    showAlone(
      <NativeUpdate isFontLoaded>
        <Text>The app</Text>
      </NativeUpdate>,
    );

  // The row for the same version takes 1.9.0 as installed. Parts must be compared as numbers: as
  // text, 1.10.0 would sort before 1.9.0 and nobody would be asked.
  test.each<[string, unknown, boolean]>([
    ['a newer one', '1.10.0', true],
    ['the same', '1.9.0', false],
    ['nothing', '', false],
    ['something else', 'Varies with device', false],
  ])('the store has %s', async (_, published, isAsked) => {
    // Must come before the start, since the store is asked only once, when the component mounts.
    outside.answer('appStore.latestVersion', published);
    await start();
    expect(screen.queryByText('The app') === null).toBe(isAsked);
  });

  test('can be used until the next start, and the store be opened again and again', async () => {
    const opened = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no store'));
    outside.answer('appStore.latestVersion', '2.0.0');
    await start();
    await press('Update Now');
    expect(opened).toHaveBeenCalledWith(expect.stringMatching(/\/store\/apps\/details\?id=.+&hl=en_US$/));
    await press("I'll do this later");
    expect(screen.getByText('The app')).toBeTruthy();
  });

  // A rejected request leaves the latest version at null, which never counts as newer.
  test('is let through when the store does not answer', async () => {
    outside.fail('appStore.latestVersion');
    await start();
    expect(screen.getByText('The app')).toBeTruthy();
  });
});

test('a failure of the whole app is followed by a fresh start, and by one without what the phone keeps', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // As long as this is above 0 the app throws while drawing; the account name 'broken' is a
  // second, separate cause that lies in the store.
  let faults = 1;
  const App = () => {
    const name = useAppSelector((state) => getAccountDetails(state)?.first_name);
    if (faults > 0 || name === 'broken') throw new Error('broken');
    return <Text>The app</Text>;
  };
  const start = async (title: string) => {
    // Lowered before the press, because the press draws the app again at once. The first start
    // goes from 1 to 0 and so succeeds.
    faults -= 1;
    await press(title);
  };
  await showAlone(
    <ErrorBoundary>
      <App />
    </ErrorBoundary>,
  );
  await start('Start again');
  expect(screen.getByText('The app')).toBeTruthy();

  // Now the cause is in the kept state, where clearing the query cache doesn't reach it. Only
  // signing out takes the name away, and the button's new title shows that the boundary remembers
  // the first start.
  dispatch(setAccountInfo({ id: 1, first_name: 'broken' }));
  await start('Sign out and start again');
  expect(screen.getByText('The app')).toBeTruthy();
});

test('a screen that fails is reported once and leaves a page that looks for an update', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('broken');
  };
  await showAlone(
    <ErrorBoundary>
      <Text>Another</Text>
      <Broken />
    </ErrorBoundary>,
  );
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  expect(screen.queryByText('Another')).toBeNull();
  // React may try a failing component again before it gives up, so a list with exactly one entry
  // proves that the report isn't repeated.
  expect(calls('sentry').map(({ call }) => call)).toEqual(['captureException']);
  expect(calls('appsFlyer').map(({ args }) => args)).toEqual([['zavlo_fatal_exception', { error: { name: 'Error', message: 'broken' } }]]);

  await press('Check for update');
  expect(said().at(-1)).toBe('There are no new updates available at this time.');
  // The first press found nothing and only said so; with this answer the same button opens the
  // offer.
  outside.answer('updates.check', { description: '', isMandatory: false });
  await press('Check for update');
  expect(screen.getByText('New Update Available')).toBeTruthy();
});

describe('the notice of a campaign', () => {
  const show = async (message: Partial<PushNotificationPayload>) => {
    // Mounted before the message is in the store, so the popup has to open through the change of
    // state.
    await showAlone(<NotificationPopup />);
    dispatch(setShowNotificationPopupModal({ visible: true, data: message }));
  };
  const isOpen = () => store.getState().global.showNotificationPopupModal.visible;

  test('opens its link and goes', async () => {
    const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    await show({ notification: { title: 'Sale', body: 'Today only' }, data: { link: 'https://news.example', link_type: 'external' } });
    expect([screen.getByText('Sale'), screen.getByText('Today only')]).toHaveLength(2);
    await press('Open Link');
    expect(opened).toHaveBeenCalledWith('https://news.example');
    expect(isOpen()).toBe(false);
  });

  // Neither row has a link, so the button reads "Okay". The second has no notification either, and
  // the popup must draw without one.
  test.each<[string, Partial<PushNotificationPayload>]>([
    ['a route', { notification: { title: 'Sale' }, data: { route: 'PROFILE' } }],
    ['nothing at all', {}],
  ])('with %s only goes', async (_, message) => {
    await show(message);
    await press('Okay');
    expect(isOpen()).toBe(false);
  });
});

test('the support chat speaks with whoever is signed in', async () => {
  // Reduces the calls to a short history: the id for each `setUser`, 'reset' for each `resetUser`,
  // and nothing for others.
  const sent = () =>
    calls('supportChat').flatMap(({ call, args }) => (call === 'setUser' ? [(args[0] as { id: string }).id] : call === 'resetUser' ? ['reset'] : []));
  const load = async (id: number, first_name: string) => {
    dispatch(setAccountInfo({ id, first_name, email: 'a@b.c' }));
    await wait();
  };
  await showHook(useFreshchat);
  expect(sent()).toEqual([]);
  await load(1, 'Ada');
  await load(1, 'Adaeze');
  // The second load changed only the name, and the same id isn't sent again.
  expect(sent()).toEqual(['1']);
  await load(2, 'Bola');
  expect(sent()).toEqual(['1', 'reset', '2']);
  // No wait between the two, so account 3 is gone before the chat hears of it: the history gains a
  // 'reset' but no '3'.
  dispatch(setAccountInfo({ id: 3, first_name: 'Chi' }));
  signOut();
  await wait();
  expect(sent()).toEqual(['1', 'reset', '2', 'reset']);
});
