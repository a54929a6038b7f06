export const INTEGRATIONS_ONBOARDING_STATUS_INCOMPLETE = 0;
export const INTEGRATIONS_ONBOARDING_STATUS_COMPLETE = 1;

/** What the merchant is asked to allow. */
export const META_INTEGRATION_SCOPES = [
  'pages_show_list',
  'instagram_basic',
  'instagram_manage_messages',
  'pages_manage_metadata',
  'pages_read_engagement',
  'public_profile',
];
/** Without these the connection is of no use to the app. */
export const META_INTEGRATION_SCOPES_REQUIRED = ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'];

export const GET_FBE_INTEGRATION_URL = () => 'integrations/fbe';
export const DISCONNECT_FBE_INTEGRATION_URL = () => 'integrations/fbe/disconnect';
export const FETCH_PAYMENT_METHODS_URL = () => 'integrations/settings/payments';
export const UPDATE_PAYMENT_METHODS_URL = () => 'integrations/settings/payments';
export const UPDATE_CUSTOMER_CHARGE_URL = () => 'integrations/settings/payments/customer-charge';
