import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { SheetRef } from '@/components/overlays/Sheet';
import { setDomainLiveModal } from '@/features/domain/public';
import { getFirstOnlineOrder, refreshOrders } from '@/features/orders/public';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { DomainLiveModal } from './DomainLiveModal';
import { FirstOnlineOrderModal } from './FirstOnlineOrderModal';

/** Congratulates the merchant on what the live channel or a push has brought. */
export function Celebrations() {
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
  useEffect(() => {
    if (isFocused && isDomainLive) domainSheet.current?.open();
  }, [isFocused, isDomainLive]);

  return (
    <>
      <DomainLiveModal ref={domainSheet} liveDomain={liveDomain} handleModalClose={() => dispatch(setDomainLiveModal(false, ''))} />
      {/* Over whatever screen is open, as if it stood on none. */}
      <NavigationContext value={undefined}>
        <FirstOnlineOrderModal ref={firstOrderSheet} />
      </NavigationContext>
    </>
  );
}
