import { storage } from '@/platform/storage';

const KEY = 'accepted-invitation';

/** Enough to know a link again. The link itself names the person that it was sent to. */
const markOf = (link: string) => String(Array.from(link, (letter) => letter.codePointAt(0)!).reduce((mark, code) => (mark * 31 + code) % 4_294_967_291, 7));

/**
 * The system may hand a link over again at a later start, and so does a browser that reloads the page: an invitation that was
 * accepted must not sign its user out once more.
 */
export const noteAccepted = (link: string) => storage.set(KEY, markOf(link));
export const wasAccepted = (link: string) => storage.get(KEY) === markOf(link);
