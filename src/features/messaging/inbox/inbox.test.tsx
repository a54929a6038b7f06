/*
 * Tests the inbox against a simulated back end: loading, paging, searching, opening a conversation
 * and recovering after a failure. Most of them open the messaging screen through `inbox` with a
 * table of answers and then count requests or read the screen. The last two need no screen: they
 * check the event bus and the search function directly.
 */
import { setMetaIntegration } from '@/features/integrations/public';
import type { MetaIntegration } from '@/features/integrations/types';
import { env } from '@/platform/env';
import { asked, backEnd, dispatch, inTurn, later, noConnection, open, press, run, screen, status, type, wait, where } from '@/testing';
import { publish, subscribe } from '../logic/eventBus';
import { searchConversations } from '../logic/searchConversations';
import { addConversationMessage } from '../state/actions';
import type { GraphConversation } from '../types';

/**
 * The 100 is the page_id of `meta` below; the two have to agree, or the list is asked for at an
 * address without an answer.
 */
const page = `${env.GRAPH_API_URL}/v19.0/100/conversations`;
const list = `GET ${page}`;
/**
 * The igid 900 is the shop itself. `thread` lists it among the participants, which leaves the
 * other one as the customer.
 */
const meta: MetaIntegration = {
  id: 4,
  store_id: 7,
  page_id: '100',
  page_access_token: 'PT',
  igid: '900',
  scopes: ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'],
};
/**
 * The last character of the id becomes the day: 't3' was updated on 2024-03-03, its customer is
 * 'ut3' and its message 'mt3'. An id therefore has to end in a digit from 1 to 9.
 */
const thread = (id: string, username: string, message: string): GraphConversation => ({
  id,
  updated_time: `2024-03-0${id.slice(-1)}T14:07:00+0000`,
  participants: { data: [{ id: '900' }, { id: `u${id}`, username }] },
  messages: { data: [{ id: `m${id}`, created_time: '2024-03-05T14:07:00+0000', from: { id: `u${id}` }, message }] },
});
const answer = (data: GraphConversation[], next?: string) => (next ? { data, paging: { next } } : { data });
/**
 * Compares the beginning only, so an address counts whatever query follows it.
 */
const requests = (path: string) => asked().filter((address) => address.startsWith(path));
const hint = 'Search by name, handle, last message...';

/**
 * Requests that a test does not name fail as if offline; the table comes second and can replace
 * even that. The connection is set before the screen opens, so the first render already has a page
 * and a token.
 */
async function inbox(table: object, connection: MetaIntegration = meta) {
  backEnd({ '*': noConnection, ...table });
  dispatch(setMetaIntegration(connection));
  await open('MESSAGING');
}

test('shows who wrote last and what, further back page by page, and opens a conversation', async () => {
  // Held back until `give`, so that the loading text can be seen first.
  const first = later();
  await inbox({
    [list]: first,
    [`GET ${env.GRAPH_API_URL}/v19.0/ut3/`]: { id: 'ut3', name: 'Bola Kuti' },
    [`GET ${env.GRAPH_API_URL}/next`]: inTurn(noConnection, answer([thread('t2', 'chidi', 'Price?')])),
  });
  expect(screen.getByText('Loading your messages from Instagram...')).toBeTruthy();
  // The first try for the next page fails, which brings up the message and its button; the second
  // one delivers 'chidi'.
  first.give(answer([thread('t3', 'bola.k', 'Hello')], `${env.GRAPH_API_URL}/next`));
  await wait();
  expect(screen.getByText('More messages could not be loaded')).toBeTruthy();
  await press('Try again');
  // Arrives from the customer after loading: it replaces 'Hello' as the last message, moves the
  // date to March 6 and makes the one unread.
  dispatch(addConversationMessage('t3', { message_id: 'm9', from: 'ut3', message: 'Anybody there?', created_time: '2024-03-06T14:07:00+0000' }, true));
  await wait();
  for (const text of ['Bola Kuti', 'Anybody there?', 'Mar 06 2024']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByLabelText('1 unread')).toBeTruthy();
  // Capitals on purpose: 'PRICE' has to find 'Price?', which only the conversation with chidi
  // contains.
  await type(hint, 'PRICE');
  expect([screen.queryByText('Bola Kuti'), screen.queryByText('chidi')]).toEqual([null, expect.anything()]);
  await press('chidi');
  expect(where()).toEqual(['MESSAGE_CHAT', { id: 't2' }]);
});

test('a search looks through what is loaded: Instagram limits its requests', async () => {
  const next = `${env.GRAPH_API_URL}/next`;
  await inbox({ [list]: answer([thread('t3', 'bola.k', 'Hello'), thread('t2', 'chidi', 'Price?')], next) });
  // Counted after opening, because the list may have asked for its next page by then. The three
  // searches, the last without a match, must not add to it.
  const before = requests(next).length;
  for (const text of ['b', 'bo', 'nobody']) await type(hint, text);
  expect(requests(next)).toHaveLength(before);
});

test('an empty inbox, a search without a match and a failed load are told apart', async () => {
  // Fails once with code 190, the one useSends knows as an expired token, and gives an empty list
  // on the second try.
  await inbox({ [list]: inTurn(status(400, { error: { code: 190 } }), answer([])) });
  expect(screen.getByText('Your messages could not be loaded')).toBeTruthy();
  await press('Try again');
  // The page's token may have run out: the back end is asked for a new one.
  expect(requests('integrations/fbe')).toHaveLength(1);
  expect(screen.getByText("You don't have any Instagram messages yet")).toBeTruthy();
});

test('a connection without its token is asked for; the messages follow it', async () => {
  // The connection's record fails to load at first and comes with its token on the second request,
  // the one behind 'Try again'.
  const record = inTurn(noConnection, { success: true, integration: meta });
  await inbox({ [list]: answer([thread('t1', 'bola.k', 'Hello')]), 'GET integrations/fbe': record }, { ...meta, page_access_token: undefined });
  expect(screen.getByText('Your messages could not be loaded')).toBeTruthy();
  await press('Try again');
  // One request in all: none went out while the token was missing. The event below then causes the
  // second.
  expect(requests(page)).toHaveLength(1);
  expect(screen.getByText('bola.k')).toBeTruthy();
  await run(() => publish('conversationsReloaded'));
  expect(requests(page)).toHaveLength(2);
});

test('news reaches whoever has subscribed, in order, until they have enough', () => {
  const heard: string[] = [];
  const hear = (name: string) => (data: unknown) => heard.push(`${name} ${String(data)}`);
  // Subscribed first with 1000, yet heard after 'first', which gave no number: the number decides
  // and not the order of subscribing.
  const last = subscribe('topic', hear('last'), 1000);
  const first = subscribe('topic', hear('first'));
  subscribe('topic', hear('replaced'), 2000);
  // Takes the place of 'replaced', which has the same topic and the same number, 2000.
  const other = subscribe('topic', hear('other'), 2000);
  publish('topic', 1);
  for (const { unsubscribe } of [first, last, other]) unsubscribe();
  // Nobody is left to hear this. A 'replaced 2' in the list would show that the replaced one was
  // still subscribed.
  publish('topic', 2);
  expect(heard).toEqual(['first 1', 'last 1', 'other 1']);
});

// The queries reach the name, the last message, the username and the igsid, in any case of
// letters; 'chidi' occurs in none of them.
test.each([
  ['BOLA', true],
  ['kuti', true],
  ['PRICE', true],
  ['bola.k', true],
  ['501', true],
  [' ', true],
  ['chidi', false],
])('a search for "%s"', (query, isFound) => {
  expect(searchConversations(query, { id: 't1', igsid: '501', username: 'bola.k', name: 'Bola Kuti', lastMessage: 'Price?', messages: {} })).toBe(isFound);
  // With no name, username or igsid and a last message of null, the search has to answer false and
  // not throw.
  expect(searchConversations('x', { id: 't1', lastMessage: null, messages: {} })).toBe(false);
});
