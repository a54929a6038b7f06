/*
 * Drives the hub, its cards and the payment sheets through what is on the screen, with a back end
 * that answers by method and path. The tests then compare what was sent, stored, tracked and said
 * to the user, often in one array, so that a failure shows these together. Answers have to be set
 * before a page opens, because the hub asks as it mounts.
 */
import { createRef } from 'react';
import { ActivityIndicator } from 'react-native';
import type { SheetRef } from '@/components/overlays/Sheet';
import { setCustomerFilters } from '@/features/messaging/public';
import { updateStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  dispatch,
  events,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressTwice,
  run,
  said,
  screen,
  sent,
  show,
  status,
  store,
  wait,
  where,
} from '@/testing';
import { setGMBConnectionStatus, setMetaIntegration } from '../state/actions';
import type { MetaIntegration } from '../types';
import { IntegrationTypeCard, type IntegrationTypeCardProps } from './IntegrationTypeCard';
import { PaymentMethodSheets } from './PaymentMethodSheets';

/**
 * These four permissions are just enough to count as connected: without the first of them the hub
 * leads to the connection again.
 */
const page: MetaIntegration = {
  id: 5,
  page_id: '1001',
  page_access_token: 'PT',
  scopes: ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'],
};
/**
 * Reads the store anew at each call, so it shows what holds after the last action.
 */
const meta = () => store.getState().integrations.meta;

// The list of routes ends with the hub alone, which shows that the introduction was replaced and
// not left beneath it.
test('the introduction is passed once', async () => {
  // Every request fails here, so the way on can't depend on an answer.
  backEnd({ '*': noConnection });
  await open('INTEGRATONS_ONBOARDING' as never);
  await press('Continue');
  expect([where(), store.getState().integrations.integrations_onboarding_state]).toEqual([['INTEGRATIONS'], 1]);
});

describe('the hub', () => {
  // Without an argument the shop is connected. An answer that comes later, or several in turn, can
  // be given as well.
  const openHub = async (answer: unknown = { success: true, integration: page }) => {
    backEnd({ 'GET integrations/fbe': answer });
    await open('INTEGRATIONS');
  };
  // The button is pressed twice on purpose: the tests that look at the requests and events expect
  // a single unlinking from it.
  const unlink = async () => {
    await press('Meta');
    await pressTwice('Unlink Meta');
  };

  test('leads to the connection with Meta, and only speaks of Google', async () => {
    // Set before the hub opens, so that the card finds the status in the store.
    dispatch(setGMBConnectionStatus('pending'));
    // A permission is missing: that is not a connection.
    await openHub({ success: true, integration: { ...page, scopes: page.scopes!.slice(1) } });
    expect(screen.getByText('Pending Verification')).toBeTruthy();
    // The Google card is `unavailable`: a press gives the notice and stays on the page, although a
    // route is set.
    await press('Google');
    expect([where(), said()]).toEqual([['INTEGRATIONS'], ['This feature is not available yet. Stay tuned...']]);
    await press('Meta');
    expect(where()).toEqual(['META_ONBOARDING']);
  });

  test('offers no connection before it is known that there is none', async () => {
    // Held back until `give`, which keeps the hub in the state where the stored connection has no
    // id yet.
    const answer = later();
    await openHub(answer);
    // A function, because the same question is put before and after the answer.
    const isWaiting = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
    expect(isWaiting()).toBe(true);
    answer.give({ success: true, integration: null });
    await wait();
    expect(isWaiting()).toBe(false);
    // From then on the app knows it, as it knows of a page that lacks a permission, and asks behind the page.
    for (const known of [null, { ...page, scopes: [] }]) {
      dispatch(setMetaIntegration(known));
      // The detour is for the hub to start over with `isLoading` true. As the new answer never
      // comes, only the stored value can keep the spinner away: null is a known absence, and the
      // page without permissions still has its id 5.
      await open('INTEGRATONS_ONBOARDING' as never);
      await openHub(later());
      expect(isWaiting()).toBe(false);
    }
  });

  test('unlinks Meta: the page is left while its token is known, and its messages go', async () => {
    // Taken before the filters change: this is the state that the unlinking has to bring back.
    const noMessages = store.getState().messaging;
    dispatch(setCustomerFilters({ validation: 'invalid' }));
    // The test relies on these answers staying in force when `openHub` adds its own. '*' serves
    // the request that leaves the page's webhook.
    backEnd({ 'POST integrations/fbe/disconnect': { success: true }, '*': {} });
    await openHub();
    await unlink();
    // The host is cut out up to the page's id, so 'DELETE http…/1001/subscribed_apps' becomes
    // 'DELETE /1001/subscribed_apps'. The token PT in it proves that the request was made up
    // before the store forgot the page.
    expect(sent().map(([call]) => (call as string).replace(/http.*(?=\/1001)/, ''))).toEqual([
      'POST integrations/fbe/disconnect',
      'DELETE /1001/subscribed_apps?access_token=PT',
    ]);
    // The connection ends as {} and not as null. It has no id, but the hub shows no spinner for
    // it, since its loading is over by then.
    expect([meta(), store.getState().messaging, events()]).toEqual([{}, noMessages, [['uxCam', 'zavlo_meta_ig_disconnect_success']]]);
    expect(screen.getByText(/^You’ve successfully unlinked Meta/)).toBeTruthy();
    await press('Close');
    expect(screen.getByRole('switch', { name: 'Meta' })).not.toBeChecked();
  });

  // A row holds its name, the answer, the alerts, the event's ending with its properties, and the
  // connection that is left. Without success the page stays; after a refusal the hub asks again
  // and learns that there is none.
  test.each<[string, unknown, string[], [event: string, properties?: object], MetaIntegration | null]>([
    [
      'without success',
      { success: false },
      ['Meta Disconnection Failed / An error occurred while disconnecting your store from Meta. Please try again.'],
      ['failure'],
      page,
    ],
    ['with a refusal, as it is gone already', status(422), [], ['error', { error: expect.stringContaining('422') as string }], null],
  ])('an unlinking that is answered %s', async (_, answer, texts, [outcome, ...properties], connection) => {
    // Only the refusal gets as far as the second answer, as `handleProblem` fetches the
    // integrations again just for problems other than 'undone'.
    await openHub(inTurn({ success: true, integration: page }, { success: true, integration: null }));
    backEnd({ 'POST integrations/fbe/disconnect': answer });
    await unlink();
    // The null at the end means that no dialog about the unlinking is left open: a failed run sets
    // the dialog to undefined.
    expect([said(), meta(), screen.queryByText(/unlinked Meta|no longer have access/)]).toEqual([texts, connection, null]);
    expect(events()).toEqual([['uxCam', `zavlo_meta_ig_disconnect_${outcome}`, ...properties]]);
  });
});

// The last two rows fix which rule wins: `disabled` comes before `connected`, and `unavailable`
// before `disabled`.
test.each<[string, Partial<IntegrationTypeCardProps>, string]>([
  ['connects', {}, 'connect'],
  ['that is connected disconnects', { connected: true }, 'disconnect'],
  ['for which the shop is not ready does nothing', { isStoreEligibleForFeature: () => false }, ''],
  ['that is off for now says so', { disabled: true, connected: true }, "Can't perform this action yet. Check back later"],
  ['that is still to come says so first', { unavailable: true, unavailableMessage: 'Soon', disabled: true }, 'Soon'],
])('a card %s', async (_, card, outcome) => {
  const done: string[] = [];
  await show(
    <IntegrationTypeCard
      title="Mail"
      icon="email"
      handleFeatureConnection={() => done.push('connect')}
      handleFeatureDisconnection={() => done.push('disconnect')}
      {...card}
    />,
  );
  await press('Mail');
  // Calls and alerts are joined into one text, so '' proves that neither handler ran and nothing
  // was said.
  expect([...done, ...said()].join()).toBe(outcome);
});

describe('the ways to pay', () => {
  const paystack = createRef<SheetRef>();
  const bankTransfer = createRef<SheetRef>();
  const switches = 'POST integrations/settings/payments';
  beforeEach(async () => {
    // No payment methods are stored at this point, so the hook starts with Paystack on and
    // transfers off. The charge is set to make the follow-up request possible.
    dispatch(setMetaIntegration(null), updateStoreInfo({ settings: { charge_customer: true } }));
    await show(<PaymentMethodSheets paystack={paystack} bankTransfer={bankTransfer} />);
    await run(() => paystack.current?.open());
  });

  test('one always stays on, and without Paystack nobody is charged for it', async () => {
    backEnd({ [switches]: { success: true }, 'POST integrations/settings/payments/customer-charge': { success: true, data: { charge_customer: 0 } } });
    await press('Disconnect Paystack');
    // Taking Paystack from { paystack: true, bank_transfer: false } would leave nothing on, so
    // transfers come on in the same request. The charge is taken back in a second one.
    expect(sent()).toEqual([
      [switches, { paystack: false, bank_transfer: true }],
      ['POST integrations/settings/payments/customer-charge', { _method: 'PUT', charge_customer: false }],
    ]);
    expect(store.getState().integrations.payment_methods).toEqual({ paystack: false, bank_transfer: true });
    expect(events()).toEqual([['uxCam', 'zavlo_paystack_pymt_mthd_toggle_success', { old_state: true }]]);
    expect(screen.queryByText('NOTE:')).toBeNull();

    await run(() => bankTransfer.current?.open());
    await press('Turn On');
    // The first two requests are skipped. Transfers are on already, so the same pair goes out
    // again. No further charge request follows, though Paystack is still off, because the answer
    // above has ended the charge.
    expect(sent().slice(2)).toEqual([[switches, { paystack: false, bank_transfer: true }]]);
    expect([events().at(-1), screen.queryByText(/turn on Bank Transfer/)]).toEqual([
      ['uxCam', 'zavlo_btrf_pymt_mthd_toggle_success', { old_state: true }],
      null,
    ]);
  });

  test('transfers come to Paystack, whose charge stays with the customer', async () => {
    backEnd({ [switches]: { success: true } });
    await run(() => bankTransfer.current?.open());
    await press('Turn On');
    // A single request: Paystack stays on, so the condition for taking back the charge isn't met.
    expect(sent()).toEqual([[switches, { paystack: true, bank_transfer: true }]]);
    expect(events()).toEqual([['uxCam', 'zavlo_btrf_pymt_mthd_toggle_success', { old_state: false }]]);
  });

  const title = 'Could not update Paystack payment method status / An unknown error occurred while updating status. Please try again';
  // {} lacks the success flag and counts as 'undone', so the short text is shown. A 422 adds the
  // word about support. A 500 has an alert of its own, and the hook adds neither text nor event,
  // hence the count of 0.
  test.each<[string, unknown, string[], number]>([
    ['without success', {}, [title], 1],
    ['with a refusal', status(422), [`${title} or contact support if issue persists`], 1],
    ['by a fault of the server', status(500), ['Oops... / An unexpected error occured. We are resolving it.'], 0],
  ])('a switch that is answered %s stays as it was', async (_, answer, texts, count) => {
    backEnd({ [switches]: answer });
    await press('Disconnect Paystack');
    // The stored methods are still {}: they are written only after a success.
    expect([said(), events().length, store.getState().integrations.payment_methods, asked()]).toEqual([texts, count, {}, []]);
  });
});
