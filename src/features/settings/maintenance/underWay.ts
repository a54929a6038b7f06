import { useSyncExternalStore } from 'react';
import { onSignOut } from '@/state/signOut';

let running: readonly Promise<unknown>[] = [];
const listeners = new Set<() => void>();

function change(next: typeof running) {
  running = next;
  for (const listener of listeners) listener();
}
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => { listeners.delete(listener); };
}
onSignOut(() => change([]));

/** Keeps the switch waiting until `work` has ended, also for whoever leaves its page meanwhile and comes back. */
export function holdSwitch<Answer>(work: Promise<Answer>): Promise<Answer> {
  change([...running, work]);
  const end = () => change(running.filter((other) => other !== work));
  work.then(end, end);
  return work;
}

export const useIsHeld = () => useSyncExternalStore(subscribe, () => running.length > 0);
