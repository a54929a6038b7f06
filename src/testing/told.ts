import { isValidElement } from 'react';
import { outside } from '@/platform/outside/standIn';
import { alerts, banners, toasts, type ToastRequest } from '@/services/feedback';

let texts: string[] = [];

const joined = (...parts: unknown[]) =>
  parts
    .filter((part) => typeof part === 'string' || typeof part === 'number')
    .filter((part) => part !== '')
    .join(' / ');

function textOf(content: ToastRequest['content']) {
  if (typeof content !== 'object' || isValidElement(content)) return joined(content);
  return 'feedback' in content ? joined(content.feedback.title, content.feedback.body) : '';
}

function listen<Item extends object>(queue: { items: () => readonly Item[]; subscribe: (listener: () => void) => void }, read: (item: Item) => string) {
  const known = new WeakSet<Item>();
  queue.subscribe(() => {
    for (const item of queue.items()) {
      if (!known.has(item)) texts.push(read(item));
      known.add(item);
    }
  });
}
listen(toasts, ({ content }) => textOf(content));
listen(banners, ({ message, description }) => joined(message, description));
listen(alerts, ({ title, desc }) => joined(title, desc));

/** Every toast, banner and dialog of this test in order, also those that have gone: "title / text", or the one that it has. */
export const said = () => [...texts];

/** What the statistics learnt, except for the attribution service, which gets all of it: [service, event, properties]. */
export const events = () =>
  outside.calls
    .filter(({ service, call }) => service !== 'appsFlyer' && /^(track|logEvent)$/.test(call))
    .map(({ service, args }) => [service, ...args.filter((arg) => arg !== undefined)]);

beforeEach(() => {
  for (const queue of [alerts, banners, toasts]) queue.clear();
  texts = [];
});
