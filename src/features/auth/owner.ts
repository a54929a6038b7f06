import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { goBack, resetToMainTabs } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { isOwner } from './state/selectors';

export const useIsOwner = () => useAppSelector(isOwner);

/** For a page that only the owner may use: staff, who can only come by a link, are led back. */
export function useOwnersPage() {
  const isStaff = !useIsOwner();
  // Not as soon as it is drawn: in a tab that was never opened, that is before it can be left.
  useFocusEffect(
    useCallback(() => {
      if (isStaff) goBack(resetToMainTabs);
    }, [isStaff]),
  );
}
