import { makeLowerCase } from '@/utils/text';
import type { Conversation } from '../types';

/** Whether a conversation is found by its person or by what was written last. Instagram writes the names of its users in small letters. */
export function searchConversations(query: string, { name, lastMessage, igsid, username }: Conversation): boolean {
  const wanted = makeLowerCase(query);
  return [makeLowerCase(name), makeLowerCase(lastMessage), igsid, username].some((text) => text?.includes(wanted));
}
