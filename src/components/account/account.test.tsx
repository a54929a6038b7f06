import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/components/overlays/Overlay';
import { banners } from '@/services/feedback';
import { queryCache } from '@/services/queryCache';
import { logout, setAssignedLocations, setCurrentLocation, setLocations } from '@/state/global/actions';
import { setAccountInfo } from '@/state/settings/actions';
import type { AccountInfo, AppFlags } from '@/state/settings/types';
import { store } from '@/state/store';
import { signIn as startSession } from '@/testing';
import { MultiLocationSelect } from './MultiLocationSelect';
import { useAppFlags } from './useAppFlags';
import { WhatsNewModal } from './WhatsNewModal';

interface Sent { call: string; body?: AppFlags; answer: (status?: number, body?: object) => Promise<void> }
let sent: Sent[] = [];
/** Everything that was sent, but for the reads that follow a success. */
const writes = () => sent.filter(({ call }) => !call.startsWith('GET'));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const App = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryCache}><Provider store={store}><OverlayHost>{children}</OverlayHost></Provider></QueryClientProvider>
);
const main = { id: 1, name: 'Main' };
const market = { id: 2, name: 'Market' };
const depot = { id: 3, name: 'Depot' };

beforeEach(() => {
  jest.useFakeTimers();
  sent = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation((address, { method = 'GET', body } = {}) => new Promise((resolve) => {
    const answer = async (status = 200, data: object = {}) => {
      resolve(Response.json(data, { status }));
      await wait(50);
    };
    sent.push({ call: `${method} ${new URL(address as string).pathname}`, body: body ? JSON.parse(body as string) as AppFlags : undefined, answer });
  }));
  startSession();
  queryCache.clear();
  for (const banner of banners.items()) banners.remove(banner);
  store.dispatch(setLocations([main, market, depot]));
  store.dispatch(setCurrentLocation(main));
});
afterEach(() => { jest.useRealTimers(); });
const signIn = (account: AccountInfo = {}) => store.dispatch(setAccountInfo({ id: 1, name: 'Ada', ...account }));

describe('the location switcher', () => {
  const current = () => store.getState().global.currentLocation?.name;
  const openSheet = async () => {
    fireEvent.press(screen.getByRole('button', { name: /^Store location/ }));
    await wait(300);
  };
  const tap = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

  test('sends quick switches one after the other and ends on the last one accepted', async () => {
    signIn();
    render(<MultiLocationSelect />, { wrapper: App });
    await openSheet();
    tap('Market');
    tap('Depot');
    await wait(50);
    expect(writes().map(({ call }) => call)).toEqual(['PATCH /api/locations/2/switch']);
    await writes()[0]!.answer();
    expect(current()).toBe('Market');
    await writes()[1]!.answer(422, { message: 'This location is closed' });
    expect([current(), banners.items()[0]?.message]).toEqual(['Market', 'This location is closed']);
  });

  test('stays open with the location as it was when a switch fails, and closes after one that worked', async () => {
    signIn();
    render(<MultiLocationSelect />, { wrapper: App });
    await openSheet();
    tap('Depot');
    await wait(50);
    await writes()[0]!.answer(500);
    expect(current()).toBe('Main');
    tap('Depot');
    await wait(50);
    await writes()[1]!.answer();
    await wait(500);
    expect(screen.queryByText('Select Location')).toBeNull();
    expect(screen.getByText('Depot')).toBeTruthy();
  });

  test('explains itself to staff with a single location', async () => {
    signIn({ is_staff: '1' });
    store.dispatch(setAssignedLocations([main]));
    render(<MultiLocationSelect />, { wrapper: App });
    await openSheet();
    expect(screen.queryByText('Select Location')).toBeNull();
    expect(banners.items()).toMatchObject([{ message: 'Location Change Not Available', duration: 6000 }]);
  });

  test('asks staff with several locations once, on the visible screen alone', async () => {
    const Tabs = createBottomTabNavigator();
    signIn({ is_staff: 1 });
    store.dispatch(setAssignedLocations([market, depot]));
    render(
      <NavigationContainer>
        <Tabs.Navigator screenOptions={{ lazy: false }}>
          <Tabs.Screen name="HOME" component={MultiLocationSelect} />
          <Tabs.Screen name="MORE" component={MultiLocationSelect} />
        </Tabs.Navigator>
      </NavigationContainer>,
      { wrapper: App },
    );
    await wait(1000);
    expect(screen.getAllByText('Choose a location to continue', { includeHiddenElements: true })).toHaveLength(1);
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    expect(current()).toBe('Main');
    tap('Depot');
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    await wait(400);
    expect([current(), store.getState().global.hasViewedLocationModal]).toEqual(['Depot', true]);
    expect(screen.getByText('Change Store Location')).toBeTruthy();
    await wait(1000);
    expect(writes().map(({ body }) => Object.keys(body!.mobile_updates!))).toEqual([['first_time_location_modal_key']]);
  });

  test('is not there without any location', () => {
    store.dispatch(logout());
    render(<MultiLocationSelect />, { wrapper: App });
    expect(screen.queryByRole('button')).toBeNull();
  });
});

describe('one-time flags', () => {
  const seen = { status: 'viewed', app_version: '1.8.0', viewed_at: '2024-01-01T00:00:00.000Z' };
  const mark = (...keys: string[]) => {
    const { result } = renderHook(() => useAppFlags(), { wrapper: App });
    for (const key of keys) result.current.processViewedFlag(key);
  };

  test('are sent whole, and a mark keeps those that were sent just before it', async () => {
    signIn({ app_flags: { onboarding_status: 1, mobile_updates: { old: seen } } });
    mark('one', 'two', 'old');
    await wait(999);
    expect(writes()).toEqual([]);
    await wait(50);
    await writes()[0]!.answer();
    await writes()[1]!.answer();
    expect(writes().map(({ call, body }) => [call, body!.onboarding_status, Object.keys(body!.mobile_updates!)])).toEqual([
      ['POST /api/set/appflags', 1, ['old', 'one']],
      ['POST /api/set/appflags', 1, ['old', 'one', 'two']],
    ]);
    expect(writes()[1]!.body!.mobile_updates).toMatchObject({ old: seen, two: { status: 'viewed', app_version: '1.9.0' } });
    expect(sent.some(({ call }) => call === 'GET /api/settings/profile')).toBe(true);
  });

  test.each([
    ['the user signs out', () => { store.dispatch(logout()); }],
    ['another user signs in', () => { store.dispatch(logout()); signIn({ id: 2 }); }],
  ])('are not sent when %s within that second', async (_, leave) => {
    signIn();
    mark('one');
    act(leave);
    await wait(2000);
    expect(writes()).toEqual([]);
  });
});

describe("the What's-new sheet", () => {
  const sheet = <WhatsNewModal key_name="page" title="Updates" data={[{ title: 'Filters', description: 'New ones' }]} />;

  test('opens a second after its screen and is marked at that moment', async () => {
    signIn();
    render(sheet, { wrapper: App });
    await wait(1500);
    expect(screen.getByText('New ones')).toBeTruthy();
    expect(screen.queryByText('Learn More')).toBeNull();
    expect(writes()).toHaveLength(1);
  });

  test('is not marked when its screen is left before', async () => {
    signIn();
    render(sheet, { wrapper: App });
    await wait(900);
    screen.unmount();
    await wait(2000);
    expect(writes()).toEqual([]);
  });
});
