/*
 * Drives the set-up pages as a merchant would, against a faked back end, and checks what is shown,
 * sent, tracked and stored. Each test starts from a shop with nothing but an id and a set-up
 * status of 0, then opens STORE_SETUP_HOME. Saving takes two requests, a check and then the save,
 * so the answers given for these two decide how far a test gets.
 */
import { setStoreSetupStatus } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import {
  backEnd,
  dispatch,
  events,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressBackButton,
  said,
  screen,
  sent,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';

const PREVALIDATE = 'POST auth/setup-store/prevalidate';
const SAVE = 'POST auth/setup-store/basic_setup';
/**
 * These must match the texts in goals.ts word for word, since a goal is pressed by its text.
 */
const goals = {
  create: 'Create a website & run sales',
  record: 'Record daily sales & expenses',
  campaigns: 'Record customer details & send bulk SMS/Emails to them',
  analytics: 'Get detailed business analytics',
};
/**
 * The answer to a good save. Its `basic_setup` flag is what the goals page takes as proof that the
 * shop is set up.
 */
const savedShop = { id: 8, name: 'My  Shop Two', meta: { onBoard: { basic_setup: true } } };
/**
 * What the form should send once `describeBusiness` has run. The address is never typed: 'My  Shop
 * Two' in small letters and without its spaces gives 'myshoptwo'. 'None' is sent as '0'.
 */
const details = { store_name: 'My  Shop Two', subdomain: 'myshoptwo', orders_per_week: '11-50', staff_number: '0', number_of_stores: '0' };
const setupStatus = () => store.getState().global.storeSetupStatus;

const valueOf = (label: string) => (field(label).props as { value: string }).value;
/**
 * Presses in the order given. A press toggles, so naming a goal twice removes it and adds it again
 * at the end.
 */
async function pick(...chosen: string[]) {
  for (const goal of chosen) await press(goal);
}
async function describeBusiness() {
  await type('Business Name', details.store_name);
  await press('11-50');
  // More than one question offers 'None', so the name alone doesn't say which is meant; each is
  // pressed by its position.
  for (const at of screen.getAllByRole('radio', { name: 'None' }).keys()) await press('None', { at });
}
/**
 * Stops short of the second 'Continue', so that a test can change the form or the answers before
 * anything is sent.
 */
async function fillIn() {
  await pick(goals.campaigns, goals.record, goals.analytics);
  await press('Continue');
  await describeBusiness();
}

// The goals page fetches the shop when it mounts, so the back end must answer with the same bare
// shop as the store holds. One with `basic_setup` would end the set-up at once.
beforeEach(() => {
  dispatch(setStoreSetupStatus(0), setStoreInfo({ id: 8 }));
  backEnd({ 'GET settings/store': { store: { id: 8 } } });
});

test('whoever came by the wrong account can leave it without a shop', async () => {
  const token = () => store.getState().auth.idToken;
  await open('STORE_SETUP_HOME');
  expect(token()).not.toBeNull();
  // This press only asks; the token goes after 'Yes'.
  await press('Sign Out');
  await press('Yes');
  expect(token()).toBeNull();
});

test('a merchant chooses three goals, describes the business and is congratulated', async () => {
  backEnd({ [PREVALIDATE]: { status: true }, [SAVE]: { store: savedShop } });
  await open('STORE_SETUP_HOME');
  await pick(goals.campaigns, goals.record);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // Analytics is the third goal and fits. The fourth is turned away with a message and stays
  // unchecked.
  await pick(goals.analytics, goals.create);
  expect(said()).toEqual(['You have selected up to 3 options']);
  expect(screen.getByRole('checkbox', { name: goals.create })).not.toBeChecked();
  // Chosen once more, it is the last.
  await pick(goals.record, goals.record);
  await press('Continue');
  // There is one event for every goal on offer, in the order of the list and not of choosing, with
  // false for those left out.
  expect(events().map(([, event, properties]) => [event, properties])).toEqual([
    ['website_run_sales', { website_run_sales: false }],
    ['record_sales_expenses', { record_sales_expenses: true }],
    ['Invoices_receipts', { Invoices_receipts: false }],
    ['Inventory_locations', { Inventory_locations: false }],
    ['campaigns_customers', { campaigns_customers: true }],
    ['Local_international_payments', { Local_international_payments: false }],
    ['Business_analytics', { Business_analytics: true }],
    ['order_processing', { order_processing: false }],
  ]);

  await describeBusiness();
  await press('Continue');
  // Here the order of choosing counts: record was taken out and chosen again, so it comes after
  // analytics.
  expect(sent()).toEqual([
    [PREVALIDATE, details],
    [SAVE, { ...details, physical_store: '0', reason_for_starting_array: [goals.campaigns, goals.analytics, goals.record] }],
  ]);

  // The shop counts as set up now, yet the merchant still sees the congratulations, and nothing leads back from them.
  expect(store.getState()).toMatchObject({ settings: { store: savedShop }, storeSetup: { reason: null, onboarding_basic_data: null } });
  expect(screen.getByText('Congratulations!')).toBeTruthy();
  await pressBackButton();
  await goBack();
  expect([where()[0], setupStatus()]).toEqual(['BASIC_STORE_SET_UP_SUCCESS', 0]);
});

test.each([
  ['Start Your Website Launch Process', { showOnboardingTaskScreenOnsignin: true, userhasSeenWalkthrough: true }, 'zavlo_launch_website_option'],
  ['Explore The App', { showOnboardingTaskScreenOnsignin: false, userhasSeenWalkthrough: false }, 'zavlo_explore_app_option'],
])('"%s" ends the set-up and tells the home screen what to begin with', async (button, flags, event) => {
  // An empty answer to the check passes as well as one with a status; what matters is that the
  // request didn't fail.
  backEnd({ [PREVALIDATE]: {}, [SAVE]: { store: savedShop } });
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  await press(button);
  expect(store.getState().global).toMatchObject({ ...flags, storeSetupStatus: 1, onboardingStatus: 0 });
  // A set, because neither the order of the services nor a repeated event matters here.
  expect(
    new Set(
      events()
        .filter(([, name]) => name === event)
        .map(([service]) => service),
    ),
  ).toEqual(new Set(['customerIo', 'mixpanel', 'uxCam']));
});

test('the address follows the name, is judged with it and may be mended', async () => {
  await open('STORE_SETUP_HOME');
  await fillIn();
  await type('Business Name', "Ada's Shop");
  // Only the spaces and capitals go. The apostrophe stays in the address and brings up the
  // complaint.
  expect(valueOf('Store URL')).toBe("ada'sshop");
  const complaint = 'The domain may only contain letters, numbers, dashes, and underscores.';
  expect(screen.getByText(complaint)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await type('Store URL', 'adas-shop');
  expect(screen.queryByText(complaint)).toBeNull();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  // Emptying the name empties the address too, even though it was mended by hand before.
  await type('Business Name', '');
  expect(screen.getByText('Please enter your subdomain')).toBeTruthy();
  await type('Business Name', 'Ada');
  expect(screen.queryByText('Please enter your subdomain')).toBeNull();
});

test('an empty form is not sent and says what is missing', async () => {
  await open('STORE_SETUP_HOME');
  await pick(goals.campaigns, goals.record, goals.analytics);
  await press('Continue');
  // The first 'Continue' leaves the goals page. This one is pressed on an untouched form, where it
  // still works and brings up the messages.
  await press('Continue');
  for (const text of ['a name for your store', 'your subdomain', 'number of weekly orders', 'number of staff', 'number of store']) {
    expect(screen.getByText(new RegExp(`${text}$`))).toBeTruthy();
  }
  expect(sent()).toEqual([]);
});

test('what the back end refuses stands under its field until something changes', async () => {
  backEnd({ [PREVALIDATE]: status(422, { errors: { subdomain: ['The subdomain has already been taken.'] } }) });
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  expect(screen.getByText('The subdomain has already been taken.')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await type('Store URL', 'another');
  expect(screen.queryByText('The subdomain has already been taken.')).toBeNull();
  await press('Continue');
  // Both requests are checks, since the second is refused like the first and no save follows. A
  // refusal that names a field isn't flashed as a message as well.
  expect([sent().length, valueOf('Business Name'), said()]).toEqual([2, details.store_name, []]);
});

// The first two rows fail at the check, the last two at the save, and the heading of the message
// tells which. A save that succeeds but brings no `store` counts as failed.
test.each<[string, Parameters<typeof backEnd>[0], string[]]>([
  ['a refusal without a field', { [PREVALIDATE]: status(403, { message: 'Your account is on hold.' }) }, ['An error occurred / Your account is on hold.']],
  ['no connection at first', { [PREVALIDATE]: noConnection }, ['An error occurred / Please check your network connection and try again']],
  [
    'no connection when it is to be saved',
    { [PREVALIDATE]: {}, [SAVE]: noConnection },
    ['something went wrong / Please check your network connection and try again'],
  ],
  ['an answer without a shop', { [PREVALIDATE]: {}, [SAVE]: {} }, ['something went wrong / Please try again']],
])('%s leaves the form as it is, to be sent again', async (_, answers, shown) => {
  backEnd(answers);
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  expect(said()).toEqual(shown);
  expect([valueOf('Business Name'), where()[0], setupStatus()]).toEqual([details.store_name, 'STORE_SETUP_STEP1V2', 0]);
  // Nothing is filled in again before this try, so success proves that the form kept its contents.
  backEnd({ [PREVALIDATE]: {}, [SAVE]: { store: savedShop } });
  await press('Continue');
  expect(where()[0]).toBe('BASIC_STORE_SET_UP_SUCCESS');
});

/**
 * The goals page stayed in the stack with its choice, so 'Continue' works there at once. The
 * details page is mounted anew and has to be filled in again, this time under another name.
 */
const sendAnotherName = async () => {
  await goBack();
  await press('Continue');
  await describeBusiness();
  await type('Business Name', 'Ada Shoes');
};
test.each<[string, () => unknown, string[]]>([
  ['before the next try', () => {}, []],
  ['from a page opened anew', sendAnotherName, [expect.stringMatching(/^Done already/) as string]],
])('a save whose answer was lost is found %s, and not refused for its own address', async (_, prepare, told) => {
  // Asked three times, the shop is first not set up, then out of reach, then found saved.
  const answer = inTurn({ store: { id: 8 } }, noConnection, { store: savedShop });
  backEnd({ [PREVALIDATE]: inTurn({}, status(422, { errors: { subdomain: ['Taken'] } })), [SAVE]: noConnection, 'GET settings/store': answer });
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  expect([where()[0], said().length]).toEqual(['STORE_SETUP_STEP1V2', 1]);
  await prepare();
  await press('Continue');
  // The count is still 2, the first check and the lost save. So the last 'Continue' looked for the
  // shop before posting anything, and the prepared 'Taken' was never met.
  expect([where()[0], sent().length, said().slice(1)]).toEqual(['BASIC_STORE_SET_UP_SUCCESS', 2, told]);
});

test('while the details are checked they can’t be changed; whoever goes back then has saved nothing', async () => {
  const answer = later();
  backEnd({ [PREVALIDATE]: answer });
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  // This press must do nothing while the answer is held back: '11-50' is still the one checked
  // below.
  await press('501+');
  expect(field('Store URL')).toBeDisabled();
  expect(screen.getByRole('radio', { name: '11-50' })).toBeChecked();
  await goBack();
  // The check succeeds only after the page was left. The count stays at 1, so no save follows it.
  answer.give({});
  await wait();
  expect([where()[0], sent().length]).toEqual(['STORE_SETUP_GET_STARTED_V2', 1]);
});

test('a shop that turns out to be set up already needs none of this', async () => {
  backEnd({ 'GET settings/store': { store: savedShop } });
  await open('STORE_SETUP_HOME');
  // No button was pressed: the fetch on mounting the goals page brought `basic_setup`, and that
  // alone set the status to 1.
  expect(setupStatus()).toBe(1);
});
