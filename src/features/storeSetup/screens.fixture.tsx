import { Suspense } from 'react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { QueryClientProvider } from '@tanstack/react-query';
import { OverlayHost } from '@/components/overlays/Overlay';
import { navigationRef } from '@/navigation/core/navigate';
import { outside } from '@/platform/outside/standIn';
import { alerts, banners, toasts } from '@/services/feedback';
import { queryCache } from '@/services/queryCache';
import { settled } from '@/state/backEnd.fixture';
import { logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { routes } from './routes';

export { backEndByCall as backEnd } from '@/state/backEnd.fixture';

const Root = createNativeStackNavigator();
const Main = createNativeStackNavigator();
const Blank = () => null;
/** Where this area's screens lead to. */
const others = ['CAMPAIGN', 'CUSTOMER', 'CUSTOMIZATION', 'PRODUCT', 'ORDER', 'BANK_INFORMATION', 'STORE_INFORMATION', 'SHIPPING_TYPE'];
const layout = ({ children }: { children: React.ReactElement }) => <Suspense fallback={null}>{children}</Suspense>;

const MainStack = () => (
  <Main.Navigator screenOptions={{ headerShown: false }} screenLayout={layout}>
    {['MAIN_TABS', ...others].map((name) => <Main.Screen key={name} name={name} component={Blank} />)}
    {Object.entries(routes).map(([name, Screen]) => <Main.Screen key={name} name={name} component={Screen} />)}
  </Main.Navigator>
);

type Listener = Parameters<typeof BackHandler.addEventListener>[1];
const listeners: Listener[] = [];
const realNow = Date.now;
let later = 0;

/** Opens a screen of this area above the main tabs, with the real store and navigators around it. */
export async function open(name: string, params?: object) {
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => { listeners.splice(listeners.indexOf(listener), 1); } };
  });
  jest.spyOn(Date, 'now').mockImplementation(() => realNow() + later);
  const state = { routes: [{ name: 'MAIN_TABS_CONTAINER', state: { routes: [{ name: 'MAIN_TABS' }, { name, params }] } }] };
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryCache}>
        <OverlayHost>
          <NavigationContainer ref={navigationRef} initialState={state}>
            <Root.Navigator screenOptions={{ headerShown: false }}><Root.Screen name="MAIN_TABS_CONTAINER" component={MainStack} /></Root.Navigator>
          </NavigationContainer>
        </OverlayHost>
      </QueryClientProvider>
    </Provider>,
  );
  await wait();
}

/** Until everything that waits only for answers at hand is done. */
export const wait = () => act(settled);
/** The route in view, with its parameters. */
export const current = () => {
  const route = navigationRef.getCurrentRoute();
  return [route?.name, route?.params];
};
export const goBack = () => act(() => navigationRef.goBack());
/** As on a phone: whoever listened last is asked first, until one has done something. */
export const pressBackButton = () => act(() => { listeners.toReversed().some((listener) => listener(undefined as never)); });
export async function press(name: string | RegExp) {
  // A second press of the same button is meant as one.
  later += 1000;
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}

/** What was sent to the outside services, by the events' names; the attribution service gets all of them, so it is left out. */
export const events = () => outside.calls
  .filter(({ service, call }) => service !== 'appsFlyer' && /^(track|logEvent)$/.test(call))
  .map(({ service, args: [event, properties] }) => ({ service, event, properties }));

/** A new session, with nothing left of what was shown and told before. */
export function startAnew() {
  for (const queue of [alerts, banners, toasts]) for (const item of queue.items()) queue.remove(item as never);
  outside.reset();
  store.dispatch(logout());
  store.dispatch({ type: 'auth/SAVE_ID_TOKEN', payload: { idToken: 'T', expiresIn: new Date(realNow() + 3_600_000), permissions: null } });
}
