import { CommonActions, createNavigationContainerRef, StackActions, type NavigationState } from '@react-navigation/native';
import { offerScreens } from '@/platform/outside/screens';
import type { RouteParams } from './params';

type RouteName = keyof RouteParams;
type Args<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** The routes inside each navigator below the main stack. */
export const tabs = ['HOME_TAB', 'PRODUCTS_TAB', 'ORDERS_TAB', 'MESSAGING_TAB', 'MORE_TAB'] as const;
export const moreTabRoutes = [
  'MORE', 'SHIPPING', 'EXPENSE_CATEGORIES', 'TAX_TYPES', 'TRANSACTIONS', 'EXPENSES', 'DISCOUNTS', 'CUSTOMERS', 'STORE_SETUP', 'ALL_ACCOUNT',
] as const;

const inside = (owner: RouteName, names: readonly RouteName[]) => Object.fromEntries(names.map((name) => [name, owner]));
/** For a route inside the tabs, the route that holds its navigator: a tab that was never opened has none yet to ask. */
const owners: Partial<Record<string, RouteName>> = {
  ...inside('MAIN_TABS', tabs),
  ...inside('MORE_TAB', moreTabRoutes),
  PRODUCTS: 'PRODUCTS_TAB',
  ORDERS: 'ORDERS_TAB',
  MESSAGING: 'MESSAGING_TAB',
};

export const navigationRef = createNavigationContainerRef();

/** Runs `action` as soon as the navigators stand. */
export function whenReady(action: () => void) {
  if (navigationRef.isReady()) action();
  else waiting.push(action);
}
const waiting: (() => void)[] = [];
/** The root navigator calls it when it stands. */
export function announceReady() {
  for (const action of waiting.splice(0)) action();
}

/** The navigators around the focused screen, from the root inwards. */
function focusedNavigators() {
  const found: NavigationState[] = [];
  let state = navigationRef.getRootState() as NavigationState | undefined;
  while (state) {
    found.push(state);
    state = state.routes[state.index]?.state as NavigationState | undefined;
  }
  return found;
}

/** Every navigator below the root that stands, by the route that holds it. */
function standingNavigators({ routes }: NavigationState, found = new Map<string, NavigationState>()) {
  for (const { name, state } of routes) if (state) standingNavigators(state as NavigationState, found.set(name, state as NavigationState));
  return found;
}

/** The route that holds the navigator of another; none where the user can't open it, as staff who have no such tab. */
function ownerOf(name: string): RouteName | undefined {
  const standing = standingNavigators(navigationRef.getRootState()!);
  const owner = standing.get('MAIN_TABS_CONTAINER')?.routeNames.includes(name) ? 'MAIN_TABS_CONTAINER' : owners[name];
  const navigator = owner && standing.get(owner);
  return !navigator || navigator.routeNames.includes(name) ? owner : undefined;
}

/** What names the tabs may name one of them to open; a screen inside a tab is none. */
const isNoTab = (name: string, params: object | undefined) =>
  name === 'MAIN_TABS' && params !== undefined && 'screen' in params && !tabs.includes(params.screen as (typeof tabs)[number]);

/** Opens a route whose name comes from outside the app's own code. A name that no navigator knows does nothing. */
export function openRoute(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  const known = new Set(focusedNavigators().flatMap((state) => state.routeNames));
  let target = name;
  let given = isNoTab(name, params) ? undefined : params;
  // `initial: false` puts a tab's own first screen beneath a route that opens the tab for the first time.
  if (given && 'screen' in given) given = { initial: false, ...given };
  let merge = true;
  while (!known.has(target)) {
    const owner = ownerOf(target);
    if (!owner) return;
    given = { screen: target, params: given, initial: false, pop: true, merge };
    target = owner;
    merge = false;
  }
  navigationRef.dispatch(CommonActions.navigate(target, given, { pop: true, merge }));
}

/**
 * Opens a route. One that is already open is returned to: what lies above it closes and the new parameters are merged
 * into its own. A tab, or a route inside a tab, is reached from anywhere.
 */
export function navigateToRoute<Name extends RouteName>(name: Name, ...[params]: Args<RouteParams[Name]>) {
  openRoute(name, params as object | undefined);
}

/**
 * Hands a picker's result to the screen that opened it, which applies it and takes it out of its parameters again.
 * A picker opened by a link has no such screen and just closes.
 */
export function returnTo<Name extends RouteName>(name: Name, params: Partial<RouteParams[Name]>) {
  if (!navigationRef.isReady()) return;
  const open = focusedNavigators().some((state) => state.routes.some((route) => route.name === name));
  if (open) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true, merge: true }));
  else if (navigationRef.canGoBack()) navigationRef.goBack();
}

/** Closes the present screen; `otherwise` runs when there is none beneath it. */
export function goBack(otherwise?: () => void) {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else otherwise?.();
}

/** Puts a route in the place of the present screen, which going back then passes over. */
export function replaceRoute<Name extends RouteName>(name: Name, ...[params]: Args<RouteParams[Name]>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/** Starts again at the main tabs, with nothing else open; `tab` names the one to show. */
export function resetToMainTabs(tab: (typeof tabs)[number] = 'HOME_TAB') {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({
    index: 0,
    routes: [{ name: 'MAIN_TABS_CONTAINER', state: { routes: [{ name: 'MAIN_TABS', params: { screen: tab } }] } }],
  }));
}

offerScreens({
  open: openRoute,
  current: () => navigationRef.getCurrentRoute()?.name,
  goBack,
});
