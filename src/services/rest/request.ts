import { startEvents } from '@/constants/startEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { env } from '@/platform/env';
import { checkExpired } from '@/utils/date';
import { convertToqueryParams } from '@/utils/url';
import { showZavloFeedback } from '../feedback';
import { FEEDBACK_REQUEST_TIMEOUT_BODY, FEEDBACK_REQUEST_TIMEOUT_TITLE } from '../feedbackTexts';
import { session } from '../session';
import { exchange, parse } from './exchange';
import { handleRequestError, reportAnswer, reportEvent, showServerError } from './failures';
import { bodyOfRefusal } from './problem';
import { handleSessionExpired } from './sessionExpiry';
import type { RequestAnswer, RequestOptions } from './types';

/** A picture travels as a form: itself as JSON, what is done with it, and the rest of the record field by field. */
function uploadForm({ uri, base64 }: NonNullable<RequestOptions['image']>, { imageName = '', type = 'create', body = {} }: RequestOptions): FormData {
  const form = new FormData();
  form.append(imageName, JSON.stringify({ name: `${imageName}.${uri.split('.').pop()}`, data: base64.trimEnd() }));
  if (type) form.append('type', type);
  for (const [name, value] of Object.entries(body)) form.append(name, String(value));
  return form;
}

interface Sent {
  method: string;
  url: string;
  tellsServerError: boolean;
  hasSession: boolean;
}

async function handleResponse<Answer>(response: Response, text: string, { method, url, tellsServerError, hasSession }: Sent): Promise<Answer | undefined> {
  const { status } = response;
  if (response.ok) return status === 204 ? undefined : (JSON.parse(text) as Answer);
  if (status >= 500 && status < 600) {
    if (tellsServerError) showServerError();
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_SERVER_50X, { url, response, status });
    reportAnswer(response, text, method, url);
    return Promise.reject(NETWORK_ERROR_HANDLED);
  }
  // Without a session there is none to end: a wrong password is refused like any other request.
  if (status === 401 && hasSession) {
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_401, { url, response });
    handleSessionExpired();
    return Promise.reject(NETWORK_ERROR_HANDLED);
  }
  if (status === 408) {
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_408, { url, response });
    void showZavloFeedback({ title: FEEDBACK_REQUEST_TIMEOUT_TITLE, body: FEEDBACK_REQUEST_TIMEOUT_BODY });
    reportAnswer(response, text, method, url);
    return Promise.reject(NETWORK_ERROR_HANDLED);
  }
  if (status >= 400 && status < 500) {
    reportEvent(startEvents.ZAVLO_NETWORK_ERROR_CLIENT_40X, { url, response, status });
    bodyOfRefusal.set(response, parse(text));
    return Promise.reject(response);
  }
  return handleRequestError(response, url);
}

const request =
  (method: string) =>
  async <Answer>(options: RequestOptions): Promise<RequestAnswer<Answer>> => {
    const { path, queryParams, body, headers, image, isAuthRequired = true, tellsServerError = method !== 'GET', signal } = options;
    const { idToken, expiresIn } = session().read();
    const query = queryParams ? convertToqueryParams(queryParams) : '';
    const url = env.ENDPOINT_API + path + (query && `?${query}`);
    if (isAuthRequired && checkExpired(expiresIn)) return handleSessionExpired();

    const init: RequestInit = {
      method,
      headers: {
        Authorization: `Bearer ${idToken ?? ''}`,
        Accept: 'application/json',
        // A form's type names the boundary between its parts, which only the platform knows.
        ...(!image && { 'Content-Type': 'application/json' }),
        ...headers,
      },
      body: image ? uploadForm(image, options) : body && JSON.stringify(body),
      signal,
    };
    return exchange<Answer | undefined>(idToken, url, init, (outcome) =>
      outcome.response
        ? handleResponse<Answer>(outcome.response, outcome.text, { method, url, tellsServerError, hasSession: idToken !== null })
        : handleRequestError(outcome.failure, url),
    );
  };

/**
 * The store back end's client that uploads pictures and tells of a lost connection itself. What it has shown to the user, or keeps
 * silent about, rejects with `NETWORK_ERROR_HANDLED`; a refused request with the answer itself, which `problemOf` reads.
 */
export const Request = { get: request('GET'), post: request('POST'), put: request('PUT'), delete: request('DELETE'), patch: request('PATCH') };
