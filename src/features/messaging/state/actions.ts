import type { ActionCallback } from '@/state/slice';
import type { InstagramWebhookEvent, MessagingState } from '../types';

export const LOAD_CONVERSATIONS_FROM_IG = 'messaging/LOAD_CONVERSATIONS_FROM_IG';
export const SET_CONVERSATION_FROM_IG_WEBHOOK = 'messaging/SET_CONVERSATION_FROM_IG_WEBHOOK';

/** The first page takes the place of all conversations that were kept; `url` is that of a later one. */
export const fetchConversationsFromIG = (callback: ActionCallback | null = null, fetchType: 'load' | 'refresh' | 'more' = 'load', url = '') =>
  ({ type: LOAD_CONVERSATIONS_FROM_IG, callback, fetchType, url }) as const;
/** A message has come, or was taken back. */
export const setConversationFromIGWebhook = (webhook: InstagramWebhookEvent) => ({ type: SET_CONVERSATION_FROM_IG_WEBHOOK, payload: { webhook } }) as const;
/** Takes the place of all filters of the customers' list. */
export const setCustomerFilters = (filters: MessagingState['filters']) => ({ type: 'messaging/SET_CUSTOMER_FILTERS', payload: { filters } }) as const;
/** For when the connection to the shop's messages has ended. */
export const resetMessaging = () => ({ type: 'messaging/RESET_CONVERSATIONS' }) as const;
