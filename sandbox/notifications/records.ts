import { daysAgo, stamp } from '../data/values';
import { Table } from '../table';
import { perShop } from '../world';

const kinds: [type: string, title: string, body: string, more?: object][] = [
  ['Order\\NewOrder', 'New order', 'Order #5000 has come in', { action_url: '{origin}/outside/dashboard/orders/5000' }],
  ['Transaction\\TransferReceivedNotification', 'Transfer received', '₦45,000.00 from Zainab Abdullahi'],
  ['Product\\LowStock', 'Running low', 'Teal Leather Clutch has one piece left', { product_id: 710 }],
  ['Settlement\\SettlementNotification', 'Settlement paid out', '₦312,450.00 is on its way to your bank', { transaction_date: '2024-03-04' }],
  ['Store\\StoreNotice', 'Your store is doing well', 'You sold more this week than in the week before'],
  ['InventoryTransferCompletedNotification', 'Transfer complete', '24 items have arrived in Abuja'],
  ['Domain\\DomainRenewal', 'Your domain is about to expire', 'Renew adunni-aso-oke-and-lace.com.ng to keep it', { domain_id: 32 }],
];

export const notificationsOf = perShop(
  (shop) =>
    new Table(
      shop.size.orders === 0
        ? []
        : kinds.map(([type, title, body, more], index) => {
            const created = stamp(daysAgo(kinds.length - 1 - index));
            const data = { title, body, created, ...more };
            return { id: index + 1, type: `App\\Notifications\\${type}`, read_at: index < 3 ? created : null, created, created_at: created, data };
          }),
    ),
);
