import { useLayoutEffect, useSyncExternalStore, type ReactElement, type ReactNode } from 'react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AlertHost } from '@/components/feedback/AlertHost';
import { BannerHost } from '@/components/feedback/BannerHost';
import { ToastHost } from '@/components/feedback/ToastHost';
import { OverlayHost } from '@/components/overlays/Overlay';
import { ROUTES, type RouteName } from '@/constants/routes';
import { announceReady, navigationRef, openRoute } from '@/navigation/core/navigate';
import { moreTabRoutes, tabs } from '@/navigation/core/way';
import { mainStackOptions, mainStackRoutes } from '@/navigation/mainStackRoutes';
import { screenOf, type ShownRoute } from '@/navigation/screens';
import { queryCache } from '@/services/queryCache';
import { store } from '@/state/store';
import { wait } from './hands';

/** The routes that the test has opened. */
let opened: readonly string[] = [];
/** What `show` was given: it stands in the first tab. */
let shown: ReactElement | undefined;
let isRunning = false;
const listeners = new Set<() => void>();
const tell = () => {
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const pages = new Map<string, () => ReactNode>();
/** The screen of a route once the test has opened it, a blank page before. */
function pageOf(screen: ShownRoute, route: RouteName = screen) {
  const Screen = screenOf(screen);
  const Page =
    pages.get(route) ??
    ((props: object) => {
      const isOpened = useSyncExternalStore(subscribe, () => opened.includes(route));
      return isOpened ? <Screen {...props} /> : null;
    });
  pages.set(route, Page as () => ReactNode);
  return Page;
}

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const plain = { headerShown: false };

const screensOf = (routes: readonly ShownRoute[]) =>
  routes.map((route) => <Stack.Screen key={route} name={route} component={pageOf(route)} options={mainStackOptions[route]} />);
function stackOf(routes: readonly ShownRoute[]) {
  const screens = screensOf(routes);
  return () => <Stack.Navigator screenOptions={plain}>{screens}</Stack.Navigator>;
}
const HomePage = pageOf(ROUTES.HOME, ROUTES.HOME_TAB);
const FirstTab = () => useSyncExternalStore(subscribe, () => shown) ?? <HomePage />;
const tabPages: Record<(typeof tabs)[number], () => ReactNode> = {
  HOME_TAB: FirstTab,
  PRODUCTS_TAB: stackOf([ROUTES.PRODUCTS]),
  ORDERS_TAB: stackOf([ROUTES.ORDERS]),
  MESSAGING_TAB: stackOf([ROUTES.MESSAGING]),
  MORE_TAB: stackOf(moreTabRoutes),
};
const MainTabs = () => (
  <Tabs.Navigator screenOptions={plain} tabBar={() => null}>
    {tabs.map((tab) => (
      <Tabs.Screen key={tab} name={tab} component={tabPages[tab]} />
    ))}
  </Tabs.Navigator>
);
const mainScreens = screensOf(mainStackRoutes);
const MainStack = () => (
  <Stack.Navigator screenOptions={plain}>
    <Stack.Screen name={ROUTES.MAIN_TABS} component={MainTabs} />
    {mainScreens}
  </Stack.Navigator>
);

/** What the app shows in place of its main screens, and above them. */
const rootRoutes = [ROUTES.AUTH, ROUTES.VERIFY_STAFF, ROUTES.STORE_SETUP_HOME, ROUTES.SINGLE_PAGE_INFO] as const;

const known = new Set<string>([...rootRoutes, ...mainStackRoutes, ...tabs, ROUTES.PRODUCTS, ROUTES.ORDERS, ROUTES.MESSAGING, ...moreTabRoutes]);

/** The app's navigators by their tables, without what the shell does beside them. */
const start = () =>
  showNavigator(
    <Stack.Navigator screenOptions={plain}>
      <Stack.Screen name={ROUTES.MAIN_TABS_CONTAINER} component={MainStack} />
      {rootRoutes.map((route) => (
        <Stack.Screen key={route} name={route} component={pageOf(route)} />
      ))}
    </Stack.Navigator>,
  );

/** Shows the root of the app, or what needs no navigation. */
export async function showAlone(element: ReactElement) {
  isRunning = true;
  render(
    <QueryClientProvider client={queryCache}>
      <Provider store={store}>
        <OverlayHost>{element}</OverlayHost>
        <ToastHost />
        <AlertHost />
        <BannerHost />
      </Provider>
    </QueryClientProvider>,
  );
  await wait();
}

/** Shows a navigator in place of the app's own. */
export const showNavigator = (navigator: ReactElement) =>
  showAlone(
    <NavigationContainer ref={navigationRef} onReady={announceReady}>
      {navigator}
    </NavigationContainer>,
  );

/** Opens a registered screen; a second one above the first, as the app would. */
export async function open(route: RouteName, params?: object) {
  if (!known.has(route)) throw new Error(`No navigator has the route ${route}`);
  if (!isRunning) await start();
  act(() => {
    opened = [...opened, route];
    tell();
    openRoute(route, params);
  });
  await wait();
}

/** Opens a screen that stays a blank page, for the next one to hand its result to: the real one would take it. */
export async function openBlank(route: RouteName, params?: object) {
  if (!isRunning) await start();
  act(() => openRoute(route, params));
  await wait();
}

/** Shows any component where a screen would be, in place of the one before. */
export async function show(element: ReactElement) {
  shown = element;
  if (!isRunning) return start();
  act(tell);
  return wait();
}

/** What a hook gives to a screen that uses it, always the newest; `run` does with it what the screen would do. */
export async function showHook<Result>(useIt: () => Result): Promise<{ readonly current: Result }> {
  const result = {} as { current: Result };
  function Screen() {
    const current = useIt();
    useLayoutEffect(() => {
      result.current = current;
    });
    return null;
  }
  await show(<Screen />);
  return result;
}

/** The name of the screen in view, and its parameters if it has any. */
export function where(): [name?: string, params?: object] {
  const route = navigationRef.getCurrentRoute();
  return route?.params ? [route.name, route.params] : [route?.name];
}

type State = { index?: number; type?: string; routes: { name: string; state?: State }[] };
/** The open screens from the bottom up, without the navigators that hold them. */
export function stack(state = navigationRef.getRootState() as State): string[] {
  const routes = state.type === 'tab' ? [state.routes[state.index!]!] : state.routes;
  return routes.flatMap((route) => (route.state ? stack(route.state) : [route.name]));
}

export async function goBack() {
  act(() => navigationRef.goBack());
  await wait();
}

beforeEach(() => {
  opened = [];
  shown = undefined;
  isRunning = false;
});
