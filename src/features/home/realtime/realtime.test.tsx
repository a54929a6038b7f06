import { setDomainLiveModal } from '@/features/domain/public';
import { setMetaIntegration } from '@/features/integrations/public';
import { setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, open, outside, press, run, screen, sent, showHook, signOut, status, store, wait, where } from '@/testing';
import { usePusherWebsocket } from './usePusherWebsocket';

const listening = () =>
  outside.calls.filter(({ service }) => service === 'live').map(({ call, args }) => (call === 'listen' ? (args[0] as string[])[0] : call));
const hear = (channel: string, event: string, data: unknown) => run(() => outside.emit('live.event', { channel, event: `App\\Events\\${event}`, data }));
const count = (path: string) => asked().filter((one) => one.startsWith(path)).length;

beforeEach(() => {
  backEnd({ '*': {} });
});

test('the channel belongs to one shop, and ends with its session', async () => {
  await showHook(usePusherWebsocket);
  expect(listening()).toEqual([]);
  dispatch(setStoreInfo({ id: 7 }));
  dispatch(setStoreInfo({ id: 7, name: 'Ada' }));
  dispatch(setStoreInfo({ id: 8 }));
  signOut();
  expect(listening()).toEqual(['private-App.Store.7', 'end', 'private-App.Store.8', 'end']);
});

test.each([
  ['a signature', { auth: 'key:signature' }, { auth: 'key:signature' }],
  ['nothing', status(204), 'refused'],
  ['a refusal', status(403), 'refused'],
])('an answer with %s is told to the channel, which would take silence for a permission', async (_, answer, expected) => {
  backEnd({ 'POST broadcasting/auth': answer });
  dispatch(setStoreInfo({ id: 7 }));
  await showHook(usePusherWebsocket);
  const [, authorize] = outside.calls.find(({ call }) => call === 'listen')!.args as [string[], (...names: string[]) => Promise<unknown>];
  expect(await authorize('1.2', 'private-App.Store.7').catch(() => 'refused')).toEqual(expected);
  expect(sent()).toEqual([['POST broadcasting/auth', { socket_id: '1.2', channel_name: 'private-App.Store.7' }]]);
});

test('whatever was missed is fetched at each connection', async () => {
  dispatch(setStoreInfo({ id: 7 }));
  const conversations = jest.spyOn(store, 'dispatch');
  const loaded = () => conversations.mock.calls.filter(([{ type }]) => type === 'messaging/LOAD_CONVERSATIONS_FROM_IG').length;
  await showHook(usePusherWebsocket);
  await run(() => outside.emit('live.connected'));
  expect([count('websocket-connection/current-states'), loaded()]).toEqual([1, 0]);
  dispatch(setMetaIntegration({ page_id: '1', page_access_token: 'secret' }));
  await run(() => outside.emit('live.connected'));
  expect([count('websocket-connection/current-states'), loaded()]).toEqual([2, 1]);
});

test.each([
  ['private-App.Store.7', 'Product\\ProductStockChangeEvent', 'v2/products'],
  ['App.Store.7', 'Product\\ProductStockChangeEvent', 'v2/products'],
  ['App.Store.7', 'Product\\ProductStockChangeEvent', 'orders?limit=10&location_id=7&paid_status'],
  ['private-App.Kyc.Uptime-Update', 'KycUptimeUpdateEvent', 'websocket-connection/current-states'],
])('%s: at %s the app asks again for "%s"', async (channel, event, path) => {
  dispatch(setStoreInfo({ id: 7 }));
  await open('HOME_TAB');
  await open(path.startsWith('orders') ? 'ORDERS' : 'PRODUCTS');
  const before = count(path);
  await hear(channel, event, {});
  await wait(1000);
  expect(count(path)).toBe(before + 1);
});

test('a sale that is told of for each product, and over both channels, has the lists loaded once', async () => {
  dispatch(setStoreInfo({ id: 7 }));
  await open('HOME_TAB');
  await open('PRODUCTS');
  const before = count('v2/products');
  for (const channel of ['private-App.Store.7', 'App.Store.7', 'App.Store.7']) await hear(channel, 'Product\\ProductStockChangeEvent', {});
  await wait(1000);
  expect(count('v2/products')).toBe(before + 1);
});

test('events that say nothing are passed over', async () => {
  dispatch(setStoreInfo({ id: 7 }));
  await showHook(usePusherWebsocket);
  const before = store.getState();
  for (const data of [undefined, null, 'rubbish', {}, { webhook: 5, order: [], meta: { data: null } }]) {
    for (const event of ['Integration\\Instagram\\NewMessageReceived', 'DomainIntegration\\RegistrationCompleted', 'Order\\FirstOrderEvent']) {
      await hear('private-App.Store.7', event, data);
    }
  }
  expect(store.getState()).toEqual(before);
});

test('the first order of the website is celebrated above any screen, once', async () => {
  const orders = { orders: { data: [], current_page: 1 } };
  backEnd({ 'GET orders': orders });
  dispatch(setStoreInfo({ id: 7, online: 1 }));
  await open('HOME_TAB');
  await open('ORDERS');
  const before = count('orders');
  await hear('private-App.Store.7', 'Order\\FirstOrderEvent', { order: { id: 812 } });
  await hear('App.Store.Order.7', 'Order\\FirstOrderEvent', { order: { id: 812 } });
  expect(where()[0]).toBe('ORDERS');
  expect(screen.getByText("You've made your first online sale. Create discounts and coupon codes to make even more sales")).toBeTruthy();
  expect(count('orders')).toBeGreaterThan(before);
  await press('Run Sales');
  expect([where()[0], store.getState().orders.firstOnlineOrder]).toEqual(['DISCOUNTS', null]);
});

test('a live domain is announced when the merchant is back at the home page, once', async () => {
  dispatch(setStoreInfo({ id: 7, online: 1 }));
  await open('HOME_TAB');
  await open('ORDERS');
  const before = count('domain-integration/7/domains');
  await hear('private-App.Store.7', 'DomainIntegration\\RegistrationCompleted', { meta: { data: { domain_name: 'ada.ng' } } });
  expect(count('domain-integration/7/domains')).toBe(before + 1);
  expect(screen.queryByText('https://ada.ng')).toBeNull();
  await open('HOME_TAB');
  await wait(500);
  expect(screen.getByText('https://ada.ng')).toBeTruthy();
  await press('Dismiss');
  await open('ORDERS');
  await open('HOME_TAB');
  expect(screen.queryByRole('button', { name: 'Visit Website' })).toBeNull();
  dispatch(setDomainLiveModal(true, 'ada.com'));
  await wait(500);
  expect(screen.getByText('https://ada.com')).toBeTruthy();
});
