import type { LinkListener } from './links';
import { outside } from './standIn';

/** In a browser the page's own address is the link that started the app; `outside.emit('link', '…')` sends a later one. */
export function onLink(listener: LinkListener): () => void {
  const address = globalThis.location?.href;
  if (address?.includes('?')) queueMicrotask(() => listener(address, true));
  return outside.on('link', (link: string) => listener(link, false));
}
