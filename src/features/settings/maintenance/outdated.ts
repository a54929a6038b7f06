import { useSyncExternalStore } from 'react';
import { onSignOut } from '@/state/signOut';
import { watchable } from '@/utils/watchable';

/** The shop's record as it was when the mode was last switched: from then on it doesn't say any more whether the website is closed. */
export const outdated = watchable<object | undefined>(undefined);
onSignOut(() => outdated.set(undefined));

export const useIsOutdated = (store: object) => useSyncExternalStore(outdated.subscribe, outdated.get) === store;
