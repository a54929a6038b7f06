import type { OrderRecord } from '@/features/orders/types';
import type * as returns from './constants';

/** What a screen that the conversation opened comes back with. */
export type ConversationReturn =
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER; isForCreateOrder?: boolean; data: { customer_id: number; customer_name: string } }
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER; isForCreateOrder?: boolean; data: { customer_id: number } }
  /** By the id of the product, or of its variation. */
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_SELECT_PRODUCT; data: Record<string, { name: string; price_formatted: string; url: string }> }
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_CREATE_ORDER; data: OrderRecord };

/** Meta's ids are texts, also where all are digits: 17 of them don't fit a number. */
export interface GraphUser {
  id: string;
  username?: string;
}
interface GraphList<Item> {
  data?: Item[] | null;
}
interface Story {
  link?: string;
  id?: string;
}

/** A message as Instagram gives it; any field but the id may be missing. */
export interface GraphMessage {
  id: string;
  created_time?: string;
  from?: GraphUser;
  to?: GraphList<GraphUser>;
  message?: string | null;
  attachments?: GraphList<{ image_data?: { url?: string }; video_data?: { url?: string } }>;
  reactions?: object;
  /** A post or a reel. */
  shares?: GraphList<{ link?: string; template?: string; name?: string; description?: string; id?: string }>;
  /** The shop's story that it answers, or the customer's own that names the shop. */
  story?: { reply_to?: Story | null; mention?: Story | null } | null;
  /** Something that only Instagram's own app can show. */
  is_unsupported?: boolean;
}

/** What a person shows of themselves on Instagram. */
export interface GraphProfile {
  name?: string;
  profile_pic?: string;
  follower_count?: number;
  is_verified_user?: boolean;
  is_user_follow_business?: boolean;
  is_business_follow_user?: boolean;
}

export interface GraphConversation {
  id: string;
  updated_time?: string;
  participants?: GraphList<GraphUser>;
  messages?: GraphList<GraphMessage>;
}

export interface GraphConversationPage {
  data?: GraphConversation[];
  paging?: MessagingState['paging'];
}

/** A message of a conversation. */
export interface InstagramMessage extends Omit<GraphMessage, 'id' | 'from' | 'attachments'> {
  id?: string;
  /** A passing one, the time in milliseconds, until Instagram has given its own. */
  message_id: string | number;
  /** That passing one; it stays with what was sent from here. */
  local_id?: string | number;
  /** 1 once Instagram has it; only of what was sent from here. */
  status?: 0 | 1;
  /** The sender's id. */
  from?: string;
  /** An address where the picture was sent from here. */
  attachments?: GraphMessage['attachments'] | string | null;
  /** The conversation's id. */
  thread?: string;
  store_id?: number;
  username?: string;
  story_reply?: boolean;
  story_mention?: boolean;
  /** What the story shows. Neither, once it is gone. */
  story_is_img?: boolean;
  story_is_vid?: boolean;
}

/** What the shop and one Instagram user wrote each other. */
export interface Conversation extends GraphProfile {
  /** Instagram's; or that of the user where a message came before the conversation had been loaded. */
  id: string;
  thread?: string;
  /** The user's id; empty where the shop is alone. */
  igsid?: string;
  username?: string;
  participants?: GraphUser[];
  updated_time?: string;
  /** What a list shows of it. */
  lastMessage?: string | null;
  unreadMessagesCount?: number;
  /** By their ids. */
  messages: Record<string, InstagramMessage>;
  store_id?: number;
  integration_id?: number | string;
  page_id?: string;
  platform?: string;
}

/** What the live channel tells of an Instagram message; any field may be missing. */
export interface InstagramWebhookEvent {
  sender?: { id?: string };
  recipient?: { id?: string };
  message?: { mid?: string; is_deleted?: boolean };
}

/** How a campaign reached one recipient. */
export interface CampaignEntry {
  customer_name?: string | null;
  recipient: string;
  status: string;
}

/** An SMS or e-mail campaign as the back end sends it; any field but the id may be missing. */
export interface MessagingCampaign {
  id: number;
  /** Older campaigns have a `title` in its place. */
  name?: string | null;
  title?: string | null;
  type?: 'email' | 'sms';
  status?: string;
  subject?: string | null;
  /** HTML in an e-mail, plain text in an SMS. */
  content?: string | null;
  banner?: string | null;
  send_all?: boolean;
  recipients?: string[] | null;
  /** The ids of customer groups. */
  groups?: number[] | null;
  recipients_count?: number;
  created_at?: string;
  /** Only in the answer for one campaign. */
  entries?: CampaignEntry[] | null;
}

/** What is estimated, and then sent as it was estimated. */
export interface CampaignRequest {
  type: 'email' | 'sms';
  name: string;
  subject: string | null;
  content: string;
  status: 'active';
  send_all: boolean;
  /** Empty for all customers, null where only groups were chosen. */
  recipients: string[] | null;
  groups: number[];
  /** The rest only belongs to an e-mail. */
  banner?: string;
  from_name?: string;
  from_email?: string;
}

export interface CampaignEstimate {
  credits?: number;
}

/** A bundle of messaging credits that the shop can buy. */
export interface MessagingCreditPlan {
  id: number;
  name: string;
  price: number | string;
  currency?: string | null;
  credits: number | string;
}

/** A purchase of credits that waits on the gateway's page. */
export interface CreditPayment {
  authorization_url: string;
  plan: MessagingCreditPlan;
}

export interface MessagingState {
  conversations: Record<string, Conversation>;
  /** `next` is the whole address of the following page. The page's token is part of it. */
  paging: { next?: string };
  /** Those of the customers' list. */
  filters: { validation?: string };
}

declare module '@/state/rootState' {
  interface RootState {
    messaging: MessagingState;
  }
}
