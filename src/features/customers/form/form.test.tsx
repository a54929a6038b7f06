/*
 * Drives the customer form through its screen against a pretended back end, from typing to the
 * request that is sent and the screen that is left. The first group covers filling in a new
 * customer, the second a save that is refused, lost, late or repeated, the third editing,
 * including changes by others. `add` and `edit` set the answers for loading and open the form; the
 * tests set those for the save. An answer stays until another is given for the same request, so
 * the order of `backEnd` and `add` can matter.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { queryCache } from '@/services/queryCache';
import {
  backEnd,
  events,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  press,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';
import { SCREEN_ADD_CUSTOMER, SCREEN_EDIT_CUSTOMER } from '../constants';
import type { CustomerRecord } from '../types';

const phone = '08031234567';
/**
 * Both contacts count as valid, so the form opens without marks.
 */
const ada: CustomerRecord = {
  id: 7,
  name: 'Ada Obi',
  email: 'ada@example.com',
  email_valid: true,
  phone,
  phone_valid: true,
  handle: '',
  notes: '',
  addresses: [],
};
const address = {
  type: 'BILLING',
  default: 1,
  country: 'Nigeria',
  first_name: 'Ada',
  last_name: 'Obi',
  street: '1 Marina',
  city: '',
  state: '',
  zip: '',
  phone,
  email: '',
} as const;
/**
 * Holds no more of the customer than the id: whatever else is known of them has to come from the
 * form.
 */
const saved = { success: true, customer: { id: 9 } };
/**
 * The list of customers, which tells after a lost answer whether the save was made.
 */
const newest = (...data: object[]) => ({ customers: { data, current_page: 1 } });

/**
 * `at` counts inputs with the same label, as the form can have several named "Phone Number".
 */
const textIn = (label: string, at = 0) => (field(label, at).props as { value: string }).value;
/**
 * `more` goes into the route's parameters, `others` are the customers that exist before the form
 * is used.
 */
const add = (more = {}, ...others: object[]) => {
  backEnd({ 'GET stats/home': {}, 'GET customers': newest(...others) });
  return open('CUSTOMER', { action: SCREEN_ADD_CUSTOMER, ...more });
};
const edit = (customer: CustomerRecord = ada) => {
  backEnd({ 'GET customers/7': { customer }, 'GET stats/home': {} });
  return open('CUSTOMER', { action: SCREEN_EDIT_CUSTOMER, id: 7 });
};
/**
 * Looks through the whole stack, because the form may still lie below another screen.
 */
const isClosed = () => !stack().includes('CUSTOMER');
const flipSwitch = () => press('Use as shipping address');

describe('a new customer', () => {
  test('gets two addresses from a name and a phone; the form closes without a question', async () => {
    backEnd({ 'POST customers': saved });
    await add();
    await type('Name', 'Ada Obi');
    await type('Phone Number', phone);
    await press('Save');
    // "Ada Obi" is split into first and last name; both addresses get them without the section
    // ever being opened, and the country comes by itself.
    const whom = { first_name: 'Ada', last_name: 'Obi', phone, country: 'Nigeria' };
    expect(sent()).toMatchObject([
      [
        'POST customers',
        {
          name: 'Ada Obi',
          phone,
          addresses: [
            { ...whom, type: 'BILLING', default: 1 },
            { ...whom, type: 'SHIPPING', default: 0 },
          ],
        },
      ],
    ]);
    // `toMatchObject` passes over extra keys, so the email that was left empty is checked apart.
    expect(sent()[0]![1]).not.toHaveProperty('email');
    expect([isClosed(), said()]).toEqual([true, []]);
    expect(
      events()
        .map(([service, event]) => `${service as string} ${event as string}`)
        .sort(),
    ).toEqual(['customerIo zavlo_customer_add', 'mixpanel zavlo_customer_add']);
  });

  // Without a name a phone number is needed: an e-mail address alone doesn't identify anybody.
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
    await press('Save', { at: 1 });
    expect(screen.getByText(message)).toBeTruthy();
    expect([sent(), isClosed()]).toEqual([[], false]);
  });

  test('an addressee typed by hand no longer follows the name', async () => {
    await add();
    await type('Name', 'Ada Obi');
    await press('Address');
    await type('First Name', 'Adaeze');
    // Until now one address serves both; switching that off brings up the second pair of names.
    await flipSwitch();
    await type('Name', 'Chi Eze');
    // Only "Adaeze" was typed by hand, so it stays, while its neighbour changes from "Obi" to
    // "Eze". The second address takes both parts of "Chi Eze".
    expect([textIn('First Name'), textIn('Last Name'), textIn('First Name', 1), textIn('Last Name', 1)]).toEqual(['Adaeze', 'Eze', 'Chi', 'Eze']);
  });

  test('what was only filled in is not a change', async () => {
    await add();
    await type('Name', 'Ada Obi');
    // The name is back to where it began, but the addresses were filled on the way; that must not
    // bring up the question about leaving.
    await type('Name', '');
    await goBack();
    expect([isClosed(), said()]).toEqual([true, []]);
  });

  test('comes from a conversation, saved as it is, and returns there for its order', async () => {
    // Nothing is typed in this test: the values passed along have to be enough for a save.
    const known = { name: 'Ada', email: '', phone: '', handle: 'ada.obi', provider: 'instagram', provider_id: '17', avatar: 'https://x/y.png' };
    backEnd({ 'POST customers': saved });
    await openBlank('MESSAGE_CHAT', { id: '3' });
    await add({ isForMessaging: true, isForCreateOrder: true, props: { customInitialFormValues: known, shouldExpandContactDetails: true } });
    expect(field('Handle')).toHaveProp('editable', false);
    expect(screen.queryByText('More Details')).toBeNull();
    await press('Save');
    expect(sent()[0]![1]).toMatchObject({ name: 'Ada', handle: 'ada.obi', provider: 'instagram', provider_id: '17', avatar: 'https://x/y.png' });
    // The customer's id comes from the answer to the save, and the chat receives it in an `action`
    // beside its own `id`.
    const action = { type: 'messaging/NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER', isForCreateOrder: true, data: { customer_id: 9 } };
    expect(where()).toEqual(['MESSAGE_CHAT', { id: '3', action }]);
    // The answer had no credentials, so the store can have them only from the form's `provider`
    // and `provider_id`.
    expect(store.getState().customers.customers).toMatchObject({ 9: { customer_social_credentials: [{ provider: 'instagram', provider_id: '17' }] } });
  });
});

describe('a save', () => {
  // Each row holds the first answer, the alerts that must appear, and the message that must stand
  // in the form. The zip of address 1 has no input while one address serves both, so its error
  // becomes an alert.
  test.each<[string, unknown, string[], string | undefined]>([
    ['refused for a field', status(422, { errors: { email: ['The email has already been taken.'] } }), [], 'The email has already been taken.'],
    ['refused for a field in a closed section', status(422, { errors: { 'addresses.0.zip': 'Wrong code.' } }), [], 'Wrong code.'],
    ['refused for what has no input', status(422, { errors: { 'addresses.1.zip': 'Wrong code.' } }), ['Adding customer failed / Zip: Wrong code.'], undefined],
    ['refused as a whole', status(403, { message: 'Not allowed' }), ['Adding customer failed / Not allowed'], undefined],
    ['that the server fails at', status(500, {}), ['Oops... / An unexpected error occured. We are resolving it.'], undefined],
    ['that is lost', noConnection, ['Adding customer failed / Please check your network connection and try again'], undefined],
    ['without success', {}, ['Action Failed / Adding customer failed. Please try again'], undefined],
    ['answered with nothing', null, ['Action Failed / Adding customer failed. Please try again'], undefined],
  ])('%s keeps the form, to be sent again', async (_, answer, shown, message) => {
    backEnd({ 'POST customers': inTurn(answer, saved) });
    await add();
    await type('Name', 'Ada');
    await press('Address');
    await type('Last Name', 'Eze');
    // Closes the section, so that an error in it has to open it again to be seen.
    await press('Address');
    await press('Save');
    expect([said(), isClosed()]).toEqual([shown, false]);
    if (screen.queryByText('OK')) await press('OK');
    expect(textIn('Name')).toBe('Ada');
    if (message) expect(screen.getByText(message)).toBeTruthy();
    await press('Save');
    expect([isClosed(), sent().length]).toEqual([true, 2]);
    expect(sent()[1]![1]).toMatchObject({ name: 'Ada', addresses: [{ first_name: 'Ada', last_name: 'Eze' }, { last_name: 'Eze' }] });
  });

  test('is sent once, however often and wherever it is pressed', async () => {
    const answer = later();
    backEnd({ 'POST customers': answer });
    await add();
    await type('Name', 'Ada');
    const [above, below] = screen.getAllByRole('button', { name: 'Save' });
    // Both presses land in one `act`, before the form renders again as saving; a guard that waits
    // for a render would let the second through.
    act(() => {
      for (const button of [above!, below!]) fireEvent.press(button);
    });
    await pressTwice('Save', { at: 1 });
    expect(field('Name')).toHaveProp('editable', false);
    answer.give(saved);
    await wait();
    expect([sent().length, isClosed()]).toEqual([1, true]);
  });

  test('answered late closes no other screen; the form closes when it is seen again', async () => {
    const answer = later();
    backEnd({ 'POST customers': answer });
    await add();
    await type('Name', 'Ada');
    await press('Save');
    // The chat now covers the form, so closing must wait until `goBack` brings the form into view.
    await openBlank('MESSAGE_CHAT');
    answer.give(saved);
    await wait();
    expect([where(), isClosed()]).toEqual([['MESSAGE_CHAT'], false]);
    await goBack();
    expect(isClosed()).toBe(true);
  });

  test('is known by the phone number alone where there is no name: whoever has left reads that it was saved', async () => {
    const answer = later();
    backEnd({ 'POST customers': answer });
    await add();
    await type('Phone Number', phone);
    await press('Save');
    await goBack();
    await press('Leave');
    answer.give(saved);
    await wait();
    expect(said().at(-1)).toBe(`${phone} / Saved`);
  });

  test('whose answer was lost is not added again under the same e-mail address, which would be refused', async () => {
    backEnd({ 'POST customers': noConnection });
    await add();
    await type('Name', 'Ada Obi');
    await press('More Details');
    await type('Email Address', 'ada@example.com');
    await press('Save');
    // The back end has the customer after all. The record matches the first attempt, which had no
    // phone; the second attempt adds one.
    backEnd({
      'GET customers': newest({ ...ada, phone: '', addresses: ['BILLING', 'SHIPPING'].map((kind) => ({ ...address, type: kind, street: '', phone: '' })) }),
    });
    await type('Phone Number', phone);
    await press('Save');
    // One request in all: the second save finds the customer with that email and points to the
    // list instead.
    expect([said().at(-1), sent().length, isClosed()]).toEqual([expect.stringMatching(/^Done already .* Open the customer in the list/s), 1, true]);
  });

  test('that ends while the merchant is asked about leaving takes the question along', async () => {
    const answer = later();
    backEnd({ 'POST customers': answer });
    await openBlank('MESSAGE_CHAT');
    await add();
    await type('Name', 'Ada');
    await press('Save');
    await goBack();
    expect(screen.getByText('Still Saving')).toBeTruthy();
    answer.give(saved);
    await wait(500);
    // Answered now, it would close the next screen.
    expect([where(), screen.queryByText('Still Saving')]).toEqual([['MESSAGE_CHAT'], null]);
  });

  // An email of null has to match one left empty in the form.
  const alike = { ...ada, email: null, addresses: [address, { ...address, type: 'SHIPPING' }] };
  // The first row types a space after the name, which must not prevent the match. The second
  // differs in the phone, and the third was in the list before the save and so proves nothing.
  test.each<[string, string, before: object[], after: object[], boolean]>([
    ['was added all the same', 'Ada Obi ', [], [alike], true],
    ['was not: there is only another person of that name', 'Ada Obi', [], [{ ...ada, phone: '08030000000' }], false],
    ['was not: one that is alike was there before', 'Ada Obi', [alike], [alike], false],
  ])('whose answer was lost, of a customer who %s', async (_, name, before, after, isMade) => {
    backEnd({ 'POST customers': noConnection });
    await add({}, ...before);
    // Comes after `add`, which sets the list itself: the form starts from the old list, and the
    // check after the lost answer gets this one.
    backEnd({ 'GET customers': newest(...after) });
    await type('Name', name);
    await type('Phone Number', phone);
    await press('Address');
    await type('Address', '1 Marina');
    await press('Save');
    expect([isClosed(), sent().length]).toEqual([isMade, 1]);
  });
});

describe('a customer who is edited', () => {
  test('without changes the form just closes', async () => {
    await edit();
    await press('Save');
    expect([sent(), isClosed(), said()]).toEqual([[], true, []]);
  });

  test.each<[string, () => Promise<void>, object]>([
    ['a name in an address', () => type('Last Name', 'Eze'), { addresses: [{ last_name: 'Eze' }, { last_name: 'Eze', type: 'SHIPPING' }] }],
    ['a phone in an address', () => type('Phone Number', '0805', 1), { addresses: [{ phone: '0805' }, { phone: '0805' }] }],
    ['the choice of one address for both', flipSwitch, { addresses: [{ type: 'BILLING' }, { type: 'SHIPPING' }] }],
  ])('%s counts as a change, for leaving and for saving', async (_, change, body) => {
    // The two addresses differ in `type` and `default` alone, so the form takes them for one; that
    // is why a single "Eze" reaches both in the request.
    const shipping = { ...address, type: 'SHIPPING', default: 0 } as const;
    backEnd({ 'PUT customers/7': { success: true } });
    await edit({ ...ada, addresses: [address, shipping], billing_address: address, shipping_address: shipping });
    await press('Address');
    await change();
    await goBack();
    expect(said()).toEqual(['Discard Changes / Your changes would be discarded if you leave without saving']);
    await press('Continue Editing');
    await press('Save');
    expect(sent()).toMatchObject([['PUT customers/7', body]]);
    expect(isClosed()).toBe(true);
  });

  test('what a colleague changed meanwhile stays, as does what the form doesn’t show', async () => {
    // `alternative_phone` has no input in the form, so it would be lost unless the save starts
    // from the stored record.
    const home = { ...address, alternative_phone: '0807' };
    backEnd({ 'PUT customers/7': { success: true } });
    await edit({ ...ada, addresses: [address] });
    await type('Name', 'Ada Eze');
    // Read anew by the save: the typed name wins over "Adaeze", while the notes and the city come
    // from this answer.
    backEnd({ 'GET customers/7': { customer: { ...ada, name: 'Adaeze', notes: 'Pays cash', addresses: [{ ...home, city: 'Ikeja' }] } } });
    await press('Save');
    expect(sent()).toEqual([
      ['PUT customers/7', { name: 'Ada Eze', phone, email: ada.email, handle: '', notes: 'Pays cash', addresses: [{ ...home, city: 'Ikeja' }] }],
    ]);
  });

  test('wrong contacts are marked until their inputs are left', async () => {
    // Undefined counts as wrong just like false, and a wrong email opens the details without a
    // press.
    await edit({ ...ada, email_valid: false, phone_valid: undefined });
    expect(screen.getByText('This phone number is incorrect')).toBeTruthy();
    expect(screen.getByText('This email address is incorrect')).toBeTruthy();
    // Leaving the input counts as touching it, even with nothing typed.
    fireEvent(field('Email Address'), 'blur');
    await wait();
    expect(screen.queryByText('This email address is incorrect')).toBeNull();
    expect(screen.getByText('This phone number is incorrect')).toBeTruthy();
  });

  test('a newer record of the customer reaches every field that nobody touched', async () => {
    const refresh = (customer: CustomerRecord) => {
      backEnd({ 'GET customers/7': { customer } });
      act(() => {
        void queryCache.invalidateQueries();
      });
      return wait();
    };
    await edit({ ...ada, phone_valid: false });
    await press('Address');
    // The record now has a valid phone, and an address where there was none.
    await refresh({ ...ada, name: 'Ada Eze', addresses: [address] });
    expect(screen.queryByText('This phone number is incorrect')).toBeNull();
    expect([textIn('Name'), textIn('Last Name'), textIn('Address')]).toEqual(['Ada Eze', 'Obi', '1 Marina']);
    await type('Last Name', 'Eze');
    // With the address gone from the record, the street goes back to empty, but the typed "Eze"
    // stays.
    await refresh({ ...ada, name: 'Chi', addresses: [] });
    expect([textIn('Name'), textIn('Last Name'), textIn('Address')]).toEqual(['Chi', 'Eze', '']);
  });

  test('what was typed stays when somebody else has deleted the customer meanwhile, but not the page behind it', async () => {
    backEnd({ 'GET customers/7': { customer: ada }, 'GET orders': { orders: { data: [], current_page: 1 } } });
    await open('CUSTOMER_DETAILS', { id: 7 });
    await edit();
    await type('Name', 'Chi');
    backEnd({ 'PUT customers/7': status(404), 'GET customers/7': status(404) });
    await press('Save');
    await wait(2000);
    // One message after two seconds: the failed save reports, and the form isn't closed for the
    // missing record as it would be on opening.
    expect([textIn('Name'), said()]).toEqual(['Chi', ['Updating customer failed / It may have been deleted meanwhile']]);
    await goBack();
    await press('Discard');
    await wait(2000);
    // With the form gone, the details close too, since their customer no longer loads.
    expect([stack(), said().at(-1)]).toEqual([['HOME_TAB'], 'Customer no longer exists']);
  });

  // The last row has no id, so there is nothing to ask for and no answer to give.
  test.each<[string, object, unknown, string[]]>([
    ['is gone', { id: 7 }, status(404), ['Customer no longer exists']],
    ['cannot be loaded', { id: 7 }, noConnection, ['An error occured while fetching customer']],
    ['is not in the answer', { id: 7 }, {}, ['An error occured while fetching customer']],
    ['was not named', {}, undefined, ['Customer no longer exists']],
  ])('one who %s closes the form', async (_, params, answer, shown) => {
    backEnd({ 'GET customers/7': answer, 'GET stats/home': {} });
    await open('CUSTOMER', { action: SCREEN_EDIT_CUSTOMER, ...params });
    // The second try waits a moment.
    await wait(2000);
    expect([isClosed(), said()]).toEqual([true, shown]);
  });
});

test('a link without any parameter adds a customer', async () => {
  backEnd({ 'GET customers': newest() });
  await open('CUSTOMER');
  expect(screen.getByRole('heading', { name: 'Add Customer' })).toBeTruthy();
});
