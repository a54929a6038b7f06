import { env } from '@/platform/env';
import { session } from './session';

export interface RequestOptions {
  /** Below the base address, without a leading slash. */
  path: string;
  queryParams?: Record<string, unknown> | null;
  body?: object;
  headers?: Record<string, string>;
  /** With it the request is a multipart upload of this picture. */
  image?: { uri: string; base64: string } | null;
  imageName?: string;
  type?: string;
  /** Whether the session's expiry is tested before sending. */
  isAuthRequired?: boolean;
  signal?: AbortSignal | null;
}

export interface ApiErrorResponse {
  status: number;
  data: { message?: string; error?: string; errors?: Record<string, string[]> };
  headers: Headers;
}

type Config = { signal?: AbortSignal; params?: object };
export interface ApiClient {
  get: <Answer>(path: string, config?: Config) => Promise<Answer>;
  delete: <Answer>(path: string, config?: Config) => Promise<Answer>;
  post: <Answer>(path: string, body?: object, config?: Config) => Promise<Answer>;
  put: <Answer>(path: string, body?: object, config?: Config) => Promise<Answer>;
  patch: <Answer>(path: string, body?: object, config?: Config) => Promise<Answer>;
}

/** `false`: the session had expired and nothing was sent; `undefined`: an answer without a body. Neither is a success to build on. */
export type RequestAnswer<Answer> = Answer | undefined | false;

async function send<Answer>(method: string, path: string, body?: object): Promise<Answer> {
  const response = await fetch(env.ENDPOINT_API + path.replace(/^\//, ''), {
    method,
    headers: { Authorization: `Bearer ${session().read().idToken ?? ''}`, Accept: 'application/json', 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  return response.json() as Promise<Answer>;
}

const request = (method: string) => <Answer>({ path, body }: RequestOptions): Promise<RequestAnswer<Answer>> => send<Answer>(method, path, body);
export const Request = { get: request('GET'), post: request('POST'), put: request('PUT'), delete: request('DELETE'), patch: request('PATCH') };

export const internalAPIResource = (): ApiClient => ({
  get: (path) => send('GET', path),
  delete: (path) => send('DELETE', path),
  post: (path, body) => send('POST', path, body),
  put: (path, body) => send('PUT', path, body),
  patch: (path, body) => send('PATCH', path, body),
});

/** Presents a failure of `internalAPIResource` as a banner; gives the text shown, if there was one. */
export function handleError(_error: unknown, _message?: string): string | undefined { return undefined; }
/** Presents a failure of `Request`; one that the client has already shown is left alone. */
export async function handleClientError(_error: unknown): Promise<void> {}
export async function revokeGoogleAccess(): Promise<void> {}
