/*
 * Gives a shop its starting notifications, built from a fixed list and the newest settlement. The
 * table is made per shop, and its rows are what the routes list and mark as read. A shop with a
 * size of no orders starts with an empty table.
 */
import { daysAgo, naira, stamp } from '../data/values';
import { settlementsOf } from '../payments/records';
import { Table } from '../table';
import { perShop, type Shop } from '../world';

/**
 * The optional last part is merged into the notification's data, for what a single kind needs,
 * such as a product id.
 */
type Kind = [type: string, title: string, body: string, more?: object];

/** Of the newest payout that the list of settlements has. */
const settlementAt = (shop: Shop): Kind[] =>
  settlementsOf(shop, shop.locations[0]?.id)
    .slice(0, 1)
    .map(({ total, transaction_date }) => [
      'Settlement\\SettlementNotification',
      'Settlement paid out',
      `${naira(Number(total))} is on its way to your bank`,
      { transaction_date },
    ]);

/**
 * They stand from oldest to newest, as their place in the list decides both date and read mark.
 * Without a settlement the list is one shorter.
 */
const kindsAt = (shop: Shop): Kind[] => [
  ['Order\\NewOrder', 'New order', 'Order #5000 has come in', { action_url: '{origin}/outside/dashboard/orders/5000' }],
  ['Transaction\\TransferReceivedNotification', 'Transfer received', '₦45,000.00 from Zainab Abdullahi'],
  ['Product\\LowStock', 'Running low', 'Teal Leather Clutch has one piece left', { product_id: 710 }],
  ...settlementAt(shop),
  ['Store\\StoreNotice', 'Your store is doing well', 'You sold more this week than in the week before'],
  ['InventoryTransferCompletedNotification', 'Transfer complete', '24 items have arrived in Abuja'],
  ['Domain\\DomainRenewal', 'Your domain is about to expire', 'Renew adunni-aso-oke-and-lace.com.ng to keep it', { domain_id: 32 }],
];

export const notificationsOf = perShop(
  (shop) =>
    new Table(
      shop.size.orders === 0
        ? []
        : kindsAt(shop).map(([type, title, body, more], index, { length }) => {
            // One day lies between neighbours, and the last is from today: of seven, the first is
            // six days old.
            const created = stamp(daysAgo(length - 1 - index));
            const data = { title, body, created, ...more };
            // The three oldest start as read, at the time they were made; the others are unread.
            return { id: index + 1, type: `App\\Notifications\\${type}`, read_at: index < 3 ? created : null, created, created_at: created, data };
          }),
    ),
);
