import type { CustomerRecord } from '@/features/customers/types';
import { listOf } from '@/utils/answer';
import type { InstagramMessage } from '../types';

/** What came with a message from Instagram. What was sent from here has an address in its place. */
const firstAttachment = ({ attachments }: InstagramMessage) => (typeof attachments === 'string' ? undefined : listOf(attachments?.data)[0]);

export const isStoryMention = ({ story_mention }: InstagramMessage) => Boolean(story_mention);
export const isStoryReply = ({ story_reply }: InstagramMessage) => Boolean(story_reply);
export const isShares = ({ message, shares }: InstagramMessage) => !message && listOf(shares?.data).length > 0;
export const isVideoMessage = (message: InstagramMessage) => Boolean(firstAttachment(message)?.video_data);
export function isImageMessage(message: InstagramMessage) {
  const attachment = firstAttachment(message);
  return attachment ? Boolean(attachment.image_data) : !message.message && Boolean(message.attachments);
}

/** What a list shows of a conversation whose last message this is. */
export function lastMessageOf(message: InstagramMessage | undefined): string | null | undefined {
  if (!message) return undefined;
  if (isStoryMention(message)) return 'story mention';
  if (isImageMessage(message)) return 'image';
  if (isVideoMessage(message)) return 'video';
  return message.is_unsupported ? 'unsupported media' : message.message;
}

/** Whether a customer of the shop is known to be this Instagram user. */
export const isIGCustomerLinkedToZavlo = (credentials: CustomerRecord['customer_social_credentials'], igsid: string | undefined) =>
  Boolean(igsid) && listOf(credentials).find(({ provider }) => provider === 'instagram')?.provider_id === igsid;
