/*
 * Drives the messaging state through the store: a test sets the answers of Graph and the back end,
 * dispatches an action, lets the work go on with `wait`, and reads the conversations. Ids tie the
 * fixtures together: page 100, shop 900, customer 501, conversation t1. A conversation stands
 * under 501 instead of t1 as long as only a live message has made it known.
 */
import { DISCONNECT_META_INTEGRATION, setMetaIntegration } from '@/features/integrations/public';
import { env } from '@/platform/env';
import type { StoreAction } from '@/state/slice';
import { asked, backEnd, dispatch, inTurn, later, noConnection, said, sent, signOut, status, store, wait } from '@/testing';
import type { GraphConversation, GraphMessage } from '../types';
import { MessagingActions as actions } from '.';

const graph = `${env.GRAPH_API_URL}/v19.0`;
const meta = { id: 4, store_id: 7, page_id: '100', page_access_token: 'PT', igid: '900' };
const shop = { id: '900', username: 'adashop' };
const bola = { id: '501', username: 'bola.k' };
/**
 * The last character of the id is the minute: m1 is from 14:01, m2 from 14:02. Ids therefore have
 * to end in a digit, and their order is that of time. `more` comes last, so it can replace what is
 * set before it.
 */
const written = (id: string, more: Partial<GraphMessage> = {}): GraphMessage => ({
  id,
  created_time: `2024-03-05T14:0${id.slice(-1)}:00+0000`,
  from: bola,
  to: { data: [shop] },
  message: `text ${id}`,
  ...more,
});
/**
 * The shop comes first among the participants, as businessIdOf takes the first one for the shop
 * while no igid is known. The time stays 14:01 whichever messages are put in.
 */
const thread = (...messages: GraphMessage[]): GraphConversation => ({
  id: 't1',
  updated_time: '2024-03-05T14:01:00+0000',
  participants: { data: [shop, bola] },
  messages: { data: messages },
});
const page = (...data: GraphConversation[]) => ({ data, paging: { next: `${graph}/next` } });
const profile = { id: '501', name: 'Bola Kuti', profile_pic: 'https://pictures.example/bola' };

/**
 * The key has no query: a later page that is asked for with ?after=1 is answered under it too.
 */
const list = `GET ${graph}/100/conversations`;
const person = `GET ${graph}/501/`;
const conversations = () => store.getState().messaging.conversations;
const texts = (id: string) => Object.values(conversations()[id]?.messages ?? {}).map(({ message }) => message);
const send = (action: object) => {
  store.dispatch(action as StoreAction);
};
/**
 * The event brings the id of a message but not its text, which is then asked for under that id.
 * Marks such as is_deleted go beside the id.
 */
const come = (mid: string, more = {}) => actions.setConversationFromIGWebhook({ sender: { id: '501' }, recipient: { id: '900' }, message: { mid, ...more } });

beforeEach(() => dispatch(setMetaIntegration(meta)));

test('a first load learns who the shop is, and shows who writes', async () => {
  dispatch(setMetaIntegration({ ...meta, igid: '' }));
  backEnd({ [list]: page(thread(written('m1'))), [person]: profile, 'POST integration/instagram/igid': { integration: meta } });
  const done = jest.fn();
  send(actions.fetchConversationsFromIG(done));
  await wait();
  expect(sent()).toEqual([['POST integration/instagram/igid', { integration_id: 4, igid: '900' }]]);
  expect(store.getState().integrations.meta).toEqual(meta);
  expect(conversations()).toEqual({
    t1: expect.objectContaining({ id: 't1', igsid: '501', username: 'bola.k', name: 'Bola Kuti', lastMessage: 'text m1', unreadMessagesCount: 0 }),
  });
  expect(conversations().t1!.messages.m1).toMatchObject({ message_id: 'm1', from: '501', thread: 't1', store_id: 7 });
  expect(done.mock.calls).toEqual([['success', conversations()]]);
  send(actions.fetchConversationsFromIG());
  await wait();
  // The store knows the igid by now, so the second load posts nothing more. The GET requests don't
  // count in `sent`.
  expect(sent()).toHaveLength(1);
});

test('where the back end can’t keep who the shop is, the app knows it all the same, and nobody is told', async () => {
  dispatch(setMetaIntegration({ ...meta, igid: '' }));
  backEnd({ [list]: page(thread(written('m1'))), [person]: profile, 'POST integration/instagram/igid': status(500) });
  for (let time = 1; time <= 2; time++) {
    send(actions.fetchConversationsFromIG());
    await wait();
  }
  // One POST after two loads: the igid stays in the store although saving it failed, so the second
  // load has no need to find it out again.
  expect([store.getState().integrations.meta, said(), sent().length]).toEqual([meta, [], 1]);
});

test('one odd record empties no inbox, and a failed load leaves it as it was', async () => {
  // First comes a page with a null record, one with an id alone and one with a null message; then
  // three ways to fail: an error in an ordinary answer, status 400, and no connection. The profile
  // can't be loaded either, which must not fail the first load.
  backEnd({
    [list]: inTurn(
      { data: [null, { id: 't2' }, { ...thread({ id: 'm1', story: null }), messages: { data: [null, { id: 'm1', story: null }] } }] },
      { error: { code: 190 } },
      status(400, { error: { code: 190 } }),
      noConnection,
    ),
    [person]: noConnection,
  });
  send(actions.fetchConversationsFromIG());
  await wait();
  const before = conversations();
  expect(Object.keys(before)).toEqual(['t2', 't1']);
  const done = jest.fn();
  for (let time = 1; time <= 3; time++) {
    send(actions.fetchConversationsFromIG(done, 'refresh'));
    await wait();
  }
  expect(done.mock.calls.map(([how]) => how)).toEqual(['error', 'error', 'error']);
  // The very same object: a failed load doesn't even put an equal copy in its place.
  expect(conversations()).toBe(before);
});

test('what is new comes above the later pages that are being read, unless some may be missing in between', async () => {
  // Only the shop takes part, so these have no customer to be matched by. With Bola in each of
  // them, findConversation would take different ids for the same conversation.
  const others = (...ids: string[]) => page(...ids.map((id) => ({ ...thread(written(`m${id}`)), id, participants: { data: [shop] } })));
  const next = { next: `${graph}/later` };
  const answered = others('t5', 't1');
  // In the third answer t1 comes back unchanged, so that page reaches down to what is known, and
  // t2 and t3 stay. Here t1 itself has moved up, from 14:01 to 15:00, and proves no such link:
  // others may be missing in between, so the page replaces what was kept and brings its own
  // paging.
  answered.data[1]!.updated_time = '2024-03-05T15:00:00+0000';
  backEnd({ [list]: inTurn(others('t1', 't2'), { ...others('t3'), paging: next }, others('t4', 't1'), answered) });
  const after: unknown[] = [];
  for (const type of ['load', 'more', 'news', 'news'] as const) {
    send(actions.fetchConversationsFromIG(null, type));
    await wait();
    after.push([Object.keys(conversations()).sort().join(), store.getState().messaging.paging.next]);
  }
  expect(after).toEqual([
    ['t1,t2', `${graph}/next`],
    ['t1,t2,t3', next.next],
    ['t1,t2,t3,t4', next.next],
    ['t1,t5', `${graph}/next`],
  ]);
});

test.each([
  ['a film', 'video/mp4', { story_is_img: false, story_is_vid: true }],
  ['a picture', 'image/jpeg', { story_is_img: true, story_is_vid: false }],
])('a story that shows %s', async (_, type, expected) => {
  const link = 'https://stories.example/1';
  // Only the story's address is answered with a media type. Other requests, the profile's too, get
  // the page.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address) =>
      address === link
        ? new Response(null, { headers: { 'Content-Type': type } })
        : new Response(JSON.stringify(page(thread(written('m1', { story: { mention: { link } } }))))),
    );
  send(actions.fetchConversationsFromIG());
  await wait();
  expect(conversations().t1!.messages.m1).toMatchObject({ story_mention: true, ...expected });
  // The message has a text as well, but lastMessageOf looks for a mention first.
  expect(conversations().t1!.lastMessage).toBe('story mention');
});

test('a story that is gone and never answers keeps nobody waiting for long', async () => {
  const known = page(thread(written('m1', { story: { reply_to: { id: 's1', link: 'https://stories.example/1' } } })));
  backEnd({ [list]: known, [person]: profile, 'HEAD https://stories.example/1': later() });
  send(actions.fetchConversationsFromIG());
  // The HEAD request gets no answer, so the load can end only by giving up on it within this time.
  await wait(10_000);
  await wait();
  expect(conversations().t1!.messages.m1).toMatchObject({ story_reply: true, story_is_img: false, story_is_vid: false });
});

describe('a message', () => {
  const open = async (...messages: GraphMessage[]) => {
    backEnd({ [list]: page(thread(...messages)), [person]: profile });
    send(actions.fetchConversationsFromIG());
    await wait();
  };

  test('from a customer is new, one that the shop wrote elsewhere is not; a known one changes nothing', async () => {
    await open(written('m1'));
    backEnd({ [`GET ${graph}/m2/`]: written('m2'), [`GET ${graph}/m3/`]: written('m3', { from: shop, to: { data: [bola] } }), [`GET ${graph}/m4/`]: {} });
    send(come('m2'));
    // Sender and recipient are the other way round, yet it belongs to the same conversation, that
    // with 501. The empty answer for m4 below adds no message.
    send(actions.setConversationFromIGWebhook({ sender: { id: '900' }, recipient: { id: '501' }, message: { mid: 'm3' } }));
    send(come('m4'));
    await wait();
    expect(texts('t1')).toEqual(['text m1', 'text m2', 'text m3']);
    expect(conversations().t1).toMatchObject({ unreadMessagesCount: 1, lastMessage: 'text m3' });
    const before = conversations();
    send(come('m2'));
    await wait();
    // The same object again, so m2 is not counted as unread twice.
    expect(conversations()).toBe(before);
  });

  test('from somebody new begins a conversation, which keeps to one row once it is loaded', async () => {
    backEnd({ [`GET ${graph}/m2/`]: written('m2'), [person]: profile, [list]: page(thread(written('m1'), written('m2'))) });
    send(come('m2'));
    await wait();
    expect(conversations()['501']).toMatchObject({ id: '501', igsid: '501', name: 'Bola Kuti', username: 'bola.k', unreadMessagesCount: 1 });
    // Loaded as `more`, which keeps the rows that are there. withPage still leaves out the one
    // under 501, because its id equals its igsid and the page holds t1 with the same person.
    send(actions.fetchConversationsFromIG(null, 'more', `${graph}/100/conversations?after=1`));
    await wait();
    expect(Object.keys(conversations())).toEqual(['t1']);
  });

  test('that was taken back goes, also while it is still on its way', async () => {
    await open(written('m1'), written('m2'));
    send(come('m2', { is_deleted: true }));
    expect(texts('t1')).toEqual(['text m1']);
    const answer = later();
    backEnd({ [`GET ${graph}/m3/`]: answer });
    send(come('m3'));
    await wait();
    send(come('m3', { is_deleted: true }));
    // The text arrives only after the message was taken back, and must not bring it in again.
    answer.give(written('m3'));
    await wait();
    expect(texts('t1')).toEqual(['text m1']);
  });

  test('loads the inbox while nobody knows yet who the shop is', async () => {
    dispatch(setMetaIntegration({ ...meta, igid: '' }));
    backEnd({ [list]: page(thread(written('m1'))), [person]: profile, 'POST integration/instagram/igid': noConnection });
    send(come('m1'));
    await wait();
    expect(texts('t1')).toEqual(['text m1']);
    // Without an igid it can't be told which side of the event is the customer. The message comes
    // with the whole list instead of by a request of its own.
    expect(asked().some((address) => address.includes('/m1/'))).toBe(false);
  });
});

test('the conversations of a page go with it, and stay while only its record is renewed', async () => {
  backEnd({ [list]: page(thread(written('m1'))), [person]: profile });
  send(actions.fetchConversationsFromIG());
  await wait();
  dispatch(setMetaIntegration({ ...meta, page_access_token: 'NEW' }));
  expect(Object.keys(conversations())).toEqual(['t1']);
  dispatch(setMetaIntegration(null));
  expect(conversations()).toEqual({});
});

test.each([
  ['unlinks the page', { type: DISCONNECT_META_INTEGRATION }],
  ['connects another', setMetaIntegration({ ...meta, page_id: '200' })],
  ['signs out', undefined],
])('what is on its way when the merchant %s never comes', async (_, action) => {
  const answer = later();
  backEnd({ [list]: answer, [person]: profile, [`DELETE ${graph}/100/subscribed_apps`]: {} });
  send(actions.fetchConversationsFromIG());
  await wait();
  // Goes before the action that ends the connection, since its request needs page 100 and the
  // token PT, as the last check shows.
  send(actions.unsubscribeFromIGWebhook());
  if (action) dispatch(action);
  else signOut();
  answer.give(page(thread(written('m1'))));
  await wait();
  expect(conversations()).toEqual({});
  expect(sent()).toEqual([[`DELETE ${graph}/100/subscribed_apps?access_token=PT`]]);
});

test('a conversation that a live message has begun goes with its page', async () => {
  backEnd({ [`GET ${graph}/m1/`]: written('m1'), [person]: profile });
  send(come('m1'));
  await wait();
  expect(texts('501')).toEqual(['text m1']);
  // No list was loaded here, so the conversation still stands under its person's id and has to be
  // cleared from there.
  send(setMetaIntegration({ ...meta, page_id: '200' }));
  expect(conversations()).toEqual({});
});
