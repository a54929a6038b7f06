import type { IconName } from '@/components/icons/Icon';

/** What a merchant may want of the app. The back end gets the text. */
export interface StoreSetupGoal {
  id: number;
  text: string;
  /** The name of its event, and of the event's one property. */
  event: string;
  icon: IconName;
}

export const goals: readonly StoreSetupGoal[] = [
  { id: 1, text: 'Create a website & run sales', event: 'website_run_sales', icon: 'browser' },
  { id: 2, text: 'Record daily sales & expenses', event: 'record_sales_expenses', icon: 'notebook' },
  { id: 3, text: 'Create invoices & receipts', event: 'Invoices_receipts', icon: 'orders' },
  { id: 4, text: 'Manage my inventory and staff across different locations', event: 'Inventory_locations', icon: 'box' },
  { id: 5, text: 'Record customer details & send bulk SMS/Emails to them', event: 'campaigns_customers', icon: 'megaphone' },
  { id: 6, text: 'Process local and international payments for my business', event: 'Local_international_payments', icon: 'card' },
  { id: 7, text: 'Get detailed business analytics', event: 'Business_analytics', icon: 'chart' },
  { id: 8, text: 'Automate my sales & order process', event: 'order_processing', icon: 'bolt' },
];

export const GOALS_TO_CHOOSE = 3;
