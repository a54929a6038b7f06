import { CommonActions, StackActions } from '@react-navigation/native';
import isEqual from 'react-fast-compare';
import { offerScreens } from '@/platform/outside/screens';
import type { RouteParams } from './params';
import { onceLeft, withdrawQuestion } from './question';
import { areNavigatorsDrawn, findOpen, holdsScreens, isAtHand, navigationRef, navigatorIn, screenWithin, wayTo, type tabs } from './way';

export { navigationRef };

type RouteName = keyof RouteParams;
type Args<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** Buttons, links and pushes still name it; it has no screen of its own. */
const earlierHome = 'WELCOME_DASHBOARD';

/** Runs `action` as soon as the navigators are ready. */
export function whenReady(action: () => void) {
  if (navigationRef.isReady() && areNavigatorsDrawn()) action();
  else waiting.push(action);
}
let waiting: (() => void)[] = [];
/** The root navigator calls it when it is ready. */
export function announceReady() {
  const ready = waiting;
  waiting = [];
  for (const action of ready) whenReady(action);
}
navigationRef.addListener('state', announceReady);

const navigate = (name: string, params?: object) => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true, merge: !holdsScreens(name) }));

/** For a navigator that isn't there yet: what it is to open, above its own first screen. */
const toOpenLater = ([screen, ...inner]: string[], params?: object): object => ({
  screen,
  params: inner.length > 0 ? toOpenLater(inner, params) : params,
  initial: false,
});

/** Opens one route after the other. A form on the way asks about its changes first; the rest waits for the answer. */
function follow([name, ...inner]: string[], params?: object) {
  if (name === undefined || !isAtHand(name)) return;
  if (inner.length === 0) show(name, params);
  else if (navigatorIn(name)) {
    navigate(name);
    onceLeft(() => follow(inner, params));
  } else navigate(name, toOpenLater(inner, params));
}

/**
 * A screen that is open already comes back as it was left, unless it is asked for with something other than before: another record's
 * id, adding in place of editing. Then a new one takes its place. What was ticked, opened or typed for one record never acts on the next.
 */
function show(name: string, params?: object) {
  const open = findOpen(name);
  const before = open?.params as Record<string, unknown> | undefined;
  const isAnother = open !== undefined && Object.entries(params ?? {}).some(([key, value]) => !isEqual(value, before?.[key]));
  navigate(name, isAnother ? undefined : params);
  if (isAnother)
    onceLeft(() => {
      if (navigationRef.getCurrentRoute()?.key === open.key) navigationRef.dispatch(StackActions.replace(name, params));
    });
}

/** Opens a route whose name comes from outside the app's own code. A name that no navigator knows does nothing. */
export function openRoute(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  if (!areNavigatorsDrawn()) {
    whenReady(() => openRoute(name, params));
    return;
  }
  withdrawQuestion();
  const way = wayTo(name === earlierHome ? 'MAIN_TABS' : name);
  const screen = screenWithin(name, params);
  if (screen) follow([...way, screen], (params as { params?: object }).params);
  // A navigator would open whatever its parameters name, also what is closed to links.
  else follow(way, holdsScreens(way.at(-1) ?? name) ? undefined : params);
}

/**
 * Opens a route. One that is already open is returned to: what lies above it closes. With other parameters than before, as another
 * `id`, its screen is rebuilt; a picker's result goes back by `returnTo`. A tab, or a route inside a tab, is reached from anywhere.
 */
export function navigateToRoute<Name extends RouteName>(name: Name, ...[params]: Args<RouteParams[Name]>) {
  openRoute(name, params as object | undefined);
}

/**
 * Hands a picker's result to the screen that opened it, which stays as it was and takes the result by `useReturned`. A picker opened by
 * a link has no such screen and just closes. Once the opener is back, as after a double tap, nothing more is handed over.
 */
export function returnTo<Name extends RouteName>(name: Name, params: Partial<RouteParams[Name]>) {
  if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.name === name) return;
  if (findOpen(name)) navigate(name, params);
  else goBack();
}

/** Hands something to a screen that lies open, without going there; it takes it by `useReturned`. */
export function handTo<Name extends RouteName>(name: Name, params: Partial<RouteParams[Name]>) {
  const open = navigationRef.isReady() ? findOpen(name) : undefined;
  if (open) navigationRef.dispatch({ ...CommonActions.setParams(params as object), source: open.key });
}

/** Closes the present screen; `otherwise` runs when there is none beneath it. */
export function goBack(otherwise?: () => void) {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else otherwise?.();
}

/** Closes the present screen with those beneath it, `count` in all, as at the end of a flow; `otherwise` runs when there is nothing beneath. */
export function closeScreens(count: number, otherwise?: () => void) {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.dispatch(StackActions.pop(count));
  else otherwise?.();
}

/** Closes all screens above the first one, as when a flow is given up halfway. */
export function backToStart() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.dispatch(StackActions.popToTop());
}

/** Puts a route in the place of the present screen, which going back then passes over. */
export function replaceRoute<Name extends RouteName>(name: Name, ...[params]: Args<RouteParams[Name]>) {
  if (!navigationRef.isReady()) return;
  if (name === earlierHome) resetToMainTabs();
  else navigationRef.dispatch(StackActions.replace(name, params));
}

/**
 * Ends a flow where it was begun: that screen comes back, or takes the place of the present one. Its name was kept meanwhile, and may be one
 * that no navigator knows any more.
 */
export function endAt(name: string, params?: object) {
  if (navigationRef.isReady() && isAtHand(name) && !findOpen(name)) navigationRef.dispatch(StackActions.replace(name, params));
  else openRoute(name, params);
}

/** Starts again at the main tabs, with nothing else open; `tab` names the one to show. */
export function resetToMainTabs(tab: (typeof tabs)[number] = 'HOME_TAB') {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(
    CommonActions.reset({
      index: 0,
      routes: [{ name: 'MAIN_TABS_CONTAINER', state: { routes: [{ name: 'MAIN_TABS', params: { screen: tab } }] } }],
    }),
  );
}

offerScreens({
  open: openRoute,
  current: () => navigationRef.getCurrentRoute()?.name,
  goBack,
});
