import { act, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { alerts, toasts } from '@/services/feedback';
import { queryCache } from '@/services/queryCache';
import { setOnboardingStatus } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import { store } from '@/state/store';
import { backEnd, current, events, goBack, open, press, pressBackButton, startAnew } from '../screens.fixture';

let share: jest.SpiedFunction<typeof Share.share>;
beforeEach(() => {
  startAnew();
  share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
});
afterEach(() => { jest.restoreAllMocks(); });

test.each([
  ['FIRST_PRODUCT_SUCCESS', 'stays', 'stays'],
  ['FIRST_DISCOUNT_SUCCESS', 'stays', 'closes'],
  ['FIRST_COUPON_SUCCESS', 'stays', 'closes'],
  ['COUPON_SUCCESS', 'closes', 'closes'],
  ['FIRST_ORDER_SUCCESS', 'stays', 'stays'],
])('%s: at the back button it %s, at another way back it %s', async (route, atButton, otherwise) => {
  const after = (what: string) => (what === 'stays' ? route : 'MAIN_TABS');
  await open(route);
  pressBackButton();
  expect(current()[0]).toBe(after(atButton));
  if (atButton === 'closes') return;
  goBack();
  expect(current()[0]).toBe(after(otherwise));
});

test.each<[string, object | undefined, string, [string, object | undefined], number]>([
  ['FIRST_PRODUCT_SUCCESS', undefined, 'Add Another Product', ['PRODUCT', { action: 'SCREEN_ADD_PRODUCT', isFirstSignIn: true, isFirstSignInAddMoreProducts: true }], 0],
  ['FIRST_PRODUCT_SUCCESS', undefined, "I'm Done", ['MAIN_TABS', { screen: 'HOME_TAB' }], 0],
  ['FIRST_DISCOUNT_SUCCESS', undefined, "I'm Done", ['MAIN_TABS', { screen: 'HOME_TAB' }], 1],
  ['FIRST_COUPON_SUCCESS', { coupon: { code: 'ADA10' } }, 'Create a Campaign', ['CAMPAIGN', { isFirstSignIn: true }], 0],
  ['FIRST_COUPON_SUCCESS', undefined, "I'm Done", ['MAIN_TABS', { screen: 'HOME_TAB' }], 1],
  ['COUPON_SUCCESS', undefined, 'Go to Dashboard', ['MAIN_TABS', { screen: 'HOME_TAB' }], 0],
  ['FIRST_ORDER_SUCCESS', undefined, "I'm Done", ['MAIN_TABS', { screen: 'HOME_TAB' }], 0],
])('from %s with %j, "%s" leads on to %j', async (route, params, button, expected, onboardingStatus) => {
  store.dispatch(setOnboardingStatus(0));
  await open(route, params);
  await press(button);
  expect(current()).toEqual(expected);
  expect(store.getState().global.onboardingStatus).toBe(onboardingStatus);
  // The page itself is gone.
  pressBackButton();
  expect(current()[0]).toBe('MAIN_TABS');
});

test('a shop opened to track sales goes on to the main tabs after its first product', async () => {
  store.dispatch(setStoreInfo({ meta: { reason_for_starting: 'track_sales' } }));
  await open('FIRST_PRODUCT_SUCCESS');
  await press("I'm Done");
  expect(current()).toEqual(['MAIN_TABS', { screen: 'HOME_TAB' }]);
});

test('a discount without a link cannot be shared', async () => {
  await open('FIRST_DISCOUNT_SUCCESS', { discount: { url: '' } });
  await press('Share Discount Link');
  expect(toasts.items()).toMatchObject([{ content: 'Cannot share order at the moment. Please try again later' }]);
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
  const keep = (record: object) => store.dispatch({ type: 'orders/UPDATE_ORDER', payload: { order: record } });

  test('is shared with its bill', async () => {
    keep(order);
    await open('FIRST_ORDER_SUCCESS', { order: 7 });
    await press('Share Order');
    expect(share.mock.calls).toEqual([[{
      message: 'Hi Ada,\n\nView your order details below\n\nBag x 2: ₦5,000.00\n\nTotal Price: ₦10,000.00\n\nKindly update your shipping details and make payment here;\nhttps://shop.example/o/7',
    }]]);
  });

  test('that the app does not hold can be neither shared nor paid', async () => {
    keep(order);
    await open('FIRST_ORDER_SUCCESS', { order: '7' });
    expect(screen.queryByRole('button', { name: 'Request Payment' })).toBeNull();
    await press('Share Order');
    expect(toasts.items()).toMatchObject([{ content: 'Cannot share order at the moment. Please try again later' }]);
  });

  test.each<[string, [number, unknown?] | undefined, string[], string[]]>([
    ['sent', [200, { success: true }], ['Payment request sent successfully to the buyer.'], ['zavlo_request_payment_onboarding']],
    ['not sent', [200, { success: false }], ['Could not send a payment request at this time. Please try again.'], []],
    ['an empty answer', [204], ['Could not send a payment request at this time. Please try again.'], []],
    ['a refusal', [422, {}], ['Could not send the payment request. Please try again.'], []],
    ['a fault of the server', [500, {}], [], []],
  ])('a payment request: %s', async (_, answer, said, told) => {
    keep(order);
    const sent = backEnd(answer ? { [REQUEST]: answer } : {});
    await open('FIRST_ORDER_SUCCESS', { order: 7 });
    await press('Request Payment');
    expect(sent).toEqual([{ call: REQUEST, body: {} }]);
    expect(toasts.items().map(({ content }) => content)).toEqual(said);
    expect(events().map(({ event }) => event)).toEqual(told);
    expect(screen.getByRole('button', { name: 'Request Payment' })).toBeEnabled();
  });

  test('a buyer without a phone number gets one first', async () => {
    keep({ ...order, customer: { ...ada, phone: '' } });
    const answers: Parameters<typeof backEnd>[0] = { 'GET customers/2': [200, { customer: { ...ada, phone: null } }], [REQUEST]: [200, { success: true }] };
    const sent = backEnd(answers);
    await open('FIRST_ORDER_SUCCESS', { order: 7 });
    await press('Request Payment');
    const [alert] = alerts.items();
    expect([alert?.title, alert?.buttons.map(({ text }) => text), sent]).toEqual(['Missing Phone Number', ['Dismiss', 'Add Phone Number'], []]);
    act(() => alert!.buttons[1]!.onPress!());
    expect(current()).toEqual(['CUSTOMER', { action: 'customers/SCREEN_EDIT_CUSTOMER', id: 2 }]);
    // What the form does once the number is saved.
    answers['GET customers/2'] = [200, { customer: ada }];
    await act(async () => {
      await queryCache.invalidateQueries({ queryKey: [QUERY_KEYS.ZAVLO_CUSTOMER_BY_ID, { id: 2 }] });
      // The cache tells the screens by a timer.
      await new Promise((resolve) => { setTimeout(resolve, 20); });
    });
    goBack();
    expect(current()).toEqual(['FIRST_ORDER_SUCCESS', { order: 7 }]);
    await press('Request Payment');
    expect(sent).toEqual([{ call: REQUEST, body: {} }]);
  });
});
