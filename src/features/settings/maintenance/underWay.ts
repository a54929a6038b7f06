import { useSyncExternalStore } from 'react';
import { onSignOut } from '@/state/signOut';
import { watchable } from '@/utils/watchable';

const { get: running, set: change, subscribe } = watchable<readonly Promise<unknown>[]>([]);
onSignOut(() => change([]));

/** Keeps the switch waiting until `work` has ended, also for whoever leaves its page meanwhile and comes back. */
export function holdSwitch<Answer>(work: Promise<Answer>): Promise<Answer> {
  change([...running(), work]);
  const end = () => change(running().filter((other) => other !== work));
  work.then(end, end);
  return work;
}

export const useIsHeld = () => useSyncExternalStore(subscribe, () => running().length > 0);
