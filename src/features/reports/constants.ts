/** A tab's reports, in the order in which they stand. The same report may be shown as a card and as a chart. */
export interface DatasetEntry {
  dataset: string;
  chartType: 'card' | 'barchart' | 'piechart' | 'tablelist';
}

const shownAs = (chartType: DatasetEntry['chartType'], ...datasets: string[]): DatasetEntry[] => datasets.map((dataset) => ({ dataset, chartType }));

export const salesDataset = [
  ...shownAs('card', 'total_sales', 'gross_profit', 'shipping_spend', 'website_visits', 'offline_sales', 'online_sales', 'expenses', 'discounts_given'),
  ...shownAs('barchart', 'total_sales'),
  ...shownAs('piechart', 'sales_channels'),
];
export const productsDataset = [
  ...shownAs('card', 'products_sold', 'new_products'),
  ...shownAs('barchart', 'products_sold'),
  ...shownAs('tablelist', 'top_selling_products', 'least_selling_products'),
];
export const customersDataset = [
  ...shownAs('card', 'total_customers', 'new_customers', 'returning_customers', 'average_spend'),
  ...shownAs('tablelist', 'top_customers_order', 'top_customers_volume'),
];

const words = ['sales', 'products', 'customers'] as const;
/** The place of a tab. */
export type AnalyticsTab = 0 | 1 | 2;
export const [PRODUCTS_TAB, CUSTOMERS_TAB] = [1, 2] as const;

export const FETCH_ANALYTICS_URL_V2 = (tab: (typeof words)[number]) => `analytics/v2/${tab}`;
export const wordOf = (tab: AnalyticsTab) => words[tab];
