import { takeEvery } from 'redux-saga/effects';
import type { withWorkers } from './workers';

/** Starts the app's state as a new process would, on a device that has kept `root`. */
function launch(root?: object, token = '') {
  jest.resetModules();
  const { storage } = require('@/platform/storage') as typeof import('@/platform/storage');
  const { secrets } = require('@/platform/secrets') as typeof import('@/platform/secrets');
  if (root) storage.set('root', JSON.stringify(root));
  secrets.set('auth.idToken', token);
  const { AppState } = require('react-native') as typeof import('react-native');
  const listening = jest.spyOn(AppState, 'addEventListener');
  const { queryCache } = require('@/services/queryCache') as typeof import('@/services/queryCache');
  const { onSignOut } = require('./signOut') as typeof import('./signOut');
  const { store } = require('./store') as typeof import('./store');
  const actions = require('./global/actions') as typeof import('./global/actions');
  const settings = require('./settings/actions') as typeof import('./settings/actions');
  const leave = () => {
    for (const [, listener] of listening.mock.calls) listener('background');
  };
  return { store, storage, secrets, queryCache, onSignOut, leave, ...actions, ...settings };
}

const fresh = launch().store.getState();
const signedOut = { ...fresh, global: { ...fresh.global, isFirstLaunch: false } };
const account = {
  version: 13,
  state: {
    auth: { expiresIn: '2099-01-01T00:00:00.000Z' },
    settings: { store: { name: 'Ada’s shop' }, account: { email: 'ada@example.com' } },
    orders: { orders: { 1: { id: 1, note: 'for Ada' } } },
    integrations: { meta: { page_access_token: 'PAGE' } },
    ota: { dayRun: 3 },
  },
};

afterEach(() => {
  jest.restoreAllMocks();
});

test('the app opens signed in, with what the last run left', () => {
  const { auth, orders, settings, global } = launch(account, 'TOKEN').store.getState();
  expect(auth.idToken).toBe('TOKEN');
  expect(settings.store.name).toBe('Ada’s shop');
  expect(orders).toEqual({ ...fresh.orders, orders: { 1: { id: 1, note: 'for Ada' } } });
  expect(global).toEqual(fresh.global);
});

test('what changed last is kept when the app goes to the background', () => {
  const { store, storage, leave, setHasViewedLocationModal } = launch(account, 'TOKEN');
  store.dispatch(setHasViewedLocationModal(true));
  leave();
  expect(storage.get('root')).toContain('"hasViewedLocationModal":true');
});

test('of a year’s orders the newest are kept, dated or not', () => {
  const { store, storage, leave } = launch(account, 'TOKEN');
  const { updateOrders } = require('@/features/orders/state/actions') as typeof import('@/features/orders/state/actions');
  const year = Array.from({ length: 5000 }, (_, id) => ({ id, ...(id % 2 && { created_at: '2024-03-05 14:20:00' }) }));
  store.dispatch(updateOrders(Object.fromEntries(year.reverse().map((order) => [order.id, order]))));
  leave();
  const kept = JSON.parse(storage.get('root')!) as { state: { orders: { orders: object } } };
  expect(Object.keys(kept.state.orders.orders)).toEqual(Array.from({ length: 30 }, (_, place) => String(4970 + place)));
  expect(Object.keys(store.getState().orders.orders!)).toHaveLength(5000);
});

test('signing out leaves nothing of the account, late answers included', async () => {
  const answers: ((body: object) => void)[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((body) => resolve(Response.json(body)));
      }),
  );
  const { store, storage, secrets, queryCache, onSignOut, leave, ...actions } = launch(account, 'TOKEN');
  const callback = jest.fn();
  const others = [
    jest.fn(() => {
      throw new Error('broken');
    }),
    jest.fn(),
  ];
  for (const listener of others) onSignOut(listener);
  queryCache.setQueryData(['order', 1], { note: 'for Ada' });
  const { alerts, banners, showAlert, ShowFlashMessage } = require('@/services/feedback') as typeof import('@/services/feedback');
  showAlert({ title: 'Delete Ada?' });
  ShowFlashMessage({ message: 'Ada was deleted' });
  const late = queryCache.fetchQuery({ queryKey: ['late'], queryFn: () => fetch('/late') }).catch(() => {});
  store.dispatch(actions.fetchStoreInfo(callback));
  store.dispatch(actions.setPushNotificationToken('PHONE'));
  leave();
  expect(secrets.get('integrations.meta.page_access_token')).toBe('PAGE');

  store.dispatch(actions.logout());

  expect(others[1]).toHaveBeenCalledTimes(1);
  expect([...alerts.items(), ...banners.items()]).toEqual([]);
  const { outside } = require('@/platform/outside/standIn') as typeof import('@/platform/outside/standIn');
  expect(outside.calls).toContainEqual({ service: 'supportChat', call: 'resetUser', args: [] });
  expect(secrets.get('auth.idToken')).toBe('');
  expect(secrets.get('integrations.meta.page_access_token')).toBe('');
  expect(storage.get('root')).not.toMatch(/Ada|ada|PAGE|TOKEN/);

  expect(answers).toHaveLength(3);
  for (const answer of answers) answer({ store: { name: 'Ada’s shop' }, user: { email: 'ada@example.com' } });
  await late;
  await new Promise(setImmediate);
  expect(queryCache.getQueryCache().getAll()).toEqual([]);
  expect(callback).not.toHaveBeenCalled();
  const left = { ...signedOut, ota: { ...fresh.ota, dayRun: 3 } };
  expect(store.getState()).toEqual(left);
  expect(launch(JSON.parse(storage.get('root')!) as object, 'TOKEN').store.getState()).toEqual(left);
});

test('an account whose token was lost is signed out whole', () => {
  expect(launch(account).store.getState()).toEqual({ ...signedOut, ota: { ...fresh.ota, dayRun: 3 } });
});

test('a failure that escapes one handler silences no other, nor that one', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json([{ name: 'Nigeria' }]));
  const { store, getCountries, getStates } = launch(account, 'TOKEN');
  const { outside } = require('@/platform/outside/standIn') as typeof import('@/platform/outside/standIn');
  store.dispatch(
    getCountries(() => {
      throw new Error('the screen is gone');
    }),
  );
  await new Promise(setImmediate);
  expect(outside.calls).toMatchObject([{ service: 'sentry', call: 'captureException' }]);
  for (const ask of [getCountries, (callback: () => void) => getStates('Nigeria', callback)]) {
    await new Promise<void>((answered) => {
      store.dispatch(ask(() => answered()));
    });
  }
});

test('workers whose code comes late hear of all that they have missed', () => {
  let begin!: Parameters<typeof withWorkers>[0];
  const late: typeof withWorkers = (run) => {
    begin = run;
  };
  jest.doMock('./workers', () => ({ withWorkers: late }));
  const { store } = launch();
  jest.dontMock('./workers');
  const heard: string[] = [];
  store.dispatch({ type: 'first' });
  store.dispatch({ type: 'second' });
  begin(function* listen() {
    yield takeEvery('*', ({ type }: { type: string }) => {
      heard.push(type);
    });
  } as never);
  store.dispatch({ type: 'third' });
  expect(heard).toEqual(['first', 'second', 'third']);
});
