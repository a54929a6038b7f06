/*
 * Checks how the inbox keeps its conversations: how a message is described, how messages are
 * added, confirmed and removed, how both lists are ordered, and how a loaded page is merged into
 * what is already there. The merging tests are the core. They compare three states, the page, the
 * store when loading began and the store when it ended, because only the difference between the
 * last two tells what happened meanwhile. Two small builders make the data, and their ids also
 * decide the times.
 */
import type { Conversation, InstagramMessage } from '../types';
import { findConversation, messagesInOrder, newestConversationsFirst, withMessage, withoutMessage, withPage, withSentMessage } from './conversations';
import { isIGCustomerLinkedToZavlo, isShares, lastMessageOf } from './messageKinds';

/**
 * The digit in the id becomes the minute: '3' is written at 14:03, so a higher id is a later
 * message. Use one digit only; an id without any, such as 'm_b', needs a created_time of its own.
 */
const message = (id: string, more: Partial<InstagramMessage> = {}): InstagramMessage => ({
  message_id: id,
  from: 'ada',
  created_time: `2024-03-05T14:0${id.replace(/\D/g, '')}:00+0000`,
  message: `text ${id}`,
  ...more,
});
/**
 * Everyone is 'ada' unless told otherwise, so conversations with different ids still belong to one
 * person. Messages are keyed by id, and JavaScript lists whole-number keys in ascending order:
 * checks on such keys show which messages are there, not the order in which they were added.
 */
const conversation = (id: string, messages: InstagramMessage[], more: Partial<Conversation> = {}): Conversation => ({
  id,
  igsid: 'ada',
  unreadMessagesCount: 0,
  messages: Object.fromEntries(messages.map((one) => [one.message_id, one])),
  ...more,
});
/**
 * Attachments come in two shapes: a bare address for a picture sent from here, and a list under
 * data for what Instagram delivers.
 */
const picture = { message: null, attachments: 'https://files.example/1.jpg' };
const film = { message: '', attachments: { data: [{ video_data: { url: 'https://files.example/1.mp4' } }] } };

test.each<[string, Partial<InstagramMessage> | undefined, string | undefined]>([
  ['a text', {}, 'text 1'],
  ['a picture sent from here', picture, 'image'],
  ['a picture', { message: '', attachments: { data: [{ image_data: { url: 'x' } }] } }, 'image'],
  ['a film', film, 'video'],
  ['a text beside an empty list', { attachments: { data: [] } }, 'text 1'],
  ['a mention, whatever else it has', { story_mention: true, ...picture }, 'story mention'],
  ['a voice note', { message: '', is_unsupported: true }, 'unsupported media'],
  ['nothing', undefined, undefined],
])('the last message is %s', (_, fields, text) => {
  // An undefined row stays undefined and stands for a conversation without messages, while {} is
  // an ordinary text.
  expect(lastMessageOf(fields && message('1', fields))).toBe(text);
});

test('a post that is shared with a text is a text', () => {
  const shares = { data: [{ link: 'x' }] };
  expect([isShares(message('1', { shares })), isShares(message('1', { shares, message: '' }))]).toEqual([false, true]);
});

// Entries of other providers are skipped, and the first one of Instagram decides. In the second
// row 'ada' is there too, but behind 'bola', and so doesn't count.
test.each<[string, { provider: string; provider_id: string }[] | null, boolean]>([
  [
    'that person',
    [
      { provider: 'facebook', provider_id: '1' },
      { provider: 'instagram', provider_id: 'ada' },
    ],
    true,
  ],
  [
    'somebody else',
    [
      { provider: 'instagram', provider_id: 'bola' },
      { provider: 'instagram', provider_id: 'ada' },
    ],
    false,
  ],
  ['nobody', null, false],
])('a customer who is known to be %s', (_, credentials, isLinked) => {
  expect(isIGCustomerLinkedToZavlo(credentials, 'ada')).toBe(isLinked);
});

test('a first message begins a conversation; what is sent moves to the id that Instagram gives it', () => {
  // With no conversation yet, the person's id serves as the conversation's id until a loaded page
  // brings the real one. The true makes the message count as unread.
  const begun = withMessage(undefined, 'ada', message('1', { username: 'ada.o' }), true, { name: 'Ada' });
  expect(begun).toMatchObject({ id: 'ada', username: 'ada.o', name: 'Ada', unreadMessagesCount: 1, lastMessage: 'text 1' });
  // The answer is dated 14:00, before the message at 14:01, yet it becomes the last one: what is
  // added last counts here, not its time. The unread count stays at 1.
  const answered = withMessage(begun, 'ada', message('0', { local_id: '0', status: 0 }), false, {});
  expect(answered).toMatchObject({ unreadMessagesCount: 1, lastMessage: 'text 0', updated_time: '2024-03-05T14:00:00+0000' });
  const sent = withSentMessage(answered, '0', 'm9');
  // The message leaves its local key and stands under 'm9' with status 1; its local_id stays.
  expect(sent.messages).toEqual({ 1: begun.messages[1], m9: { ...answered.messages[0], message_id: 'm9', status: 1 } });
  // A second confirmation finds nothing left under '0' and must return the very same object, hence
  // toBe.
  expect(withSentMessage(sent, '0', 'm9')).toBe(sent);
});

test('the newest message that is left is the last one', () => {
  const all = conversation('t', [message('3'), message('1'), message('2', film)], { unreadMessagesCount: 2 });
  // Once '3' is gone, '2' provides both the description and the time, 14:02. The unread count
  // drops from 2 to 0.
  expect(withoutMessage(all, '3')).toMatchObject({ lastMessage: 'video', updated_time: '2024-03-05T14:02:00+0000', unreadMessagesCount: 0 });
  // Removing the only message keeps the conversation but leaves it without a last message or time.
  expect(withoutMessage(conversation('t', [message('1')]), '1')).toMatchObject({ messages: {}, lastMessage: undefined, updated_time: undefined });
});

// With equal times, ids that are numbers are compared as numbers: 17 comes before 5, though as
// text '5' would be the greater. Other ids, and a conversation without a time, keep the place they
// had.
test.each<[string, [id: string, time?: string][], string[]]>([
  [
    'the newest first',
    [
      ['a', '1'],
      ['b', '3'],
      ['c', '2'],
    ],
    ['b', 'c', 'a'],
  ],
  [
    'at the same time by number',
    [
      ['5', '1'],
      ['17', '1'],
    ],
    ['17', '5'],
  ],
  ['as they came where neither tells', [['t_b', '1'], ['t_a', '1'], ['t_c']], ['t_b', 't_a', 't_c']],
])('conversations stand %s', (_, given, order) => {
  const all = Object.fromEntries(given.map(([id, updated_time]) => [id, conversation(id, [], { updated_time })]));
  expect(newestConversationsFirst(all).map(({ id }) => id)).toEqual(order);
});

test('two messages of one second stand as they came', () => {
  const second = { created_time: '2024-03-05T14:07:00+0000' };
  const all = [message('m_b', second), message('m_a', second), message('m1')];
  // 'm1' is from 14:01 and comes first. The other two share 14:07 and must not be sorted by id,
  // which would put 'm_a' before 'm_b'.
  expect(messagesInOrder(all).map(({ message_id }) => message_id)).toEqual(['m1', 'm_b', 'm_a']);
});

test('of two conversations with one person the newer goes on', () => {
  // Each has its date as its id. Both orders of the keys are tried, so that the choice can't
  // depend on which one is met first.
  const [older, newer] = ['2024-03-05', '2024-03-06'].map((updated_time) => conversation(updated_time, [], { updated_time }));
  for (const all of [
    { a: older!, b: newer! },
    { b: newer!, a: older! },
  ])
    expect(findConversation(all, { igsid: 'ada' })).toBe(newer);
});

describe('while a page was loading', () => {
  const loaded = { t1: conversation('t1', [message('1'), message('2')], { lastMessage: 'text 2', name: 'Ada' }) };
  const before = { t1: conversation('t1', [message('1'), message('2')]) };
  // In the order of its use: now is the store when the page arrives, isMore tells a further page
  // from a first one, and then is the store when loading began.
  const load = (now: Record<string, Conversation>, isMore = false, then: Record<string, Conversation> = before) => withPage(loaded, then, now, isMore);

  test('nothing happened: it takes the place of all others, or joins them', () => {
    // Passed as both states, so nothing has changed meanwhile. A first page then drops 't2', and a
    // further page keeps it.
    const now = { ...before, t2: conversation('t2', [message('5')], { igsid: 'bola' }) };
    expect(load(now, false, now)).toEqual(loaded);
    expect(Object.keys(load(now, true, now))).toEqual(['t1', 't2']);
  });

  test.each([
    ['nobody has read', message('2'), 2],
    ['the shop has answered elsewhere', message('2', { from: 'shop' }), 0],
  ])('what %s keeps its mark only then', (_, last, unreadMessagesCount) => {
    // The store counts 2 unread. That survives if the page's last message is from the customer,
    // and falls to 0 if it is from 'shop', since an answer means that the conversation was read.
    const now = { t1: conversation('t1', [message('1'), message('2')], { unreadMessagesCount: 2 }) };
    for (const isMore of [false, true]) {
      expect(withPage({ t1: conversation('t1', [message('1'), last]) }, now, now, isMore).t1).toMatchObject({ unreadMessagesCount });
    }
  });

  test('a message came and one was sent: both stay, also under the id that the conversation has now', () => {
    // Neither message is in the page or in the earlier state, so both count as news. The second is
    // still being sent.
    const news = [message('3'), message('4', { from: 'shop', status: 0 })];
    const begun = conversation('ada', news, { unreadMessagesCount: 1 });
    for (const isMore of [false, true]) {
      // The conversation under 'ada' and the page's 't1' share an igsid and have to become one:
      // the rest must be empty, or the person would be listed twice.
      const { t1, ...others } = load({ ada: begun }, isMore, {});
      expect(others).toEqual({});
      expect(t1).toMatchObject({ name: 'Ada', unreadMessagesCount: 1, lastMessage: 'text 4' });
      expect(Object.keys(t1!.messages)).toEqual(['1', '2', '3', '4']);
    }
    // It was open by then.
    expect(load({ ada: { ...begun, unreadMessagesCount: 0 } }, false, {}).t1!.unreadMessagesCount).toBe(0);
  });

  test('what was being sent arrived: it stands there once, and the same text from before is not taken for it', () => {
    // A message on its way has a local_id and status 0; one that the page brings, made by the next
    // helper, has neither. Only sender and text can connect the two.
    const sending = (local_id: string, text: string) => message(local_id, { local_id, from: 'shop', status: 0, message: text });
    const own = (id: string, text: string) => message(id, { from: 'shop', message: text });
    const known = { t1: conversation('t1', [own('1', 'Yes')]) };
    const now = { t1: conversation('t1', [own('1', 'Yes'), sending('8', 'Yes'), sending('9', 'Yes')]) };
    // Reads now at each call, so the change made to it further down applies to the calls after it.
    const keys = (...messages: InstagramMessage[]) => Object.keys(withPage({ t1: conversation('t1', messages) }, known, now, false).t1!.messages);
    // '1' has the same text but was known before loading began, so it can't be the arrival of '8'
    // or '9'.
    expect(keys(own('1', 'Yes'))).toEqual(['1', '8', '9']);
    // '2' is new and accounts for exactly one of the two equal texts: '8' goes, '9' stays.
    expect(keys(own('1', 'Yes'), own('2', 'Yes'))).toEqual(['1', '2', '9']);
    // The first of them has its name by now: the second is still on its way.
    now.t1 = withSentMessage(now.t1, '8', '2');
    // '2' is already the confirmed form of '8', so it must not use up '9' as well.
    expect(keys(own('1', 'Yes'), own('2', 'Yes'))).toEqual(['1', '2', '9']);
    // Of a conversation that began meanwhile, what was written long ago comes only now.
    const begun = { ada: conversation('ada', [message('3'), sending('9', 'Yes')]) };
    // The earlier state is empty, so '1' looks new although it was written before '3'. It must not
    // be taken for the arrival of '9'.
    expect(Object.keys(withPage({ t1: conversation('t1', [own('1', 'Yes'), message('3')]) }, {}, begun, false).t1!.messages)).toEqual(['1', '3', '9']);
  });

  test('somebody new wrote: the conversation stays', () => {
    const begun = conversation('bola', [message('3')], { igsid: 'bola' });
    // 'bola' is missing from the page and from the earlier state, so the conversation began
    // meanwhile. Even a first page, which otherwise replaces the list, has to leave it in.
    expect(load({ ...before, bola: begun })).toEqual({ ...loaded, bola: begun });
  });

  test('a message was taken back: it stays away', () => {
    // The page still contains '2', but it was there when loading began and is gone now. That
    // difference marks it as removed, and the merge must not bring it back.
    expect(Object.keys(load({ t1: conversation('t1', [message('1')]) }).t1!.messages)).toEqual(['1']);
  });
});
