import { env } from '@/platform/env';

export const FEEDBACK_SESSION_EXPIRED = 'Your current session has expired. Please sign in again';

export const FEEDBACK_UNKNOWN_RESPONSE_TITLE = "Something went wrong with your request & we're trying to fix it.";
export const FEEDBACK_UNKNOWN_RESPONSE_BODY =
  "Please try again after 5 minutes.\n\nIf you still cannot perform this action, please chat with us on Zavlo Chat and we'll fix the problem.";
export const FEEDBACK_SERVER_ERROR_TITLE = 'Request Error';
export const FEEDBACK_SERVER_ERROR_BODY = `Please try again after 5 minutes.\n\nIf you still can’t perform this action, send us a message on Zavlo Chat or ${env.SUPPORT_EMAIL} and we’ll fix it.`;
export const FEEDBACK_UNAUTHORIZED_TITLE = 'Incorrect Password/Email address.';
export const FEEDBACK_UNAUTHORIZED_BODY = `Please type in the correct password and email address you used in signing up.\n\nIf you still can’t login, please click on reset password or send us an email at ${env.SUPPORT_EMAIL}`;
export const FEEDBACK_REQUEST_TIMEOUT_TITLE = 'Poor Internet connection.';
export const FEEDBACK_REQUEST_TIMEOUT_BODY = 'Please make sure your mobile data/ Wi-Fi is turned on and properly connected.';
export const FEEDBACK_CLIENT_ERROR_TITLE = "Something isn't right and we're trying to fix it.";
export const FEEDBACK_CLIENT_ERROR_BODY = `Please try this action again in 5 minutes.\n\nIf error persists, send us an email at ${env.SUPPORT_EMAIL} and we'll fix it for you.`;
export const FEEDBACK_UNKNOWN_ERROR_TITLE = 'There’s an error and we’re trying to fix it.';
export const FEEDBACK_UNKNOWN_ERROR_BODY =
  'Please try doing this again after 5 minutes.\n\nIf you still can’t perform this action, send us a message on Zavlo Chat & we’ll fix it.';

// Nothing uses these two so far.

export const FEEDBACK_TYPES = {
  FEEDBACK_TYPE_UNKNOWN_RESPONSE: 'FEEDBACK_UNKNOWN_RESPONSE',
  FEEDBACK_TYPE_SERVER_ERROR: 'FEEDBACK_SERVER_ERROR',
  FEEDBACK_TYPE_UNAUTHORIZED: 'FEEDBACK_UNAUTHORIZED',
  FEEDBACK_TYPE_REQUEST_TIMEOUT: 'FEEDBACK_REQUEST_TIMEOUT',
  FEEDBACK_TYPE_CLIENT_ERROR: 'FEEDBACK_CLIENT_ERROR',
  FEEDBACK_TYPE_UNKNOWN_ERROR: 'FEEDBACK_UNKNOWN_ERROR',
} as const;
type FeedbackType = (typeof FEEDBACK_TYPES)[keyof typeof FEEDBACK_TYPES];

/** What the user reads about each kind of failure. */
export const FEEDBACK_TYPE_TEXTS: Record<FeedbackType, { title: string[]; body: string[] }> = {
  FEEDBACK_UNKNOWN_RESPONSE: { title: [FEEDBACK_UNKNOWN_RESPONSE_TITLE], body: [FEEDBACK_UNKNOWN_RESPONSE_BODY] },
  FEEDBACK_SERVER_ERROR: { title: [FEEDBACK_SERVER_ERROR_TITLE], body: [FEEDBACK_SERVER_ERROR_BODY] },
  FEEDBACK_UNAUTHORIZED: { title: [FEEDBACK_UNAUTHORIZED_TITLE], body: [FEEDBACK_UNAUTHORIZED_BODY] },
  FEEDBACK_REQUEST_TIMEOUT: { title: [FEEDBACK_REQUEST_TIMEOUT_TITLE], body: [FEEDBACK_REQUEST_TIMEOUT_BODY] },
  FEEDBACK_CLIENT_ERROR: { title: [FEEDBACK_CLIENT_ERROR_TITLE], body: [FEEDBACK_CLIENT_ERROR_BODY] },
  FEEDBACK_UNKNOWN_ERROR: { title: [FEEDBACK_UNKNOWN_ERROR_TITLE], body: [FEEDBACK_UNKNOWN_ERROR_BODY] },
};
