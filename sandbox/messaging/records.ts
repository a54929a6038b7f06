import type { GraphConversation, GraphMessage } from '@/features/messaging/types';
import { connectionsOf } from '../integrations/records';
import { emit } from '../realtime';
import { perShop, type Shop, type World } from '../world';
import { sampleThreads, threadOfAllKinds, timeOf, type Line, type Thread } from './data';

/** By their ids. They are shared with other worlds: a change puts a new one in the old one's place. */
export const threadsOf = perShop((shop) => {
  const count = shop.size.conversations ?? 0;
  const threads = count > 0 ? [threadOfAllKinds(shop.info.url ?? ''), ...sampleThreads(count - 1)] : [];
  return new Map(threads.map((thread) => [thread.id, thread]));
});

const lastTime = ({ lines }: Thread) => lines.at(-1)?.created_time ?? '';
export const newestThreads = (shop: Shop) => [...threadsOf(shop).values()].sort((one, other) => (lastTime(one) < lastTime(other) ? 1 : -1));

/** A message as Instagram gives it. */
export function messageShown(shop: Shop, { person: { id, username } }: Thread, { isOwn, ...message }: Line): GraphMessage {
  const [person, own] = [
    { id, username },
    { id: connectionsOf(shop).igid, username: shop.info.settings?.social?.instagram },
  ];
  return { ...message, from: isOwn ? own : person, to: { data: [isOwn ? person : own] } };
}

/** The shop stands first among the participants, and the newest message first. */
export const threadShown = (shop: Shop, thread: Thread): GraphConversation => ({
  id: thread.id,
  updated_time: lastTime(thread),
  participants: {
    data: [
      { id: connectionsOf(shop).igid, username: shop.info.settings?.social?.instagram },
      { id: thread.person.id, username: thread.person.username },
    ],
  },
  messages: { data: thread.lines.map((line) => messageShown(shop, thread, line)).reverse() },
});

type LiveEvent = [channel: string, event: string, data: object];
const liveEvent = (shop: Shop, { person }: Thread, { id, isOwn }: Line, is_deleted?: true): LiveEvent => {
  const [customer, own] = [{ id: person.id }, { id: connectionsOf(shop).igid }];
  const webhook = { sender: isOwn ? own : customer, recipient: isOwn ? customer : own, message: { mid: id, ...(is_deleted && { is_deleted }) } };
  return [`private-App.Store.${shop.info.id}`, 'App\\Events\\Integration\\Instagram\\NewMessageReceived', { webhook }];
};

let written = 0;
/** Puts a message into a conversation, and gives it with what the app then hears. */
export function write(shop: Shop, thread: Thread, content: Omit<Line, 'id' | 'created_time'>) {
  written += 1;
  const line = { ...content, id: `m_new_${written}`, created_time: timeOf(Date.now()) };
  threadsOf(shop).set(thread.id, { ...threadsOf(shop).get(thread.id)!, lines: [...threadsOf(shop).get(thread.id)!.lines, line] });
  return { line, event: liveEvent(shop, thread, line) };
}

/** The customer takes back what was written last. */
export function takeBack(shop: Shop, thread: Thread): LiveEvent {
  const line = thread.lines.findLast(({ isOwn }) => !isOwn)!;
  threadsOf(shop).set(thread.id, { ...thread, lines: thread.lines.filter((other) => other !== line) });
  return liveEvent(shop, thread, line, true);
}

const answers: [about: RegExp, answer: string][] = [
  [/\/p\/\d+/, 'Thank you, I will pay this evening'],
  [/\/products\//, 'I like it! Is it in stock?'],
  [/\?/, 'Yes please'],
  [/./, 'Okay, thank you'],
];
const ANSWER_AFTER_MS = 1500;

/** What the shop wrote comes back to it live, and the customer answers after a moment. Nobody may be listening. */
export function tellAndAnswer(world: World, shop: Shop, thread: Thread, text: string | undefined, event: LiveEvent) {
  const tell = (what: LiveEvent) => {
    emit(world, ...what).catch(() => {});
  };
  tell(event);
  const [, message] = answers.find(([about]) => about.test(text ?? 'picture'))!;
  setTimeout(() => tell(write(shop, thread, { isOwn: false, message }).event), ANSWER_AFTER_MS).unref();
}
