import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AroundNavigator } from '@/components/around.fixture';
import { goBack, navigateToRoute, navigationRef } from '@/navigation/core/navigate';
import { outside } from '@/platform/outside/standIn';
import { alerts, banners } from '@/services/feedback';
import { queryCache } from '@/services/queryCache';
import { backEndByCall, later, settled, type Answer } from '@/state/backEnd.fixture';
import { SCREEN_ADD_CUSTOMER, SCREEN_EDIT_CUSTOMER } from '../constants';
import { startAnew, toastTexts, wait } from '../screens.fixture';
import type { CustomerRecord } from '../types';
import CustomerFormScreen from './index';

const Stack = createNativeStackNavigator();
const Blank = () => null;
const phone = '08031234567';
const ada: CustomerRecord = { id: 7, name: 'Ada Obi', email: 'ada@example.com', email_valid: true, phone, phone_valid: true, handle: '', notes: '', addresses: [] };
const address = { type: 'BILLING', default: 1, country: 'Nigeria', first_name: 'Ada', last_name: 'Obi', street: '1 Marina', city: '', state: '', zip: '', phone, email: '' } as const;

const answers: Record<string, Answer | Promise<Answer>> = {};
let sent: ReturnType<typeof backEndByCall> = [];
const realNow = Date.now;
let passed = 0;

const open = () => navigationRef.getRootState()!.routes.map(({ name }) => name).join(' ');
const field = (label: string, place = 0) => screen.getAllByLabelText(label)[place]!;
const textIn = (label: string, place = 0) => (field(label, place).props as { value: string }).value;
const said = () => [...alerts.items().map(({ title, desc }) => `${title}: ${desc}`), ...banners.items().map(({ message, description }) => `${message}: ${description}`), ...toastTexts()];

async function type(label: string, text: string, place = 0) {
  fireEvent.changeText(field(label, place), text);
  await wait();
}
async function press(name: string, place = 0) {
  // Only a test that says so presses twice in a moment.
  passed += 1000;
  fireEvent.press(screen.getAllByRole('button', { name })[place]!);
  await wait();
}
async function flipSwitch() {
  fireEvent(screen.getByRole('switch', { name: 'Use as shipping address' }), 'valueChange', false);
  await wait();
}
async function go(leave: () => void) {
  act(leave);
  await wait();
}
const start = (params: object) => go(() => navigateToRoute('CUSTOMER', params as { action: typeof SCREEN_ADD_CUSTOMER }));
const add = (more = {}) => start({ action: SCREEN_ADD_CUSTOMER, ...more });
const edit = (customer: CustomerRecord = ada) => {
  answers['GET customers/7'] = [200, { customer }];
  return start({ action: SCREEN_EDIT_CUSTOMER, id: 7 });
};

beforeEach(async () => {
  startAnew();
  for (const call of Object.keys(answers)) delete answers[call];
  jest.spyOn(Date, 'now').mockImplementation(() => realNow() + passed);
  sent = backEndByCall(answers);
  render(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="CUSTOMERS" component={Blank} />
      <Stack.Screen name="MESSAGE_CHAT" component={Blank} />
      <Stack.Screen name="CUSTOMER" component={CustomerFormScreen} />
      <Stack.Screen name="ORDER_DETAILS" component={Blank} />
    </Stack.Navigator>,
    { wrapper: AroundNavigator },
  );
  await wait();
});
afterEach(() => { jest.restoreAllMocks(); });

describe('a new customer', () => {
  test('gets two addresses from a name and a phone; the form closes without a question', async () => {
    answers['POST customers'] = [200, { success: true, customer: { id: 9 } }];
    await add();
    await type('Name', 'Ada Obi');
    await type('Phone Number', phone);
    await press('Save');
    const whom = { first_name: 'Ada', last_name: 'Obi', phone, country: 'Nigeria' };
    expect(sent).toMatchObject([{
      call: 'POST customers', body: { name: 'Ada Obi', phone, addresses: [{ ...whom, type: 'BILLING', default: 1 }, { ...whom, type: 'SHIPPING', default: 0 }] },
    }]);
    expect(sent[0]!.body).not.toHaveProperty('email');
    expect([open(), said()]).toEqual(['CUSTOMERS', []]);
    expect(outside.calls.filter(({ args }) => args[0] === 'zavlo_customer_add').map(({ service }) => service).sort()).toEqual(['appsFlyer', 'customerIo', 'mixpanel']);
  });

  test.each<[string, Record<string, string>, string]>([
    ['nothing', {}, 'At least one means of identification is required for a customer'],
    ['an e-mail address alone', { 'Email Address': 'ada@example.com' }, 'At least one means of identification is required for a customer'],
    ['a short phone', { 'Phone Number': '0803123456' }, 'Please enter a valid phone number'],
    ['a name with a short phone', { Name: 'Ada', 'Phone Number': '0803123456' }, 'Please enter a valid phone number'],
    ['a wrong e-mail address', { Name: 'Ada', 'Email Address': 'ada@' }, 'Please enter a valid email address'],
  ])('with %s is not sent', async (_, typed, message) => {
    await add();
    await press('More Details');
    for (const [label, text] of Object.entries(typed)) await type(label, text);
    // What is wrong may lie in the closed part.
    await press('More Details');
    await press('Save', 1);
    expect(screen.getByText(message)).toBeTruthy();
    expect([sent, open()]).toEqual([[], 'CUSTOMERS CUSTOMER']);
  });

  test('an addressee typed by hand no longer follows the name', async () => {
    await add();
    await type('Name', 'Ada Obi');
    await press('Address');
    await type('First Name', 'Adaeze');
    await flipSwitch();
    await type('Name', 'Chi Eze');
    expect([textIn('First Name'), textIn('Last Name'), textIn('First Name', 1), textIn('Last Name', 1)]).toEqual(['Adaeze', 'Eze', 'Chi', 'Eze']);
  });

  test('what was only filled in is no change', async () => {
    await add();
    await type('Name', 'Ada Obi');
    await type('Name', '');
    await go(() => goBack());
    expect([open(), said()]).toEqual(['CUSTOMERS', []]);
  });

  test('comes from a conversation, saved as it is, and returns there for its order', async () => {
    const known = { name: 'Ada', email: '', phone: '', handle: 'ada.obi', provider: 'instagram', provider_id: '17', avatar: 'https://x/y.png' };
    answers['POST customers'] = [200, { success: true, customer: { id: 9 } }];
    await go(() => navigateToRoute('MESSAGE_CHAT', { id: '3' }));
    await add({ isForMessaging: true, isForCreateOrder: true, props: { customInitialFormValues: known, shouldExpandContactDetails: true } });
    expect(field('Handle')).toHaveProp('editable', false);
    expect(screen.queryByText('More Details')).toBeNull();
    await press('Save');
    expect(sent[0]!.body).toMatchObject({ name: 'Ada', handle: 'ada.obi', provider: 'instagram', provider_id: '17', avatar: 'https://x/y.png' });
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'MESSAGE_CHAT',
      params: { id: '3', action: { type: 'messaging/NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER', isForCreateOrder: true, data: { customer_id: 9 } } },
    });
  });
});

describe('a save', () => {
  test.each<[string, Answer | undefined, string[], string | undefined]>([
    ['refused for a field', [422, { errors: { email: ['The email has already been taken.'] } }], [], 'The email has already been taken.'],
    ['refused for a field in a closed section', [422, { errors: { 'addresses.0.zip': 'Wrong code.' } }], [], 'Wrong code.'],
    ['refused for what has no input', [422, { errors: { 'addresses.1.zip': 'Wrong code.' } }], ['Adding customer failed: Zip: Wrong code.'], undefined],
    ['refused as a whole', [403, { message: 'Not allowed' }], ['Adding customer failed: Not allowed'], undefined],
    ['that the server fails at', [500, {}], ['Oops...: An unexpected error occured. We are resolving it.'], undefined],
    ['that is lost', undefined, ['Adding customer failed: Please check your network connection and try again'], undefined],
    ['without success', [200, {}], ['Action Failed: Adding customer failed. Please try again'], undefined],
    ['answered with nothing', [200, null], ['Action Failed: Adding customer failed. Please try again'], undefined],
  ])('%s keeps the form, to be sent again', async (_, answer, shown, message) => {
    if (answer) answers['POST customers'] = answer;
    await add();
    await type('Name', 'Ada');
    await press('Address');
    await type('Last Name', 'Eze');
    await press('Address');
    await press('Save');
    expect([said(), open()]).toEqual([shown, 'CUSTOMERS CUSTOMER']);
    if (alerts.items().length > 0) await press('OK');
    expect(textIn('Name')).toBe('Ada');
    if (message) expect(screen.getByText(message)).toBeTruthy();
    answers['POST customers'] = [200, { success: true, customer: { id: 9 } }];
    await press('Save');
    expect([open(), sent.length]).toEqual(['CUSTOMERS', 2]);
    expect(sent[1]!.body).toMatchObject({ name: 'Ada', addresses: [{ first_name: 'Ada', last_name: 'Eze' }, { last_name: 'Eze' }] });
  });

  test('is sent once, however often and wherever it is pressed', async () => {
    const { answer, give } = later<Answer>();
    answers['POST customers'] = answer;
    await add();
    await type('Name', 'Ada');
    const [above, below] = screen.getAllByRole('button', { name: 'Save' });
    fireEvent.press(above!);
    fireEvent.press(below!);
    await wait();
    fireEvent.press(below!);
    expect(field('Name')).toHaveProp('editable', false);
    give([200, { success: true, customer: { id: 9 } }]);
    await wait();
    expect([sent.length, open()]).toEqual([1, 'CUSTOMERS']);
  });

  test('answered late closes no other screen; the form closes when it is seen again', async () => {
    const { answer, give } = later<Answer>();
    answers['POST customers'] = answer;
    await add();
    await type('Name', 'Ada');
    await press('Save');
    await go(() => navigateToRoute('ORDER_DETAILS', { id: 1 } as never));
    await go(() => give([200, { success: true, customer: { id: 9 } }]));
    expect(open()).toBe('CUSTOMERS CUSTOMER ORDER_DETAILS');
    await go(() => goBack());
    expect(open()).toBe('CUSTOMERS');
  });

  test('that ends while the merchant is asked about leaving takes the question along', async () => {
    const { answer, give } = later<Answer>();
    answers['POST customers'] = answer;
    await go(() => navigateToRoute('MESSAGE_CHAT', { id: '3' }));
    await add();
    await type('Name', 'Ada');
    await press('Save');
    await go(() => goBack());
    await go(() => give([200, { success: true, customer: { id: 9 } }]));
    // Answered now, it would close the next screen.
    expect([open(), said()]).toEqual(['CUSTOMERS MESSAGE_CHAT', []]);
  });
});

describe('a customer who is edited', () => {
  test('without changes the form just closes', async () => {
    await edit();
    await press('Save');
    expect([sent, open(), said()]).toEqual([[], 'CUSTOMERS', []]);
  });

  test.each<[string, () => Promise<void>, object]>([
    ['a name in an address', () => type('Last Name', 'Eze'), { addresses: [{ last_name: 'Eze' }, { last_name: 'Eze', type: 'SHIPPING' }] }],
    ['a phone in an address', () => type('Phone Number', '0805', 1), { addresses: [{ phone: '0805' }, { phone: '0805' }] }],
    ['the choice of one address for both', flipSwitch, { addresses: [{ type: 'BILLING' }, { type: 'SHIPPING' }] }],
  ])('%s counts as a change, for leaving and for saving', async (_, change, body) => {
    const shipping = { ...address, type: 'SHIPPING', default: 0 } as const;
    answers['PUT customers/7'] = [200, { success: true }];
    await edit({ ...ada, addresses: [address, shipping], billing_address: address, shipping_address: shipping });
    await press('Address');
    await change();
    await go(() => goBack());
    expect(said()).toEqual(['Discard Changes: Your changes would be discarded if you leave without saving']);
    await press('Continue Editing');
    await press('Save');
    expect(sent).toMatchObject([{ call: 'PUT customers/7', body }]);
    expect(open()).toBe('CUSTOMERS');
  });

  test('wrong contacts are marked until their inputs were left', async () => {
    await edit({ ...ada, email_valid: false, phone_valid: undefined });
    expect(screen.getByText('This phone number is incorrect')).toBeTruthy();
    expect(screen.getByText('This email address is incorrect')).toBeTruthy();
    fireEvent(field('Email Address'), 'blur');
    await wait();
    expect(screen.queryByText('This email address is incorrect')).toBeNull();
    expect(screen.getByText('This phone number is incorrect')).toBeTruthy();
  });

  test('newer news of the customer reach every field that nobody touched', async () => {
    const refresh = (customer: CustomerRecord) => {
      answers['GET customers/7'] = [200, { customer }];
      return go(() => { void queryCache.invalidateQueries(); });
    };
    await edit({ ...ada, phone_valid: false });
    await press('Address');
    await refresh({ ...ada, name: 'Ada Eze', addresses: [address] });
    expect(screen.queryByText('This phone number is incorrect')).toBeNull();
    expect([textIn('Name'), textIn('Last Name'), textIn('Address')]).toEqual(['Ada Eze', 'Obi', '1 Marina']);
    await type('Last Name', 'Eze');
    await refresh({ ...ada, name: 'Chi', addresses: [] });
    expect([textIn('Name'), textIn('Last Name'), textIn('Address')]).toEqual(['Chi', 'Eze', '']);
  });

  test.each<[string, object, Answer | undefined, unknown[]]>([
    ['is gone', { id: 7 }, [404, {}], ['Customer no longer exists']],
    ['cannot be loaded', { id: 7 }, undefined, ['An error occured while fetching customer']],
    ['is not in the answer', { id: 7 }, [200, {}], ['An error occured while fetching customer']],
    ['was not named', {}, undefined, ['Customer no longer exists']],
  ])('one who %s closes the form', async (_, params, answer, shown) => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'Date'] });
    if (answer) answers['GET customers/7'] = answer;
    await start({ action: SCREEN_EDIT_CUSTOMER, ...params });
    // The second try waits a moment.
    await act(async () => { jest.advanceTimersByTime(2000); await settled(); });
    jest.useRealTimers();
    expect([open(), toastTexts()]).toEqual(['CUSTOMERS', shown]);
  });
});

test('a link without any parameter adds a customer', async () => {
  await start({});
  expect(screen.getByRole('heading', { name: 'Add Customer' })).toBeTruthy();
});
