import { request } from '@/platform/request';
import { session } from '../session';

/** An answer with its whole body, or the reason why none came. */
export type Outcome = { response: Response; text: string } | { response?: undefined; failure: unknown };

/** No screen waits longer for an answer, unless its request says so. */
const LIMIT_MS = 60_000;
/** On the slowest connection that is still of use; a picture takes its time to go up. */
const BYTES_PER_MS = 10;
/** A form holds one picture, of which nobody says the size. */
const FORM_LIMIT_MS = 5 * LIMIT_MS;

function limitFor(body: RequestInit['body']) {
  if (body instanceof FormData) return FORM_LIMIT_MS;
  return LIMIT_MS + (typeof body === 'string' ? body.length / BYTES_PER_MS : 0);
}

interface Sent extends RequestInit {
  /** How long its answer may take, where that is not as for all. */
  limitMs?: number;
}

async function fetchWhole(url: string, init: RequestInit): Promise<Outcome> {
  const response = await request(url, init);
  // A browser's fetch doesn't wait for the body, so an answer may still break off here. Of a refused one a copy is read:
  // the caller gets it with its body unread.
  const text = await (response.ok ? response : response.clone()).text();
  return { response, text };
}

/** The platforms wait for an answer for ever. Here a request that is never answered ends like one that lost its connection. */
async function send(url: string, { signal, limitMs, ...init }: Sent): Promise<Outcome> {
  const controller = new AbortController();
  const giveUp = () => controller.abort();
  signal?.addEventListener('abort', giveUp);
  if (signal?.aborted) giveUp();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(
      () => {
        giveUp();
        reject(new Error('Network request timed out'));
      },
      limitMs ?? limitFor(init.body),
    );
  });
  try {
    return await Promise.race([fetchWhole(url, { ...init, signal: controller.signal }), limit]);
  } catch (failure) {
    // Platforms name an aborted request differently; the caller's signal doesn't err.
    return { failure: signal?.aborted ? Object.assign(new Error('Given up'), { name: 'AbortError' }) : failure };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', giveUp);
  }
}

/**
 * Sends a request for the session of this token and hands the outcome to `settle`. When another session is the current one by
 * then, or none, the promise never settles: no message, callback or record of the last account may reach the next.
 */
export async function exchange<Result>(
  idToken: string | null,
  url: string,
  init: Sent,
  settle: (outcome: Outcome) => Result | Promise<Result>,
): Promise<Result> {
  const outcome = await send(url, init);
  // Nothing may wait between this test and `settle`: of ten refused requests the first ends the session, and the others must see it.
  if (session().read().idToken !== idToken) return new Promise<never>(() => {});
  return settle(outcome);
}

/** The parsed text, `undefined` when it is not JSON. */
export function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
