/*
 * Plays through a conversation with an Instagram customer by typing and tapping on the real page,
 * against a mocked back end that stands for both the shop's own API and Instagram's. `chat` fills
 * the store and opens the conversation; the tests then compare what was sent, what alerts said,
 * what the box holds and where the merchant is. Much of it is about timing: `later` holds an
 * answer back until `give`, so that a test can type, leave or sign out in between, and `inTurn`
 * gives successive calls different answers. `wait` lets pending work finish before anything is
 * checked.
 */
import { ActivityIndicator } from 'react-native';
import { WebView } from 'react-native-webview';
import { refreshSavedCustomer } from '@/features/customers/public';
import type { CustomerRecord } from '@/features/customers/types';
import { setMetaIntegration } from '@/features/integrations/public';
import { updateOrders } from '@/features/orders/public';
import { returnTo } from '@/navigation/core/navigate';
import { env } from '@/platform/env';
import { updateStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  choosePhotos,
  dispatch,
  field,
  fireEvent,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  outside,
  press,
  pressTwice,
  run,
  said,
  screen,
  sent,
  signIn,
  signOut,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';
import * as returns from '../constants';
import { addConversationMessage, setConversationFromIGWebhook, setConversations } from '../state/actions';
import type { Conversation, ConversationReturn, InstagramMessage } from '../types';

const graph = `${env.GRAPH_API_URL}/v19.0`;
/**
 * Without the token. A key of the table also answers calls that go on with a query, while `sent`
 * lists each call in full, with `?access_token=` behind it.
 */
const send = `POST ${graph}/me/messages`;
/**
 * From the customer, 501, unless told otherwise. The fixed time, 14:07 on 5 March, is what the
 * messages found on Instagram in later tests are earlier or later than.
 */
const written = (message_id: string, message: string, from = '501'): InstagramMessage => ({
  message_id,
  message,
  from,
  created_time: '2024-03-05T14:07:00+0000',
});
const bola: Conversation = {
  id: 't1',
  page_id: '100',
  igsid: '501',
  username: 'bola.k',
  name: 'Bola Kuti',
  profile_pic: 'https://x/b.png',
  messages: { m1: written('m1', 'Is the bag available?') },
};
/**
 * The credential holds 501, the `igsid` of Bola's conversation, which marks this record as the
 * customer who is writing there.
 */
const known: CustomerRecord = { id: 5, name: 'Bola', created_at: '2024-01-01', customer_social_credentials: [{ provider: 'instagram', provider_id: '501' }] };
/**
 * A single page, as `next_page_url` is null. Called with nothing it is an empty list, so in most
 * tests Bola is unknown to the shop.
 */
const customers = (...data: CustomerRecord[]) => ({ 'GET customers': { customers: { data, current_page: 1, next_page_url: null } } });
/**
 * The texts that went out to Instagram, in order, without uploads and other calls. A picture has
 * no text and would count as undefined.
 */
const texts = () =>
  sent()
    .filter(([call]) => (call as string).startsWith(send))
    .map(([, body]) => (body as { message: { text?: string } }).message.text);
/**
 * What stands in the box now, which is also where a text that could not be sent turns up again.
 */
const typed = () => field('Message').props.value as string;

/**
 * The test's own answers are spread last and so replace the empty list of customers.
 */
async function chat(table: object = {}, conversation = bola) {
  backEnd({ ...customers(), ...table });
  // The connection goes first: connecting another page empties the conversations, as the reload
  // test below shows.
  dispatch(setMetaIntegration({ id: 4, store_id: 7, page_id: '100', page_access_token: 'PT', igid: '900' }), setConversations({ t1: conversation }));
  await open('MESSAGE_CHAT', { id: 't1' });
}
/** From a picker, as it hands over its result. */
async function comeBack(action: object) {
  // Lies over the conversation, so that `returnTo` goes back to a page which is already open. The
  // action joins its params, and the `id` it was opened with stays.
  await openBlank('SELECT_ITEM');
  await run(() => returnTo('MESSAGE_CHAT', { action: action as ConversationReturn }));
}

describe('a text', () => {
  test('shows at once, goes out once as it was typed, and stays as what Instagram calls it', async () => {
    const answer = later();
    await chat({ [send]: answer });
    await type('Message', ' Yes! ');
    // The box is emptied within the first tap, so the second finds nothing to send and a single
    // call goes out.
    await pressTwice('Send message');
    expect(screen.getByText('Yes!')).toBeTruthy();
    expect(typed()).toBe('');
    answer.give({ message_id: 'm2' });
    await wait();
    expect(sent()).toEqual([
      [`${send}?access_token=PT`, { recipient: { id: '501' }, message: { text: ' Yes! ' }, messaging_type: 'MESSAGE_TAG', tag: 'HUMAN_AGENT' }],
    ]);
    // The message first stood there under a provisional key. `m2` must take its place; a third key
    // would mean that the text shows twice.
    expect(Object.keys(store.getState().messaging.conversations.t1!.messages)).toEqual(['m1', 'm2']);
  });

  // A refusal is certain, the other two are not: without a usable answer the message may have
  // arrived after all, and the alert is titled differently.
  test.each<[string, unknown, string]>([
    ['Instagram refuses', status(400, { error: { code: 10, error_subcode: 2534022 } }), 'Message not sent'],
    ['nobody answers', noConnection, 'Message could not be sent'],
    ['the answer says nothing', '<html>', 'Message could not be sent'],
  ])('that could not be sent because %s comes back, unless another one is being typed', async (_, answer, title) => {
    // The look-up on Instagram that follows a lost answer fails as well, so nothing can show that
    // the text arrived.
    await chat({ [send]: inTurn(answer, answer), [`GET ${graph}/100/conversations`]: noConnection });
    await type('Message', 'Yes');
    await press('Send message');
    expect(said()).toEqual([expect.stringContaining(`${title} / `)]);
    expect(said()[0]).toContain('message: "Yes"');
    await press('OK');
    expect([typed(), screen.queryByText('Yes')]).toEqual(['Yes', null]);

    const late = later();
    backEnd({ [send]: late });
    await press('Send message');
    // This time another text is begun before the failure is known. The box isn't empty by then, so
    // 'Yes' must not overwrite 'Tomorrow'.
    await type('Message', 'Tomorrow');
    late.give(answer);
    await wait();
    await press('OK');
    expect(typed()).toBe('Tomorrow');
  });

  test('that is refused after the merchant has left is there again in this conversation, and in no other', async () => {
    const answer = later();
    await chat({ [send]: answer });
    // The second conversation needs an `igsid` of its own, since unsent texts are kept by that and
    // not by the conversation's id.
    dispatch(setConversations({ t1: bola, t2: { ...bola, id: 't2', igsid: '502' } }));
    await type('Message', 'Yes');
    await press('Send message');
    await open('MESSAGE_CHAT', { id: 't2' });
    answer.give(status(400, { error: { code: 1 } }));
    await wait();
    // The alert appears over the other conversation, so it has to say whose message it was and
    // quote it.
    expect(said()).toEqual([expect.stringContaining('Bola Kuti\nAn error occurred while sending your message: "Yes"')]);
    await press('OK');
    expect(typed()).toBe('');
    await open('MESSAGE_CHAT', { id: 't1' });
    expect(typed()).toBe('Yes');
    // Emptying the box also drops what was kept for 501. Otherwise the way to `t2` and back would
    // bring 'Yes' up once more.
    await type('Message', '');
    await open('MESSAGE_CHAT', { id: 't2' });
    await open('MESSAGE_CHAT', { id: 't1' });
    expect(typed()).toBe('');
  });

  test('that is refused once the merchant is back is there again, too', async () => {
    const answer = later();
    await chat({ [send]: answer });
    await type('Message', 'Yes');
    await press('Send message');
    await goBack();
    // The box that sent the text is gone by now and the new one has opened empty. It learns of the
    // refusal because it subscribes to the kept texts.
    await open('MESSAGE_CHAT', { id: 't1' });
    answer.give(status(400, { error: { code: 1 } }));
    await wait();
    await press('OK');
    expect(typed()).toBe('Yes');
  });

  test('that got lost is not quoted to whoever signs in next', async () => {
    // The look-up on Instagram is never answered here, so the failed message is still undecided
    // when the merchant signs out.
    await chat({ [send]: noConnection, [`GET ${graph}/100/conversations`]: later() });
    await type('Message', 'Yes');
    await press('Send message');
    signOut();
    // An alert at any moment of these 20 seconds, quoting the former user's 'Yes', fails the test.
    await wait(20_000);
    expect(said()).toEqual([]);
  });

  test('that was refused is not shown to whoever signs in next', async () => {
    await chat({ [send]: status(400, { error: { code: 1 } }) });
    await type('Message', 'Yes');
    await press('Send message');
    await press('OK');
    await goBack();
    signOut();
    // The next user opens a conversation with the same `igsid`, 501, so a kept text that had
    // survived signing out would show up in this box.
    await chat();
    expect(typed()).toBe('');
  });

  test.each([
    ['comes late', { message_id: 'm2' }],
    ['gets lost', noConnection],
  ])('that Instagram tells of live before its answer %s stands there once, and is not offered again', async (_, end) => {
    const answer = later();
    await chat({ [send]: answer, [`GET ${graph}/m2/`]: { id: 'm2', from: { id: '900' }, to: { data: [{ id: '501' }] }, message: 'Yes' } });
    // The space at the end is missing from what Instagram reports, 'Yes', and the two must still
    // be taken for one message.
    await type('Message', 'Yes ');
    await press('Send message');
    // The sender is 900, the shop's own account, so this is news of the merchant's own message. It
    // carries no text, which is then fetched under `m2`.
    dispatch(setConversationFromIGWebhook({ sender: { id: '900' }, recipient: { id: '501' }, message: { mid: 'm2' } }));
    await wait();
    expect(screen.getAllByText('Yes').length).toBe(1);
    // Either ending must change nothing: the late id is known already, and a lost connection does
    // not matter for a message that has been seen to arrive.
    answer.give(end);
    await wait();
    expect([said(), typed(), screen.getAllByText('Yes').length]).toEqual([[], '', 1]);
  });

  // Both rows find the same words from the same sender, and the time makes the difference. One
  // minute after the customer's message it is the lost text; four days before, it is an old one
  // that happens to read the same.
  test.each([
    ['is there', '2024-03-05T14:08:00+0000', [], ''],
    ['is an older one', '2024-03-01T10:00:00+0000', [expect.stringContaining('Message could not be sent / ')], 'Yes'],
  ])('whose answer got lost is looked for on Instagram before it is offered again: what is found %s', async (_, created_time, texts, left) => {
    const page = {
      data: [
        {
          id: 't1',
          participants: { data: [{ id: '900' }, { id: '501' }] },
          messages: { data: [{ id: 'm2', created_time, from: { id: '900' }, message: 'Yes' }] },
        },
      ],
    };
    await chat({ [send]: noConnection, [`GET ${graph}/100/conversations`]: page, [`GET ${graph}/501/`]: {} });
    await type('Message', 'Yes');
    await press('Send message');
    await wait();
    expect(said()).toEqual(texts);
    if (left) await press('OK');
    // One 'Yes' in both cases: the message found, or the older one that the look-up brought along.
    // The text that is back in the box is its value and is not counted.
    expect([typed(), screen.queryAllByText('Yes').length]).toEqual([left, 1]);
  });

  // Two equal texts are on their way at once. The first is answered with `m2`, and the second gets
  // lost; the look-up then finds `m2` alone, which already belongs to the first. So the second has
  // to be offered again rather than be matched with it.
  test('that gets lost is not taken for one just like it that went out right before', async () => {
    const [first, second] = [later(), later()];
    const arrived = { id: 'm2', created_time: '2024-03-05T14:08:00+0000', from: { id: '900' }, message: 'Yes' };
    const page = { data: [{ id: 't1', participants: { data: [{ id: '900' }, { id: '501' }] }, messages: { data: [arrived] } }] };
    await chat({ [send]: inTurn(first, second), [`GET ${graph}/100/conversations`]: page, [`GET ${graph}/501/`]: {} });
    for (const count of [1, 2]) {
      await type('Message', 'Yes');
      await press('Send message');
      expect(screen.getAllByText('Yes')).toHaveLength(count);
    }
    first.give({ message_id: 'm2' });
    await wait();
    second.give(noConnection);
    await wait();
    await press('OK');
    expect([typed(), screen.getAllByText('Yes').length]).toEqual(['Yes', 1]);
  });

  test('goes out with the page’s new token once the old one has run out', async () => {
    const connection = { id: 4, page_id: '100', page_access_token: 'NEW', igid: '900' };
    // The refusal with code 190 makes the app fetch the connection again, which brings the token
    // NEW.
    await chat({
      [send]: inTurn(status(400, { error: { code: 190 } }), { message_id: 'm2' }),
      'GET integrations/fbe': { success: true, integration: connection },
    });
    await type('Message', 'Yes');
    await press('Send message');
    await press('OK');
    // Nothing is typed in between: the refused text is back in the box, and it goes out at the
    // merchant's second tap, not by itself.
    await press('Send message');
    expect(sent().map(([call]) => call)).toEqual([`${send}?access_token=PT`, `${send}?access_token=NEW`]);
  });

  test('of spaces alone stays where it is', async () => {
    await chat();
    await type('Message', '  ');
    await press('Send message');
    // Not cleared either, since the box is emptied just for a text that is worth sending.
    expect([sent(), typed()]).toEqual([[], '  ']);
  });

  test('to somebody of whom nothing is known is kept', async () => {
    // Opened without `chat`, so the store knows neither a connection nor a conversation `t1`. With
    // no `igsid` to keep the text by, the box itself takes it back.
    backEnd(customers());
    await open('MESSAGE_CHAT', { id: 't1' });
    await type('Message', 'Yes');
    await press('Send message');
    expect(said()).toEqual(['This conversation is not ready yet / Please open it again from your messages']);
    await press('OK');
    expect(typed()).toBe('Yes');
    // Nor can a customer be linked to them.
    await press('Link customer');
    await press('Add As New Customer');
    // The second alert is about the linking, and the page is still the conversation, so no form
    // for a new customer was opened.
    expect([said().length, where()[0]]).toEqual([2, 'MESSAGE_CHAT']);
  });
});

test('what stands in a conversation that is shown has been read; what comes behind another page has not', async () => {
  // Starts with two unread messages, which opening the conversation brings down to 0.
  await chat({}, { ...bola, unreadMessagesCount: 2 });
  const unread = () => store.getState().messaging.conversations.t1!.unreadMessagesCount;
  expect(unread()).toBe(0);
  dispatch(addConversationMessage('t1', written('m2', 'Hello?'), true));
  await wait();
  expect(unread()).toBe(0);
  // The conversation stays open underneath but is out of sight, so `m3` counts as unread until the
  // merchant goes back.
  await openBlank('SELECT_ITEM');
  dispatch(addConversationMessage('t1', written('m3', 'Anybody there?'), true));
  await wait();
  expect(unread()).toBe(1);
  await goBack();
  expect(unread()).toBe(0);
});

test('a customer who is no longer among the newest is known, too, and can’t be added again while that is seen to be found out', async () => {
  const found = later();
  // The list of the newest customers comes back empty, and this search by user name is the second
  // attempt. The key with its full query is answered apart from the plain 'GET customers'.
  await chat({ 'GET customers?limit=15&search=bola.k&orderByField=created_at&orderBy=desc': found });
  expect(screen.getByRole('button', { name: 'Link customer' })).toBeDisabled();
  // One for the whole page, in the header; the chips just turn faint while the search runs.
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(1);
  found.give(customers(known)['GET customers']);
  await wait();
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toEqual([]);
  await press('Customer details');
  expect(where()).toEqual(['CUSTOMER_DETAILS', { id: 5 }]);
});

test.each<[string, unknown, string]>([
  ['until a search finds nobody', customers()['GET customers'], 'Link customer'],
  ['also when the search fails', noConnection, 'Customer details'],
])('a customer who has left the newest is still known, %s', async (_, end, control) => {
  const [newest, found] = [later(), later()];
  await chat();
  // Puts the linked customer among those the app knows, before the conversation is opened a second
  // time with both requests held back.
  await run(() => refreshSavedCustomer(5, known));
  await goBack();
  await chat({
    'GET customers?orderByField=created_at&orderBy=desc': newest,
    'GET customers?limit=15&search=bola.k&orderByField=created_at&orderBy=desc': found,
  });
  // The newest customers no longer include Bola. That alone proves nothing, so a search must
  // follow and the details stay within reach meanwhile.
  newest.give(customers()['GET customers']);
  await wait();
  expect(asked().at(-1)).toMatch(/search=bola.k/);
  expect(screen.getByRole('button', { name: 'Customer details' })).toBeTruthy();
  // An empty result is an answer, and the link is given up. A failed search says nothing about the
  // customer, so what was known is kept.
  found.give(end);
  await wait();
  expect(screen.getByRole('button', { name: control })).toBeEnabled();
});

test('a picture is uploaded first, and goes out by its public address', async () => {
  const upload = later();
  await chat({ 'POST media/upload/temp': upload, [send]: { message_id: 'm2' } });
  // Chosen beforehand, because the tap goes straight on to the upload.
  choosePhotos('bag.jpg');
  await press('Send picture');
  expect(screen.getByText('Uploading picture...')).toBeTruthy();
  upload.give({ success: true, image: { path: '/temp/1.jpg' } });
  await wait();
  expect(screen.queryByText('Uploading picture...')).toBeNull();
  expect(sent()[0]).toEqual(['POST media/upload/temp', { name: expect.stringMatching(/^integrations_meta_ig_\d+\.jpg$/) as string, image: 'data of bag.jpg' }]);
  // Instagram gets an address and not the file: the path from the upload, `/temp/1.jpg`, behind
  // the address of the bucket.
  expect(sent()[1]![1]).toMatchObject({ message: { attachment: { type: 'image', payload: { url: `${env.AWS_S3_BUCKET_URL}/temp/1.jpg` } } } });
  choosePhotos();
  await press('Send picture');
  expect(said().at(-1)).toBe('An error occurred / We could not upload your image(s). Please check your internet connection and try again');
});

test('a reload of the inbox takes nothing from the open conversation, and its answer goes to the same person', async () => {
  // Stored under `t1` while its own id is 501, the same as the customer's, so the id can't be
  // relied on to find the conversation again.
  await chat({ [send]: { message_id: 'm3' } }, { ...bola, id: '501' });
  await type('Message', 'Still here');
  // The inbox is empty for a moment, and the page has to go on showing the messages it had.
  dispatch(setConversations({}));
  await wait();
  expect(screen.getByText('Is the bag available?')).toBeTruthy();
  // The same person returns under another id, `t9`, with one more message. The page, opened for
  // `t1`, has to follow them there.
  dispatch(setConversations({ t9: { ...bola, id: 't9', messages: { ...bola.messages, m2: written('m2', 'Hello?') } } }));
  await wait();
  expect(screen.getByText('Hello?')).toBeTruthy();
  await press('Send message');
  expect(texts()).toEqual(['Still here']);
  // The answer was filed under `t9`; sending must not bring the old entry back to life.
  expect(Object.keys(store.getState().messaging.conversations)).toEqual(['t9']);
  // Another Instagram page has other customers, so the conversations of page 100 must all go.
  dispatch(setMetaIntegration({ id: 5, page_id: '200', page_access_token: 'PT2', igid: '900' }));
  await wait();
  expect(store.getState().messaging.conversations).toEqual({});
});

test('another conversation takes nothing along from the one before', async () => {
  await chat();
  dispatch(setConversations({ t1: bola, t2: { ...bola, id: 't2', igsid: '502', name: 'Chidi' } }));
  await type('Message', 'For Bola');
  // The text was typed but not sent, so it isn't kept for anybody and must not stand in Chidi's
  // box, where it could go to the wrong person.
  await open('MESSAGE_CHAT', { id: 't2' });
  expect([screen.getByRole('heading').props.children, typed()]).toEqual(['Chidi', '']);
});

test('somebody who is being added as a customer can’t be added a second time meanwhile, but written to', async () => {
  const answer = later();
  await chat({ 'POST customers': answer });
  await press('Link customer');
  await press('Add As New Customer');
  // Opens the form with the very params that the menu passed on, as these tie the new customer to
  // this conversation.
  await open('CUSTOMER', where()[1]);
  await press('Save');
  // The form is left while the save is still unanswered, which it asks about first.
  await goBack();
  await press('Leave');
  expect(screen.getByRole('button', { name: 'Link customer' })).toBeDisabled();
  // That of the menu; another one would cover the page.
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(1);
  // The saved record holds no more than an id, and that is enough to link the customer and to open
  // their details.
  answer.give({ success: true, customer: { id: 9 } });
  await wait();
  await press('Customer details');
  expect(where()).toEqual(['CUSTOMER_DETAILS', { id: 9 }]);
});

test('staff who may only look can neither write nor send anything, but link the customer', async () => {
  await chat();
  // Signed in with the right to view messages and nothing more. The conversation is then put into
  // the store once again for this user.
  signIn({ messaging: { view: true } });
  dispatch(setConversations({ t1: bola }));
  await wait();
  expect([screen.queryByLabelText('Message'), screen.queryByText('Send Product')]).toEqual([null, null]);
  await press('Link customer');
  expect(screen.getByText('Select Existing Customer')).toBeTruthy();
});

describe('coming back', () => {
  test('with products sends them, once, and leaves alone what is being typed', async () => {
    await chat({ [send]: { message_id: 'm2' } });
    await type('Message', 'Half a');
    await press('Send Product');
    expect(where()).toEqual(['SELECT_ITEM', { items: {}, callerRoute: 'MESSAGE_CHAT' }]);
    await comeBack({
      type: returns.NAVIGATION_RETURN_ACTION_SELECT_PRODUCT,
      data: { 7: { name: 'Bag', price_formatted: '₦5,000', url: 'https://ada.example/products/7' } },
    });
    // The products become a text of name, price and address, each on a line of its own. The draft
    // is not part of it and stays in the box.
    expect([texts(), typed()]).toEqual([['Bag\n₦5,000\nhttps://ada.example/products/7\n'], 'Half a']);
    // The page comes into view once more after the return was dealt with. Sending again at that
    // moment would reach the customer twice.
    await openBlank('PRODUCT_DETAILS', { id: 7 });
    await goBack();
    expect(texts()).toHaveLength(1);
  });

  test('with an order tells the customer of it', async () => {
    await chat({ [send]: { message_id: 'm2' } });
    await comeBack({ type: returns.NAVIGATION_RETURN_ACTION_CREATE_ORDER, data: { id: 12, total: 5000, items: [], order_page: 'https://ada.example/p/12' } });
    // `[^]*` also matches line breaks, so this pins the greeting at the start and the order's page
    // at the very end, whatever stands between them.
    expect(texts()[0]).toMatch(/^Hi Bola Kuti,\n\nI have created an order for you:[^]*https:\/\/ada.example\/p\/12$/);
  });

  test('with a customer asks before it links them, and goes on to the order that was wanted', async () => {
    // Confirmed twice: the first PUT is refused, which is said and opens no order, and the second
    // succeeds. The cancelled attempt before them reaches the back end not at all.
    await chat({ 'PUT customers/5': inTurn(status(422, { errors: { handle: ['Taken'] } }), { success: true, customer: known }) });
    const chosen = { type: returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER, isForCreateOrder: true, data: { customer_id: 5, customer_name: 'Bola' } };
    await comeBack(chosen);
    await press('Cancel');
    expect(sent()).toEqual([]);
    // A new object with the same content: choosing the same customer again has to ask again.
    await comeBack({ ...chosen });
    await press('Confirm');
    // The first alert belongs to the cancelled attempt and is skipped.
    expect(said().slice(1)).toEqual([expect.stringContaining('Confirm Action / '), 'An error occurred / Please try again']);
    await press('OK');
    await comeBack({ ...chosen });
    await press('Confirm');
    // Links by writing the Instagram handle, id and picture from the conversation into the shop's
    // customer record.
    expect(sent().at(-1)).toEqual(['PUT customers/5', { handle: 'bola.k', provider: 'instagram', provider_id: '501', avatar: 'https://x/b.png' }]);
    expect(where()).toEqual(['ORDER', { action: 'SCREEN_ADD_ORDER', customer_details: { customer_id: 5 }, callerRoute: 'MESSAGE_CHAT' }]);
    await goBack();
    await press('Customer details');
    expect(where()).toEqual(['CUSTOMER_DETAILS', { id: 5 }]);
  });

  test('with a customer opens no order once the merchant has gone on', async () => {
    const answer = later();
    await chat({ 'PUT customers/5': answer });
    await comeBack({ type: returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER, isForCreateOrder: true, data: { customer_id: 5, customer_name: 'Bola' } });
    await press('Confirm');
    // The merchant moves on while the link is being saved. The success must not pull them from
    // this page into the order form.
    await openBlank('PRODUCT_DETAILS', { id: 7 });
    answer.give({ success: true, customer: known });
    await wait();
    expect(where()[0]).toBe('PRODUCT_DETAILS');
  });

  test('with anything else leaves it to others', async () => {
    await chat();
    await comeBack({ type: 'products/SOMETHING', data: {} });
    // The action is still there, untouched, next to the conversation's id.
    expect(where()).toEqual(['MESSAGE_CHAT', { id: 't1', action: { type: 'products/SOMETHING', data: {} } }]);
  });
});

describe('an order of the customer', () => {
  const order = {
    id: 12,
    customer_id: 5,
    payment_status: 'UNPAID',
    total: '5000.00',
    order_date: '2024-03-05',
    created_at: '2024-03-05 10:00:00',
    order_page: 'https://ada.example/p/12',
    items: [{ id: 7, name: 'Bag', quantity: 1, price: 5000 }],
  };
  const orders = (...data: object[]) => ({ 'GET orders': { orders: { data, current_page: 1, next_page_url: null } } });

  test('can be asked to be paid, unless it is', async () => {
    await chat({
      ...customers(known),
      ...orders(order, { ...order, id: 13, payment_status: 'PAID', order_page: 'https://ada.example/p/13' }),
      [send]: { message_id: 'm2' },
    });
    dispatch(updateStoreInfo({ id: 7, url: 'ada.example' }));
    await press('Request Payment');
    // The back end is asked for this customer's unpaid orders alone. It answers with a paid one as
    // well, number 13, which the app has to leave out by itself.
    expect(asked().at(-1)).toMatch(/customer_id=5.*paid_status=UNPAID/);
    expect(screen.queryByText('#13')).toBeNull();
    // Searches by the names of the items and ignores case: 'bag' finds the order with 'Bag',
    // 'gown' finds none.
    await type('Search order', 'gown');
    expect(screen.getByText('No orders match your search terms')).toBeTruthy();
    await type('Search order', 'bag');
    await press(/#12/);
    // Tapped twice, sent once; a doubled request could make the customer pay twice.
    await pressTwice('Send');
    expect(texts()).toEqual(['Kindly use the link below to make payment for your order.\nhttps://ada.example/p/12']);
    expect([screen.getByText('Payment Requested Successfully'), screen.getByText('Order No: 12')]).toHaveLength(2);
    // As long as the banner stays, `SHOWN_MS` in `StatusBanner`.
    await wait(2500);
    expect(screen.queryByText('Payment Requested Successfully')).toBeNull();
  });

  test('is offered as it stands now, and found on a later page', async () => {
    // Ten orders counting down from `from`: `page(40, 'more')` holds 40 to 31, all with a 'Gown',
    // and `page(30, null)` holds 30 to 21, all with a 'Bag'.
    const page = (from: number, next_page_url: string | null) => ({
      orders: {
        data: Array.from({ length: 10 }, (_, at) => ({
          ...order,
          id: from - at,
          items: [{ id: 7, name: from > 30 ? 'Gown' : 'Bag', quantity: 1, price: 5000 }],
        })),
        current_page: 1,
        next_page_url,
      },
    });
    // Paid online since the app was last used.
    dispatch(updateOrders({ 99: { ...order, id: 99 } }));
    await chat({ ...customers(known), 'GET orders': inTurn(page(40, 'more'), page(30, null)) });
    await press('Request Payment');
    // Order 99 is unpaid in the store but missing from the answer, and it is the answer that
    // counts.
    expect([screen.queryByText('#99'), screen.getByText('#40')]).toEqual([null, expect.anything()]);
    // No order on the first page has a bag, so the search has to fetch the second page on its own
    // before it can show number 30.
    await type('Search order', 'bag');
    await wait();
    expect(screen.getByText('#30')).toBeTruthy();
  });

  test('that was unpaid when it was last asked for is not offered again before that is known anew', async () => {
    const [failure, answer] = [later(), later()];
    // Three answers for three requests: order 12, then a failure, then order 13. The list is
    // opened twice and tried again once.
    await chat({ ...customers(known), 'GET orders': inTurn(orders(order)['GET orders'], failure, answer) });
    await press('Request Payment');
    await press('Close');
    await press('Request Payment');
    // Neither the old order nor the words that there are none: until the request succeeds, both
    // would claim something that isn't known.
    const expectNone = () => expect([screen.queryByText('#12'), screen.queryByText(/does not have any orders/)]).toEqual([null, null]);
    expectNone();
    failure.give(status(500));
    await wait();
    expectNone();
    await press('Try again');
    expectNone();
    answer.give(orders({ ...order, id: 13 })['GET orders']);
    await wait();
    expect([screen.queryByText('#12'), screen.getByText('#13')]).toEqual([null, expect.anything()]);
  });

  test('is sent as the picture of its receipt, once that is drawn', async () => {
    const upload = later();
    const paid = { ...order, payment_status: 'PAID' };
    await chat({ ...customers(known), ...orders(paid, { ...paid, id: 13 }), [send]: { message_id: 'm2' }, 'POST media/upload/temp': upload });
    await press('Share Invoice');
    await press(/#12/);
    expect(screen.getByText('Preview Receipt')).toBeTruthy();
    // The receipt has not been drawn yet, so this tap sends nothing, and it isn't made up for once
    // the picture is there.
    await press('Send Receipt');
    expect(sent()).toEqual([]);
    const page = screen.UNSAFE_getByType(WebView);
    expect((page.props as { source: { html: string } }).source.html).toContain('Invoice No.');
    // The web page would report its size and the finished picture like this. No real drawing takes
    // place in the test, so the message is fired by hand.
    await run(() => fireEvent(page, 'message', { nativeEvent: { data: JSON.stringify({ width: 390, height: 500, png: 'UE5H' }), url: 'about:blank' } }));
    // Another order gets a picture of its own.
    await press('Close');
    await press(/#13/);
    await press('Send Receipt');
    // Number 13 has no picture yet, and that of number 12 must not go out in its stead.
    expect(sent()).toEqual([]);
    await press('Close');
    await press(/#12/);
    // The picture drawn earlier for number 12 is still at hand, so this tap starts the upload
    // without another message from the web page.
    await press('Send Receipt');
    expect(screen.getByText('Uploading picture...')).toBeTruthy();
    upload.give({ success: true, image: { path: '/temp/1.png' } });
    await wait();
    expect(sent()[0]).toEqual(['POST media/upload/temp', { name: expect.stringMatching(/^integrations_meta_ig_invoice_\d+\.png$/) as string, image: 'UE5H' }]);
    expect(screen.getByText('Invoice Sent Successfully')).toBeTruthy();
  });

  test('that can’t be drawn is said to be so', async () => {
    await chat({ ...customers(known), ...orders(order) });
    await press('Share Invoice');
    await press(/#12/);
    // The web page never reports a picture here. After 15 seconds that is taken for a failure, and
    // the preview closes.
    await wait(15_000);
    expect(said()).toEqual(['An error occurred / Please try again']);
    await press('OK');
    expect(screen.queryByText('Preview Invoice')).toBeNull();
  });
});

test('every outcome is counted under what was sent', async () => {
  await chat({ [send]: inTurn({ message_id: 'm2' }, status(400, { error: { code: 1 } })) });
  for (const text of ['One', 'Two']) {
    await type('Message', text);
    await press('Send message');
  }
  // The outcome is part of the event's name, and a failure carries Instagram's error as a JSON
  // string.
  expect(outside.calls.filter(({ service, call }) => service === 'appsFlyer' && call === 'logEvent').map(({ args }) => args)).toEqual([
    ['zavlo_meta_ig_send_text_success', undefined],
    ['zavlo_meta_ig_send_text_failure', { error: '{"code":1}' }],
  ]);
});
