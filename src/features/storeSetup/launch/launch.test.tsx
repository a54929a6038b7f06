/*
 * Runs the launch screens with a scripted back end and checks where the merchant ends up, what is
 * sent, what is said and which events go out. Each test first puts a shop in place with shop(),
 * then opens routes and presses controls by their labels. The order matters: an answer has to be
 * set before the step that asks for it. The groups cover the checklist and the payment step, and
 * the tests after them cover the success screens.
 */
import type { RouteName } from '@/constants/routes';
import { showOnboardingTasksScreenOnSignIn } from '@/state/global/actions';
import { setBankInfo, setStoreInfo } from '@/state/settings/actions';
import type { StoreInfo } from '@/state/settings/types';
import { backEnd, dispatch, events, flip, goBack, later, open, press, pressBackButton, said, screen, sent, stack, status, store, wait, where } from '@/testing';
import type { OnboardingProgress } from '../types';

const ENABLE = 'POST auth/setup-store/payment_method';
const task = { onboarding_completion_task: true };
/**
 * Five fields for four steps, because bank and payment_method together make up the first one.
 */
const allDone = { bank: true, payment_method: true, completed_store_info: true, hasShipping: true, created_first_product: true };
/** The shop in the app and at the back end, which the checklist asks again as it opens. */
function shop(onBoard?: OnboardingProgress, more?: StoreInfo) {
  // The extras come last so that they can override: url_link: undefined takes the address away
  // again.
  const info = { id: 9, url_link: 'https://ada.shop.example', meta: { onBoard }, ...more };
  // The state and the back end get the same record, since the load on opening would otherwise
  // replace the one set here.
  dispatch(setStoreInfo(info));
  backEnd({ 'GET settings/store': { store: info } });
}

describe('the checklist', () => {
  // The columns are the card to press, the progress, and the route with its parameters. The row
  // with undefined covers a shop that has no progress at all.
  test.each<[RegExp, OnboardingProgress | undefined, ReturnType<typeof where>]>([
    [/^Add bank details/, undefined, ['BANK_INFORMATION', task]],
    [/^Add bank details/, { bank: true }, ['ENABLE_PAYMENT_METHOD', task]],
    [/^Complete store information/, {}, ['STORE_INFORMATION', task]],
    [/^Add shipping prices/, {}, ['SHIPPING_TYPE', { action: 'shipping/SCREEN_ADD_SHIPPING_TYPE', ...task }]],
    [/^Add products/, {}, ['PRODUCT', { action: 'SCREEN_ADD_PRODUCT', ...task }]],
  ])('%s with %j done opens its screen', async (card, progress, expected) => {
    shop(progress);
    await open('STEP_TO_ACTIVATE_WEBSITE');
    // This holds for { bank: true } too, as the payment method is still missing there.
    expect(screen.getByText('0/4')).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
    await press(card);
    expect(where()).toEqual(expected);
  });

  test('asks for no second bank account while the progress is older than the first', async () => {
    shop({});
    // The app knows the account while the progress is still empty, so only hasSettlementAccount
    // can lead past the bank form.
    dispatch(setBankInfo({ account_name: 'ADA OBI', account_number: '0123456789', code: '058' }));
    await open('STEP_TO_ACTIVATE_WEBSITE');
    await press(/^Add bank details/);
    expect(where()).toEqual(['ENABLE_PAYMENT_METHOD', task]);
  });

  test('without a product it says "Done" already, but only the last step opens the way on', async () => {
    shop({ ...allDone, created_first_product: false });
    await open('STEP_TO_ACTIVATE_WEBSITE');
    // The card of a finished step is disabled, and so is the button pressed next. Neither press
    // may change the route.
    await press(/^Complete store information, done/);
    await press('Done');
    expect([where()[0], screen.queryByText('3/4') !== null]).toEqual(['STEP_TO_ACTIVATE_WEBSITE', true]);
    // The fourth step arrives through the state, so the open page unlocks its button without being
    // opened again.
    shop(allDone);
    await press('Done');
    expect(where()[0]).toBe('STEP_COMPLETED_SUCCESS_V2');
    // The checklist was replaced on the way here, and back resets to the main tabs, so only the
    // home tab is left.
    await goBack();
    expect(stack()).toEqual(['HOME_TAB']);
  });

  test('tells the home screen that it was shown, and the services once when the onboarding is complete', async () => {
    shop({ bank: true });
    dispatch(showOnboardingTasksScreenOnSignIn(true));
    await open('STEP_TO_ACTIVATE_WEBSITE');
    // The hints are for the first time only.
    expect(store.getState().global).toMatchObject({ showOnboardingTaskScreenOnsignin: false, userhasSeenWalkthrough: true });
    await goBack();
    // The first opening has switched this off, so it is switched on again to show that the second
    // one does it too.
    dispatch(showOnboardingTasksScreenOnSignIn(true));
    await open('STEP_TO_ACTIVATE_WEBSITE', { firstTimeInApp: true });
    expect(store.getState().global).toMatchObject({ showOnboardingTaskScreenOnsignin: false, userhasSeenWalkthrough: false });
    // Lists the services that received the completion event. An empty list means that it has not
    // gone out.
    const completions = () =>
      events()
        .filter(([, event]) => event === 'zavlo_onboarding_complete')
        .map(([service]) => service);
    // Another screen covers the checklist while the record turns complete. The event has to wait
    // until the checklist is shown again.
    await press(/^Add products/);
    shop({ ...allDone, completed: true });
    await wait();
    expect(completions()).toEqual([]);
    await goBack();
    // Each service appears once, although the effect has run for more than one opening by now.
    expect(completions()).toEqual(['mixpanel', 'customerIo', 'uxCam']);
  });
});

describe('the payment step', () => {
  const accept = () => flip(/accept the terms/, true);
  /** The checklist leads to it. */
  async function openFromChecklist() {
    // Opened first so that the checklist lies below the payment screen, as the tests that return
    // to it need.
    await open('STEP_TO_ACTIVATE_WEBSITE');
    await press(/^Add bank details/);
    await open('ENABLE_PAYMENT_METHOD', task);
  }
  const connect = 'Connect Online Payment Gateway';

  test('is taken once the terms are accepted, with the choice that the shop has made before', async () => {
    // The earlier choice of the shop, which has to come back in the body of the request.
    shop({ bank: true }, { settings: { charge_customer: true } });
    backEnd({ [ENABLE]: { success: true } });
    await openFromChecklist();
    expect(screen.getByRole('button', { name: connect })).toBeDisabled();
    await accept();
    // Set after the screen has opened and before the press, so that the load after saving finds
    // the payment method done. Bank and payment method count as one step, hence 1/4 below.
    backEnd({ 'GET settings/store': { store: { id: 9, meta: { onBoard: { bank: true, payment_method: true } } } } });
    await press(connect);
    expect(sent()).toEqual([[ENABLE, { charge_customer: true }]]);
    expect([where()[0], screen.queryByText('1/4') !== null]).toEqual(['STEP_TO_ACTIVATE_WEBSITE', true]);
    expect(said()).toEqual(['Payment method updated successfully']);
  });

  // The last column is the title of the message that the merchant gets for that answer.
  test.each<[string, unknown, string]>([
    ['no content', status(204), 'Could not update payment method status'],
    ['a refusal', status(422, { message: 'No' }), 'An error occurred'],
    ['a fault of the server', status(500), 'Oops...'],
  ])('says so when it is answered with %s, and can be tried again', async (_, answer, title) => {
    shop({ bank: true });
    backEnd({ [ENABLE]: answer });
    await open('ENABLE_PAYMENT_METHOD', task);
    await accept();
    await press(connect);
    // Only the part before " / " is compared, so the wording of the description is left open.
    expect(said().map((text) => text.split(' / ')[0])).toEqual([title]);
    // Pressed only if a message has brought up an OK button. Either way the merchant stays on the
    // screen and can press connect again.
    if (screen.queryByRole('button', { name: 'OK' })) await press('OK');
    expect(where()[0]).toBe('ENABLE_PAYMENT_METHOD');
    expect(screen.getByRole('button', { name: connect })).toBeEnabled();
  });

  test('leaves a merchant alone who has gone on meanwhile', async () => {
    // An answer that is held back until give is called, which leaves time to move on while the
    // request is under way.
    const answer = later();
    shop({ bank: true });
    backEnd({ [ENABLE]: answer });
    await openFromChecklist();
    await accept();
    await press(connect);
    await goBack();
    await press(/^Add products/);
    answer.give({ success: true });
    await wait();
    // The late success must not pull the merchant out of the product form and back to the
    // checklist.
    expect(where()[0]).toBe('PRODUCT');
  });
});

test.each<RouteName>(['STEP_COMPLETED_SUCCESS', 'STEP_COMPLETED_SUCCESS_V2', 'CUSTOMIZATION_SUCCESS'])(
  'the back button leads from %s to the main tabs',
  async (route) => {
    shop(allDone);
    // Puts the checklist into the stack first; without it, the check at the end could not show
    // that it is removed.
    await open('STEP_TO_ACTIVATE_WEBSITE');
    await open(route);
    await pressBackButton();
    // Not even the checklist lies below it.
    expect(stack()).toEqual(['HOME_TAB']);
  },
);

test('a new website can be copied, and shown each time that its owner wants to see it', async () => {
  shop(allDone);
  await open('STEP_COMPLETED_SUCCESS_V2');
  await press('Copy link');
  expect(said()).toEqual(['Website link copied successfully']);
  await press('View Website');
  await press('View Website');
  // The event goes out on each press. Two presses reach three services each, which makes six
  // entries, so the filter for one service leaves two.
  expect(events().filter(([service, event]) => event === 'zavlo_website_launched' && service === 'mixpanel')).toHaveLength(2);
});

test('a shop without an address of its own shows that of the storefront', async () => {
  shop(allDone, { url_link: undefined });
  await open('CUSTOMIZATION_SUCCESS');
  expect(screen.getByText('https://shop.example')).toBeTruthy();
  // Both entries come from opening the screen, as nothing is pressed here. uxCam is not among the
  // services of this screen.
  expect(events().map(([service, event]) => [event, service])).toEqual([
    ['zavlo_website_launched', 'mixpanel'],
    ['zavlo_website_launched', 'customerIo'],
  ]);
});
