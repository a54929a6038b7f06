import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AroundNavigator } from '@/components/around.fixture';
import { saveIdToken } from '@/features/auth/public';
import type { PermissionSet } from '@/features/auth/types';
import { setMetaIntegration } from '@/features/integrations/public';
import { logout, setMoreWalkthrough, setShowTabbarWalkthrough } from '@/state/global/actions';
import { store } from '@/state/store';
import { navigateToRoute, navigationRef } from '../core/navigate';
import { CustomTabBar } from './CustomTabBar';
import { MainTabsNavigator } from './MainTabsNavigator';
import { StaffTabsNavigator } from './StaffTabsNavigator';

/** Also waits for the code of the screen that it shows. */
const go = (step: () => unknown) => act(async () => { step(); });
const open = (tabs: ReactElement) => {
  render(tabs, { wrapper: AroundNavigator });
  return go(() => {});
};
const press = (name: string) => go(() => fireEvent.press(screen.getByRole('button', { name })));
const current = () => navigationRef.getCurrentRoute()?.name;
const shows = (...titles: string[]) => waitFor(() => {
  expect(screen.queryAllByRole('heading', { name: /^(Add|Record|Message|Do) / }).map(({ props }) => props.children as string)).toEqual(titles);
});

beforeEach(() => {
  store.dispatch(logout());
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
});

test('the first walk goes through the tabs, on to the home screen and back again', async () => {
  await open(<MainTabsNavigator />);
  await go(() => store.dispatch(setShowTabbarWalkthrough(true)));
  await shows('Add Products To Your Website');
  expect(screen.queryByText('Previous')).toBeNull();
  await press('Next');
  await shows('Record Sales & Create Invoices');
  await press('Next');
  await shows('Message & Record Customers');
  for (let time = 1; time <= 2; time++) {
    await press('Next');
    await shows('Do More With Zavlo');
    await press('Next');
    expect(await screen.findByText(/^Do tasks quickly/)).toBeTruthy();
    await shows();
    expect(store.getState().global.showTabbarWalkthrough).toBe(false);
    await press('Previous');
    await shows('Do More With Zavlo');
    expect(store.getState().global.showMoreWalkthrough).toBe(false);
    await press('Previous');
    await shows('Message & Record Customers');
  }
});

test('a walk that ends from outside closes whichever hint is open, and a waiting request survives the start', async () => {
  store.dispatch(setMoreWalkthrough(true));
  await open(<MainTabsNavigator />);
  await shows('Do More With Zavlo');
  await go(() => store.dispatch(setShowTabbarWalkthrough(true)));
  await press('Next');
  await shows('Record Sales & Create Invoices');
  await go(() => store.dispatch(setShowTabbarWalkthrough(false)));
  await shows();
});

test('a press on a tab tells of itself and can be stopped', async () => {
  const Tabs = createBottomTabNavigator();
  const pressed = jest.fn();
  const Blank = () => null;
  await open(
    <Tabs.Navigator tabBar={(props) => <CustomTabBar {...props} />} screenListeners={{ tabPress: pressed }}>
      <Tabs.Screen name="HOME_TAB" component={Blank} />
      <Tabs.Screen name="ORDERS_TAB" component={Blank} listeners={{ tabPress: (event) => event.preventDefault() }} />
      <Tabs.Screen name="MORE_TAB" component={Blank} />
    </Tabs.Navigator>,
  );
  for (const [name, place] of [['HOME_TAB', 'HOME_TAB'], ['ORDERS_TAB', 'HOME_TAB'], ['MORE_TAB', 'MORE_TAB']] as const) {
    await press(name);
    expect(current()).toBe(place);
  }
  expect(pressed).toHaveBeenCalledTimes(3);
});

test('a tab comes back as it was left, not as a link once opened it', async () => {
  await open(<MainTabsNavigator />);
  await go(() => navigateToRoute('DISCOUNTS'));
  expect(current()).toBe('DISCOUNTS');
  await go(() => navigationRef.goBack());
  await press('Home');
  await press('More');
  expect(current()).toBe('MORE');
});

const everyScope = ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'];
test.each<[string, PermissionSet, string[], string[]]>([
  ['nothing', {}, [], ['Home', 'More']],
  ['orders', { orders: { view: true } }, [], ['Home', 'Orders', 'More']],
  ['products and messages, by managing them', { products: { manage: true }, messaging: { manage: true } }, everyScope.slice(1), ['Home', 'Products', 'Customers', 'More']],
  ['messages of a connected shop', { messaging: { view: true } }, everyScope, ['Home', 'Messaging', 'More']],
])('staff who may see %s', async (_, permissions, scopes, tabs) => {
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01'), permissions));
  store.dispatch(setMetaIntegration({ scopes }));
  await open(<StaffTabsNavigator />);
  const labels = screen.getAllByLabelText(/^(Home|Products|Orders|Messaging|Customers|More)$/);
  expect(labels.map(({ props }) => (props as { accessibilityLabel: string }).accessibilityLabel)).toEqual(tabs);
});
