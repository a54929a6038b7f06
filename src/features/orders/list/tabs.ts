import type { OrdersTab } from '../types';

interface Tab {
  name: OrdersTab;
  title: string;
  /** What the list shows. */
  caption: string;
  /** Explained until the merchant has read it. */
  info: string;
}

export const tabs: readonly Tab[] = [
  {
    name: 'paid',
    title: 'Paid',
    caption: 'Showing paid and partially paid orders',
    info: 'This shows both fully and partially paid orders. Inventory is only reduced when a payment is made.',
  },
  {
    name: 'unpaid',
    title: 'Unpaid',
    caption: 'Showing unpaid orders only',
    info: 'Inventory on these orders are not reduced until payment is confirmed.',
  },
  {
    name: 'pending',
    title: 'Pending',
    caption: 'Showing pending orders',
    info: 'These are orders where you need to manually mark the payment as confirmed',
  },
  {
    name: 'all',
    title: 'All',
    caption: 'Showing all orders (paid, unpaid, partially paid & pending)',
    info: 'This shows every order, regardless of payment or status',
  },
];
export const tabOf = (name: OrdersTab): Tab => tabs.find((tab) => tab.name === name) ?? tabs[3]!;
