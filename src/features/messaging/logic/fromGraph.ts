import { recordsOf } from '@/utils/answer';
import type { GraphConversation, GraphMessage, GraphUser, InstagramMessage } from '../types';

export const usersOf = (list: { data?: GraphUser[] | null } | null | undefined) => recordsOf(list?.data) as unknown as GraphUser[];

/** Who the shop itself is, until that is known for good: Instagram names it first in every conversation. */
export const businessIdOf = (conversations: GraphConversation[], igid: string | undefined) =>
  igid || conversations.flatMap(({ participants }) => usersOf(participants))[0]?.id;
export const otherPartyOf = (conversation: GraphConversation, igid: string | undefined) => usersOf(conversation.participants).find(({ id }) => id !== igid);

/** What a message shows of a story. Where it both answers one and names the shop in one, the latter counts. */
export function storyOf({ story }: GraphMessage) {
  const mention = story?.mention;
  const reply = story?.reply_to?.id ? story.reply_to : undefined;
  return { story_reply: Boolean(reply), story_mention: Boolean(mention), link: (mention || reply)?.link };
}

/** A message as the app keeps it. What a story shows is still to be found out. */
export function messageFrom(message: GraphMessage, thread: string, store_id: number | undefined): InstagramMessage {
  const { story_reply, story_mention } = storyOf(message);
  return { ...message, message_id: message.id, thread, store_id, from: message.from?.id, story_reply, story_mention, story_is_img: false, story_is_vid: false };
}
