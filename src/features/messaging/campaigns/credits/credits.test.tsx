import { fireEvent } from '@testing-library/react-native';
import {
  asked,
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
  wait,
  where,
} from '@/testing';

const plans = [
  { id: 'a', name: '500 Credits', price: '2500.00', currency: 'NGN', credits: 500 },
  { id: 'b', name: '10,000 Credits', price: 41_999.5, credits: 10_000 },
];
const checkout = 'https://pay.example/1';
const tell = (data: string) => fireEvent(screen.getByLabelText('Payment'), 'message', { nativeEvent: { data, url: checkout } });
const loadsOfStore = () => asked().filter((path) => path === 'settings/store').length;

beforeEach(() => {
  backEnd({
    'GET campaign/messaging-credits/plans': { plans },
    'POST campaign/messaging-credits/buy': { data: { authorization_url: checkout, reference: 'x' } },
    'GET settings/store': { store: { id: 4 } },
  });
});

/** As far as the gateway's page. */
async function buy() {
  await open('CAMPAIGN');
  await open('PURCHASE_MESSAGING_CREDIT');
  await press('Select number of messaging credits');
  await press('10,000 Credits');
  await press('Continue');
  await open('CONFIRM_PURCHASE_MESSAGING_CREDIT');
  await press('Pay NGN 42,000');
  await open('PURCHASE_MESSAGING_CREDIT_WEBVIEW');
}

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
  tell('success');
  await wait();
  await open('PURCHASE_MESSAGING_CREDIT_SUCCESS');
  expect(screen.getByText('Your purchase of 10000 messaging credits was successful.')).toBeTruthy();
  await leave();
  expect(stack().at(-1)).toBe('CAMPAIGN');
  expect(loadsOfStore()).toBe(0);
  await wait(1500);
  expect(loadsOfStore()).toBe(1);
});

test('left without a word of the payment, the page has the credits loaded: they tell whether it was made', async () => {
  await buy();
  const arrived = /^Your payment has arrived/;
  await press('Back');
  expect(screen.queryByText(arrived)).toBeNull();
  await press('Pay NGN 42,000');
  backEnd({ 'GET settings/store': { store: { id: 4, message_credits: 5, purchased_messaging_credits: '10000' } } });
  await press('Back');
  expect(screen.getByText('Your payment has arrived. You now have 10005 messaging credits.')).toBeTruthy();
  expect([where()[0], loadsOfStore()]).toEqual(['CONFIRM_PURCHASE_MESSAGING_CREDIT', 2]);
  expect(screen.getByText('Amount to pay for 10,000 Messaging Credits')).toBeTruthy();
});

test('a payment that goes through behind another screen is told once the merchant is back', async () => {
  await buy();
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
  await press('Pay NGN 2,500');
  await openBlank('ORDER_DETAILS', { id: 7 });
  answer.give({ data: { authorization_url: checkout } });
  await wait();
  expect(where()[0]).toBe('ORDER_DETAILS');
});

test('a payment that can’t be started says so and can be tried again', async () => {
  backEnd({ 'POST campaign/messaging-credits/buy': inTurn(status(422, { message: 'Sold out.' }), {}, { data: { authorization_url: checkout } }) });
  await open('CONFIRM_PURCHASE_MESSAGING_CREDIT', { plan: plans[0] });
  for (let time = 0; time < 3; time += 1) await press('Pay NGN 2,500');
  expect(said()).toEqual(['The payment could not be started / Sold out.', expect.stringMatching(/^The payment could not be started/)]);
  expect(where()[0]).toBe('PURCHASE_MESSAGING_CREDIT_WEBVIEW');
});

test('prices that can’t be loaded are asked for again', async () => {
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
    await open(route, { plan: 'free', authorization_url: 'soon' });
    expect([where(), sent()]).toEqual([['HOME_TAB'], []]);
  },
);
