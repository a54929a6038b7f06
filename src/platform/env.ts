import { version } from '@/constants/version.json';
import type { neededSettings, optionalSettings } from './buildSettings';
import { pageOrigin } from './pageOrigin';

// Each setting is named in full: the build puts its value in place of the text `process.env.…`. Only those compile that buildSettings.js names,
// which also tells a release what it lacks. Without any, the app talks to the sandbox that serves it.
type Setting = (typeof neededSettings)[keyof typeof neededSettings][number] | (typeof optionalSettings)[number];
declare const process: { env: Partial<Record<Setting, string>> };

const origin = pageOrigin() ?? 'http://10.0.2.2:4300';

const { host: ownHost, hostname } = new URL(origin);
/** `npm start` names the port alone: a browser and an emulator reach the same machine by different names. */
const liveHost = (host = '') => (host.startsWith(':') ? hostname + host : host || ownHost);

const environments = {
  DEVELOP: {
    url: process.env.EXPO_PUBLIC_DEVELOP_API_URL || `${origin}/api/`,
    s3_bucket_path: process.env.EXPO_PUBLIC_DEVELOP_BUCKET_URL || `${origin}/bucket`,
    pusher_host: '',
    pusher_key: '',
    frontend_URL: undefined as string | undefined,
  },
  STAGING: {
    url: process.env.EXPO_PUBLIC_STAGING_API_URL || `${origin}/api/`,
    s3_bucket_path: process.env.EXPO_PUBLIC_BUCKET_URL || `${origin}/bucket`,
    pusher_host: liveHost(process.env.EXPO_PUBLIC_STAGING_PUSHER_HOST),
    pusher_key: process.env.EXPO_PUBLIC_STAGING_PUSHER_KEY || 'sandbox',
    frontend_URL: process.env.EXPO_PUBLIC_STAGING_FRONTEND_URL || `${origin}/outside`,
  },
  PRODUCTION: {
    url: process.env.EXPO_PUBLIC_API_URL || `${origin}/api/`,
    s3_bucket_path: process.env.EXPO_PUBLIC_BUCKET_URL || `${origin}/bucket`,
    pusher_host: liveHost(process.env.EXPO_PUBLIC_PUSHER_HOST),
    pusher_key: process.env.EXPO_PUBLIC_PUSHER_KEY || 'sandbox',
    frontend_URL: process.env.EXPO_PUBLIC_FRONTEND_URL || `${origin}/outside`,
  },
};

type Environment = keyof typeof environments;
const named = process.env.EXPO_PUBLIC_ENVIRONMENT ?? '';
const CURRENT_ENV: Environment = named in environments ? (named as Environment) : 'PRODUCTION';
const current = environments[CURRENT_ENV];

/** All configuration that the app is built with. Nothing in it is secret: whoever has the app can read it. */
export const env = {
  CURRENT_ENV,
  CURRENT_ENV_VARIABLES: current,
  ENDPOINT_API: current.url,
  AWS_S3_BUCKET_URL: current.s3_bucket_path,
  FRONTEND_URL: current.frontend_URL,
  APP_VERSION: version,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  MIXPANEL_PROJECT_KEY: process.env.EXPO_PUBLIC_MIXPANEL_PROJECT_KEY ?? '',
  APPSFLYER_DEV_KEY: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY ?? '',
  CUSTOMER_IO_SITE_ID: process.env.EXPO_PUBLIC_CUSTOMER_IO_SITE_ID ?? '',
  CUSTOMER_IO_APP_KEY: process.env.EXPO_PUBLIC_CUSTOMER_IO_APP_KEY ?? '',
  UX_CAM: process.env.EXPO_PUBLIC_UX_CAM ?? '',
  FRESHCHAT_APP_ID: process.env.EXPO_PUBLIC_FRESHCHAT_APP_ID ?? '',
  FRESHCHAT_APP_KEY: process.env.EXPO_PUBLIC_FRESHCHAT_APP_KEY ?? '',
  FRESHCHAT_DOMAIN: process.env.EXPO_PUBLIC_FRESHCHAT_DOMAIN ?? '',
  /** Meta's own services: Instagram's conversations, and the page on which a merchant lets the app in, which then leads to ours. */
  GRAPH_API_URL: process.env.EXPO_PUBLIC_GRAPH_API_URL || `${origin}/outside/graph`,
  META_DIALOG_URL: process.env.EXPO_PUBLIC_META_DIALOG_URL || `${origin}/outside/dialog/oauth`,
  META_APP_ID: process.env.EXPO_PUBLIC_META_APP_ID || 'sandbox',
  META_CALLBACK_URL: process.env.EXPO_PUBLIC_META_CALLBACK_URL || `${origin}/outside/callback/fbe`,
  /** What Meta itself tells merchants of a business account on Instagram, its page on Facebook and its messages; and our own film of it all. */
  INSTAGRAM_BUSINESS_GUIDE_URL: process.env.EXPO_PUBLIC_INSTAGRAM_BUSINESS_GUIDE_URL || `${origin}/outside/instagram-business-account`,
  INSTAGRAM_PAGE_GUIDE_URL: process.env.EXPO_PUBLIC_INSTAGRAM_PAGE_GUIDE_URL || `${origin}/outside/instagram-and-facebook-page`,
  INSTAGRAM_MESSAGES_GUIDE_URL: process.env.EXPO_PUBLIC_INSTAGRAM_MESSAGES_GUIDE_URL || `${origin}/outside/access-to-messages`,
  META_TUTORIAL_URL: process.env.EXPO_PUBLIC_META_TUTORIAL_URL || `${origin}/outside/video-tutorials`,
  /** Holds the blog's articles. */
  CONTENTFUL_URL: process.env.EXPO_PUBLIC_CONTENTFUL_URL || `${origin}/outside/content`,
  CONTENTFUL_SPACE_ID: process.env.EXPO_PUBLIC_CONTENTFUL_SPACE_ID || 'sandbox',
  CONTENTFUL_ACCESS_TOKEN: process.env.EXPO_PUBLIC_CONTENTFUL_ACCESS_TOKEN || 'sandbox',
  WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '',
  IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? '',
  ANDROID_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID ?? '',
  DEV_SHELL_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_DEV_SHELL_CLIENT_ID ?? '',
  /** Where Google asks a merchant whether the app may manage the shop's business profile, the permission's name there, and Google's search. */
  GOOGLE_AUTH_URL: process.env.EXPO_PUBLIC_GOOGLE_AUTH_URL || `${origin}/outside/google/auth`,
  GOOGLE_BUSINESS_SCOPE: process.env.EXPO_PUBLIC_GOOGLE_BUSINESS_SCOPE || `${origin}/outside/google/business.manage`,
  GOOGLE_SEARCH_URL: process.env.EXPO_PUBLIC_GOOGLE_SEARCH_URL || `${origin}/outside/google/`,
  /** The maker's own pages and addresses. */
  WEBSITE_URL: process.env.EXPO_PUBLIC_WEBSITE_URL || `${origin}/outside`,
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@example.com',
  /** Presents the payment terminal. */
  TERMINAL_PAGE_URL: process.env.EXPO_PUBLIC_TERMINAL_PAGE_URL || `${origin}/outside/payment-terminal`,
  /** Where a plaque with the terminal's account number can be ordered. */
  TERMINAL_PLAQUE_URL: process.env.EXPO_PUBLIC_TERMINAL_PLAQUE_URL || `${origin}/outside/terminal-plaque`,
  /** Where the terminal's account can be looked up; "/login" is its way in. */
  TERMINAL_SERVICE_URL: process.env.EXPO_PUBLIC_TERMINAL_SERVICE_URL || `${origin}/outside/terminal`,
  SCREEN_RECORDING_GUIDE_URL: process.env.EXPO_PUBLIC_SCREEN_RECORDING_GUIDE_URL || `${origin}/outside/screen-recording`,
  /** Gives a picture for an e-mail address. */
  AVATAR_URL: process.env.EXPO_PUBLIC_AVATAR_URL || `${origin}/outside/`,
  /** Opens a chat with a phone number. */
  WHATSAPP_URL: process.env.EXPO_PUBLIC_WHATSAPP_URL || `${origin}/outside/whatsapp/`,
  SPEED_TEST_URL: process.env.EXPO_PUBLIC_SPEED_TEST_URL || `${origin}/outside/speed-test`,
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID || 'com.example.app',
  /** The part of a shop's free address after its name. */
  STOREFRONT_DOMAIN: process.env.EXPO_PUBLIC_STOREFRONT_DOMAIN || 'shop.example',
  /** The same on the sites where the maker tries things out. */
  STOREFRONT_PREVIEW_DOMAIN: process.env.EXPO_PUBLIC_STOREFRONT_PREVIEW_DOMAIN || 'preview.example',
  /** Where the shops' websites are served: the address that a domain bought elsewhere has to lead to. */
  STOREFRONT_IP_ADDRESS: process.env.EXPO_PUBLIC_STOREFRONT_IP_ADDRESS || '192.0.2.10',
  /** Shows a theme before it is bought. */
  THEME_PREVIEW_URL: process.env.EXPO_PUBLIC_THEME_PREVIEW_URL || `${origin}/outside/theme-preview`,
  /** Where shops that try new themes write to. */
  BETA_FEEDBACK_EMAIL: process.env.EXPO_PUBLIC_BETA_FEEDBACK_EMAIL || 'beta@example.com',
  /** Makes themes cheaper while they are on sale. */
  THEME_SALE_CODE: process.env.EXPO_PUBLIC_THEME_SALE_CODE || 'THEME20',
  /** Hosts, besides the payment page's own and the back end's, whose pages may report a payment; separated by commas. */
  PAYMENT_CALLBACK_HOSTS: (process.env.EXPO_PUBLIC_PAYMENT_CALLBACK_HOSTS ?? '').split(',').filter(Boolean),
};
