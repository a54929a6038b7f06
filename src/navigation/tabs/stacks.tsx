/*
 * Makes the stack navigators that stand behind tabs, each beginning with a single screen named
 * after its route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { inItsOwnPlace } from '@/components/feedback/inItsOwnPlace';
import { ROUTES } from '@/constants/routes';
import { screenOf, type ShownRoute } from '../screens';

/** A tab with a stack of its own, on which its area may push more screens. */
function stackOf(route: ShownRoute) {
  // Made out here and not in TabStack, where each render would give new component types and throw
  // away the screens on the stack.
  const Stack = createNativeStackNavigator();
  const Screen = screenOf(route);
  return function TabStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={inItsOwnPlace}>
        <Stack.Screen name={route} component={Screen} />
      </Stack.Navigator>
    );
  };
}

export const HomeStackNavigator = stackOf(ROUTES.HOME);
export const ProductsStack = stackOf(ROUTES.PRODUCTS);
export const OrdersStackNavigator = stackOf(ROUTES.ORDERS);
export const MessagingStack = stackOf(ROUTES.MESSAGING);
