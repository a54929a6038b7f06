import { listOf, recordsOf, textOf } from '@/utils/answer';
import type { InstagramMessage } from '../types';

/** Where the picture or the film of a message lies: what was sent from here has its address alone. */
export function attachedAddress({ attachments }: InstagramMessage): string {
  if (typeof attachments === 'string') return attachments;
  const [attachment] = listOf(attachments?.data);
  return textOf(attachment?.video_data?.url) || textOf(attachment?.image_data?.url);
}

export const sharedAddress = ({ shares }: InstagramMessage) => textOf(recordsOf(shares?.data)[0]?.link);
export const mentionAddress = ({ story }: InstagramMessage) => textOf(story?.mention?.link);
/** What the answer has attached comes before the story itself. */
export const replyAddress = (message: InstagramMessage) => attachedAddress(message) || textOf(message.story?.reply_to?.link);
