import { useSyncExternalStore } from 'react';
import { onSignOut } from '@/state/signOut';
import { watchable } from '@/utils/watchable';

const running = watchable<readonly Promise<unknown>[]>([]);
onSignOut(() => running.set([]));

/** Keeps the switch waiting until `work` has ended, also for whoever leaves its page meanwhile and comes back. */
export function holdSwitch<Answer>(work: Promise<Answer>): Promise<Answer> {
  running.set([...running.get(), work]);
  const end = () => running.set(running.get().filter((other) => other !== work));
  work.then(end, end);
  return work;
}

export const useIsHeld = () => useSyncExternalStore(running.subscribe, running.get).length > 0;
