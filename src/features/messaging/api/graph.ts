import { env } from '@/platform/env';
import { externalAPIResource } from '@/services/rest';
import { exchange, parse } from '@/services/rest/exchange';
import { session } from '@/services/session';
import { isRecord, textOf } from '@/utils/answer';
import type { GraphConversationPage, GraphMessage, GraphProfile } from '../types';

/** Every address carries the page's token: none is ever stored, logged or reported. */
const graph = (path: string, token: string, query = '') => `${env.GRAPH_API_URL}/v19.0/${path}?access_token=${token}${query}`;

const messageFields = 'id,created_time,from,to,is_unsupported,message,attachments,reactions,shares{link,template,name,description,id},story';
const profileFields = 'name,profile_pic,follower_count,is_verified_user,is_user_follow_business,is_business_follow_user';

export const LOAD_CONVERSATIONS_FROM_IG_URL = (pageId: string, token: string, limit = 50) =>
  graph(`${pageId}/conversations`, token, `&platform=instagram&limit=${limit}&fields=id,updated_time,participants,messages{${messageFields}}`);
export const LOAD_CONVERSATIONS_PROFILE_INFO_FROM_IG_URL = (userId: string, token: string) =>
  graph(`${encodeURIComponent(userId)}/`, token, `&fields=${profileFields}`);
export const LOAD_MESSAGE_FROM_IG_URL = (messageId: string, token: string) => graph(`${encodeURIComponent(messageId)}/`, token, `&fields=${messageFields}`);
export const UNSUBSCRIBE_FROM_IG_WEBHOOK_URL = (pageId: string, token: string) => graph(`${pageId}/subscribed_apps`, token);

/** Instagram then tells nothing more of the page. Never fails. */
export const unsubscribePage = (pageId: string, token: string) =>
  externalAPIResource()
    .delete(UNSUBSCRIBE_FROM_IG_WEBHOOK_URL(pageId, token))
    .catch(() => {});

export async function fetchConversationPage(
  address: string,
  signal?: AbortSignal,
): Promise<Required<Pick<GraphConversationPage, 'data'>> & GraphConversationPage> {
  const { data, paging } = await externalAPIResource().get<GraphConversationPage>(address, { signal });
  // An answer without its list is a failure, not an empty inbox.
  if (!Array.isArray(data)) throw new Error('The answer holds no conversations');
  return { data: data.filter(isRecord) as typeof data, paging };
}

/** Who writes on Instagram; nothing where that can't be had. */
export const fetchConversationProfileInfo = (userId: string, token: string, signal?: AbortSignal): Promise<GraphProfile> =>
  externalAPIResource()
    .get<GraphProfile>(LOAD_CONVERSATIONS_PROFILE_INFO_FROM_IG_URL(userId, token), { signal })
    .catch(() => ({}));

/** One message; nothing where it can't be had. */
export const fetchMessage = (messageId: string, token: string, signal?: AbortSignal): Promise<Partial<GraphMessage>> =>
  externalAPIResource()
    .get<GraphMessage>(LOAD_MESSAGE_FROM_IG_URL(messageId, token), { signal })
    .catch(() => ({}));

/** A story that is gone may never answer, and everything waits for it. */
const MEDIA_LIMIT_MS = 5000;

/** Whether an address leads to a picture, or to a film. Never fails. */
const leadsTo =
  (kind: 'image' | 'video') =>
  async (address: string | undefined): Promise<boolean> =>
    address
      ? exchange(
          session().read().idToken,
          address,
          { method: 'HEAD', limitMs: MEDIA_LIMIT_MS },
          ({ response }) => response?.headers.get('Content-Type')?.startsWith(kind) ?? false,
        )
      : false;
export const isImgUrl = leadsTo('image');
export const isVideoUrl = leadsTo('video');

interface InstagramSendMessageBody {
  /** Who gets it, by the id that the page knows. */
  recipient: { id: string };
  /** A text, or a picture by its public address. */
  message: { text: string } | { attachment: { type: 'image'; payload: { url: string } } };
  messaging_type: 'MESSAGE_TAG';
  tag: 'HUMAN_AGENT';
}
/** What Instagram says of a sent message: its id, or why it won't take it. */
export interface SendReply {
  message_id?: string;
  error?: { code?: number; error_subcode?: number };
}

/** Writes to a customer. Rejects when no answer came that can be read; after a sign-out nothing more comes of it. */
export async function sendToGraph(igsid: string, message: InstagramSendMessageBody['message'], token: string): Promise<SendReply> {
  const body: InstagramSendMessageBody = { recipient: { id: igsid }, message, messaging_type: 'MESSAGE_TAG', tag: 'HUMAN_AGENT' };
  const init = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) };
  return exchange(session().read().idToken, graph('me/messages', token), init, (outcome) => {
    if (!outcome.response) throw new Error('No answer came');
    const reply = parse(outcome.text);
    if (!isRecord(reply)) throw new Error('The answer can’t be read');
    return { ...reply, message_id: textOf(reply.message_id) || undefined };
  });
}
