/*
 * Runs both tab navigators with the real store and looks at what a user would meet. The hints are
 * steered by buttons and by flags in the store, and read back from their headings; where a press
 * has led is read from the first entry of where(). The staff's tabs are checked by their labels,
 * for several sets of permissions.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { PermissionSet } from '@/features/auth/types';
import { setMetaIntegration } from '@/features/integrations/public';
import { setMoreWalkthrough, setShowTabbarWalkthrough } from '@/state/global/actions';
import { backEnd, dispatch, goBack, press, run, screen, showNavigator, signIn, store, where } from '@/testing';
import { navigateToRoute } from '../core/navigate';
import { CustomTabBar } from './CustomTabBar';
import { MainTabsNavigator } from './MainTabsNavigator';
import { StaffTabsNavigator } from './StaffTabsNavigator';

/**
 * Compares the full list of open hints, so a second one left open fails as well; called with
 * nothing, it demands that none is open.
 */
const shows = (...titles: string[]) => {
  expect(screen.queryAllByRole('heading', { name: /^(Add|Record|Message|Do) / }).map(({ props }) => props.children as string)).toEqual(titles);
};

beforeEach(() => {
  backEnd({ '*': {} });
});

test('the first walk goes through the tabs, on to the home screen and back again', async () => {
  await showNavigator(<MainTabsNavigator />);
  await run(() => store.dispatch(setShowTabbarWalkthrough(true)));
  shows('Add Products To Your Website');
  expect(screen.queryByText('Previous')).toBeNull();
  await press('Next');
  shows('Record Sales & Create Invoices');
  await press('Next');
  shows('Message & Record Customers');
  // Twice, because the way back is asked for by a flag that is cleared once met. If it stayed set,
  // the second request would change nothing and the last hint would stay closed.
  for (let time = 1; time <= 2; time++) {
    await press('Next');
    shows('Do More With Zavlo');
    await press('Next');
    expect(await screen.findByText(/^Do tasks quickly/)).toBeTruthy();
    shows();
    expect(store.getState().global.showTabbarWalkthrough).toBe(false);
    await press('Previous');
    shows('Do More With Zavlo');
    expect(store.getState().global.showMoreWalkthrough).toBe(false);
    await press('Previous');
    shows('Message & Record Customers');
  }
});

test('a walk that ends from outside closes whichever hint is open, and a waiting request survives the start', async () => {
  // Set before the tabs are mounted: their first effect closes all hints, and the request must
  // still be met after it.
  store.dispatch(setMoreWalkthrough(true));
  await showNavigator(<MainTabsNavigator />);
  shows('Do More With Zavlo');
  await run(() => store.dispatch(setShowTabbarWalkthrough(true)));
  await press('Next');
  shows('Record Sales & Create Invoices');
  await run(() => store.dispatch(setShowTabbarWalkthrough(false)));
  shows();
});

test('a press on a tab tells of itself and can be stopped', async () => {
  const Tabs = createBottomTabNavigator();
  const pressed = jest.fn();
  const Blank = () => null;
  // The screens have no options, so the bar falls back to the route names, by which the presses
  // below find their buttons.
  await showNavigator(
    <Tabs.Navigator tabBar={(props) => <CustomTabBar {...props} />} screenListeners={{ tabPress: pressed }}>
      <Tabs.Screen name="HOME_TAB" component={Blank} />
      <Tabs.Screen name="ORDERS_TAB" component={Blank} listeners={{ tabPress: (event) => event.preventDefault() }} />
      <Tabs.Screen name="MORE_TAB" component={Blank} />
    </Tabs.Navigator>,
  );
  // The first tab is already focused, the second has a listener that stops the navigation, and
  // only the third press leads elsewhere.
  for (const [name, place] of [
    ['HOME_TAB', 'HOME_TAB'],
    ['ORDERS_TAB', 'HOME_TAB'],
    ['MORE_TAB', 'MORE_TAB'],
  ] as const) {
    await press(name);
    expect(where()[0]).toBe(place);
  }
  // The press on the focused tab and the one that was stopped are counted too.
  expect(pressed).toHaveBeenCalledTimes(3);
});

test('a tab comes back as it was left, not as a link once opened it', async () => {
  await showNavigator(<MainTabsNavigator />);
  // This jump must leave no trace: after going back and changing tabs, More has to show its own
  // screen and not DISCOUNTS.
  await run(() => navigateToRoute('DISCOUNTS'));
  expect(where()[0]).toBe('DISCOUNTS');
  await goBack();
  await press('Home');
  await press('More');
  expect(where()[0]).toBe('MORE');
});

/**
 * With all four the shop counts as connected. Without the first, as slice(1) gives it below, the
 * fourth tab reads Customers instead of Messaging.
 */
const everyScope = ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'];
// Each row has a name, the permissions, the granted scopes and the expected tabs in their order.
// The text '0' must count as a no, although JavaScript takes it as true.
test.each<[string, PermissionSet, string[], string[]]>([
  ['nothing', {}, [], ['Home', 'More']],
  ['orders', { orders: { view: true } }, [], ['Home', 'Orders', 'More']],
  ['orders, told by numbers and texts', { products: { view: '0' } as object, orders: { view: 1 } as object }, [], ['Home', 'Orders', 'More']],
  [
    'products and messages, by managing them',
    { products: { manage: true }, messaging: { manage: true } },
    everyScope.slice(1),
    ['Home', 'Products', 'Customers', 'More'],
  ],
  ['messages of a connected shop', { messaging: { view: true } }, everyScope, ['Home', 'Messaging', 'More']],
])('staff who may see %s', async (_, permissions, scopes, tabs) => {
  signIn(permissions);
  dispatch(setMetaIntegration({ scopes }));
  await showNavigator(<StaffTabsNavigator />);
  // The pattern names each label a tab can have, so one that should be missing would turn up in
  // the list and fail the comparison.
  const labels = screen.getAllByLabelText(/^(Home|Products|Orders|Messaging|Customers|More)$/);
  expect(labels.map(({ props }) => (props as { accessibilityLabel: string }).accessibilityLabel)).toEqual(tabs);
});
