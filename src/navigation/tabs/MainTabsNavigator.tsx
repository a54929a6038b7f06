/*
 * Sets up the owner's five tabs, starting at Home, and leaves the drawing of the bar to
 * CustomTabBar. Home mounts its screen directly, while Products, Orders and Messaging each mount a
 * stack with their screen in it.
 */
import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { inItsOwnPlace } from '@/components/feedback/inItsOwnPlace';
import { ROUTES } from '@/constants/routes';
import { MoreStackNavigator } from '../more/MoreStackNavigator';
import { screenOf } from '../screens';
import { CustomTabBar } from './CustomTabBar';
import { MessagingStack, OrdersStackNavigator, ProductsStack } from './stacks';
import { useTabOptions } from './tabs';

/**
 * Made once for the module: created during a render, it would be a new component type each time,
 * and the tabs would lose their state.
 */
const Tabs = createBottomTabNavigator();
// The navigator calls it as a plain function, while the bar needs a place of its own in the tree.
const tabBar = (props: BottomTabBarProps) => <CustomTabBar {...props} />;

/** The owner's tabs. */
export function MainTabsNavigator() {
  // Changes only with the connection to the shop's messages, which swaps title and icon of the
  // fourth tab while its route stays the same.
  const options = useTabOptions();
  return (
    <Tabs.Navigator initialRouteName={ROUTES.HOME_TAB} screenOptions={{ headerShown: false }} screenLayout={inItsOwnPlace} tabBar={tabBar}>
      <Tabs.Screen name={ROUTES.HOME_TAB} component={screenOf(ROUTES.HOME)} options={options.HOME_TAB} />
      <Tabs.Screen name={ROUTES.PRODUCTS_TAB} component={ProductsStack} options={options.PRODUCTS_TAB} />
      <Tabs.Screen name={ROUTES.ORDERS_TAB} component={OrdersStackNavigator} options={options.ORDERS_TAB} />
      <Tabs.Screen name={ROUTES.MESSAGING_TAB} component={MessagingStack} options={options.MESSAGING_TAB} />
      <Tabs.Screen name={ROUTES.MORE_TAB} component={MoreStackNavigator} options={options.MORE_TAB} />
    </Tabs.Navigator>
  );
}
