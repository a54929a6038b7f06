/*
 * Reads the messaging state for screens and sagas; the derived list is reused while the
 * conversations object stays the same.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/state/rootState';
import { newestConversationsFirst } from '../logic/conversations';

export const getAllConversations = (state: RootState) => state.messaging.conversations;
export const getFormattedConversations = createSelector(getAllConversations, newestConversationsFirst);
export const getConversationsPagination = (state: RootState) => state.messaging.paging;
