export { fetchConversationsFromIG, setConversationFromIGWebhook, setCustomerFilters } from './state/actions';
