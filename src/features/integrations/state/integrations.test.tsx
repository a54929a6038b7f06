/*
 * Drives the integrations state through the app's own store, against a back end whose answers each
 * test scripts beforehand. A test dispatches actions, lets the background work settle with `wait`,
 * and then reads the slice, the requests or the messages. Answers made with `later` are held back,
 * so that another action can overtake a request that is still under way. Together the tests fix
 * which answers may overwrite what is known, and which must be dropped.
 */
import { initState } from '@/state/global/actions';
import type { StoreAction } from '@/state/slice';
import { asked, backEnd, inTurn, later, noConnection, said, sent, store, wait } from '@/testing';
import { IntegrationsActions as actions } from '.';

const page = { id: 4, page_id: '77', page_access_token: 'PAGE', scopes: ['public_profile'] };
const state = () => store.getState().integrations;

// The last column is what `meta` holds afterwards. Each case starts from `{ id: 1 }`, so finding
// that again means the answer was ignored. A success without `integration` counts as null, but a
// refusal changes nothing, even when it carries a page.
test.each<[string, unknown, object | null]>([
  ['a page', { success: true, integration: page }, page],
  ['no page', { success: true, integration: null }, null],
  ['nothing on a page', { success: true }, null],
  ['a refusal', { success: false, integration: page }, { id: 1 }],
  ['something else', '<html>', { id: 1 }],
])('the back end answers with %s', async (_, answer, meta) => {
  backEnd({ 'GET integrations/fbe': answer });
  store.dispatch(actions.setMetaIntegration({ id: 1 }));
  store.dispatch(actions.fetchAllIntegrations());
  await wait();
  expect(state().meta).toEqual(meta);
});

test('a page that was unlinked stays so, whatever answer was still on its way', async () => {
  const answer = later();
  // The answer on payments names `paystack` alone, so the final check also proves that settings
  // are merged: `bank_transfer` keeps the true that was set before.
  backEnd({ 'GET integrations/fbe': answer, 'GET integrations/settings/payments': { success: true, payment_methods: { paystack: false } }, '*': noConnection });
  store.dispatch(actions.setPaymentMethods({ paystack: true, bank_transfer: true }));
  store.dispatch(initState());
  await wait();
  expect(asked()).toEqual(expect.arrayContaining(['integrations/fbe', 'integrations/settings/payments']));
  // Ends the race in the saga while the request is still open, so the page given next never
  // reaches the store.
  store.dispatch(actions.disconnectMetaIntegration());
  answer.give({ success: true, integration: page });
  await wait();
  expect(state().meta).toEqual({});
  expect(state().payment_methods).toEqual({ paystack: false, bank_transfer: true });
});

test('a page that was connected stays so, whatever older answer was still on its way', async () => {
  const answer = later();
  backEnd({ 'GET integrations/fbe': answer });
  const fetched = jest.spyOn(globalThis, 'fetch');
  store.dispatch(actions.fetchAllIntegrations());
  await wait();
  store.dispatch(actions.setMetaIntegration(page));
  // Losing the race must also abort the request itself, not merely ignore its answer.
  expect(fetched.mock.calls[0]![1]!.signal!.aborted).toBe(true);
  answer.give({ success: true, integration: null });
  await wait();
  expect(state().meta).toBe(page);
});

test('who pays the charge is what the back end says, and the switch is busy until it has', async () => {
  const path = 'POST integrations/settings/payments/customer-charge';
  const answer = (success: boolean, charge_customer: number) => ({ success, data: { charge_customer } });
  // One answer for each of the five requests, in order: 0 gives false, 1 gives true, the refusal
  // leaves true although it carries a 0, the fourth never arrives, and the last is no usable
  // answer.
  backEnd({ [path]: inTurn(answer(true, 0), answer(true, 1), answer(false, 0), later(), '<html>') });
  const charge = () => store.getState().settings.store.settings?.charge_customer;
  const busy = jest.fn();
  const set = (...args: Parameters<typeof actions.updateCustomerCharge>) => store.dispatch(actions.updateCustomerCharge(...args) as StoreAction);
  set();
  await wait();
  expect(charge()).toBe(false);
  set(true, busy);
  await wait();
  expect(charge()).toBe(true);
  expect(sent().at(-1)).toEqual([path, { _method: 'PUT', charge_customer: true }]);
  set();
  await wait();
  expect(charge()).toBe(true);

  set(true, busy);
  set(true, busy);
  await wait();
  // The first pair belongs to the earlier successful change. Of the two sent back to back, the
  // first is cancelled by the second and still reports false from its `finally`, before the second
  // reports true.
  expect(busy.mock.calls.flat()).toEqual([true, false, true, false, true, false]);
  expect(charge()).toBe(true);
  expect(said().at(-1)).toMatch(/^An error occurred( \/|$)/);
});
