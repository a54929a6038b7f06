import type { ComponentType } from 'react';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AroundNavigator } from '@/components/around.fixture';
import { saveIdToken } from '@/features/auth/public';
import type { PermissionSet } from '@/features/auth/types';
import { navigationRef, openRoute } from '@/navigation/core/navigate';
import { outside } from '@/platform/outside/standIn';
import { alerts, banners, toasts } from '@/services/feedback';
import { queryCache } from '@/services/queryCache';
import { settled } from '@/state/backEnd.fixture';
import { logout, setCurrentLocation } from '@/state/global/actions';
import { store } from '@/state/store';

const Stack = createNativeStackNavigator();
const Blank = () => null;

export const wait = () => act(settled);
export const current = () => navigationRef.getCurrentRoute()?.name;
export const toastTexts = () => toasts.items().map(({ content }) => content);

/** A new session, with nothing left of what was fetched, shown and told before. */
export function startAnew(permissions: PermissionSet | null = null) {
  for (const queue of [alerts, banners, toasts]) for (const item of queue.items()) queue.remove(item as never);
  outside.reset();
  queryCache.clear();
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01'), permissions));
  store.dispatch(setCurrentLocation({ id: 7, name: 'Ikeja' }));
}

/** Opens a screen above the list of customers, with the real store and navigation around it. */
export async function open(name: string, Screen: ComponentType, params?: object) {
  render(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {['CUSTOMERS', 'CUSTOMER', 'ORDER_DETAILS'].map((other) => <Stack.Screen key={other} name={other} component={Blank} />)}
      <Stack.Screen name={name} component={Screen} />
    </Stack.Navigator>,
    { wrapper: AroundNavigator },
  );
  act(() => openRoute(name, params));
  await wait();
}

export async function press(name: string | RegExp, role: 'button' | 'checkbox' | 'tab' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait();
}
