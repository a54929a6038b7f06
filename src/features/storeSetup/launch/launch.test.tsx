import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { navigateToRoute } from '@/navigation/core/navigate';
import { alerts, banners, toasts } from '@/services/feedback';
import { showOnboardingTasksScreenOnSignIn } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import type { StoreInfo } from '@/state/settings/types';
import { store } from '@/state/store';
import type { OnboardingProgress } from '../types';
import { backEnd, current, events, goBack, open, press, pressBackButton, startAnew, wait } from '../screens.fixture';

const ENABLE = 'POST auth/setup-store/payment_method';
const task = { onboarding_completion_task: true };
const allDone = { bank: true, payment_method: true, completed_store_info: true, hasShipping: true, created_first_product: true };
/** The shop in the app and at the back end, which the checklist asks again as it opens. */
function shop(onBoard?: OnboardingProgress, more?: StoreInfo) {
  const info = { id: 9, url_link: 'https://ada.shop.example', meta: { onBoard }, ...more };
  act(() => { store.dispatch(setStoreInfo(info)); });
  return { 'GET settings/store': [200, { store: info }] as [number, object] };
}

beforeEach(() => {
  startAnew();
  // The progress bar would go on moving between the steps of a test.
  const still = { start: () => {}, stop: () => {}, reset: () => {} };
  jest.spyOn(Animated, 'timing').mockReturnValue(still);
  jest.spyOn(Animated, 'loop').mockReturnValue(still);
});
afterEach(() => { jest.restoreAllMocks(); });

describe('the checklist', () => {
  test.each<[RegExp, OnboardingProgress | undefined, [string, object]]>([
    [/^Add bank details/, undefined, ['BANK_INFORMATION', task]],
    [/^Add bank details/, { bank: true }, ['ENABLE_PAYMENT_METHOD', task]],
    [/^Complete store information/, {}, ['STORE_INFORMATION', task]],
    [/^Add shipping prices/, {}, ['SHIPPING_TYPE', { action: 'shipping/SCREEN_ADD_SHIPPING_TYPE', ...task }]],
    [/^Add products/, {}, ['PRODUCT', { action: 'SCREEN_ADD_PRODUCT', ...task }]],
  ])('%s with %j done opens its screen', async (card, progress, expected) => {
    backEnd(shop(progress));
    await open('STEP_TO_ACTIVATE_WEBSITE');
    expect(screen.getByText('0/4')).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
    await press(card);
    expect(current()).toEqual(expected);
  });

  test('without a product it says "Done" already, but only the last step opens the way on', async () => {
    backEnd(shop({ ...allDone, created_first_product: false }));
    await open('STEP_TO_ACTIVATE_WEBSITE');
    await press(/^Complete store information, done/);
    await press('Done');
    expect([current()[0], screen.queryByText('3/4') !== null]).toEqual(['STEP_TO_ACTIVATE_WEBSITE', true]);
    shop(allDone);
    await press('Done');
    expect(current()[0]).toBe('STEP_COMPLETED_SUCCESS_V2');
    goBack();
    expect(current()[0]).toBe('MAIN_TABS');
  });

  test('tells the home screen that it was shown, and the services once when the onboarding is complete', async () => {
    backEnd(shop({ bank: true }));
    store.dispatch(showOnboardingTasksScreenOnSignIn(true));
    await open('STEP_TO_ACTIVATE_WEBSITE', { firstTimeInApp: true });
    expect(store.getState().global).toMatchObject({ showOnboardingTaskScreenOnsignin: false, userhasSeenWalkthrough: false });
    const completions = () => events().filter(({ event }) => event === 'zavlo_onboarding_complete').map(({ service }) => service);
    act(() => navigateToRoute('PRODUCT', { action: 'SCREEN_ADD_PRODUCT', ...task }));
    backEnd(shop({ ...allDone, completed: true }));
    await wait();
    expect(completions()).toEqual([]);
    goBack();
    await wait();
    expect(completions()).toEqual(['mixpanel', 'customerIo', 'uxCam']);
  });
});

describe('the payment step', () => {
  const accept = () => fireEvent(screen.getByRole('switch', { name: /accept the terms/ }), 'valueChange', true);
  const connect = 'Connect Online Payment Gateway';

  test('is taken once the terms are accepted, with the choice that the shop has made before', async () => {
    const answers = { [ENABLE]: [200, { success: true }] as [number, object], ...shop({ bank: true }, { settings: { charge_customer: true } }) };
    const sent = backEnd(answers);
    await open('STEP_TO_ACTIVATE_WEBSITE');
    await press(/^Add bank details/);
    expect(screen.getByRole('button', { name: connect })).toBeDisabled();
    accept();
    answers['GET settings/store'] = [200, { store: { id: 9, meta: { onBoard: { bank: true, payment_method: true } } } }];
    await press(connect);
    expect(sent).toEqual([{ call: ENABLE, body: { charge_customer: true } }]);
    expect([current()[0], screen.queryByText('1/4') !== null]).toEqual(['STEP_TO_ACTIVATE_WEBSITE', true]);
    expect(banners.items()).toMatchObject([{ message: 'Payment method updated successfully' }]);
  });

  test.each<[string, [number, object?], string | undefined]>([
    ['no content', [204], 'Could not update payment method status'],
    ['a refusal', [422, { message: 'No' }], 'An error occurred'],
    ['a fault of the server', [500, {}], undefined],
  ])('says so when it is answered with %s, and can be tried again', async (_, answer, title) => {
    backEnd({ [ENABLE]: answer, ...shop({ bank: true }) });
    await open('ENABLE_PAYMENT_METHOD', task);
    accept();
    await press(connect);
    expect(alerts.items().map((alert) => alert.title)).toEqual(title ? [title] : []);
    expect(current()[0]).toBe('ENABLE_PAYMENT_METHOD');
    expect(screen.getByRole('button', { name: connect })).toBeEnabled();
  });

  test('leaves a merchant alone who has gone on meanwhile', async () => {
    let answer!: (how: [number, object]) => void;
    backEnd({ [ENABLE]: new Promise((resolve) => { answer = resolve; }), ...shop({ bank: true }) });
    await open('STEP_TO_ACTIVATE_WEBSITE');
    await press(/^Add bank details/);
    accept();
    await press(connect);
    goBack();
    await press(/^Add products/);
    answer([200, { success: true }]);
    await wait();
    expect(current()[0]).toBe('PRODUCT');
  });
});

test.each(['STEP_COMPLETED_SUCCESS', 'STEP_COMPLETED_SUCCESS_V2', 'CUSTOMIZATION_SUCCESS'])('the back button leads from %s to the main tabs', async (route) => {
  backEnd(shop(allDone));
  await open('STEP_TO_ACTIVATE_WEBSITE');
  act(() => navigateToRoute(route as 'STEP_COMPLETED_SUCCESS'));
  await wait();
  pressBackButton();
  expect(current()[0]).toBe('MAIN_TABS');
  // Not even the checklist lies below them.
  pressBackButton();
  expect(current()[0]).toBe('MAIN_TABS');
});

test('a new website can be copied, and shown each time that its owner wants to see it', async () => {
  backEnd({});
  shop(allDone);
  await open('STEP_COMPLETED_SUCCESS_V2');
  await press('Copy link');
  expect(toasts.items()).toMatchObject([{ content: 'Website link copied successfully' }]);
  await press('View Website');
  await press('View Website');
  expect(events().filter(({ event, service }) => event === 'zavlo_website_launched' && service === 'mixpanel')).toHaveLength(2);
});

test('a shop without an address of its own shows that of the storefront', async () => {
  shop(allDone, { url_link: undefined });
  await open('CUSTOMIZATION_SUCCESS');
  expect(screen.getByText('https://shop.example')).toBeTruthy();
  expect(events().map(({ event, service }) => [event, service])).toEqual([['zavlo_website_launched', 'mixpanel'], ['zavlo_website_launched', 'customerIo']]);
});
