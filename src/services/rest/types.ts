export interface RequestOptions {
  /** Below the base address, without a leading slash. */
  path: string;
  /** Names and values go as they are. */
  queryParams?: Record<string, unknown> | null;
  body?: object;
  headers?: Record<string, string>;
  /** With it the request is a multipart upload of this picture. */
  image?: { uri: string; base64: string } | null;
  /** The form field that carries the picture, and the stem of its file name. */
  imageName?: string;
  /** The form field "type" of an upload. */
  type?: string;
  /** Whether the session's expiry is tested before sending. */
  isAuthRequired?: boolean;
  /** Of a GET that the user waits for: a server's fault is told, as after a save. Without it the screen shows by itself that nothing came. */
  tellsServerError?: boolean;
  signal?: AbortSignal | null;
}

/** `false`: the session had expired and nothing was sent; `undefined`: an answer without a body. Neither is a success to build on. */
export type RequestAnswer<Answer> = Answer | undefined | false;

/** A refused request of `internalAPIResource`. */
export interface ApiErrorResponse {
  status: number;
  data: { message?: string; error?: string; errors?: Record<string, string[]> };
  headers: Headers;
}

export interface ApiConfig {
  signal?: AbortSignal;
  /** For what takes the back end longer than a minute. */
  limitMs?: number;
  /** Escaped and sent as the address's query; those without a value are left out. */
  params?: object;
  /** False for what may be asked before anybody has signed in. */
  isAuthRequired?: boolean;
}

export interface ApiClient {
  get: <Answer>(path: string, config?: ApiConfig) => Promise<Answer>;
  delete: <Answer>(path: string, config?: ApiConfig) => Promise<Answer>;
  post: <Answer>(path: string, body?: object, config?: ApiConfig) => Promise<Answer>;
  put: <Answer>(path: string, body?: object, config?: ApiConfig) => Promise<Answer>;
  patch: <Answer>(path: string, body?: object, config?: ApiConfig) => Promise<Answer>;
}
