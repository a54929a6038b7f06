/**
 * Goes straight to `fetch`, with nothing awaited before it.
 */
export const request = (url: string, init: RequestInit) => fetch(url, init);
