import { act } from '@testing-library/react-native';
import { CustomRichEditor } from '@/components/forms/CustomRichEditor';
import {
  asked,
  backEnd,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  type,
  wait,
  where,
} from '@/testing';

const returns = { id: 1, title: 'Returns', content: '<p>Within <b>7 days</b> &amp; unworn.</p>', active: 1 };
const holidays = { id: 2, title: 'Holidays', content: '<div>Closed</div>', active: 0 };
const discard = 'Discard Changes / Your changes would be discarded if you leave without saving';
const isClosed = () => stack().length === 1;

/** The editor is a page of its own: this is what it tells of its text. */
async function write(html: string) {
  act(() => {
    (screen.UNSAFE_getByType(CustomRichEditor).props as { setFieldValue: (text: string) => void }).setFieldValue(html);
  });
  await wait();
}

test('one note is switched at a time, and shows what the back end made of it', async () => {
  const answer = later();
  backEnd({ 'GET invoicenotes': { notes: [returns, holidays] }, 'POST invoicenotes/2/toggle': answer });
  await open('INVOICE_NOTE');
  expect(screen.getByText('Within 7 days & unworn.')).toBeTruthy();
  await press('Use Holidays');
  expect(screen.getByRole('switch', { name: 'Use Returns' })).toHaveProp('disabled', true);
  expect(screen.queryByRole('switch', { name: 'Use Holidays' })).toBeNull();
  backEnd({
    'GET invoicenotes': {
      notes: [
        { ...returns, active: 0 },
        { ...holidays, active: 1 },
      ],
    },
    'POST invoicenotes/1/toggle': status(403, { message: 'Not yours' }),
  });
  answer.give({});
  await wait();
  const switches = () => ['Returns', 'Holidays'].map((name) => screen.getByRole('switch', { name: `Use ${name}` }).props.value as boolean);
  expect(switches()).toEqual([false, true]);
  await press('Use Returns');
  expect([switches(), said()]).toEqual([[false, true], ['The note could not be switched / Not yours']]);
  await press('Returns');
  expect(where()).toEqual(['EDIT_INVOICE_NOTE', { note: { ...returns, active: 0 } }]);
});

test.each([
  ['Save', 0],
  ['Save and Activate', 1],
])('"%s" adds a note once, and keeps it after a refusal', async (button, active) => {
  backEnd({ 'GET invoicenotes': { notes: [] }, 'POST invoicenotes': inTurn(status(422, { errors: { title: ['Too long'] } }), {}) });
  await open('ADD_INVOICE_NOTE');
  await type('Enter Title', 'Returns');
  await write('<div><br></div>');
  expect(screen.getByRole('button', { name: 'Save and Activate' })).toBeDisabled();
  await press('Save');
  expect([sent(), said()]).toEqual([[], []]);
  await write('<b>7</b> days');
  await press(button);
  expect([said(), isClosed()]).toEqual([['The note could not be saved / Title: Too long'], false]);
  expect(field('Enter Title')).toHaveProp('value', 'Returns');
  await pressTwice(button);
  const body = { title: 'Returns', content: '<b>7</b> days', active };
  expect(sent()).toEqual([
    ['POST invoicenotes', body],
    ['POST invoicenotes', body],
  ]);
  expect([said()[1], isClosed()]).toEqual(['Success! / Note saved and activated successfully', true]);
});

test('a new note whose answer was lost is found, not made twice', async () => {
  backEnd({
    'GET invoicenotes': inTurn({ notes: [{ ...returns, id: 1 }] }, noConnection, { notes: [{ ...returns, id: 2 }, returns] }),
    'POST invoicenotes': noConnection,
  });
  await open('ADD_INVOICE_NOTE');
  await type('Enter Title', 'Returns');
  await write('7 days');
  await press('Save');
  expect(isClosed()).toBe(false);
  await press('Save');
  expect([sent().length, isClosed()]).toEqual([1, true]);
});

test('leaving asks as soon as something is filled in; "Cancel" never does', async () => {
  backEnd({ 'GET invoicenotes': { notes: [] } });
  await open('ADD_INVOICE_NOTE');
  await type('Enter Title', 'Returns');
  await goBack();
  expect([said(), isClosed()]).toEqual([[discard], false]);
  await press('Continue Editing');
  await type('Enter Title', '');
  await goBack();
  expect(isClosed()).toBe(true);
  await open('ADD_INVOICE_NOTE');
  await type('Enter Title', 'Returns');
  await press('Cancel');
  expect([said(), isClosed()]).toEqual([[discard], true]);
});

describe('a note that is edited', () => {
  const openNote = (answers: Record<string, unknown>) => {
    backEnd({ 'GET invoicenotes': { notes: [returns] }, ...answers });
    return open('EDIT_INVOICE_NOTE', { note: returns });
  };

  test('keeps what a colleague has written since it was opened', async () => {
    await openNote({ 'GET invoicenotes': { notes: [{ ...returns, content: 'Within 14 days' }] }, 'PUT invoicenotes/1': {} });
    await type('Enter Title', 'Exchange');
    await press('Save and Activate');
    expect(sent()).toEqual([['PUT invoicenotes/1', { title: 'Exchange', content: 'Within 14 days', active: 1 }]]);
  });

  test('asks before it is left, also unchanged, and can be taken out of use', async () => {
    await openNote({ 'PUT invoicenotes/1': {} });
    await goBack();
    expect(said()).toEqual([discard]);
    await press('Continue Editing');
    await press('Save');
    expect(sent()).toEqual([['PUT invoicenotes/1', { title: 'Returns', content: returns.content, active: 0 }]]);
    expect([said()[1], isClosed()]).toEqual(['Success! / Note Updated successfully', true]);
  });

  test.each<[string, unknown[]]>([
    ['at the second try', [noConnection, {}]],
    ['though somebody else was quicker', [status(404)]],
  ])('is deleted %s', async (_, answers) => {
    await openNote({ 'DELETE invoicenotes/1': inTurn(...answers) });
    await press('Delete');
    for (const __ of answers) await press('Yes, delete');
    expect(sent()).toHaveLength(answers.length);
    expect([said().at(-1), isClosed()]).toEqual(['Success! / Note Deleted successfully', true]);
  });

  test('closes at once when a link names none', async () => {
    await open('EDIT_INVOICE_NOTE');
    expect([isClosed(), asked()]).toEqual([true, []]);
  });
});
