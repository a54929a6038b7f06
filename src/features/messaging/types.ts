import type { OrderRecord } from '@/features/orders/types';
import type * as returns from './constants';

/** What a screen that the conversation opened comes back with. */
export type ConversationReturn =
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER; isForCreateOrder?: boolean; data: { customer_id: number; customer_name: string } }
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER; isForCreateOrder?: boolean; data: { customer_id: number } }
  /** By the id of the product, or of its variation. */
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_SELECT_PRODUCT; data: Record<string, { name: string; price_formatted: string; url: string }> }
  | { type: typeof returns.NAVIGATION_RETURN_ACTION_CREATE_ORDER; data: OrderRecord };

/** What the live channel tells of an Instagram message; any field may be missing. */
export interface InstagramWebhookEvent {
  sender?: { id?: string };
  recipient?: { id?: string };
  message?: { mid?: string; is_deleted?: boolean };
}

/** How a campaign reached one recipient. */
export interface CampaignEntry { customer_name?: string | null; recipient: string; status: string }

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

/** A bundle of messaging credits that the shop can buy. */
export interface MessagingCreditPlan {
  id: number;
  name: string;
  price: number | string;
  currency?: string | null;
  credits: number | string;
}

/** A purchase of credits that waits on the gateway's page. */
export interface CreditPayment { authorization_url: string; plan: MessagingCreditPlan }

export interface MessagingState {
  conversations: Record<string, object>;
  /** `next` is the whole address of the following page. */
  paging: { next?: string };
  /** Those of the customers' list. */
  filters: { validation?: string };
}

declare module '@/state/rootState' {
  interface RootState { messaging: MessagingState }
}
