import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { inItsOwnPlace } from '@/components/feedback/inItsOwnPlace';
import { ROUTES } from '@/constants/routes';
import { useAppSelector } from '@/state/rootState';
import { mainStackOptions, mainStackRoutes } from './mainStackRoutes';
import { screenOf } from './screens';
import { MainTabsNavigator } from './tabs/MainTabsNavigator';
import { StaffTabsNavigator } from './tabs/StaffTabsNavigator';
import { useTabsAtHand } from './tabs/useTabsAtHand';

const Stack = createNativeStackNavigator();

/** The home screen works on beneath whatever covers it: its live channel, what it loads in advance, its news. */
const worksOn = { freezeOnBlur: false };

/** The tabs, and every screen that lies above them. */
export function MainStackNavigator() {
  const isStaff = useAppSelector((state) => Boolean(state.auth.permissions));
  useTabsAtHand();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={inItsOwnPlace}>
      <Stack.Screen name={ROUTES.MAIN_TABS} component={isStaff ? StaffTabsNavigator : MainTabsNavigator} options={worksOn} />
      {mainStackRoutes.map((route) => (
        <Stack.Screen key={route} name={route} component={screenOf(route)} options={mainStackOptions[route]} />
      ))}
    </Stack.Navigator>
  );
}
