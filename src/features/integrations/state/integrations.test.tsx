import { saveIdToken } from '@/features/auth/public';
import { banners } from '@/services/feedback';
import { backEnd, later, settled } from '@/state/backEnd.fixture';
import { initState, logout } from '@/state/global/actions';
import type { StoreAction } from '@/state/slice';
import { store } from '@/state/store';
import { hasAllRequiredMetaScopes } from '../logic/hasAllRequiredMetaScopes';
import * as actions from './actions';

const page = { id: 4, page_id: '77', page_access_token: 'PAGE', scopes: ['public_profile'] };
const state = () => store.getState().integrations;

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});
afterEach(() => { jest.restoreAllMocks(); });

test.each<[string, string[] | undefined, boolean]>([
  ['all that were asked for', ['pages_show_list', 'instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'pages_read_engagement', 'public_profile'], true],
  ['only those that it needs', ['public_profile', 'pages_manage_metadata', 'instagram_manage_messages', 'instagram_basic'], true],
  ['no messages', ['instagram_basic', 'pages_manage_metadata', 'public_profile'], false],
  ['nothing', undefined, false],
])('a connection with %s', (_, scopes, isEnough) => { expect(hasAllRequiredMetaScopes(scopes)).toBe(isEnough); });

test.each<[string, unknown, object | null]>([
  ['a page', { success: true, integration: page }, page],
  ['no page', { success: true, integration: null }, null],
  ['nothing on a page', { success: true }, null],
  ['a refusal', { success: false, integration: page }, { id: 1 }],
  ['something else', '<html>', { id: 1 }],
])('the back end answers with %s', async (_, answer, meta) => {
  backEnd({ 'integrations/fbe': [answer] });
  store.dispatch(actions.setMetaIntegration({ id: 1 }));
  store.dispatch(actions.fetchAllIntegrations());
  await settled();
  expect(state().meta).toEqual(meta);
});

test('a page that was unlinked stays so, whatever answer was still on its way', async () => {
  const { answer, give } = later();
  const requests = backEnd({ 'integrations/fbe': [answer], 'integrations/settings/payments': [{ success: true, payment_methods: { paystack: false } }] });
  store.dispatch(actions.setPaymentMethods({ paystack: true, bank_transfer: true }));
  store.dispatch(initState());
  await settled();
  expect(requests).toEqual(expect.arrayContaining(['integrations/fbe', 'integrations/settings/payments']));
  store.dispatch(actions.disconnectMetaIntegration());
  give({ success: true, integration: page });
  await settled();
  expect(state().meta).toEqual({});
  expect(state().payment_methods).toEqual({ paystack: false, bank_transfer: true });
});

test('who pays the charge is what the back end says, and the switch is busy until it has', async () => {
  const path = 'integrations/settings/payments/customer-charge';
  backEnd({ [path]: [{ success: true, data: { charge_customer: 1 } }, { success: true, data: { charge_customer: 0 } }, new Promise(() => {}), '<html>'] });
  const charge = () => store.getState().settings.store.settings?.charge_customer;
  const busy = jest.fn();
  const set = (...args: Parameters<typeof actions.updateCustomerCharge>) => store.dispatch(actions.updateCustomerCharge(...args) as StoreAction);
  set(true, busy);
  await settled();
  expect(charge()).toBe(true);
  expect(JSON.parse(jest.mocked(fetch).mock.calls[0]![1]!.body as string)).toEqual({ _method: 'PUT', charge_customer: true });
  set();
  await settled();
  expect(charge()).toBe(false);

  set(true, busy);
  set(true, busy);
  await settled();
  expect(busy.mock.calls.flat()).toEqual([true, false, true, false, true, false]);
  expect(charge()).toBe(false);
  expect(banners.items().at(-1)).toMatchObject({ message: 'An error occurred' });
});
