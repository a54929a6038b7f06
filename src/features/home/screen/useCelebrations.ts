import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { SheetRef } from '@/components/overlays/Sheet';
import { setDomainLiveModal } from '@/features/domain/public';
import { getFirstOnlineOrder, refreshOrders } from '@/features/orders/public';
import { useAppSelector } from '@/state/rootState';

/** What the live channel or a push has brought, and the merchant is congratulated on. */
export function useCelebrations() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const firstOrderSheet = useRef<SheetRef>(null);
  const domainSheet = useRef<SheetRef>(null);
  // The order comes more than once: only that there is one counts.
  const hasFirstOrder = useAppSelector((state) => Boolean(getFirstOnlineOrder(state)));
  const isDomainLive = useAppSelector((state) => state.domain.isDomainLiveModalVisible);
  const liveDomain = useAppSelector((state) => state.domain.liveDomain);

  useEffect(() => {
    if (!hasFirstOrder) return;
    firstOrderSheet.current?.open();
    // A list opened before still says that there are none.
    void refreshOrders();
  }, [hasFirstOrder]);
  useEffect(() => { if (isFocused && isDomainLive) domainSheet.current?.open(); }, [isFocused, isDomainLive]);

  const forgetDomain = () => { dispatch(setDomainLiveModal(false, '')); };
  return { firstOrderSheet, domainSheet, liveDomain, forgetDomain };
}
