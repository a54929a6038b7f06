/*
 * Turns conversations as the Graph API gives them into the records that the app keeps. Each
 * message is converted on its own, after its story's address has been probed for a picture or a
 * film, and the results are gathered by message id within their conversation.
 */
import type { MetaIntegration } from '@/features/integrations/types';
import { recordsOf } from '@/utils/answer';
import { messagesInOrder } from '../logic/conversations';
import { messageFrom, otherPartyOf, storyOf, usersOf } from '../logic/fromGraph';
import { lastMessageOf } from '../logic/messageKinds';
import type { Conversation, GraphConversation, GraphMessage, InstagramMessage } from '../types';
import { isImgUrl, isVideoUrl } from './graph';

/** A message as the app keeps it, once it is known what its story shows. */
export async function resolveMessage(message: GraphMessage, thread: string, store_id: number | undefined): Promise<InstagramMessage> {
  const { link } = storyOf(message);
  const story_is_img = await isImgUrl(link);
  // The film is probed only if the picture check said no, so the two flags are never both true.
  // Without a link both are false and no request is made.
  return { ...messageFrom(message, thread, store_id), story_is_img, story_is_vid: !story_is_img && (await isVideoUrl(link)) };
}

/** The conversations of a page by their ids. The stories are looked up one after another. */
export async function resolveConversationsFromIGAPI(
  conversations: GraphConversation[],
  { id: integration_id, store_id, page_id, igid }: MetaIntegration,
): Promise<Record<string, Conversation>> {
  const resolved: Record<string, Conversation> = {};
  for (const conversation of conversations) {
    const { id } = conversation;
    const messages: InstagramMessage[] = [];
    // They come with the newest first.
    const inOrder = messagesInOrder((recordsOf(conversation.messages?.data) as unknown as GraphMessage[]).reverse());
    // Awaiting inside the loop keeps `messages` in order, which `lastMessage` relies on when it
    // takes the final entry.
    for (const message of inOrder) messages.push(await resolveMessage(message, id, store_id));
    const other = otherPartyOf(conversation, igid);
    // The spread comes first so that the fields after it win: the raw `messages` and
    // `participants` are replaced by the app's own forms. Where no other party is found, `igsid`
    // and `username` are empty strings.
    resolved[id] = {
      ...conversation,
      id,
      thread: id,
      store_id,
      integration_id,
      page_id,
      platform: 'instagram',
      messages: Object.fromEntries(messages.map((message) => [message.message_id, message])),
      lastMessage: lastMessageOf(messages.at(-1)),
      unreadMessagesCount: 0,
      igsid: other?.id ?? '',
      username: other?.username ?? '',
      participants: usersOf(conversation.participants),
    };
  }
  return resolved;
}
