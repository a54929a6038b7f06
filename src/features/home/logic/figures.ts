import type { DashboardStat } from '@/components/display/StatCard';
import type { HomeStats } from '@/state/global/types';

const none = { month: 0, today: 0, week: 0 };

/** Before any figures have come. The first group is the total; each of the others has a card. */
export const INIT_DASHBOARD_STATS: DashboardStat[][] = [
  [{ title: 'Total orders', stats: none }],
  [{ title: 'Orders', stats: none }],
  [{ title: 'Products sold', stats: none }],
  [{ title: 'New Customers', stats: none }],
  [{ title: 'Website Visits', stats: none }],
];

/** The groups for the back end's figures; `undefined` when only some of them are there. */
export function figuresOf(figures: HomeStats): DashboardStat[][] | undefined {
  if (Object.keys(figures).length === 0) return INIT_DASHBOARD_STATS;
  const { total_sales, orders, product_sold, new_customers, website_visit } = figures;
  const groups = [
    { title: 'Total sales', stats: total_sales },
    { title: 'Orders', stats: orders },
    { title: 'Products sold', stats: product_sold },
    { title: 'New Customers', stats: new_customers },
    { title: 'Website Visits', stats: website_visit },
  ];
  return groups.every(({ stats }) => stats) ? groups.map((group) => [group]) : undefined;
}

export const periodName = (period: string): string => (period === 'today' ? 'Today' : `This ${period.toLowerCase()}`);
