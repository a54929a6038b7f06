import { storage } from '@/platform/storage';

type Kind = 'accepted-invitation' | 'followed-invitation' | 'followed-push';

/** Enough to know a link again. The link itself may name the person that it was sent to. */
const markOf = (link: string) => String(Array.from(link, (letter) => letter.codePointAt(0)!).reduce((mark, code) => (mark * 31 + code) % 4_294_967_291, 7));

/**
 * Remembers beyond the app's end the last link or push of a kind. The system hands over once more what the app was opened with when it opens the
 * closed app from the list of recent apps, and so does a browser that reloads the page.
 */
export const noteFollowed = (kind: Kind, link: string) => storage.set(kind, markOf(link));
export const wasFollowed = (kind: Kind, link: string) => storage.get(kind) === markOf(link);
