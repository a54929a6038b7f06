/*
 * Runs the purchase from the choice of credits to the new balance against a scripted back end. The
 * defaults are set before each test, and a test overrides single answers, often with a sequence in
 * which each request takes the next one. Many tests share buy(), which stops at the payment page,
 * and then differ in what the page says and when the balance rises.
 */
import { fireEvent } from '@testing-library/react-native';
import { getStoreDetails } from '@/state/settings/selectors';
import {
  backEnd,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  press,
  pressBackButton,
  said,
  screen,
  sent,
  stack,
  status,
  store,
  wait,
  where,
} from '@/testing';
import { messagingCredits } from '../../logic/credits';

/**
 * One price is a string and the other a number without a currency. They have to show as NGN 2,500
 * and, rounded from 41,999.5, as NGN 42,000.
 */
const plans = [
  { id: 'a', name: '500 Credits', price: '2500.00', currency: 'NGN', credits: 500 },
  { id: 'b', name: '10,000 Credits', price: 41_999.5, credits: 10_000 },
];
const checkout = 'https://pay.example/1';
/**
 * Plays a message from the payment page, with the checkout address as the place it comes from.
 */
const tell = (data: string) => fireEvent(screen.getByLabelText('Payment'), 'message', { nativeEvent: { data, url: checkout } });
/**
 * The balance is the sum of both kinds of credits, so shop(10_000) makes 10,005 and shop(0) makes
 * 5.
 */
const shop = (purchased_messaging_credits: number) => ({ store: { id: 4, message_credits: 5, purchased_messaging_credits } });

beforeEach(() => {
  backEnd({
    'GET campaign': { campaigns: [] },
    'GET campaign/messaging-credits/plans': { plans },
    'POST campaign/messaging-credits/buy': { data: { authorization_url: checkout, reference: 'x' } },
    'GET settings/store': shop(0),
  });
});

/** As far as the gateway's page. */
async function buy() {
  // Opened first, so that there is a screen beneath the purchase to come back to.
  await open('CAMPAIGN');
  await open('PURCHASE_MESSAGING_CREDIT');
  await press('Select number of messaging credits');
  await press('10,000 Credits');
  await press('Continue');
  await open('CONFIRM_PURCHASE_MESSAGING_CREDIT');
  await press('Pay NGN 42,000');
  await open('PURCHASE_MESSAGING_CREDIT_WEBVIEW');
}

test('credits can be chosen once their prices are there', async () => {
  // Holds the answer back until give is called, which keeps the screen in its loading state for
  // the first check.
  const prices = later();
  backEnd({ 'GET campaign/messaging-credits/plans': prices });
  await open('PURCHASE_MESSAGING_CREDIT');
  const choice = () => screen.getByRole('combobox', { name: 'Select number of messaging credits' });
  expect(choice()).toBeDisabled();
  prices.give({ plans });
  await wait();
  expect(choice()).toBeEnabled();
});

test.each([
  ['Done', () => press('Done')],
  ['the back button', pressBackButton],
])('bought credits are shown, and %s leads back to where they were wanted', async (_, leave) => {
  await buy();
  expect(sent()).toEqual([
    [
      'POST campaign/messaging-credits/buy',
      { plan_id: 'b', redirect_url: expect.stringMatching(/^https?:\/\/[^/]+\/campaign\/messaging-credit-purchase\/paystack-callback$/) as string },
    ],
  ]);
  // The first look at the store still finds the old balance and the second finds the new one, so a
  // single look after the payment would not be enough.
  backEnd({ 'GET settings/store': inTurn(shop(0), shop(10_000)) });
  tell('success');
  await wait();
  await open('PURCHASE_MESSAGING_CREDIT_SUCCESS');
  expect(screen.getByText('Your purchase of 10000 messaging credits was successful.')).toBeTruthy();
  await leave();
  // Three screens have closed by now: success, confirmation and choice.
  expect(stack().at(-1)).toBe('CAMPAIGN');
  // The gateway books a payment in its own time.
  await wait(2000);
  expect(messagingCredits(getStoreDetails(store.getState()))).toBe(10_005);
});

const arrived = 'Your payment has arrived. You now have 10005 messaging credits.';

// Each row gives the look that finds the payment, the time waited, and whether the merchant has to
// press Pay again. Three looks fit into the first 6 seconds; a fourth takes another press.
test.each([
  ['during the first seconds', 3, 6000, false],
  ['after them, when the merchant tries again', 4, 6000, true],
])('a payment that the page said nothing of and that is booked %s is not made twice', async (_, lookThatFinds, waited, triesAgain) => {
  await buy();
  // For look 3 this makes two old balances and then the new one; for look 4, three old ones come
  // first.
  backEnd({ 'GET settings/store': inTurn(...Array<object>(lookThatFinds - 1).fill(shop(0)), shop(10_000)) });
  await press('Back');
  expect(screen.getByRole('button', { name: 'Pay NGN 42,000' })).toBeDisabled();
  await wait(waited);
  // The notice must be missing exactly in the case where the merchant still has to try again.
  expect(screen.queryByText(arrived) === null).toBe(triesAgain);
  if (triesAgain) await press('Pay NGN 42,000');
  expect([screen.getByText(arrived), screen.queryByRole('button', { name: /^Pay/ })]).toEqual([expect.anything(), null]);
  // A single buy request, even after a second press of Pay: that press looked for the first
  // payment and did not begin another.
  expect(sent()).toHaveLength(1);
  await press('Done');
  expect(where()).toEqual(['CAMPAIGN']);
  // A new purchase starts with its Pay button and without the old notice, since leaving the
  // confirmation forgot the payment.
  await open('CONFIRM_PURCHASE_MESSAGING_CREDIT', { plan: plans[0] });
  expect([screen.getByRole('button', { name: 'Pay NGN 2,500' }), screen.queryByText(arrived)]).toEqual([expect.anything(), null]);
});

test('a campaign that costs more than was paid for meanwhile hides no payment', async () => {
  backEnd({ 'GET settings/store': shop(900) });
  await buy();
  // The balance was 900 before the purchase, fell to 100 and then rose to 600. That is below the
  // start, so a comparison with 900 alone would miss the payment; the rise from 100 shows it.
  backEnd({ 'GET settings/store': inTurn(shop(100), shop(600)) });
  await press('Back');
  await wait(6000);
  expect(screen.getByText('Your payment has arrived. You now have 605 messaging credits.')).toBeTruthy();
});

test('a payment that goes through behind another screen is told once the merchant is back', async () => {
  await buy();
  // Held before the other screen covers it, so the message can be sent to it without looking it up
  // again.
  const page = screen.getByLabelText('Payment');
  await openBlank('ORDER_DETAILS', { id: 7 });
  fireEvent(page, 'message', { nativeEvent: { data: 'success', url: checkout } });
  await wait();
  expect(where()[0]).toBe('ORDER_DETAILS');
  await goBack();
  expect(where()[0]).toBe('PURCHASE_MESSAGING_CREDIT_SUCCESS');
});

test('a payment page that is ready once the merchant has gone on stays away', async () => {
  const answer = later();
  backEnd({ 'POST campaign/messaging-credits/buy': answer });
  await open('CONFIRM_PURCHASE_MESSAGING_CREDIT', { plan: plans[0] });
  // The request is still open when the merchant moves on, and its answer comes only after that.
  await press('Pay NGN 2,500');
  await openBlank('ORDER_DETAILS', { id: 7 });
  answer.give({ data: { authorization_url: checkout } });
  await wait();
  expect(where()[0]).toBe('ORDER_DETAILS');
});

test('a payment that can’t be started says so and can be tried again', async () => {
  // A refusal with a reason, an answer without an address, and a good one. The first two presses
  // each leave a message, and the third opens the payment page.
  backEnd({ 'POST campaign/messaging-credits/buy': inTurn(status(422, { message: 'Sold out.' }), {}, { data: { authorization_url: checkout } }) });
  await open('CONFIRM_PURCHASE_MESSAGING_CREDIT', { plan: plans[0] });
  for (let time = 0; time < 3; time += 1) await press('Pay NGN 2,500');
  expect(said()).toEqual(['The payment could not be started / Sold out.', expect.stringMatching(/^The payment could not be started/)]);
  expect(where()[0]).toBe('PURCHASE_MESSAGING_CREDIT_WEBVIEW');
});

test('prices that can’t be loaded are asked for again', async () => {
  // Two failures come before the prices, so the retry line has to appear and its button has to
  // bring the table.
  backEnd({ 'GET campaign/messaging-credits/plans': inTurn(noConnection, noConnection, { plans }) });
  await open('PURCHASE_MESSAGING_CREDIT');
  await wait(1500);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Try again');
  expect(screen.getByText('NGN 2,500')).toBeTruthy();
});

test.each(['CONFIRM_PURCHASE_MESSAGING_CREDIT', 'PURCHASE_MESSAGING_CREDIT_WEBVIEW', 'PURCHASE_MESSAGING_CREDIT_SUCCESS'] as const)(
  '%s closes when a link opens it',
  async (route) => {
    // A link can carry anything: here the plan is a mere word and the address is none. Each screen
    // has to leave for the home tab without sending a request.
    await open(route, { plan: 'free', authorization_url: 'soon' });
    expect([where(), sent()]).toEqual([['HOME_TAB'], []]);
  },
);
