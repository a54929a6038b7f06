import { Share } from 'react-native';
import { QUERY_KEYS } from '@/constants/queryKeys';
import type { RouteName } from '@/constants/routes';
import { queryCache } from '@/services/queryCache';
import { setOnboardingStatus } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import { backEnd, events, goBack, open, press, pressBackButton, run, said, screen, sent, stack, status, store, where } from '@/testing';

let share: jest.SpiedFunction<typeof Share.share>;
beforeEach(() => {
  share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
});

test.each<[RouteName, string, string]>([
  ['FIRST_PRODUCT_SUCCESS', 'stays', 'stays'],
  ['FIRST_DISCOUNT_SUCCESS', 'stays', 'closes'],
  ['FIRST_COUPON_SUCCESS', 'stays', 'closes'],
  ['COUPON_SUCCESS', 'closes', 'closes'],
  ['FIRST_ORDER_SUCCESS', 'stays', 'stays'],
])('%s: at the back button it %s, at another way back it %s', async (route, atButton, otherwise) => {
  const after = (what: string) => (what === 'stays' ? route : 'HOME_TAB');
  await open(route);
  await pressBackButton();
  expect(where()[0]).toBe(after(atButton));
  if (atButton === 'closes') return;
  await goBack();
  expect(where()[0]).toBe(after(otherwise));
});

test.each<[RouteName, object | undefined, string, ReturnType<typeof where>, number]>([
  [
    'FIRST_PRODUCT_SUCCESS',
    undefined,
    'Add Another Product',
    ['PRODUCT', { action: 'SCREEN_ADD_PRODUCT', isFirstSignIn: true, isFirstSignInAddMoreProducts: true }],
    0,
  ],
  ['FIRST_PRODUCT_SUCCESS', undefined, "I'm Done", ['HOME_TAB'], 0],
  ['FIRST_DISCOUNT_SUCCESS', undefined, "I'm Done", ['HOME_TAB'], 1],
  ['FIRST_COUPON_SUCCESS', { coupon: { code: 'ADA10' } }, 'Create a Campaign', ['CAMPAIGN', { isFirstSignIn: true }], 0],
  ['FIRST_COUPON_SUCCESS', undefined, "I'm Done", ['HOME_TAB'], 1],
  ['COUPON_SUCCESS', undefined, 'Go to Dashboard', ['HOME_TAB'], 0],
  ['FIRST_ORDER_SUCCESS', undefined, "I'm Done", ['HOME_TAB'], 0],
])('from %s with %j, "%s" leads on to %j', async (route, params, button, expected, onboardingStatus) => {
  store.dispatch(setOnboardingStatus(0));
  await open(route, params);
  await press(button);
  expect(where()).toEqual(expected);
  expect(store.getState().global.onboardingStatus).toBe(onboardingStatus);
  // The page itself is gone.
  await pressBackButton();
  expect(stack()).toEqual(['HOME_TAB']);
});

test('a shop opened to track sales goes on to the main tabs after its first product', async () => {
  store.dispatch(setStoreInfo({ meta: { reason_for_starting: 'track_sales' } }));
  await open('FIRST_PRODUCT_SUCCESS');
  await press("I'm Done");
  expect(where()).toEqual(['HOME_TAB']);
});

test('a discount without a link cannot be shared', async () => {
  await open('FIRST_DISCOUNT_SUCCESS', { discount: { url: '' } });
  await press('Share Discount Link');
  expect(said()).toEqual(['Cannot share order at the moment. Please try again later']);
  expect([share.mock.calls, events()]).toEqual([[], []]);
});

test('the first coupon is named, in a sentence that also stands without it', async () => {
  await open('FIRST_COUPON_SUCCESS');
  expect(screen.getByText("You've successfully created your first coupon code . Share this code with your customers via email/sms campaign.")).toBeTruthy();
});

describe('the first order', () => {
  const ada = { id: 2, first_name: 'Ada', phone: '08031234567' };
  const order = { id: 7, order_page: 'https://shop.example/o/7', customer: ada, total: 10_000, items: [{ name: 'Bag', quantity: 2, price: '5000' }] };
  const REQUEST = 'POST orders/7/payment-request';
  // It costs credits, and may have reached the buyer.
  const unsure = expect.stringMatching(/^Please check first/) as string;
  const keep = (record: object) => store.dispatch({ type: 'orders/UPDATE_ORDER', payload: { order: record } });

  test('is shared with its bill', async () => {
    keep(order);
    await open('FIRST_ORDER_SUCCESS', { order: 7 });
    await press('Share Order');
    expect(share.mock.calls).toEqual([
      [
        {
          message:
            'Hi Ada,\n\nView your order details below\n\nBag x 2: ₦5,000.00\n\nTotal Price: ₦10,000.00\n\nKindly update your shipping details and make payment here;\nhttps://shop.example/o/7',
        },
      ],
    ]);
  });

  test('that the app does not hold can be neither shared nor paid', async () => {
    keep(order);
    await open('FIRST_ORDER_SUCCESS', { order: '7' });
    expect(screen.queryByRole('button', { name: 'Request Payment' })).toBeNull();
    await press('Share Order');
    expect(said()).toEqual(['Cannot share order at the moment. Please try again later']);
  });

  test.each<[string, unknown, string[], string[]]>([
    ['sent', { success: true }, ['Payment request sent successfully to the buyer.'], ['zavlo_request_payment_onboarding']],
    ['not sent', { success: false }, ['Could not send a payment request at this time. Please try again.'], []],
    ['an empty answer', status(204), [unsure], []],
    ['a refusal', status(422), ['Could not send the payment request. Please try again.'], []],
    ['a lost answer', status(500), ['Oops... / An unexpected error occured. We are resolving it.', unsure], []],
  ])('a payment request: %s', async (_, answer, shown, told) => {
    keep(order);
    backEnd({ [REQUEST]: answer, 'GET stats/home': {} });
    await open('FIRST_ORDER_SUCCESS', { order: 7 });
    await press('Request Payment');
    expect(sent()).toEqual([[REQUEST, {}]]);
    expect(said()).toEqual(shown);
    expect(events().map(([, event]) => event)).toEqual(told);
    if (shown.includes(unsure)) await press('OK');
    expect(screen.getByRole('button', { name: 'Request Payment' })).toBeEnabled();
  });

  test('a buyer without a phone number gets one first', async () => {
    keep({ ...order, customer: { ...ada, phone: '' } });
    backEnd({ 'GET customers/2': { customer: { ...ada, phone: null } }, [REQUEST]: { success: true }, 'GET stats/home': {} });
    await open('FIRST_ORDER_SUCCESS', { order: 7 });
    await press('Request Payment');
    expect([said()[0], screen.queryByRole('button', { name: 'Dismiss' }), sent()]).toEqual([
      expect.stringMatching(/^Missing Phone Number/),
      expect.anything(),
      [],
    ]);
    await press('Add Phone Number');
    expect(where()).toEqual(['CUSTOMER', { action: 'customers/SCREEN_EDIT_CUSTOMER', id: 2 }]);
    // What the form does once the number is saved.
    backEnd({ 'GET customers/2': { customer: ada } });
    await run(() => queryCache.invalidateQueries({ queryKey: [QUERY_KEYS.ZAVLO_CUSTOMER_BY_ID, { id: 2 }] }));
    await goBack();
    expect(where()).toEqual(['FIRST_ORDER_SUCCESS', { order: 7 }]);
    await press('Request Payment');
    expect(sent()).toEqual([[REQUEST, {}]]);
  });
});
