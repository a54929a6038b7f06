import type { Page } from '@playwright/test';
import type { Session } from '../sandbox/session';
import type { SignIn } from '../sandbox/shops';
import type { AccountInfo } from '@/state/settings/types';
import type { RootState } from '@/state/rootState';
import { ask } from './ask';

type Kept = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** The state in which signing in by hand leaves the app, as it is kept on the device. */
export function keptState({ expires_in, permissions, logged_in_location, assigned_locations, store, account }: Session & { account: AccountInfo }): Kept {
  const { basic_setup, completed } = store.meta?.onBoard ?? {};
  return {
    auth: { expiresIn: new Date(Date.now() + expires_in * 1000).toISOString(), permissions },
    global: {
      isFirstLaunch: false,
      currentLocation: logged_in_location,
      assigned_locations,
      locations: assigned_locations,
      storeSetupStatus: basic_setup === false ? 0 : 1,
      onboardingStatus: completed === false ? 0 : 1,
    },
    settings: { store, account },
  };
}

/** Opens the app signed in, without the form. */
export async function signInAs(page: Page, origin: string, shop: SignIn, path = '/') {
  const session = await ask<Session & { account: AccountInfo }>(origin, '/sandbox/sign-in', { shop });
  // A page of the same origin without the app, which would write its own state over this one.
  await page.goto(`${origin}/sandbox`);
  await page.evaluate(
    ([root, token]) => {
      localStorage.setItem('root', root);
      localStorage.setItem('secret.auth.idToken', token);
    },
    [JSON.stringify({ version: 13, state: keptState(session) }), session.access_token] as const,
  );
  await page.goto(origin + path);
}
