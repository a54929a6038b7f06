import type { DashboardStat } from '@/components/display/StatCard';
import type { HomeStats } from '@/state/global/types';
import { readDate } from '@/utils/date';

const none = { month: undefined, today: undefined, week: undefined };

/** Before any figures have come. The first group is the total; each of the others has a card. */
export const INIT_DASHBOARD_STATS: DashboardStat[][] = [
  [{ title: 'Total orders', stats: none }],
  [{ title: 'Orders', stats: none }],
  [{ title: 'Products sold', stats: none }],
  [{ title: 'New Customers', stats: none }],
  [{ title: 'Website Visits', stats: none }],
];

const unitOf = (period: string) => (period === 'today' ? 'day' : (period as 'week' | 'month'));

/** The groups for the back end's figures of `day`; `undefined` when only some of them are there. What was sold yesterday was not sold today. */
export function figuresOf(figures: HomeStats, day: string, today: string): DashboardStat[][] | undefined {
  if (Object.keys(figures).length === 0) return INIT_DASHBOARD_STATS;
  const { total_sales, orders, product_sold, new_customers, website_visit } = figures;
  const groups = [
    { title: 'Total sales', stats: total_sales },
    { title: 'Orders', stats: orders },
    { title: 'Products sold', stats: product_sold },
    { title: 'New Customers', stats: new_customers },
    { title: 'Website Visits', stats: website_visit },
  ];
  const isOver = (period: string) => day !== '' && !readDate(day).isSame(today, unitOf(period));
  return groups.every(({ stats }) => stats)
    ? groups.map(({ title, stats = {} }) => [
        { title, stats: Object.fromEntries(Object.entries(stats).map(([period, value]) => [period, isOver(period) ? undefined : value])) },
      ])
    : undefined;
}

export const periodName = (period: string): string => (period === 'today' ? 'Today' : `This ${period.toLowerCase()}`);
