/*
 * Draws the root of the navigation: a stack of the screen that useRootScreen picks and the
 * information page. Route and parameters together form the key of both, so a change of either
 * removes what was open under the old key. The container fills navigationRef, through which code
 * outside the components navigates.
 */
import { useRef } from 'react';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROUTES } from '@/constants/routes';
import { crashReports } from '@/platform/outside/sentry';
import { Colors } from '@/theme';
import { LeaveInvitation } from './core/LeaveInvitation';
import { announceReady, navigationRef } from './core/navigate';
import { MainStackNavigator } from './MainStackNavigator';
import { reportScreen } from './root/reportScreen';
import { useRootScreen } from './root/useRootScreen';
import { screenOf } from './screens';

const Stack = createNativeStackNavigator();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white, primary: Colors.primary } };

export function RootNavigator() {
  const { route, params, leaveInvitation } = useRootScreen();
  // The name of the last screen noted, kept in a ref because a change of it needs no redraw. The
  // first one is stored in onReady without going through reportScreen.
  const reported = useRef<string>(undefined);
  // The information page goes with the screen that it was opened from: the new one must show, not lie beneath it.
  const key = route + JSON.stringify(params);
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      onReady={() => {
        crashReports.registerNavigationContainer(navigationRef);
        reported.current = navigationRef.getCurrentRoute()?.name;
        // Runs what whenReady has kept waiting; an action goes back into the queue while the
        // navigators inside are not drawn yet.
        announceReady();
      }}
      onStateChange={() => {
        reported.current = reportScreen(navigationRef.getCurrentRoute()?.name, reported.current);
      }}
    >
      <LeaveInvitation value={leaveInvitation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name={route}
            navigationKey={key}
            component={route === ROUTES.MAIN_TABS_CONTAINER ? MainStackNavigator : screenOf(route)}
            initialParams={params ?? undefined}
          />
          <Stack.Screen name={ROUTES.SINGLE_PAGE_INFO} navigationKey={key} component={screenOf(ROUTES.SINGLE_PAGE_INFO)} />
        </Stack.Navigator>
      </LeaveInvitation>
    </NavigationContainer>
  );
}
