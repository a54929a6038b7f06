/*
 * Follows a campaign from the form to its report: what is sent, how an answer is read, sorted and
 * searched, and how the recipients' statuses are grouped and coloured. Small checks of reachable
 * customers, credits and prices stand beside it. The helpers are called directly on plain values,
 * and the tests share nothing but three customers and a function that makes campaigns. Many
 * answers are broken on purpose, with nulls, numbers as text or unknown words, because the readers
 * have to cope with them.
 */
import type { CustomerRecord } from '@/features/customers/types';
import type { MessagingCampaign } from '../types';
import { campaignRequest, getCharacterCount, getSelectCustomerText, newCampaign, type CampaignValues } from './campaignForm';
import { buckets, campaignData, getStatusColor, searchReport } from './campaignReport';
import { getMessageStatusText, newestFirst, readCampaign, searchCampaigns } from './campaigns';
import { creditsText, messagingCredits, planPrice } from './credits';
import { isReachable, recipientOf } from './recipients';

const [ada, bola, chi] = [
  { id: '0803', name: 'Ada' },
  { id: '0805', name: 'Bola' },
  { id: '0807', name: 'Chi' },
];

// The last column holds only what differs from row to row; name, content and status are added in
// the check. Recipients are [] when everybody is meant but null when only groups are chosen, so
// the two cases must not be merged.
test.each<[string, Partial<CampaignValues>, object]>([
  ['an SMS to one customer', { type: 'sms', customers: [ada] }, { type: 'sms', subject: null, send_all: false, recipients: ['0803'], groups: [] }],
  ['an SMS to everybody', { type: 'sms', customers: 'all', groups: [3] }, { type: 'sms', subject: null, send_all: true, recipients: [], groups: [3] }],
  [
    'an e-mail to groups only',
    { groups: [7, 3] },
    { type: 'email', subject: 'Hello', send_all: false, recipients: null, groups: [7, 3], from_name: 'Ada Shop', from_email: 'ada@example.com' },
  ],
  [
    'an e-mail with a picture, to customers in the order of their ticks',
    { customers: [bola, ada], banner: { name: 'b.png', path: '/media/b.png' } },
    {
      type: 'email',
      subject: 'Hello',
      send_all: false,
      recipients: ['0805', '0803'],
      groups: [],
      from_name: 'Ada Shop',
      from_email: 'ada@example.com',
      banner: expect.stringMatching(/^http.*[^/]\/media\/b\.png$/) as string,
    },
  ],
  [
    'a picture that an SMS can’t take',
    { type: 'sms', customers: [ada], banner: { name: 'b.png', path: '/b.png' } },
    { type: 'sms', subject: null, send_all: false, recipients: ['0803'], groups: [] },
  ],
])('what is sent: %s', (_, values, request) => {
  // The row's values come last and replace the defaults. A row without a type is therefore an
  // e-mail, as a new campaign is.
  const sent = campaignRequest(
    { ...newCampaign(), name: 'Sale', subject: 'Hello', content: '50% off', ...values },
    { name: 'Ada Shop', email: 'ada@example.com' },
  );
  // The strict comparison also counts keys whose value is undefined. An SMS must leave out banner,
  // from_name and from_email entirely, not merely leave them empty.
  expect(sent).toStrictEqual({ name: 'Sale', content: '50% off', status: 'active', ...request });
});

test.each<[CampaignValues['customers'], string]>([
  [[], ''],
  ['all', 'All customers selected'],
  [[ada], 'Ada'],
  [[ada, bola, chi], 'Ada and 2 other(s)'],
])('the chosen customers %j read %j', (customers, text) => {
  expect(getSelectCustomerText(customers)).toBe(text);
});

test('an SMS begins its next page with the 160th character', () => {
  expect([0, 159, 160, 320].map((length) => getCharacterCount('x'.repeat(length)))).toEqual(['0/1', '159/1', '160/2', '320/3']);
});

// The last two columns are whether an SMS reaches the customer and whom it would be addressed to.
// The recipient is made even for a number that can't be reached, with an empty id where there is
// no number at all.
test.each<[string, Partial<CustomerRecord>, boolean, object]>([
  ['a number that works', { name: 'Ada', phone: '0803', phone_valid: true }, true, { id: '0803', name: 'Ada' }],
  ['one that does not', { name: null, first_name: 'Ada', last_name: 'Obi', phone: '0803', phone_valid: false }, false, { id: '0803', name: 'Ada, Obi' }],
  ['one that was never tried', { name: 'Ada', phone: '0803' }, false, { id: '0803', name: 'Ada' }],
  ['none', { name: 'Ada', phone: null, phone_valid: true }, false, { id: '', name: 'Ada' }],
])('an SMS and a customer with %s', (_, customer, reaches, recipient) => {
  // The e-mail address is valid in every row, so a wrong look at email_valid would show up as a
  // customer who is reachable by SMS.
  const record = { id: 1, email: 'ada@example.com', email_valid: true, ...customer };
  expect([isReachable(record, 'sms'), recipientOf(record, 'sms')]).toEqual([reaches, recipient]);
});

// Capitals don't matter here. A status that isn't in the table and one that is missing both end in
// the same fallback text.
test.each([
  ['COMPLETED', 'Sent'],
  ['active', 'Sending'],
  ['cancelled', 'Not sent'],
  ['failed', 'Not sent'],
  ['queued', "Couldn't send"],
  [undefined, "Couldn't send"],
])('the status %s reads %s', (status, text) => {
  expect(getMessageStatusText(status)).toBe(text);
});

const campaign = (fields: Partial<MessagingCampaign>): MessagingCampaign => ({ id: 1, ...fields });

test('a campaign is read as far as it is known', () => {
  // The title stands in for a name that is null. The count says 1 although no recipients came
  // along: it is read on its own and doesn't fill the list.
  expect(readCampaign(campaign({ name: null, title: 'Eid', type: 'sms', created_at: '2024-03-05 14:07:00', recipients_count: 1 }))).toMatchObject({
    name: 'Eid',
    channel: 'SMS',
    date: '5/3/2024',
    time: '5/3/2024 at 14:7',
    recipients: [],
    entries: [],
  });
  // A malformed answer must not throw: a date that can't be read becomes an empty text, a null
  // among the recipients is dropped, and entries that are no list become an empty one.
  expect(readCampaign({ id: 1, type: 'email', created_at: 'soon', recipients: [null, 'a@b.c'], entries: 'none' })).toMatchObject({
    name: '',
    channel: 'Email',
    date: '',
    time: '',
    recipients: ['a@b.c'],
    entries: [],
  });
});

test('campaigns stand from the newest to the oldest and are found by what is stored of them', () => {
  // The null has to be gone before sorting, since the comparison reads created_at of both
  // campaigns and would throw on it.
  const all = newestFirst([
    campaign({ id: 71, name: 'Sale', created_at: '2024-03-05T10:00:00Z', status: 'completed', recipients: null, subject: null }),
    null as unknown as MessagingCampaign,
    campaign({ id: 82, content: '<p>Lace</p>', created_at: '2024-03-06T10:00:00Z', recipients: ['Ada@example.com'], type: 'email' }),
  ]);
  expect(all.map(({ id }) => id)).toEqual([82, 71]);
  const found = (search: string) => searchCampaigns(search, all).map(({ id }) => id);
  // 'sent' finds nothing although a completed campaign reads 'Sent' on the screen: the stored
  // status is searched, not its label. 'null' finds nothing either, because empty fields are
  // turned into empty texts rather than the word.
  expect(['', 'SALE', 'tue mar 05 2024', 'complet', 'sent', 'ada@', 'lace', '82', 'null'].map(found)).toEqual([
    [82, 71],
    [71],
    [71],
    [71],
    [],
    [82],
    [82],
    [82],
    [],
  ]);
});

test('the report tells apart how the messages fared', () => {
  // 'Success' and 'Sent' differ from their neighbours only by the capital. The first still counts
  // as delivered, while the second is listed under 'All' alone.
  const statuses = ['success', 'Success', 'submitted', 'absentsubscriber', 'Sent', 'expired', 'userinblacklist', 'waiting'];
  // The recipient 'x' must not turn up in the report, because entries take precedence over bare
  // addresses. The first entry has no name, so its row shows the number 0800 instead.
  const sent = readCampaign(
    campaign({
      recipients: ['x'],
      entries: statuses.map((status, index) => ({ customer_name: index ? `Bola ${index}` : null, recipient: `080${index}`, status })),
    }),
  );
  const listed = Object.fromEntries(buckets.map((bucket) => [bucket.label, campaignData(sent, bucket).map(({ status }) => status)]));
  expect(listed).toEqual({
    All: statuses,
    Delivered: ['success', 'Success'],
    Sent: ['submitted'],
    Waiting: ['waiting'],
    Failed: ['absentsubscriber'],
    Rejected: ['expired', 'userinblacklist'],
  });
  const all = campaignData(sent, buckets[0]);
  // Rows are found by status, by name and by number, in that order of the searches; 'SUCC' matches
  // both spellings.
  expect(
    ['', 'SUCC', 'bola 3', '0800'].map((search) =>
      searchReport(search, all)
        .map(({ text }) => text)
        .join(),
    ),
  ).toEqual(['0800,Bola 1,Bola 2,Bola 3,Bola 4,Bola 5,Bola 6,Bola 7', '0800,Bola 1', 'Bola 3', '0800']);
  // Colours are looked up with capitals as they are, so 'Success' gets the same grey as a status
  // without an entry.
  expect(getStatusColor('Success')).toEqual(getStatusColor('submitted'));
  expect(getStatusColor('expired')).not.toEqual(getStatusColor('userinblacklist'));
});

test('without a report the addresses alone are listed, whatever is asked of them', () => {
  // The bucket used below is 'Delivered', yet both addresses pass it: without entries there is no
  // status to filter by, and only the search takes one away.
  const old = readCampaign(campaign({ recipients: ['Ada@example.com', 'bola@example.com'], entries: [] }));
  expect(searchReport('ada', campaignData(old, buckets[1])).map(({ text }) => text)).toEqual(['Ada@example.com']);
});

test('credits and their prices', () => {
  // Credits bought may arrive as text. They have to be added as numbers, giving 70 and not '5020'.
  expect(messagingCredits({ message_credits: 50, purchased_messaging_credits: '20' as unknown as number })).toBe(70);
  expect(messagingCredits({})).toBe(0);
  const plan = { id: 1, name: '', credits: '10000' };
  // Prices are rounded to whole naira, 4999.5 to 5,000, and one that isn't a number is shown as it
  // came.
  expect([4999.5, '25000.00', 'on request'].map((price) => planPrice({ ...plan, price }))).toEqual(['NGN 5,000', 'NGN 25,000', 'on request']);
  expect(creditsText({ ...plan, price: 1 })).toBe('10,000');
});
