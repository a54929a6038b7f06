import type { Conversation, GraphProfile, InstagramMessage } from '../types';
import { isImageMessage, lastMessageOf } from './messageKinds';

type Conversations = Record<string, Conversation>;

/** What its person is called. */
export const getConversationName = (conversation: Conversation | undefined) => conversation?.name || conversation?.username || '';

/** For sorting the newest first. What has no time keeps its place. */
function byAge(time: string | undefined, id: string | undefined, otherTime: string | undefined, otherId: string | undefined) {
  if (!time || !otherTime) return 0;
  if (time !== otherTime) return time < otherTime ? 1 : -1;
  return Number(otherId) - Number(id) || 0;
}

export const newestConversationsFirst = (conversations: Conversations) =>
  Object.values(conversations).sort((one, other) => byAge(one.updated_time, one.id, other.updated_time, other.id));

/** The newest last. Instagram's times are whole seconds: of two in the same one, that which came later is the newer. */
export const messagesInOrder = <Message extends Pick<InstagramMessage, 'id' | 'created_time'>>(messages: Message[]) =>
  [...messages].sort((one, other) => byAge(other.created_time, other.id, one.created_time, one.id));

/**
 * By its id, or else the one with the same person: a conversation that began with a message gets another id once it is loaded. Of several with
 * that person the newest goes on.
 */
export const findConversation = (conversations: Conversations, { id, igsid }: Pick<Partial<Conversation>, 'id' | 'igsid'>): Conversation | undefined =>
  (id !== undefined && Object.hasOwn(conversations, id) ? conversations[id] : undefined) ??
  (igsid ? newestConversationsFirst(conversations).find((conversation) => conversation.igsid === igsid) : undefined);

/** With one more message, which counts as the last one whatever its time; a new conversation where there was none. */
export function withMessage(
  before: Conversation | undefined,
  id: string,
  message: InstagramMessage,
  isUnread: boolean,
  profile: GraphProfile & Pick<Partial<Conversation>, 'igsid' | 'page_id'>,
): Conversation {
  return {
    ...before,
    messages: { ...before?.messages, [String(message.local_id || message.message_id)]: message },
    lastMessage: lastMessageOf(message),
    unreadMessagesCount: (before?.unreadMessagesCount ?? 0) + (isUnread ? 1 : 0),
    updated_time: message.created_time,
    id: before?.id || id,
    username: before?.username || message.username,
    ...profile,
  };
}

/** As the newest of these messages leaves it. */
function withMessages(conversation: Conversation, messages: Conversation['messages'], unreadMessagesCount: number): Conversation {
  const newest = messagesInOrder(Object.values(messages)).at(-1);
  return { ...conversation, messages, lastMessage: lastMessageOf(newest), updated_time: newest?.created_time, unreadMessagesCount };
}

export function withoutMessage(conversation: Conversation, key: string): Conversation {
  const { [key]: _, ...messages } = conversation.messages;
  return withMessages(conversation, messages, 0);
}

/** Once Instagram has a message that was sent from here, it stands under Instagram's id. */
export function withSentMessage(conversation: Conversation, passingId: string, message_id: string): Conversation {
  const { [passingId]: message, ...messages } = conversation.messages;
  return message ? { ...conversation, messages: { ...messages, [message_id]: { ...message, message_id, status: 1 } } } : conversation;
}

/** Whether this is what Instagram has made of a message that went out from here, as far as that can be seen. It may cut off spaces at the ends. */
export const isCopyOf = (sent: Pick<InstagramMessage, 'from' | 'message'>, message: InstagramMessage) =>
  !message.local_id && message.from === sent.from && (sent.message ? message.message?.trim() === sent.message.trim() : isImageMessage(message));

/**
 * What Instagram calls a message that went out from here, where that can be seen among `messages`: its answer may be late, or lost. `known`
 * are those from before, `others` the names of other messages that were sent.
 */
export function findArrived(
  sent: InstagramMessage,
  messages: Conversation['messages'],
  known: Conversation['messages'],
  others: ReadonlySet<string>,
): string | undefined {
  // A reload may also bring older ones. The phone's clock may be wrong: times are compared with Instagram's own.
  const last = messagesInOrder(Object.values(known).filter(({ local_id }) => !local_id)).at(-1);
  const isNew = ({ created_time = '' }: InstagramMessage) => created_time >= (last?.created_time ?? '');
  // Told of it live, the app has given the message its name already.
  const isIt = (message: InstagramMessage) => (message.local_id === sent.local_id ? message.status === 1 : isCopyOf(sent, message) && isNew(message));
  return Object.entries(messages).find(([key, message]) => !Object.hasOwn(known, key) && !others.has(key) && isIt(message))?.[0];
}

/** Instagram doesn't tell what was read. What has been answered, perhaps elsewhere, was. */
function stillUnread({ igsid, unreadMessagesCount = 0 }: Conversation, loaded: Conversation, news: Conversation['messages']): number {
  const isAnswered = messagesInOrder(Object.values(loaded.messages)).at(-1)?.from !== igsid;
  return isAnswered ? Math.min(Object.values(news).filter(({ from }) => from === igsid).length, unreadMessagesCount) : unreadMessagesCount;
}

const isSending = ({ messages }: Conversation) => Object.values(messages).some(({ status }) => status === 0);

/**
 * Loading takes many seconds. What came or was sent meanwhile is laid over what was loaded, and what was taken back meanwhile stays away.
 * `before` is how things stood when the load began, `now` how they stand.
 */
function keepNews(loaded: Conversations, before: Conversations, now: Conversations): Conversations {
  const kept = { ...loaded };
  for (const conversation of Object.values(now)) {
    const target = findConversation(loaded, conversation);
    // Most of a long inbox: looked at in full, it would hold up the scrolling.
    if (!target && before[conversation.id] === conversation && !isSending(conversation)) continue;
    const earlier = before[conversation.id]?.messages;
    const known = earlier ?? {};
    const gone = Object.keys(known).filter((key) => !Object.hasOwn(conversation.messages, key));
    // What has its name already is not a copy of what still waits for one.
    const arrived = new Set(Object.keys(conversation.messages));
    const news = Object.entries(conversation.messages).filter(([key, message]) => {
      if (message.status !== 0) return !Object.hasOwn(known, key);
      // What was loaded may hold it already, while the answer is still on its way. Of a conversation that began since then it also holds old ones.
      const name = target && findArrived(message, target.messages, earlier ?? conversation.messages, arrived);
      if (name) arrived.add(name);
      return !name;
    });
    if (!target) {
      if (news.length > 0) kept[conversation.id] = conversation;
      continue;
    }
    const unread = stillUnread(conversation, target, Object.fromEntries(news));
    kept[target.id] = { ...target, unreadMessagesCount: unread };
    if (news.length > 0 || gone.some((key) => Object.hasOwn(target.messages, key))) {
      const messages = { ...target.messages, ...Object.fromEntries(news) };
      for (const key of gone) delete messages[key];
      kept[target.id] = withMessages(target, messages, unread);
    }
  }
  return kept;
}

/** A page that was loaded in the place of all that was there, or as `more` of it. */
export function withPage(page: Conversations, before: Conversations, now: Conversations, isMore: boolean): Conversations {
  const current = keepNews(page, before, now);
  if (!isMore) return current;
  // One that began with a message stands under its person's id until it is loaded.
  const isReplaced = ({ id, igsid }: Conversation) => id === igsid && findConversation(page, { igsid }) !== undefined;
  return { ...Object.fromEntries(Object.entries(now).filter(([, conversation]) => !isReplaced(conversation))), ...current };
}
