import { startEvents } from '@/constants/startEvents';
import { NETWORK_ERROR_HANDLED, REQUEST_ABORT_ERROR_HANDLED } from '@/constants/values';
import { crashReports } from '@/platform/outside/sentry';
import { hideSecrets } from '@/utils/secrets';
import { trackEvent } from '../analytics';
import { banners, ShowFlashMessage } from '../feedback';
import { handleNetworkError, NETWORK_ERROR_MESSAGE_NOT_REACHABLE } from '../network';
import { parse } from './exchange';

/** The longest text that an event takes. */
const EVENT_TEXT_LENGTH = 100;

interface EventDetails {
  url?: string;
  response?: Response;
  status?: number;
}

/** Tells the statistics of a failed request: its address without secrets and its status, never what was sent. */
export function reportEvent(event: string, { url, response, ...details }: EventDetails) {
  void trackEvent(event, {
    url: url && hideSecrets(url).slice(0, EVENT_TEXT_LENGTH),
    ...(response && { response: JSON.stringify({ status: response.status }) }),
    ...details,
  });
}

/** Tells the makers of an answer that must not happen. */
export function reportAnswer({ status }: Response, text: string, method: string, url: string) {
  try {
    const error = new Error(`${method} was answered with status ${status}`);
    crashReports.captureException(error, { response_json: parse(text), response: { status, method }, url: hideSecrets(url) });
  } catch {
    // Whether the makers learn of it doesn't change what the caller gets.
  }
}

export function showServerError() {
  banners.add({
    message: 'Oops...',
    description: 'An unexpected error occured. We are resolving it.',
    type: 'default',
    icon: 'info',
    duration: 3000,
    isGeneral: true,
  });
}

/** Phones say "fetch failed: …" with the system's reason, browsers "Failed to fetch", "Load failed" or "NetworkError …". */
const NO_CONNECTION = /network|fetch failed|failed to fetch|load failed/i;
const ABORTED = /abort/i;

/**
 * Ends a request that was never properly answered: tells the user once and rejects, so that no screen shows a second message.
 * An aborted one stays silent, and signing in presents its own failures.
 */
export async function handleRequestError(error?: unknown, url?: string, message = NETWORK_ERROR_MESSAGE_NOT_REACHABLE): Promise<never> {
  const { name = '', message: reason = '' } = (error ?? {}) as { name?: string; message?: string };
  if (NO_CONNECTION.test(reason)) {
    handleNetworkError(message);
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_TYPEERROR, { url });
    return Promise.reject(NETWORK_ERROR_HANDLED);
  }
  if (ABORTED.test(name)) return Promise.reject(REQUEST_ABORT_ERROR_HANDLED);
  if (error && url?.includes('login')) return Promise.reject(error);
  ShowFlashMessage({ message: 'Network error', description: 'Please check network connection', type: 'warning', isGeneral: true });
  reportEvent(error ? startEvents.ZAVLO_NETWORK_ERROR_UNKNOWN : startEvents.ZAVLO_NETWORK_ERROR_INVALID_ERROR, { url });
  return Promise.reject(NETWORK_ERROR_HANDLED);
}
