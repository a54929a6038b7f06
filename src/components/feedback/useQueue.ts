import { useSyncExternalStore } from 'react';
import type { Queue } from '@/services/feedback';

const keys = new WeakMap<object, number>();
let lastKey = 0;

/** Two requests may say the same and still be two: each has a key of its own. */
export function keyOf(request: object): number {
  const key = keys.get(request) ?? (lastKey += 1);
  keys.set(request, key);
  return key;
}

/** What waits to be shown, the newest last. */
export const useQueue = <Item extends object>(queue: Queue<Item>): readonly Item[] => useSyncExternalStore(queue.subscribe, queue.items);
