import { createNavigationContainerRef, type NavigationState } from '@react-navigation/native';
import type { RouteParams } from './params';

type RouteName = keyof RouteParams;

/** The routes inside each navigator below the main stack. */
export const tabs = ['HOME_TAB', 'PRODUCTS_TAB', 'ORDERS_TAB', 'MESSAGING_TAB', 'MORE_TAB'] as const;
export const moreTabRoutes = [
  'MORE',
  'SHIPPING',
  'EXPENSE_CATEGORIES',
  'TAX_TYPES',
  'TRANSACTIONS',
  'EXPENSES',
  'DISCOUNTS',
  'CUSTOMERS',
  'STORE_SETUP',
  'ALL_ACCOUNT',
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

/** The navigators around the focused screen, from the root inwards; the innermost may not be drawn yet. */
function focusedNavigators() {
  const found: NavigationState[] = [];
  let state = navigationRef.getRootState() as NavigationState | undefined;
  while (state) {
    found.push(state);
    state = state.routes[state.index]?.state as NavigationState | undefined;
  }
  return found;
}

/** False for the moment between a fresh start at some screen and its drawing. */
export const areNavigatorsDrawn = () => focusedNavigators().every(({ stale }) => stale === false);

/** The navigator that a route holds, once the route was opened. */
export function navigatorIn(name: string, { routes } = navigationRef.getRootState() as NavigationState): NavigationState | undefined {
  for (const route of routes) {
    const state = route.state as NavigationState | undefined;
    const found = route.name === name || !state ? state : navigatorIn(name, state);
    if (found) return found;
  }
  return undefined;
}

const holders: ReadonlySet<string | undefined> = new Set(Object.values(owners));
/** Whether a route is one of the tabs' navigators, opened or not. */
export const isTabNavigator = (name: string) => holders.has(name);
export const holdsScreens = (name: string) => isTabNavigator(name) || navigatorIn(name) !== undefined;
const isInside = (name: string, owner: string) => navigatorIn(owner)?.routeNames.includes(name) ?? owners[name] === owner;

/** The route that holds the navigator of another; none where the user can't open it, as staff who have no such tab. */
function ownerOf(name: string) {
  const owner = isInside(name, 'MAIN_TABS_CONTAINER') ? 'MAIN_TABS_CONTAINER' : owners[name];
  return owner && isInside(name, owner) ? owner : undefined;
}

/** Whether a navigator around the focused screen has the route. */
export const isAtHand = (name: string) => focusedNavigators().some(({ routeNames }) => routeNames.includes(name));

/** The open screen that an opened route returns to, if there is one. */
export const findOpen = (name: string) =>
  focusedNavigators()
    .findLast(({ routeNames }) => routeNames.includes(name))
    ?.routes.findLast((route) => route.name === name);

/** The routes to open one after the other, from those at hand inwards, to reach one of them. Nothing where no way leads there. */
export function wayTo(name: string): string[] {
  const way = [name];
  while (!isAtHand(way[0]!)) {
    const owner = ownerOf(way[0]!);
    if (!owner) return [];
    way.unshift(owner);
  }
  return way;
}

/** The screen that is to open within a route that holds others, as links name it. */
export function screenWithin(name: string, params: object | undefined): string | undefined {
  const screen: unknown = params && 'screen' in params ? params.screen : undefined;
  return typeof screen === 'string' && isInside(screen, name) ? screen : undefined;
}
