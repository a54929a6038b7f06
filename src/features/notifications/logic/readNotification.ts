import { idOf, isRecord, reader, textOf } from '@/utils/answer';
import type { Notification } from '../types';

/** By what stands in the back end's names for them. The first that fits counts. */
const kinds = [
  ['App\\Notifications\\Order', 'order'],
  ['App\\Notifications\\Product', 'product'],
  ['App\\Notifications\\Store', 'store'],
  ['App\\Notifications\\Domain\\Domain', 'domain'],
  ['App\\Notifications\\Settlement\\SettlementNotification', 'settlement'],
  ['App\\Notifications\\Transaction\\TransferReceivedNotification', 'transfer'],
  ['App\\Notifications\\InventoryTransferCompletedNotification', 'inventory'],
] as const;

export type NotificationKind = (typeof kinds)[number][1] | 'other';

export const readNotification = reader((notification) => {
  const data = isRecord(notification.data) ? notification.data : {};
  const type = textOf(notification.type);
  return {
    id: textOf(notification.id),
    kind: kinds.find(([name]) => type.includes(name))?.[1] ?? ('other' as const),
    isRead: Boolean(notification.read_at),
    title: textOf(data.title),
    body: textOf(data.body),
    /** When it was made; the list goes by it. */
    createdAt: textOf(notification.created_at),
    /** What is shown as its time. */
    time: textOf(data.created) || textOf(data.created_at),
    orderId: idOf(textOf(data.action_url).split('/').pop()),
    productId: idOf(data.product_id),
    domainId: idOf(data.domain_id),
    transactionDate: textOf(data.transaction_date),
  };
});

/** Whether one of them speaks of an order or a payment, and was not among those known before. Without any known, nothing is news. */
export function tellOfNewOrder(known: readonly Notification[], all: readonly Notification[]): boolean {
  const before = new Set(known.map((notification) => readNotification(notification).id));
  return (
    before.size > 0 &&
    all.some((notification) => {
      const { id, kind } = readNotification(notification);
      return (kind === 'order' || kind === 'transfer') && !before.has(id);
    })
  );
}
