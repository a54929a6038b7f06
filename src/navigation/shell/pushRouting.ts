import { ROUTES } from '@/constants/routes';
import type { OrderRecord } from '@/features/orders/types';
import { fetchCode } from '@/platform/lateCode';
import { customerMessaging } from '@/platform/outside/customerIo';
import type { PushData, PushNotificationPayload } from '@/platform/outside/push';
import { supportChat } from '@/platform/outside/supportChat';
import { dispatch } from '@/state/dispatch';
import { setShowNotificationPopupModal } from '@/state/global/actions';
import { handleDeeplinkNavigation } from '../core/links';

/** The home screen celebrates the shop's first order from its website as soon as it knows it; no screen opens for it. */
async function handleFirstOrder(id: string) {
  const { fetchOrder, setFirstOnlineOrder } = await fetchCode(
    () => import('@/features/orders/public'),
    () => {},
  );
  dispatch(
    fetchOrder(id, (status, answer) => {
      const order = (answer as { order?: OrderRecord } | undefined)?.order;
      if (status === 'success' && order) dispatch(setFirstOnlineOrder(order));
    }),
  );
}

function handleOrderNotifs(id: string, isFirst: boolean) {
  if (isFirst) {
    handleFirstOrder(id).catch(() => {});
    return;
  }
  handleDeeplinkNavigation({ value: ROUTES.ORDERS_TAB, subValue: 'ORDER_DETAILS', props: { id } });
  // It may be newer than the lists and figures that are still open.
  fetchCode(
    () => import('@/features/orders/public'),
    () => {},
  )
    .then(({ refreshOrders }) => refreshOrders())
    .catch(() => {});
}

const handleProductsNotifs = (id: string) => handleDeeplinkNavigation({ value: ROUTES.PRODUCTS_TAB, subValue: 'PRODUCT_DETAILS', props: { id } });

/** What the shop's own pushes lead to. */
function handleZavloNotifs({ order_id, is_first_order, product_id }: PushData) {
  if (order_id) handleOrderNotifs(order_id, Boolean(is_first_order));
  if (product_id) handleProductsNotifs(product_id);
}

function handleShowCustomerIONotificationPopup(message: PushNotificationPayload) {
  const { title, body } = message.notification;
  // Without a text there is nothing to repeat.
  if (title || body) dispatch(setShowNotificationPopupModal({ visible: true, data: message }));
}

/** What a campaign's push leads to. */
function handleCustomerIO(message: PushNotificationPayload) {
  const { link, link_type, open_support, route, subRoute } = message.data;
  if (!link && !open_support && !route) return;
  handleShowCustomerIONotificationPopup(message);
  if (link) handleDeeplinkNavigation({ link, link_type });
  else if (open_support) handleDeeplinkNavigation({ open_support });
  else handleDeeplinkNavigation({ value: route, subValue: subRoute, props: message.data });
}

export async function handleFreshchat(message: PushNotificationPayload) {
  if (await supportChat.isOwnPush(message)) supportChat.handlePush(message);
}

/** What a tapped notification leads to. The shop's own are followed at once; only then are the other services asked whose it is. */
export async function handleNotification(message: PushNotificationPayload | null): Promise<void> {
  if (!message) return;
  const safe = { notification: message.notification ?? {}, data: message.data ?? {} };
  handleZavloNotifs(safe.data);
  if (await customerMessaging.isOwnPush(safe)) handleCustomerIO(safe);
  else await handleFreshchat(safe);
}
