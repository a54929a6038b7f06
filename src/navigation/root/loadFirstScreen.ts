import { ROUTES } from '@/constants/routes';
import { store } from '@/state/store';
import { screenOf } from '../screens';
import { chooseScreen, getSession } from './choice';

/** Fetches the first screen's code. The screen asks again if that fails. */
export function loadFirstScreen() {
  const route = chooseScreen(getSession(store.getState()), null);
  return screenOf(route === ROUTES.MAIN_TABS_CONTAINER ? ROUTES.HOME : route)
    .load()
    .catch(() => {});
}
