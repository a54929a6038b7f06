import { updateStoreInfo } from '@/state/settings/actions';
import {
  backEnd,
  choosePhotos,
  dispatch,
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
  type,
  wait,
  where,
} from '@/testing';

const ada = { id: 1, name: 'Ada', email: 'ada@example.com', email_valid: true, phone: '08031234567', phone_valid: true };
const bola = { id: 2, name: 'Bola', email: 'bola@example.com', email_valid: true, phone: '0805123456', phone_valid: false };
const page = <Row,>(data: Row[]) => ({ data, current_page: 1, next_page_url: null });
const unreachable = { invalidEmails: page([]), invalidPhones: page([bola]), invalidEmailsCount: 0, invalidPhonesCount: 1 };
const queued = { campaign: { id: 7 } };
const sale = { type: 'sms', name: 'Sale', subject: null, content: '50% off', status: 'active', send_all: false, recipients: ['08031234567'], groups: [] };

beforeEach(() => {
  backEnd({
    'GET customers': { customers: page([ada, bola]), campaignParams: unreachable },
    'GET v2/customers/groups': { groups: page([{ id: 3, name: 'VIP', customers_count: 1 }]), default: [{ id: 9, name: 'Everybody', customers_count: 2 }] },
    'GET customers/invalid-contacts': unreachable,
    'GET campaign': { campaigns: [] },
    'GET settings/store': noConnection,
    'POST campaign/estimate': { credits: 3 },
    'POST campaign': queued,
  });
  dispatch(updateStoreInfo({ id: 4, name: 'Ada Shop', message_credits: 50, purchased_messaging_credits: 20 }));
});

const chosen = (name: string) => (screen.getByRole('combobox', { name }).props as { 'aria-valuetext'?: string })['aria-valuetext'];
const isClosed = () => !stack().includes('CAMPAIGN');
const bodies = () => sent().map(([call, body]) => [call, body]);

/** An SMS to Ada, all written. */
async function write(params?: object) {
  await open('CAMPAIGN', params);
  await press('Select Messaging channel');
  await press('SMS');
  await press('Select Customer');
  await press(/Ada/);
  await press('Select Customers');
  await type(/^Campaign name/, 'Sale');
  await type('Enter campaign message content', '50% off');
}

test('what was estimated is shown with its cost, and sent once', async () => {
  await write();
  await press('Preview & Send Campaign');
  expect(screen.getByText(/would cost 3 messaging credits/)).toBeTruthy();
  expect(screen.getByText('Credit: 70')).toBeTruthy();
  await pressTwice('Send Campaign');
  expect(bodies()).toEqual([
    ['POST campaign/estimate', sale],
    ['POST campaign', sale],
  ]);
  expect([isClosed(), said()]).toEqual([true, ['Success / Your campaign has been queued successfully.']]);
  expect(events()).toMatchObject(['mixpanel', 'customerIo', 'uxCam'].map((service) => [service, 'zavlo_messaging_sms_campaign_create', { campaign_id: 7 }]));
});

test('what was sent is listed before the campaigns have been loaded again', async () => {
  await open('MESSAGING');
  await press('Campaigns');
  await write();
  await press('Preview & Send Campaign');
  backEnd({ 'GET campaign': later() });
  await press('Send Campaign');
  expect(screen.getByText('0 Customers | Sending')).toBeTruthy();
});

test('the first steps end with the campaign that was sent in them', async () => {
  await openBlank('COUPON');
  await write({ isFirstSignIn: true });
  await press('Preview & Send Campaign');
  await press('Send Campaign');
  expect(where()).toEqual(['HOME_TAB']);
});

test('closing the preview leads back to the form, and nothing is sent', async () => {
  await write();
  await press('Preview & Send Campaign');
  await press('Close');
  await type(/^Campaign name/, 'Big sale');
  await press('Preview & Send Campaign');
  await press('Send Campaign');
  expect(bodies().map(([call, body]) => [call, (body as typeof sale).name])).toEqual([
    ['POST campaign/estimate', 'Sale'],
    ['POST campaign/estimate', 'Big sale'],
    ['POST campaign', 'Big sale'],
  ]);
  expect(said()).toEqual(['Success / Your campaign has been queued successfully.']);
});

test('whoever goes back while the cost is asked for first decides about the changes', async () => {
  for (const decision of ['Discard', 'Continue Editing']) {
    const estimate = later();
    backEnd({ 'POST campaign/estimate': estimate });
    await write();
    await press('Preview & Send Campaign');
    await goBack();
    estimate.give({ credits: 3 });
    await wait();
    expect(screen.queryByRole('button', { name: 'Send Campaign' })).toBeNull();
    await press(decision);
    expect([isClosed(), screen.queryByRole('button', { name: 'Send Campaign' }) === null]).toEqual(Array(2).fill(decision === 'Discard'));
  }
  await press('Send Campaign');
  expect(bodies().map(([call]) => call)).toEqual(['POST campaign/estimate', 'POST campaign/estimate', 'POST campaign']);
});

test('what the back end says of a field stays there while others are changed', async () => {
  backEnd({ 'POST campaign/estimate': status(422, { errors: { name: ['Too', 'short.'], recipients: 'Nobody there.' } }) });
  await write();
  await press('Preview & Send Campaign');
  await type('Enter campaign message content', '60% off');
  expect(screen.getByText('Too short.')).toBeTruthy();
  expect(screen.queryByText('Send Message')).toBeNull();
  expect(said()).toEqual(['Your campaign could not be sent / Recipients: Nobody there.']);
});

const unsure = 'Please check first / Campaign\nNo answer came from your store, so this may have been done already. See how things stand before you try again.';
const shown = (text: string | RegExp) => screen.queryByText(text) !== null;

test.each<[string, unknown, string[], boolean]>([
  ['that is refused', status(422, { message: 'Not enough credits.' }), ['Your campaign could not be sent / Not enough credits.'], false],
  ['whose answer is lost', noConnection, [unsure], true],
  ['that the server fails at', status(500), ['Oops... / An unexpected error occured. We are resolving it.', unsure], true],
  ['that is answered without a campaign', {}, [unsure.replace(/No answer.*already/, 'Your store’s answer doesn’t show whether this was done')], true],
  ['that was plainly not made', { success: false }, ['There was an error creating your campaign. Please try again'], false],
])('a campaign %s leaves the form as it was', async (_, answer, texts, maybeSent) => {
  backEnd({ 'POST campaign': answer, 'GET settings/store': { store: { message_credits: 0, purchased_messaging_credits: '7' } } });
  await write();
  await press('Preview & Send Campaign');
  await press('Send Campaign');
  expect(said()).toEqual(texts);
  if (maybeSent) await press('OK');
  expect([isClosed(), shown('Send Message'), field(/^Campaign name/).props.value]).toEqual([false, false, 'Sale']);
  expect(events().map(([, event]) => event)).toEqual(Array(3).fill('zavlo_messaging_sms_campaign_create_error'));
  expect(JSON.stringify(events())).not.toContain('0803');
  // It may have cost some.
  await press('Preview & Send Campaign');
  expect(shown(maybeSent ? 'Credit: 7' : 'Credit: 70')).toBe(true);
});

const { status: _, ...kept } = { ...sale, id: 8, recipients: ['08031234567', '0805123456'] };
test.each<[string, object, boolean]>([
  ['the campaign', kept, true],
  ['one that was sent before', { ...kept, id: 6 }, false],
  ['one of a colleague to others', { ...kept, recipients: ['0805123456'] }, false],
])('after a lost answer, the newest campaign is %s', async (__, newest, isIt) => {
  backEnd({ 'POST campaign': noConnection, 'GET campaign': inTurn({ campaigns: [{ ...kept, id: 6 }] }, { campaigns: [newest] }) });
  await write();
  await press('Preview & Send Campaign');
  await press('Send Campaign');
  expect([isClosed(), said()]).toEqual([isIt, [isIt ? 'Success / Your campaign has been queued successfully.' : unsure]]);
});

test.each<[string, string, string]>([
  ['tells so', 'Sale', 'Success / Your campaign has been queued successfully.'],
  ['asks again before another text goes out', 'Big sale', 'Done already / Your first try was saved, without what you have changed since'],
])('a lost campaign that was sent after all is no second one, though its second preview was closed: the form %s', async (_, name, text) => {
  backEnd({ 'POST campaign': noConnection, 'GET campaign': inTurn({ campaigns: [] }, noConnection) });
  await write();
  await press('Preview & Send Campaign');
  await press('Send Campaign');
  await press('OK');
  await type(/^Campaign name/, name);
  await press('Preview & Send Campaign');
  await press('Save Again');
  await press('Close');
  backEnd({ 'GET campaign': { campaigns: [kept] } });
  const before = said().length;
  await press('Preview & Send Campaign');
  expect(said().slice(before)).toEqual([expect.stringContaining(text)]);
  expect(bodies().filter(([call]) => call === 'POST campaign')).toHaveLength(1);
});

test('a lost campaign that was sent after all is no second one, though what it costs could not be had at the second try', async () => {
  backEnd({
    'POST campaign': noConnection,
    'POST campaign/estimate': inTurn({ credits: 3 }, noConnection, { credits: 3 }),
    'GET campaign': inTurn({ campaigns: [] }, noConnection),
  });
  await write();
  await press('Preview & Send Campaign');
  await press('Send Campaign');
  await press('OK');
  await type(/^Campaign name/, 'Big sale');
  await press('Preview & Send Campaign');
  await press('Save Again');
  backEnd({ 'GET campaign': { campaigns: [kept] } });
  const before = said().length;
  await wait(1000);
  await press('Preview & Send Campaign');
  expect(said().slice(before)).toEqual([expect.stringContaining('Done already / Your first try was saved')]);
});

test('after a refused campaign, a cost that can’t be had is not taken for a campaign that may have been sent', async () => {
  backEnd({
    'POST campaign': status(422, { message: 'Not enough credits.' }),
    'POST campaign/estimate': inTurn({ credits: 3 }, noConnection),
    'GET campaign': inTurn({ campaigns: [] }, noConnection),
  });
  await write();
  await press('Preview & Send Campaign');
  await press('Send Campaign');
  for (let tries = 0; tries < 2; tries += 1) await press('Preview & Send Campaign');
  expect(said().join()).not.toContain('Please check first');
  expect(bodies().filter(([call]) => call === 'POST campaign')).toHaveLength(1);
});

test('another channel needs other contacts; groups and name stay', async () => {
  await open('CAMPAIGN');
  await type(/^Campaign name/, 'Sale');
  await press('Select Customer');
  await press(/Ada/);
  await press(/Bola/);
  await press('Select Customers');
  await press('Select Customer Group');
  await press(/VIP/);
  await press('Select Customer Group(s)');
  expect([chosen('Select Customer'), chosen('Select Customer Group')]).toEqual(['Ada and 1 other(s)', '1 group(s) selected']);
  await press('Select Messaging channel');
  await press('SMS');
  expect([chosen('Select Customer'), chosen('Select Customer Group')]).toEqual([undefined, '1 group(s) selected']);
  await press('Select Customer');
  expect(screen.getByRole('checkbox', { name: /Ada/ })).not.toBeChecked();
  await press('Back');
  await press('Preview & Send Campaign');
  expect(bodies()).toMatchObject([['POST campaign/estimate', { type: 'sms', name: 'Sale', recipients: null, send_all: false, groups: [3] }]]);
});

test('whoever has only looked at another channel is not asked about changes', async () => {
  await open('CAMPAIGN');
  await press('Select Messaging channel');
  await press('SMS');
  await goBack();
  expect([isClosed(), said()]).toEqual([true, []]);
});

test('an e-mail waits for its picture', async () => {
  const upload = later();
  backEnd({ 'POST media/upload': upload });
  await open('CAMPAIGN');
  await press('Select Customer');
  await press(/Ada/);
  await press('Select Customers');
  choosePhotos('sale.jpg');
  await press('Add Image');
  await press('Preview & Send Campaign');
  expect(sent().map(([call]) => call)).toEqual(['POST media/upload']);
  upload.give({ success: true, image: { path: '/sale.jpg' } });
  await wait();
  await press('Preview & Send Campaign');
  expect(sent().at(-1)).toMatchObject(['POST campaign/estimate', { banner: expect.stringMatching(/\/sale\.jpg$/) as string }]);
});

test('a campaign to nobody, or without credits, is not estimated', async () => {
  await open('CAMPAIGN');
  await press('Preview & Send Campaign');
  expect(screen.getByText('Please select a customer')).toBeTruthy();
  dispatch(updateStoreInfo({ message_credits: 0, purchased_messaging_credits: 0 }));
  await press('Preview & Send Campaign');
  expect(sent()).toEqual([]);
  await press('Get Credits');
  expect(where()).toEqual(['PURCHASE_MESSAGING_CREDIT']);
});

test('whether credits were bought elsewhere is seen to be looked up', async () => {
  const credits = later();
  backEnd({ 'GET settings/store': credits });
  dispatch(updateStoreInfo({ message_credits: 0, purchased_messaging_credits: 0 }));
  await write();
  await press('Preview & Send Campaign');
  expect(screen.getByRole('button', { name: 'Preview & Send Campaign' })).toBeBusy();
  credits.give({ store: { message_credits: 0, purchased_messaging_credits: 7 } });
  await wait();
  expect(screen.getByText('Credit: 7')).toBeTruthy();
});

test.each<[string, object | undefined, boolean]>([
  ['a tab', undefined, true],
  ['the first coupon', { isFirstSignIn: true }, true],
  ['a link', { isFirstSignIn: 'true' }, true],
  ['a first step that can’t be undone', { isFirstSignIn: false }, false],
])('opened from %s, it asks before a text is lost', async (_, params, hasWayBack) => {
  await open('CAMPAIGN', params);
  await type(/^Campaign name/, 'Sale');
  expect(screen.queryByRole('button', { name: 'Back' }) !== null).toBe(hasWayBack);
  if (hasWayBack) await press('Back');
  else await goBack();
  expect([isClosed(), said()]).toEqual([false, ['Discard Changes / Your changes would be discarded if you leave without saving']]);
  await press('Discard');
  expect(where()).toEqual(['HOME_TAB']);
});
