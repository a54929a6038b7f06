import { startEvents } from '@/constants/startEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { env } from '@/platform/env';
import { session } from '../session';
import { exchange, parse, type Outcome } from './exchange';
import { reportAnswer, reportEvent, showServerError } from './failures';
import { toldAlready } from './problem';
import { handleSessionExpired } from './sessionExpiry';
import type { ApiClient, ApiConfig, ApiErrorResponse } from './types';

type Send = <Answer>(method: string, path: string, body?: object, config?: ApiConfig) => Promise<Answer>;

const client = (send: Send): ApiClient => ({
  get: (path, config) => send('GET', path, undefined, config),
  delete: (path, config) => send('DELETE', path, undefined, config),
  post: (path, body, config) => send('POST', path, body, config),
  put: (path, body, config) => send('PUT', path, body, config),
  patch: (path, body, config) => send('PATCH', path, body, config),
});

function addressOf(path: string, params: object = {}): string {
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path;
}

/** The body of an answer that went well; `undefined` for one that is not JSON, such as the sign-in page of a hotel's network. */
const bodyOf = ({ response, text }: Outcome & { response: Response }) => (response.ok ? text && parse(text) : undefined);

const answerOf = (status: number, text: string, headers: Headers) => ({ status, data: parse(text) ?? text, headers }) as ApiErrorResponse;

const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** What becomes of a request that didn't go well. */
function ApiErrorResource(outcome: Outcome, method: string, url: string, hasSession: boolean): Promise<never> {
  if (!outcome.response) {
    // A load that was given up, as when its screen was left, is no fault of the network.
    const isGivenUp = outcome.failure instanceof Error && outcome.failure.name === 'AbortError';
    if (!isGivenUp) reportEvent(startEvents.ZAVLO_NETWORK_ERROR_INVALID_RESPONSE, { url });
    return Promise.reject(undefined);
  }
  const { response, text } = outcome;
  const { status, headers } = response;
  if (status >= 500 && status < 600) {
    // A failed load is shown by its screen, or not at all.
    if (method !== 'GET') showServerError();
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_SERVER_50X, { url, response, status });
    reportAnswer(response, text, method, url);
    return Promise.reject(NETWORK_ERROR_HANDLED);
  }
  const answer = answerOf(status, text, headers);
  if (status >= 400 && status < 500) {
    if (status === 408) reportAnswer(response, text, method, url);
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_CLIENT_40X, { url, response, status });
    if (status === 401 && hasSession) {
      handleSessionExpired();
      toldAlready.add(answer);
    }
  } else {
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_INVALID_RESPONSE, { url });
  }
  return Promise.reject(answer);
}

/**
 * The store back end's client that new requests take; made anew for each use, with the token of that moment. It shows nothing
 * of a refused or unanswered request: whoever sends it does, as `useChange`.
 */
export function internalAPIResource(): ApiClient {
  const { idToken } = session().read();
  const headers = { Authorization: `Bearer ${idToken ?? ''}`, ...JSON_HEADERS };
  return client(<Answer>(method: string, path: string, body?: object, config?: ApiConfig) => {
    // Whoever asks after a sign-out asks for the account that has gone: there is no answer, as for those who asked before.
    if (idToken === null && config?.isAuthRequired !== false) return new Promise<Answer>(() => {});
    const url = env.ENDPOINT_API + addressOf(path.replace(/^\//, ''), config?.params);
    const init = { method, headers, body: body && JSON.stringify(body), signal: config?.signal, limitMs: config?.limitMs };
    return exchange(idToken, url, init, (outcome) => {
      const answer = outcome.response && bodyOf(outcome);
      return answer === undefined ? ApiErrorResource(outcome, method, url, idToken !== null) : (answer as Answer);
    });
  });
}

function settleExternal<Answer>(outcome: Outcome): Answer | Promise<Answer> {
  if (!outcome.response) return Promise.reject(NETWORK_ERROR_HANDLED);
  const body = bodyOf(outcome);
  if (body !== undefined) return body as Answer;
  const { status, headers } = outcome.response;
  if (status !== 403 && status !== 404) return Promise.reject(NETWORK_ERROR_HANDLED);
  return Promise.reject(Object.assign(new Error(`Answered with status ${status}`), { response: answerOf(status, outcome.text, headers) }));
}

/** For other services' addresses, which carry their own token. It never shows or reports anything; 403 and 404 reach the caller. */
export function externalAPIResource(): ApiClient {
  const { idToken } = session().read();
  return client(<Answer>(method: string, path: string, body?: object, config?: ApiConfig) => {
    const init = { method, headers: JSON_HEADERS, body: body && JSON.stringify(body), signal: config?.signal };
    return exchange<Answer>(idToken, addressOf(path, config?.params), init, settleExternal);
  });
}
