import type { MessagingState } from '../types';

/** Takes the place of all filters of the customers' list. */
export const setCustomerFilters = (filters: MessagingState['filters']) => ({ type: 'messaging/SET_CUSTOMER_FILTERS', payload: { filters } }) as const;
/** For when the connection to the shop's messages has ended. */
export const resetMessaging = () => ({ type: 'messaging/RESET_CONVERSATIONS' }) as const;
