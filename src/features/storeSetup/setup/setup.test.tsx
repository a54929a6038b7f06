import { act, fireEvent, screen } from '@testing-library/react-native';
import { banners } from '@/services/feedback';
import { setStoreSetupStatus } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import { store } from '@/state/store';
import { backEnd, current, events, goBack, open, press, pressBackButton, startAnew, wait } from '../screens.fixture';

const PREVALIDATE = 'POST auth/setup-store/prevalidate';
const SAVE = 'POST auth/setup-store/basic_setup';
const goals = {
  create: 'Create a website & run sales',
  record: 'Record daily sales & expenses',
  campaigns: 'Record customer details & send bulk SMS/Emails to them',
  analytics: 'Get detailed business analytics',
};
const savedShop = { id: 8, name: 'My  Shop Two', meta: { onBoard: { basic_setup: true } } };
const details = { store_name: 'My  Shop Two', subdomain: 'myshoptwo', orders_per_week: '11-50', staff_number: '0', number_of_stores: '0' };
const status = () => store.getState().global.storeSetupStatus;

const pick = (goal: string) => fireEvent.press(screen.getByRole('checkbox', { name: goal }));
const type = async (label: string, text: string) => {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await wait();
};
const valueOf = (label: string) => (screen.getByLabelText(label).props as { value: string }).value;
async function describeBusiness() {
  await type('Business Name', details.store_name);
  fireEvent.press(screen.getByRole('radio', { name: '11-50' }));
  for (const none of screen.getAllByRole('radio', { name: 'None' })) fireEvent.press(none);
  await wait();
}
async function fillIn() {
  for (const goal of [goals.campaigns, goals.record, goals.analytics]) pick(goal);
  await press('Continue');
  await describeBusiness();
}

beforeEach(async () => {
  startAnew();
  store.dispatch(setStoreSetupStatus(0));
  store.dispatch(setStoreInfo({ id: 8 }));
});
afterEach(() => { jest.restoreAllMocks(); });

test('a merchant chooses three goals, describes the business and is congratulated', async () => {
  const sent = backEnd({ [PREVALIDATE]: [200, { status: true }], [SAVE]: [200, { store: savedShop }] });
  await open('STORE_SETUP_HOME');
  for (const goal of [goals.campaigns, goals.record]) pick(goal);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  pick(goals.analytics);
  pick(goals.create);
  expect(banners.items()).toMatchObject([{ message: 'You have selected up to 3 options' }]);
  expect(screen.getByRole('checkbox', { name: goals.create })).not.toBeChecked();
  // Chosen once more, it is the last.
  pick(goals.record);
  pick(goals.record);
  await press('Continue');
  expect(events().map(({ event, properties }) => [event, properties])).toEqual([
    ['website_run_sales', { website_run_sales: false }], ['record_sales_expenses', { record_sales_expenses: true }],
    ['Invoices_receipts', { Invoices_receipts: false }], ['Inventory_locations', { Inventory_locations: false }],
    ['campaigns_customers', { campaigns_customers: true }], ['Local_international_payments', { Local_international_payments: false }],
    ['Business_analytics', { Business_analytics: true }], ['order_processing', { order_processing: false }],
  ]);

  await describeBusiness();
  await press('Continue');
  expect(sent).toEqual([
    { call: PREVALIDATE, body: details },
    { call: SAVE, body: { ...details, physical_store: '0', reason_for_starting_array: [goals.campaigns, goals.analytics, goals.record] } },
  ]);

  // The shop counts as set up now, yet the merchant still sees the congratulations, and nothing leads back from them.
  expect(store.getState()).toMatchObject({ settings: { store: savedShop }, storeSetup: { reason: null, onboarding_basic_data: null } });
  expect(screen.getByText('Congratulations!')).toBeTruthy();
  pressBackButton();
  goBack();
  expect([current()[0], status()]).toEqual(['BASIC_STORE_SET_UP_SUCCESS', 0]);
});

test.each([
  ['Start Your Website Launch Process', { showOnboardingTaskScreenOnsignin: true, userhasSeenWalkthrough: true }, 'zavlo_launch_website_option'],
  ['Explore The App', { showOnboardingTaskScreenOnsignin: false, userhasSeenWalkthrough: false }, 'zavlo_explore_app_option'],
])('"%s" ends the set-up and tells the home screen what to begin with', async (button, flags, event) => {
  backEnd({ [PREVALIDATE]: [200, {}], [SAVE]: [200, { store: savedShop }] });
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  await press(button);
  expect(store.getState().global).toMatchObject({ ...flags, storeSetupStatus: 1, onboardingStatus: 0 });
  expect(events().filter((one) => one.event === event).map(({ service }) => service).sort()).toEqual(['customerIo', 'mixpanel', 'uxCam']);
});

test('the address follows the name, is judged with it and may be mended', async () => {
  backEnd({});
  await open('STORE_SETUP_HOME');
  await fillIn();
  await type('Business Name', "Ada's Shop");
  expect(valueOf('Store URL')).toBe("ada'sshop");
  const complaint = 'The domain may only contain letters, numbers, dashes, and underscores.';
  expect(screen.getByText(complaint)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await type('Store URL', 'adas-shop');
  expect(screen.queryByText(complaint)).toBeNull();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  await type('Business Name', '');
  expect(screen.getByText('Please enter your subdomain')).toBeTruthy();
  await type('Business Name', 'Ada');
  expect(screen.queryByText('Please enter your subdomain')).toBeNull();
});

test('an empty form is not sent and says what is missing', async () => {
  const sent = backEnd({});
  await open('STORE_SETUP_HOME');
  for (const goal of [goals.campaigns, goals.record, goals.analytics]) pick(goal);
  await press('Continue');
  await press('Continue');
  for (const text of ['a name for your store', 'your subdomain', 'number of weekly orders', 'number of staff', 'number of store']) {
    expect(screen.getByText(new RegExp(`${text}$`))).toBeTruthy();
  }
  expect(sent).toEqual([]);
});

test('what the back end refuses stands under its field until something changes', async () => {
  const sent = backEnd({ [PREVALIDATE]: [422, { errors: { subdomain: ['The subdomain has already been taken.'] } }] });
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  expect(screen.getByText('The subdomain has already been taken.')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await type('Store URL', 'another');
  expect(screen.queryByText('The subdomain has already been taken.')).toBeNull();
  await press('Continue');
  expect([sent.length, valueOf('Business Name'), banners.items()]).toEqual([2, details.store_name, []]);
});

test.each<[string, Parameters<typeof backEnd>[0], string[]]>([
  ['a refusal without a field', { [PREVALIDATE]: [403, { message: 'Your account is on hold.' }] }, ['An error occurred / Your account is on hold.']],
  ['no connection at first', {}, ['An error occurred / Please check your network connection and try again']],
  ['no connection when it is to be saved', { [PREVALIDATE]: [200, {}] }, ['something went wrong / Please check your network connection and try again']],
  ['an answer without a shop', { [PREVALIDATE]: [200, {}], [SAVE]: [200, {}] }, ['something went wrong / Please try again']],
])('%s leaves the form as it is, to be sent again', async (_, answers, said) => {
  backEnd(answers);
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  expect(banners.items().map(({ message, description }) => `${message} / ${description}`)).toEqual(said);
  expect([valueOf('Business Name'), current()[0], status()]).toEqual([details.store_name, 'STORE_SETUP_STEP1V2', 0]);
  backEnd({ [PREVALIDATE]: [200, {}], [SAVE]: [200, { store: savedShop }] });
  await press('Continue');
  expect(current()[0]).toBe('BASIC_STORE_SET_UP_SUCCESS');
});

test('whoever goes back while the details are checked has saved nothing', async () => {
  let answer!: (how: [number, object]) => void;
  const sent = backEnd({ [PREVALIDATE]: new Promise((resolve) => { answer = resolve; }) });
  await open('STORE_SETUP_HOME');
  await fillIn();
  await press('Continue');
  goBack();
  await act(async () => answer([200, {}]));
  await wait();
  expect([current()[0], sent.length]).toEqual(['STORE_SETUP_GET_STARTED_V2', 1]);
});

test('a shop that turns out to be set up already needs none of this', async () => {
  await open('STORE_SETUP_HOME');
  act(() => { store.dispatch(setStoreInfo(savedShop)); });
  expect(status()).toBe(1);
});
