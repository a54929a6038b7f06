import { useCallback, useEffect, useRef } from 'react';
import type { WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { ROUTES } from '@/constants/routes';
import { dispatch } from '@/state/dispatch';
import { setMoreWalkthrough, setQuickActionWalkthrough, setShowTabbarWalkthrough } from '@/state/global/actions';
import { getGlobalData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';

/** What the first walk through the app says of the tabs, in its order. */
const hints = [
  {
    route: ROUTES.PRODUCTS_TAB,
    contentTitle: 'Add Products To Your Website',
    contentDesc: 'Add Products with different variations like Size, Color, Quantity & categorize them into Collections here.',
  },
  {
    route: ROUTES.ORDERS_TAB,
    contentTitle: 'Record Sales & Create Invoices',
    contentDesc: 'View Online Orders, Record Sales, Create Invoices/Receipts & Process Orders by Marking as Paid, Delivered etc here.',
  },
  {
    route: ROUTES.MESSAGING_TAB,
    contentTitle: 'Message & Record Customers',
    contentDesc: 'Record customer details & send them bulk SMS/emails here.',
  },
  {
    route: ROUTES.MORE_TAB,
    contentTitle: 'Do More With Zavlo',
    contentDesc: 'Use advanced features like Analytics, Custom Domain, Website Customisation & Integrations here.',
  },
];
const NONE = -1;
const LAST = hints.length - 1;

/**
 * The tabs' part of the first walk through the app, between the home screen's two: that one starts it and takes over after the
 * last tab. Gives the properties of a tab's hint; Home has none.
 */
export function useTabHints() {
  const isWalking = useAppSelector((state) => getGlobalData(state).showTabbarWalkthrough);
  const isComingBack = useAppSelector((state) => getGlobalData(state).showMoreWalkthrough);
  const handles = useRef<(WalkthroughTooltipRef | null)[]>([]);
  const show = useCallback((shown: number) => {
    for (const [index, handle] of handles.current.entries()) {
      if (index === shown) handle?.open();
      else handle?.close();
    }
  }, []);

  useEffect(() => show(isWalking ? 0 : NONE), [isWalking, show]);
  // After the one above, which would close it again. The flag is a request: it is taken back as soon as it is met.
  useEffect(() => {
    if (!isComingBack) return;
    show(LAST);
    dispatch(setMoreWalkthrough(false));
  }, [isComingBack, show]);

  const goOn = (from: number) => {
    if (from < LAST) {
      show(from + 1);
      return;
    }
    dispatch(setShowTabbarWalkthrough(false));
    dispatch(setQuickActionWalkthrough(true));
    show(NONE);
  };

  return (name: string) => {
    const index = hints.findIndex(({ route }) => route === name);
    if (index === NONE) return undefined;
    const { contentTitle, contentDesc } = hints[index]!;
    return {
      ref: (handle: WalkthroughTooltipRef | null) => {
        handles.current[index] = handle;
      },
      contentTitle,
      contentDesc,
      hidePrevious: index === 0,
      onNext: () => goOn(index),
      onPrevious: () => show(index - 1),
    };
  };
}
