/*
 * Plays through the choice of recipients in the campaign form, for single customers and for
 * groups, by tapping what is shown and reading what is asked of a mocked back end. Before each
 * test the form is opened with one customer who can be reached by email, Ada, and one who can't,
 * Bola. Both pickers keep ticks of their own until their button hands them to the form, so many
 * tests tick, confirm and then read the form's field through `chosen`. `later` holds an answer
 * back until `give`, and `inTurn` answers successive calls differently.
 */
import { asked, backEnd, field, inTurn, later, noConnection, open, press, said, screen, sent, status, type, wait } from '@/testing';

const ada = { id: 1, name: 'Ada', email: 'ada@example.com', email_valid: true };
/**
 * With `name` null, the name on screen has to be made up from `first_name` and `last_name`. The
 * address lacks its domain and is flagged invalid, which puts this customer out of reach by email.
 */
const bola = { id: 2, name: null, first_name: 'Bola', last_name: 'Ade', email: 'bola@', email_valid: false };
const page = <Row,>(data: Row[]) => ({ data, current_page: 1, next_page_url: null });
const unreachable = { invalidEmails: page([bola]), invalidPhones: page([]), invalidEmailsCount: 1, invalidPhonesCount: 0 };
/**
 * This group comes in the paged list and `everybody` in the separate `default` one; the picker has
 * to show both. Their counts, 12 and 1, cover plural and singular.
 */
const vip = { id: 3, name: 'VIP', customers_count: 12 };
const everybody = { id: 9, name: 'Everybody', customers_count: 1 };

beforeEach(async () => {
  backEnd({
    'GET campaign': { campaigns: [] },
    'GET customers': { customers: page([ada, bola]), campaignParams: unreachable },
    'GET v2/customers/groups': { groups: page([vip]), default: [everybody] },
    'GET customers/invalid-contacts': unreachable,
  });
  await open('CAMPAIGN');
});

/**
 * What the form's field says was chosen. It is undefined as long as nothing has been handed over,
 * whatever is ticked in the picker.
 */
const chosen = (name: string) => (screen.getByRole('combobox', { name }).props as { 'aria-valuetext'?: string })['aria-valuetext'];

describe('customers', () => {
  beforeEach(() => press('Select Customer'));

  test('one whom the campaign can’t reach is not to be ticked, and says why', async () => {
    expect(screen.queryByRole('checkbox', { name: /bola/i })).toBeNull();
    await press(/^Invalid information/);
    expect(screen.getByText('This customer has an invalid email address')).toBeTruthy();
  });

  test('all can be chosen at once, except those who are out of reach', async () => {
    await press(/Ada/);
    await press('Select all customers');
    expect(screen.getByRole('checkbox', { name: /Ada/ })).toBeChecked();
    await press('Click to see affected customers');
    expect(screen.getByText('Excluded Selections (1)')).toBeTruthy();
    expect(screen.getByText('Bola Ade')).toBeTruthy();
    await press('Close');
    // One letter apart: 'Select Customers' is the picker's button that hands the choice over,
    // 'Select Customer' the form's field that opens the picker again.
    await press('Select Customers');
    expect(chosen('Select Customer')).toBe('All customers selected');
    await press('Select Customer');
    await press('Select all customers');
    expect(screen.getByRole('checkbox', { name: /Ada/ })).not.toBeChecked();
  });

  test('their number is not said before it is known', async () => {
    await press('Select all customers');
    const answer = later();
    // Replaces this one answer and leaves the rest of the table as it was, so the list of excluded
    // customers opens while the customers are still being loaded.
    backEnd({ 'GET customers': answer });
    await press('Click to see affected customers');
    expect(screen.getByRole('heading', { name: /^Excluded/ })).toHaveTextContent('Excluded Selections');
    answer.give({ customers: page([ada, bola]), campaignParams: unreachable });
    await wait();
    expect(screen.getByText('Excluded Selections (1)')).toBeTruthy();
  });

  test('those whom a search shows are not taken for all; what was ticked outlives a look back at the form', async () => {
    await press(/Ada/);
    await type('Search...', 'a');
    expect(screen.queryByRole('checkbox', { name: 'Select all customers' })).toBeNull();
    // Going back without the picker's button hands nothing over, so the field stays empty, yet the
    // tick on Ada is there when the picker opens again.
    await press('Back');
    expect(chosen('Select Customer')).toBeUndefined();
    await press('Select Customer');
    expect(screen.getByRole('checkbox', { name: /Ada/ })).toBeChecked();
  });

  test('a wrong address is corrected on the way', async () => {
    // One answer for each save that gets as far as the back end: an error shown at the field, a
    // refusal with a message, a failure without one, a lost connection and at last success.
    backEnd({
      'PUT customers/2': inTurn(
        status(422, { errors: { email: ['It is taken.'] } }),
        status(403, { message: 'Not yours.' }),
        { success: false },
        noConnection,
        {
          success: true,
          customer: { ...bola, email: 'bola@example.com', email_valid: true },
        },
      ),
    });
    await press('Edit Bola, Ade');
    await type('Email Address', 'bola');
    await press('Save Changes');
    // An address without a domain is stopped in the form, so nothing has been sent and the five
    // answers are all still to come.
    expect([screen.getByText('Please enter a valid email address'), sent()]).toEqual([expect.anything(), []]);
    await type('Email Address', 'bola@example.com');
    await press('Save Changes');
    expect(screen.getByText('It is taken.')).toBeTruthy();
    await press('Save Changes');
    await press('OK');
    await press('Save Changes');
    await press('Save Changes');
    await press('OK');
    // Four failures later the form is still open with what was typed.
    expect(field('Email Address')).toHaveProp('value', 'bola@example.com');
    // The list has to show the corrected address after the save. The answers to the PUT remain in
    // place beside this one.
    backEnd({ 'GET customers': { customers: page([ada, { ...bola, email: 'bola@example.com', email_valid: true }]), campaignParams: unreachable } });
    await press('Save Changes');
    // The corrected customer has become a row that can be ticked, but is not ticked on the
    // merchant's behalf.
    expect(screen.getByRole('checkbox', { name: /bola/ })).not.toBeChecked();
    expect(said()).toEqual([
      'An error occured / Not yours.',
      'Action Failed / Updating customer failed. Please try again',
      'Oops... / An unexpected error occured',
    ]);
    // The address alone is sent, as nothing else was changed.
    expect(sent().at(-1)).toEqual(['PUT customers/2', { email: 'bola@example.com' }]);
    expect(screen.queryByText('Edit Information')).toBeNull();
  });
});

test('a number that is too short is not saved', async () => {
  await press('Select Messaging channel');
  await press('SMS');
  // Ada has no phone number, so by SMS it is her row that offers the correction.
  await press('Select Customer');
  await press('Edit Ada');
  await type('Phone Number', '0803123456');
  await press('Save Changes');
  expect([screen.getByText('Please enter a valid phone number'), sent()]).toEqual([expect.anything(), []]);
});

test.each([
  ['Select Customer', /Ada/, 'Select Customers'],
  ['Select Customer Group', /VIP/, 'Select Customer Group(s)'],
])('%s: who was chosen can be taken out again', async (label, row, done) => {
  // The count decides: at 0 the groups are handed over without the step that lists affected
  // customers, although Bola is still in the list of the same answer.
  backEnd({ 'GET customers/invalid-contacts': { ...unreachable, invalidEmailsCount: 0 } });
  await press(label);
  expect(screen.getByRole('button', { name: done })).toBeDisabled();
  // The first round ticks and hands over one row. The second unticks it, and the button must work
  // with nothing ticked, or an earlier choice could not be taken back.
  for (const isChosen of [true, false]) {
    await press(row);
    await press(done);
    expect(chosen(label) !== undefined).toBe(isChosen);
    if (isChosen) await press(label);
  }
});

describe('groups', () => {
  beforeEach(() => press('Select Customer Group'));

  test('those whose members are out of reach are taken once the merchant knows', async () => {
    expect([screen.getByText('12 customers'), screen.getByText('1 customer')]).toHaveLength(2);
    await press(/VIP/);
    await press(/Everybody/);
    await press('Select Customer Group(s)');
    expect(screen.getByText('Bola Ade')).toBeTruthy();
    // To know whether there are any, and to list them.
    expect(asked().filter((path) => /^customers\/invalid-contacts\?.*customerGroups=%5B3%2C9%5D/.test(path))).toHaveLength(2);
    await press('Close');
    // Closing the list of affected customers has chosen nothing yet. It takes another press and
    // then 'Proceed' to accept that they are left out.
    await press('Select Customer Group(s)');
    await press('Proceed');
    expect(chosen('Select Customer Group')).toBe('2 group(s) selected');
  });

  test('whoever goes back while they are checked has chosen none', async () => {
    const answer = later();
    backEnd({ 'GET customers/invalid-contacts': answer });
    await press(/VIP/);
    await press('Select Customer Group(s)');
    await press('Back');
    // The check ends well, but after the merchant has left, so its result must not be written into
    // the form.
    answer.give({ ...unreachable, invalidEmailsCount: 0 });
    await wait();
    expect(chosen('Select Customer Group')).toBeUndefined();
  });

  test.each([
    ['without a connection', noConnection],
    ['at a fault of the server', status(500)],
  ])('%s they can’t be checked, and stay ticked', async (_, answer) => {
    // The second answer is a good one. The group is not ticked again before the second press, so
    // that press can succeed only if the tick outlived the failure.
    backEnd({ 'GET customers/invalid-contacts': inTurn(answer, { ...unreachable, invalidEmailsCount: 0 }) });
    await press(/VIP/);
    await press('Select Customer Group(s)');
    expect(said()).toEqual([expect.stringMatching(/^The customer groups could not be checked/)]);
    await wait(1000);
    await press('Select Customer Group(s)');
    expect(chosen('Select Customer Group')).toBe('1 group(s) selected');
  });
});
