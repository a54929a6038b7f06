export { fetchConversationsFromIG, resetMessaging, setConversationFromIGWebhook, setCustomerFilters, unsubscribeFromIGWebhook } from './state/actions';
