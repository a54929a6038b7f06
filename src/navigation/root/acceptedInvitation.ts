import { storage } from '@/platform/storage';

const KEY = 'accepted-invitation';

/** Enough to know a link again. The link itself names the person that it was sent to. */
const markOf = (link: string) => String([...link].reduce((mark, letter) => (mark * 31 + letter.codePointAt(0)!) % 4_294_967_291, 7));

/**
 * The system may hand a link over again at a later start, and so does a browser that loads the page anew: an invitation that was
 * accepted must not sign its user out once more.
 */
export const noteAccepted = (link: string) => storage.set(KEY, markOf(link));
export const wasAccepted = (link: string) => storage.get(KEY) === markOf(link);
