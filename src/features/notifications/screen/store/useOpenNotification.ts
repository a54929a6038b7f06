import { useCallback } from 'react';
import { openDomain } from '@/features/domain/public';
import { refreshOrders } from '@/features/orders/public';
import { fetchAllSetlements } from '@/features/payments/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAwaited } from '@/navigation/core/useAwaited';
import { dispatch } from '@/state/dispatch';
import { readNotificationRequest } from '../../api/requests';
import { readNotification } from '../../logic/readNotification';
import type { Notification } from '../../types';

/** Marks it read; nobody waits for that, and a failure leaves it unread. */
function markNotificationAsRead(id: string, refresh: () => void) {
  readNotificationRequest(id).then(
    (answer) => {
      if (answer !== false) refresh();
    },
    () => {},
  );
}

/** Opens what a notification speaks of. `openingId` is that of one whose record is still being fetched. */
export function useOpenNotification(refresh: () => void) {
  const { awaited: openingId, begin } = useAwaited<string>();
  const openNotifications = useCallback(
    (notification: Notification) => {
      if (openingId !== undefined) return;
      const { id, kind, title, orderId, productId, domainId, transactionDate } = readNotification(notification);
      if (id) markNotificationAsRead(id, refresh);
      if (kind === 'order') navigateToRoute('ORDER_DETAILS', { id: orderId ?? '' });
      if (kind === 'product' && productId !== undefined) navigateToRoute('PRODUCT_DETAILS', { id: productId });
      if (kind === 'transfer' && title) navigateToRoute('TRANSACTIONS');
      // What it tells of may be newer than the lists and figures that are still open; payments are among them.
      if (kind === 'order' || kind === 'transfer') void refreshOrders();
      if (kind === 'settlement' && title) {
        const end = begin(id);
        const settlementCallback = (outcome: string) => {
          if (end() && outcome === 'success') navigateToRoute('SETTELEMENT_DETAIL', { transaction_date: transactionDate });
        };
        dispatch(fetchAllSetlements(null, null, settlementCallback));
      }
      if (kind === 'domain' && domainId !== undefined) openDomain(domainId, begin(id));
    },
    [refresh, openingId, begin],
  );
  return { openingId, openNotifications };
}
