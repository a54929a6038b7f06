import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { dispatch } from '@/state/dispatch';
import { setMoreWalkthrough, setQuickActionWalkthrough, setShowTabbarWalkthrough } from '@/state/global/actions';
import { getGlobalData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { isToBeShownAround } from '../logic/status';
import { useLater } from './useLater';

/** Free above the quick actions when they are scrolled to. */
const ABOVE = 100;

/**
 * The home screen's part of the first walk through the app: it starts the hints of the tab bar, shows that of the quick actions
 * after them and then that of the website in the header, which ends the walk.
 */
export function useWalkthrough() {
  const later = useLater();
  const isDue = useAppSelector(isToBeShownAround);
  const isAtQuickActions = useAppSelector((state) => getGlobalData(state).quickActionsWalkthrough);
  const page = useRef<ScrollView>(null);
  const top = useRef(0);
  const quickActionsHint = useRef<WalkthroughTooltipRef>(null);
  const headerHint = useRef<WalkthroughTooltipRef>(null);

  useEffect(() => {
    if (!isDue)
      return () => {
        dispatch(setShowTabbarWalkthrough(false));
      };
    later(500, () => dispatch(setShowTabbarWalkthrough(true)));
    return undefined;
  }, [isDue, later]);

  // The flag is a request, taken back as soon as it is met. That runs this once more, and must not stop what has begun.
  useEffect(() => {
    quickActionsHint.current?.close();
    if (!isAtQuickActions) return;
    dispatch(setQuickActionWalkthrough(false));
    page.current?.scrollTo({ y: Math.max(0, top.current - ABOVE) });
    later(400, () => quickActionsHint.current?.open());
  }, [isAtQuickActions, later]);

  const goOn = () => {
    quickActionsHint.current?.close();
    page.current?.scrollTo({ y: 0, animated: false });
    later(300, () => headerHint.current?.open());
  };
  const goBack = () => {
    quickActionsHint.current?.close();
    dispatch(setMoreWalkthrough(true));
    page.current?.scrollTo({ y: 0 });
  };
  const noteTop = ({ nativeEvent }: LayoutChangeEvent) => {
    top.current = nativeEvent.layout.y;
  };
  return { page, noteTop, quickActionsHint, headerHint, goOn, goBack };
}
