import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { ROUTES } from '@/constants/routes';
import { openDomain } from '@/features/domain/public';
import { refreshOrders } from '@/features/orders/public';
import { fetchAllSetlements } from '@/features/payments/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAwaited } from '@/navigation/core/useAwaited';
import { readNotificationRequest } from '../../api/requests';
import { readNotification } from '../../logic/readNotification';
import type { Notification } from '../../types';

/** Marks it read; nobody waits for that, and a failure leaves it unread. */
function markNotificationAsRead(id: string, refresh: () => void) {
  readNotificationRequest(id).then((answer) => { if (answer !== false) refresh(); }, () => {});
}

/** Opens what a notification speaks of. `openingId` is that of one whose record is still being fetched. */
export function useOpenNotification(refresh: () => void) {
  const dispatch = useDispatch();
  const { awaited: openingId, begin } = useAwaited<string>();
  const openNotifications = useCallback((notification: Notification) => {
    if (openingId !== undefined) return;
    const { id, kind, title, orderId, productId, domainId, transactionDate } = readNotification(notification);
    if (id) markNotificationAsRead(id, refresh);
    if (kind === 'order') navigateToRoute(ROUTES.ORDER_DETAILS, { id: orderId ?? '' });
    if (kind === 'product' && productId !== undefined) navigateToRoute(ROUTES.PRODUCT_DETAILS, { id: productId });
    if (kind === 'transfer' && title) navigateToRoute(ROUTES.TRANSACTIONS);
    // What it tells of may be newer than the lists and figures that are still open; payments are among them.
    if (kind === 'order' || kind === 'transfer') void refreshOrders();
    if (kind === 'settlement' && title) {
      const end = begin(id);
      dispatch(fetchAllSetlements(null, null, (outcome) => {
        if (end() && outcome === 'success') navigateToRoute(ROUTES.SETTELEMENT_DETAIL, { transaction_date: transactionDate });
      }));
    }
    if (kind === 'domain' && domainId !== undefined) openDomain(domainId, begin(id));
  }, [dispatch, refresh, openingId, begin]);
  return { openingId, openNotifications };
}
