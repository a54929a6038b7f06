import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

/**
 * For a screen that opens another one once an answer has come: `const end = begin(id)` when it is asked for, `if (end()) navigateToRoute(…)`
 * when it comes. A merchant who has gone elsewhere no longer waits, even once back. That ends the wait for an answer that never
 * comes, too: another screen's request may take the place of this one.
 */
export function useAwaited<Name>() {
  const [awaited, setAwaited] = useState<{ name: Name }>();
  const newest = useRef<typeof awaited>(undefined);
  const wait = useCallback((next: typeof awaited) => {
    newest.current = next;
    setAwaited(next);
  }, []);
  useFocusEffect(useCallback(() => () => wait(undefined), [wait]));
  const begin = useCallback(
    (name: Name) => {
      const mine = { name };
      wait(mine);
      return () => {
        const isAwaited = newest.current === mine;
        if (isAwaited) wait(undefined);
        return isAwaited;
      };
    },
    [wait],
  );
  return { awaited: awaited?.name, begin };
}
