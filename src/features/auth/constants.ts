/*
 * Gathers the paths of the sign-in and registration requests and the choices offered to whoever
 * registers. The paths are relative, without a leading slash, and the functions in `api/requests`
 * pass them on to the REST layer. Each is a function, even where it takes nothing, so all are
 * called in the same way.
 */
import { convertToqueryParams } from '@/utils/url';

/**
 * Both `signIn` and `trySignIn` post here, and they differ in who tells of a failure.
 */
export const LOGIN_URL = () => 'auth/login';
export const STAFF_VERIFY_URL = () => 'auth/staff/verify';
export const SEND_RECOVERY_MAIL_URL = () => 'auth/password/email';
/**
 * The query goes in as it stands, so the caller must have escaped it: 'a=1' gives
 * 'auth/v2/register-user?a=1'. An empty one leaves the question mark at the end.
 */
export const REGISTER_URL = (query: string) => `auth/v2/register-user?${query}`;
export const SEND_OTP_URL = () => 'auth/send-otp';
export const VERIFY_OTP_URL = (query: string) => `auth/verify-otp?${query}`;
export const CHECK_EMAIL_AVAILABILITY_URL = () => 'auth/check-email';
export const PREVALIDATE_SIGNUP_FIELDS_URL = () => 'auth/register-user/prevalidate';
/** Google's code goes as it came: the back end compares it unescaped. */
export const GOOGLE_AUTH_CALLBACK_URL = (params: object = {}) => `oauth/callback/google?${convertToqueryParams(params)}`;

/** The answer of the e-mail check for an address that somebody has registered with. */
export const EMAIL_TAKEN = 'EMAIL_TAKEN';

/**
 * `value` is a fixed key and `label` the wording beside it. The wording can change freely, but a
 * changed key no longer matches what was stored or sent under the old one.
 */
export const ZAVLO_BUSINESS_SECTORS = [
  { value: 'fashion', label: 'Fashion' },
  { value: 'electronics', label: 'Electronics' },
  { value: 'gadgets', label: 'Gadgets' },
  { value: 'home_decoration_garden', label: 'Home /Decoration/ Garden' },
  { value: 'beauty_personal_care', label: 'Beauty & Personal Care' },
  { value: 'health_wellness', label: 'Health & Wellness' },
  { value: 'sports_outdoors', label: 'Sports & Outdoors' },
  { value: 'automotive', label: 'Automotive' },
  { value: 'food_beverage', label: 'Food & Beverage' },
  { value: 'baby_kids', label: 'Baby & Kids' },
  { value: 'pet_supplies', label: 'Pet Supplies' },
  { value: 'office_supplies', label: 'Office Supplies' },
  { value: 'books', label: 'Books' },
  { value: 'industrial_scientific', label: 'Industrial & Scientific' },
  { value: 'toys_games', label: 'Toys & Games' },
  { value: 'fmcg_supermarket', label: 'FMCG/Supermarket' },
  { value: 'agro_products', label: 'Agro Products' },
  { value: 'hospitality', label: 'Hospitality' },
];

/** "referral" and "others" each ask for one field more. */
export const howMerchantFoundUsOutOptions = [
  { value: 'friend/family', label: 'Friend/Family' },
  { value: 'instagram', label: 'Instagram' },
  { value: 'tiktok', label: 'TikTok' },
  { value: 'google_search', label: 'Google Search' },
  { value: 'a_zavlo_website', label: 'A Zavlo website' },
  { value: 'facebook/instagram_ads', label: 'Facebook/Instagram Ads' },
  { value: 'google_ads', label: 'Google Ads' },
  { value: 'referral', label: 'Referral' },
  { value: 'others', label: 'Others' },
];
