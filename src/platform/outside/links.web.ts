import { outside } from './standIn';

/** In a browser the page's own address is the link that started the app; `outside.emit('link', '…')` sends a later one. */
export function onLink(listener: (link: string) => void): () => void {
  const address = globalThis.location?.href;
  if (address?.includes('?')) queueMicrotask(() => listener(address));
  return outside.on('link', listener);
}
