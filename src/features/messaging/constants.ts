/** What has happened on a screen that the conversation opened: it says so in the parameter `action` of the conversation's route. */
export const NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER = 'messaging/NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER' as const;
export const NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER = 'messaging/NAVIGATION_RETURN_ACTION_ADD_AS_NEW_CUSTOMER' as const;
export const NAVIGATION_RETURN_ACTION_SELECT_PRODUCT = 'messaging/NAVIGATION_RETURN_ACTION_SELECT_PRODUCT' as const;
export const NAVIGATION_RETURN_ACTION_CREATE_ORDER = 'messaging/NAVIGATION_RETURN_ACTION_CREATE_ORDER' as const;

/** Campaigns are sent only while the shop has more messaging credits than this. */
export const MESSAGE_CREDIT_LIMIT = 0;

/** Where the back end keeps who the shop is on Instagram. */
export const SAVE_IGID_URL = () => 'integration/instagram/igid';

export const FETCH_MESSAGING_CAMPAIGNS_URL = () => 'campaign';
export const CREATE_MESSAGING_CAMPAIGN_URL = () => 'campaign';
export const FETCH_MESSAGING_CREDIT_PLANS_URL = () => 'campaign/messaging-credits/plans';
export const FETCH_MESSAGING_CREDIT_BUY_AUTH_URL = () => 'campaign/messaging-credits/buy';
export const LOAD_CAMPAIGN_ESTIMATE_URL = () => '/campaign/estimate';
export const LOAD_CAMPAIGN_BY_ID = (id: number | string) => `/campaign/${id}`;
export const RETRY_FAILED_CAMPAIGN_BY_ID = (id: number | string) => `/campaign/${id}/retry`;
