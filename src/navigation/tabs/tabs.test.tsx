import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/components/overlays/Overlay';
import type { PermissionSet } from '@/features/auth/types';
import { logout, setMoreWalkthrough, setShowTabbarWalkthrough } from '@/state/global/actions';
import { store } from '@/state/store';
import { navigateToRoute, navigationRef } from '../core/navigate';
import { CustomTabBar } from './CustomTabBar';
import { MainTabsNavigator } from './MainTabsNavigator';
import { StaffTabsNavigator } from './StaffTabsNavigator';

const open = (tabs: ReactNode) => render(
  <Provider store={store}><OverlayHost><NavigationContainer ref={navigationRef}>{tabs}</NavigationContainer></OverlayHost></Provider>,
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const current = () => navigationRef.getCurrentRoute()?.name;
const shows = (...titles: string[]) => waitFor(() => {
  expect(screen.queryAllByRole('heading', { name: /^(Add|Record|Message|Do) / }).map(({ props }) => props.children as string)).toEqual(titles);
});

beforeEach(() => { store.dispatch(logout()); });

test('the first walk goes through the tabs, on to the home screen and back again', async () => {
  const flags = () => {
    const { showTabbarWalkthrough, showMoreWalkthrough, quickActionsWalkthrough } = store.getState().global;
    return [showTabbarWalkthrough, showMoreWalkthrough, quickActionsWalkthrough];
  };
  open(<MainTabsNavigator />);
  act(() => { store.dispatch(setShowTabbarWalkthrough(true)); });
  await shows('Add Products To Your Website');
  expect(screen.queryByText('Previous')).toBeNull();
  press('Next');
  await shows('Record Sales & Create Invoices');
  press('Next');
  await shows('Message & Record Customers');
  press('Next');
  await shows('Do More With Zavlo');
  press('Next');
  await shows();
  expect(flags()).toEqual([false, false, true]);

  for (let time = 1; time <= 2; time++) {
    act(() => { store.dispatch(setMoreWalkthrough(true)); });
    await shows('Do More With Zavlo');
    expect(flags()[1]).toBe(false);
    press('Previous');
    await shows('Message & Record Customers');
  }
});

test('a walk that ends from outside closes whichever hint is open, and a waiting request survives the start', async () => {
  store.dispatch(setMoreWalkthrough(true));
  open(<MainTabsNavigator />);
  await shows('Do More With Zavlo');
  act(() => { store.dispatch(setShowTabbarWalkthrough(true)); });
  press('Next');
  await shows('Record Sales & Create Invoices');
  act(() => { store.dispatch(setShowTabbarWalkthrough(false)); });
  await shows();
});

test('a press on a tab tells of itself and can be stopped', async () => {
  const Tabs = createBottomTabNavigator();
  const pressed = jest.fn();
  const Blank = () => null;
  open(
    <Tabs.Navigator tabBar={(props) => <CustomTabBar {...props} />} screenListeners={{ tabPress: pressed }}>
      <Tabs.Screen name="HOME_TAB" component={Blank} />
      <Tabs.Screen name="ORDERS_TAB" component={Blank} listeners={{ tabPress: (event) => event.preventDefault() }} />
      <Tabs.Screen name="MORE_TAB" component={Blank} />
    </Tabs.Navigator>,
  );
  const places = ['HOME_TAB', 'ORDERS_TAB', 'MORE_TAB'].map((name) => { press(name); return current(); });
  expect([places, pressed.mock.calls.length]).toEqual([['HOME_TAB', 'HOME_TAB', 'MORE_TAB'], 3]);
});

test('a tab comes back as it was left, not as a link once opened it', async () => {
  open(<MainTabsNavigator />);
  act(() => navigateToRoute('DISCOUNTS'));
  expect(current()).toBe('DISCOUNTS');
  act(() => navigationRef.goBack());
  press('Home');
  press('More');
  expect(current()).toBe('MORE');
});

test.each<[string, PermissionSet, string[]]>([
  ['nothing', {}, ['Home', 'More']],
  ['orders', { orders: { view: true } }, ['Home', 'Orders', 'More']],
  ['to manage products and messages', { products: { manage: true }, messaging: { view: false, manage: true } }, ['Home', 'Products', 'Customers', 'More']],
])('staff who may see %s', (_, permissions, tabs) => {
  store.dispatch({ type: 'START' });
  const state = store.getState();
  jest.spyOn(store, 'getState').mockReturnValue({ ...state, auth: { ...state.auth, permissions } });
  open(<StaffTabsNavigator />);
  expect(screen.getAllByText(/^(Home|Products|Orders|Messaging|Customers|More)$/).map(({ props }) => props.children as string)).toEqual(expect.arrayContaining(tabs));
});
