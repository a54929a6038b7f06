import type { ActionCallback } from '@/state/slice';
import type { Conversation, GraphMessage, GraphProfile, InstagramMessage, InstagramWebhookEvent, MessagingState } from '../types';

export const LOAD_CONVERSATIONS_FROM_IG = 'messaging/LOAD_CONVERSATIONS_FROM_IG';
export const SET_CONVERSATION_FROM_IG_WEBHOOK = 'messaging/SET_CONVERSATION_FROM_IG_WEBHOOK';
export const UNSUBSCRIBE_FROM_IG_WEBHOOK = 'messaging/UNSUBSCRIBE_FROM_IG_WEBHOOK';
export const ADD_CONVERSATION_MESSAGE_WEBHOOK = 'messaging/ADD_CONVERSATION_MESSAGE_WEBHOOK';

/**
 * The first page takes the place of all conversations that were kept. As `news` it leaves the later ones to a merchant who is reading them, who
 * has not asked for it; `url` is that of a later page, for `more`.
 */
export const fetchConversationsFromIG = (callback: ActionCallback | null = null, fetchType: 'load' | 'refresh' | 'more' | 'news' = 'load', url = '') =>
  ({ type: LOAD_CONVERSATIONS_FROM_IG, callback, fetchType, url }) as const;
/** A message has come, or was taken back. */
export const setConversationFromIGWebhook = (webhook: InstagramWebhookEvent) => ({ type: SET_CONVERSATION_FROM_IG_WEBHOOK, payload: { webhook } }) as const;
/** Instagram tells the app of no more messages. To be sent while the connection is still known. */
export const unsubscribeFromIGWebhook = () => ({ type: UNSUBSCRIBE_FROM_IG_WEBHOOK }) as const;
/** No screen sends it. */
export const addConversationMessageWebhook = (conversationId: string, newConversationMessage: GraphMessage) =>
  ({ type: ADD_CONVERSATION_MESSAGE_WEBHOOK, payload: { conversationId, newConversationMessage } }) as const;

/** Takes the place of all that were kept. */
export const setConversations = (conversations: MessagingState['conversations'], paging: MessagingState['paging'] = {}) =>
  ({ type: 'messaging/SET_CONVERSATIONS', payload: { conversations, paging } }) as const;
export const addConversation = (conversation: Conversation) => ({ type: 'messaging/ADD_CONVERSATION', payload: { conversation } }) as const;
export const addConversationMessage = (
  conversationId: string,
  newConversationMessage: InstagramMessage,
  isUnread = false,
  profileInfo: GraphProfile & Pick<Partial<Conversation>, 'igsid' | 'page_id'> = {},
) => ({ type: 'messaging/ADD_CONVERSATION_MESSAGE', payload: { conversationId, newConversationMessage, isUnread, profileInfo } }) as const;
export const removeConversationMessage = (conversationId: string, messageId: string | number) =>
  ({ type: 'messaging/REMOVE_CONVERSATION_MESSAGE', payload: { conversationId, messageId } }) as const;
/** Instagram has what stood under a passing id. */
export const markMessageAsSent = (conversationId: string, tempMessageId: string | number, messageId: string) =>
  ({ type: 'messaging/MARK_MESSAGE_AS_SENT', payload: { conversationId, tempMessageId, messageId } }) as const;
export const clearConversationUnreadMessagesCount = (conversationId: string) =>
  ({ type: 'messaging/CLEAR_CONVERSATION_UNREAD_MESSAGES_COUNT', payload: { conversationId } }) as const;

/** Takes the place of all filters of the customers' list. */
export const setCustomerFilters = (filters: MessagingState['filters']) => ({ type: 'messaging/SET_CUSTOMER_FILTERS', payload: { filters } }) as const;
/** For when the connection to the shop's messages has ended. */
export const resetMessaging = () => ({ type: 'messaging/RESET_CONVERSATIONS' }) as const;
