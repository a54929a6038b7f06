import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AroundApp } from '@/components/around.fixture';
import { Text } from '@/components/text/Text';
import type { PushMessage } from '@/platform/outside/push';
import { outside } from '@/platform/outside/standIn';
import { toasts } from '@/services/feedback';
import { logout, setShowNotificationPopupModal } from '@/state/global/actions';
import { setAccountInfo } from '@/state/settings/actions';
import { useAppSelector } from '@/state/rootState';
import { getAccountInfo } from '@/state/settings/selectors';
import { store } from '@/state/store';
import { ErrorBoundary } from './ErrorBoundary';
import { NativeUpdate } from './NativeUpdate';
import { NotificationPopup } from './NotificationPopup';
import { useFreshchat } from './useFreshchat';

const settle = () => act(() => new Promise<void>((resolve) => { setTimeout(resolve, 0); }));
const calls = (service: string) => outside.calls.filter((call) => call.service === service);

beforeEach(() => {
  store.dispatch(logout());
  outside.reset();
});
afterEach(() => { jest.restoreAllMocks(); });

describe('a version that is too old', () => {
  const start = async () => {
    render(<NativeUpdate isFontLoaded><Text>The app</Text></NativeUpdate>);
    await settle();
  };

  test.each<[string, unknown, boolean]>([
    ['a newer one', '1.10.0', true],
    ['the same', '1.9.0', false],
    ['nothing', '', false],
    ['something else', 'Varies with device', false],
  ])('the store has %s', async (_, published, isAsked) => {
    outside.answer('appStore.latestVersion', published);
    await start();
    expect(screen.queryByText('The app') === null).toBe(isAsked);
  });

  test('can be used until the next start, and the store be opened again and again', async () => {
    const opened = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no store'));
    outside.answer('appStore.latestVersion', '2.0.0');
    await start();
    fireEvent.press(screen.getByText('Update Now'));
    await settle();
    expect(opened).toHaveBeenCalledWith(expect.stringMatching(/\/store\/apps\/details\?id=.+&hl=en_US$/));
    fireEvent.press(screen.getByText("I'll do this later"));
    expect(screen.getByText('The app')).toBeTruthy();
  });

  test('is no matter when the store does not answer', async () => {
    outside.fail('appStore.latestVersion');
    await start();
    expect(screen.getByText('The app')).toBeTruthy();
  });
});

test('a failure of the whole app is followed by a fresh start, and by one without what the phone keeps', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let faults = 1;
  const App = () => {
    const name = useAppSelector((state) => getAccountInfo(state)?.first_name);
    if (faults > 0 || name === 'broken') throw new Error('broken');
    return <Text>The app</Text>;
  };
  const start = async (title: string) => {
    faults -= 1;
    fireEvent.press(screen.getByRole('button', { name: title }));
    await settle();
  };
  render(<ErrorBoundary><App /></ErrorBoundary>, { wrapper: AroundApp });
  await start('Start again');
  expect(screen.getByText('The app')).toBeTruthy();

  act(() => { store.dispatch(setAccountInfo({ id: 1, first_name: 'broken' })); });
  await start('Sign out and start again');
  expect(screen.getByText('The app')).toBeTruthy();
});

test('a screen that fails is reported once and leaves a page that looks for an update', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => { throw new Error('broken'); };
  render(<ErrorBoundary><Text>Another</Text><Broken /></ErrorBoundary>, { wrapper: AroundApp });
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  expect(screen.queryByText('Another')).toBeNull();
  expect(calls('sentry').map(({ call }) => call)).toEqual(['captureException']);
  expect(calls('appsFlyer').map(({ args }) => args)).toEqual([['zavlo_fatal_exception', { error: { name: 'Error', message: 'broken' } }]]);

  fireEvent.press(screen.getByText('Check for update'));
  await settle();
  expect(toasts.items().at(-1)?.content).toBe('There are no new updates available at this time.');
  outside.answer('updates.check', { description: '', isMandatory: false });
  await act(() => new Promise<void>((resolve) => { setTimeout(resolve, 320); }));
  fireEvent.press(screen.getByText('Check for update'));
  await settle();
  expect(screen.getByText('New Update Available')).toBeTruthy();
});

describe('the notice of a campaign', () => {
  const show = (message: Partial<PushMessage>) => {
    render(<NotificationPopup />, { wrapper: AroundApp });
    act(() => { store.dispatch(setShowNotificationPopupModal({ visible: true, data: message })); });
  };
  const isOpen = () => store.getState().global.showNotificationPopupModal.visible;

  test('opens its link and goes', async () => {
    const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    show({ notification: { title: 'Sale', body: 'Today only' }, data: { link: 'https://news.example', link_type: 'external' } });
    expect([screen.getByText('Sale'), screen.getByText('Today only')]).toHaveLength(2);
    fireEvent.press(screen.getByText('Open Link'));
    await settle();
    expect(opened).toHaveBeenCalledWith('https://news.example');
    expect(isOpen()).toBe(false);
  });

  test.each<[string, Partial<PushMessage>]>([
    ['a route', { notification: { title: 'Sale' }, data: { route: 'PROFILE' } }],
    ['nothing at all', {}],
  ])('with %s only goes', (_, message) => {
    show(message);
    fireEvent.press(screen.getByText('Okay'));
    expect(isOpen()).toBe(false);
  });
});

test('the support chat speaks with whoever is signed in', async () => {
  const Chat = () => { useFreshchat(); return null; };
  const sent = () => calls('supportChat').flatMap(({ call, args }) => (call === 'setUser' ? [(args[0] as { id: string }).id] : call === 'resetUser' ? ['reset'] : []));
  const load = async (id: number, first_name: string) => {
    act(() => { store.dispatch(setAccountInfo({ id, first_name, email: 'a@b.c' })); });
    await settle();
  };
  render(<Chat />, { wrapper: AroundApp });
  await settle();
  expect(sent()).toEqual([]);
  await load(1, 'Ada');
  await load(1, 'Adaeze');
  expect(sent()).toEqual(['1']);
  await load(2, 'Bola');
  expect(sent()).toEqual(['1', 'reset', '2']);
  act(() => { store.dispatch(setAccountInfo({ id: 3, first_name: 'Chi' })); });
  act(() => { store.dispatch(logout()); });
  await settle();
  expect(sent()).toEqual(['1', 'reset', '2', 'reset']);
});
