import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ROUTES } from '@/constants/routes';
import { fetchDomainInfo } from '@/features/domain/public';
import { fetchAllSetlements } from '@/features/payments/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { problemOf, tellProblem } from '@/services/rest';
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
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [openingId, setOpeningId] = useState<string>();
  const isWaiting = useRef(false);
  const wait = useCallback((id: string | undefined) => {
    isWaiting.current = id !== undefined;
    setOpeningId(id);
  }, []);
  // Whoever goes elsewhere doesn't wait any more. Another look-up may also take the place of this one, whose end is then never told.
  useEffect(() => () => wait(undefined), [isFocused, wait]);

  const openNotifications = useCallback((notification: Notification) => {
    if (isWaiting.current) return;
    const { id, kind, title, orderId, productId, domainId, transactionDate } = readNotification(notification);
    if (id) markNotificationAsRead(id, refresh);
    /** For an answer: gives whether the merchant still waits for it. */
    const endWaiting = () => {
      wait(undefined);
      return navigation.isFocused();
    };

    if (kind === 'order') navigateToRoute(ROUTES.ORDER_DETAILS, { id: orderId ?? '' });
    if (kind === 'product' && productId !== undefined) navigateToRoute(ROUTES.PRODUCT_DETAILS, { id: productId });
    if (kind === 'transfer' && title) navigateToRoute(ROUTES.TRANSACTIONS);
    if (kind === 'settlement' && title) {
      wait(id);
      dispatch(fetchAllSetlements(null, null, (outcome) => {
        if (endWaiting() && outcome === 'success') navigateToRoute(ROUTES.SETTELEMENT_DETAIL, { transaction_date: transactionDate });
      }));
    }
    if (kind === 'domain' && domainId !== undefined) {
      wait(id);
      dispatch(fetchDomainInfo(domainId, (...[outcome, answer]) => {
        if (!endWaiting()) return;
        if (outcome === 'success') navigateToRoute(ROUTES.DOMAIN_DETAIL, { domain: answer });
        else tellProblem(problemOf(answer), 'Something went wrong');
      }));
    }
  }, [dispatch, navigation, refresh, wait]);
  return { openingId, openNotifications };
}
