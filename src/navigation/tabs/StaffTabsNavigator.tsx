/*
 * Sets up the tabs for staff: Home and More are there for everyone, and the three between them
 * depend on the permissions in the store. It uses the navigator's own bar, styled here to match
 * the owner's, so the hints of the first walk do not appear in it.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { inItsOwnPlace } from '@/components/feedback/inItsOwnPlace';
import { ROUTES } from '@/constants/routes';
import type { PermissionSet } from '@/features/auth/types';
import { useAppSelector } from '@/state/rootState';
import { Colors } from '@/theme';
import { flagOf } from '@/utils/answer';
import { MoreStackNavigator } from '../more/MoreStackNavigator';
import { HomeStackNavigator, MessagingStack, OrdersStackNavigator, ProductsStack } from './stacks';
import { tabBarGround, useTabOptions } from './tabs';

const Tabs = createBottomTabNavigator();

/**
 * One of the two rights is enough: who may manage an area sees its tab even without the right to
 * view it. An area that is left out, or permissions that are still null, give no tab.
 */
const mayOpen = (permissions: PermissionSet | null, area: 'products' | 'orders' | 'messaging') =>
  flagOf(permissions?.[area]?.view) || flagOf(permissions?.[area]?.manage);

/** The tabs that a member of staff may open. */
export function StaffTabsNavigator() {
  const options = useTabOptions();
  const permissions = useAppSelector((state) => state.auth.permissions);
  // Without an inset 12 takes its place, which makes the bar 72 high; an inset of 34 makes it 94.
  // The 60 is what the owner's bar adds up to: 12 above the buttons and 48 for them.
  const { bottom } = useSafeAreaInsets();
  return (
    <Tabs.Navigator
      initialRouteName={ROUTES.HOME_TAB}
      screenLayout={inItsOwnPlace}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: Colors.primary,
        tabBarInactiveTintColor: Colors.arrowGrey,
        tabBarLabelPosition: 'below-icon',
        tabBarIconStyle: { height: 24 },
        // As high as the owner's.
        tabBarStyle: { ...tabBarGround, borderTopWidth: 0, height: 60 + (bottom || 12), paddingTop: 7 },
      }}
    >
      <Tabs.Screen name={ROUTES.HOME_TAB} component={HomeStackNavigator} options={options.HOME_TAB} />
      {mayOpen(permissions, 'products') ? <Tabs.Screen name={ROUTES.PRODUCTS_TAB} component={ProductsStack} options={options.PRODUCTS_TAB} /> : null}
      {mayOpen(permissions, 'orders') ? <Tabs.Screen name={ROUTES.ORDERS_TAB} component={OrdersStackNavigator} options={options.ORDERS_TAB} /> : null}
      {mayOpen(permissions, 'messaging') ? <Tabs.Screen name={ROUTES.MESSAGING_TAB} component={MessagingStack} options={options.MESSAGING_TAB} /> : null}
      <Tabs.Screen name={ROUTES.MORE_TAB} component={MoreStackNavigator} options={options.MORE_TAB} />
    </Tabs.Navigator>
  );
}
