/** What a picker that the conversation opened answers with, in the parameter `action` of its route. */
export const NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER = 'messaging/NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER';
