import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { showToast } from '@/services/feedback';
import type { ApiErrorResponse } from '@/services/rest';
import type { LoadState } from '@/services/usePagedQuery';
import { goBack, resetToMainTabs } from './navigate';

/**
 * Closes a detail screen that has nothing to show, and says why. A record that is shown already stays when its refresh fails, unless
 * the back end no longer knows it. A query that is switched off, for want of an id, counts as a record that is gone.
 *
 * `handleGone` takes a record that somebody else deleted from the lists that still show it. `leave` is for a screen that ends a flow: going
 * back would lead into what is done.
 */
export function useLeaveWithoutRecord(
  { data, error, isError, isFetching, isEnabled }: LoadState,
  texts: { gone: string; failed: string },
  handleGone?: () => void,
  leave = () => goBack(resetToMainTabs),
) {
  // Covered by a screen, it would close that one.
  const isShown = useIsFocused();
  const navigation = useNavigation();
  const hasLeft = useRef(false);
  // The client rejects with nothing when no answer came.
  const isGone = !isEnabled || (isError && (error as ApiErrorResponse | undefined)?.status === 404);
  // What failed last time is still marked so while it is asked for again.
  const isMissing = !isFetching && (isGone || (isError && data === undefined));
  const close = useEffectEvent(() => {
    // What the screen itself has deleted is missing too, but that screen is closing already.
    if (hasLeft.current || !navigation.isFocused()) return;
    hasLeft.current = true;
    leave();
    showToast(isGone ? texts.gone : texts.failed);
    if (isGone) handleGone?.();
  });
  useEffect(() => {
    if (isShown && isMissing) close();
  }, [isShown, isMissing]);
}
