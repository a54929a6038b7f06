/** @jest-environment node */
import type { MetaIntegration } from '@/features/integrations/types';
import { phone, type Json } from '../phone.fixture';

const graph = '/outside/graph/v19.0';
/**
 * The sandbox tests just the start of this list, up to "messages", so the nested selection after
 * it passes.
 */
const fields = 'fields=id,updated_time,participants,messages{id}';
const write = (recipient: unknown, text: string) => ({ recipient: { id: recipient }, message: { text }, messaging_type: 'MESSAGE_TAG', tag: 'HUMAN_AGENT' });

test('Instagram hands out conversations in pages, and takes an answer for a week', async () => {
  const { ask, signIn, faults } = phone('chats');
  await signIn('chatting');
  const { page_id, page_access_token } = (await ask('GET /api/integrations/fbe')).json.integration as MetaIntegration;
  const first = (await ask(`GET ${graph}/${page_id!}/conversations?access_token=${page_access_token!}&platform=instagram&limit=20&${fields}`)).json;
  // The next link is absolute, while ask is given a path, so scheme and host are cut off.
  const next = (await ask(`GET ${(first.paging as { next: string }).next.replace(/^http:\/\/[^/]+/, '')}`)).json;
  // The shop stands first among the participants, which makes index 1 the customer.
  const people = [first, next].map(({ data }) => (data as { participants: { data: Json[] } }[]).map(({ participants }) => participants.data[1]!.id));
  // Forty different people over both pages mean that the second page holds twenty as well and
  // repeats none of the first.
  expect([people[0]!.length, new Set(people.flat()).size]).toEqual([20, 40]);

  const send = `POST ${graph}/me/messages?access_token=${page_access_token!}`;
  const { message_id } = (await ask(send, write(people[0]![0], 'Hello'))).json;
  expect((await ask(`GET ${graph}/${message_id as string}/?access_token=${page_access_token!}&fields=id,created_time`)).json).toMatchObject({
    message: 'Hello',
    to: { data: [{ id: people[0]![0] }] },
  });
  // Conversations come newest first, so the last one of the second page is old enough for its week
  // to have passed.
  expect((await ask(send, write(people[1]!.at(-1), 'Hello'))).json).toMatchObject({ error: { code: 10, error_subcode: 2534022 } });
  // No shop has the token "old", and that is answered like a session that has run out.
  expect((await ask(`POST ${graph}/me/messages?access_token=old`, write(people[0]![0], 'Hello'))).json).toMatchObject({ error: { code: 190 } });
  expect(await faults()).toEqual([]);
});
