import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { inItsOwnPlace } from '@/components/feedback/inItsOwnPlace';
import { moreTabRoutes } from '../core/way';
import { screenOf } from '../screens';

const Stack = createNativeStackNavigator();

/** The menu of everything that is not a tab of its own, and the lists that it opens beneath the tab bar. */
export function MoreStackNavigator() {
  return (
    <Stack.Navigator initialRouteName="MORE" screenOptions={{ headerShown: false }} screenLayout={inItsOwnPlace}>
      {moreTabRoutes.map((route) => (
        <Stack.Screen key={route} name={route} component={screenOf(route)} />
      ))}
    </Stack.Navigator>
  );
}
