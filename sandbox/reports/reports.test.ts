/** @jest-environment node */
import dayjs from 'dayjs';
import type { AnalyticsDataset } from '@/features/reports/types';
import type { HomeStats } from '@/state/global/types';
import { phone } from '../phone.fixture';
import { previous, soFar } from './periods';

const today = dayjs().format('YYYY-MM-DD');

test('the reports and the home page count what was sold, also a moment ago, at the location that is asked for, and no more once it is refunded', async () => {
  const { ask, signIn, faults } = phone('reports');
  await signIn('busy');
  // `report` brings its own `?dataset=`, so the period and the location follow with `&`.
  const figure = async (report: string, location = '&location_id=2') => {
    const { data } = (await ask(`GET /api/analytics/v2/${report}&from=${today}&to=${today}${location}`)).json as AnalyticsDataset;
    // The value comes as shown to a merchant, so a currency sign and commas are stripped: "3,000"
    // becomes 3000. A list without a summary gives undefined.
    return data && 'summary' in data ? Number(String(data.summary?.value).replace(/[^\d.]/g, '')) : undefined;
  };
  const home = async () => ((await ask('GET /api/stats/home?location_id=2')).json as { stats: HomeStats }).stats;
  const all = async () => [
    await figure('sales?dataset=total_sales'),
    await figure('products?dataset=products_sold'),
    await figure('sales?dataset=total_sales', '&location_id=3'),
    (await home()).total_sales!.today,
    (await home()).orders!.today,
  ];
  // The fourth is passed over: it is the home page's sales, which below have to equal those of the
  // report.
  const [sales, products, elsewhere, , orders] = (await all()) as number[];
  const item = { id: 1, variant: null, name: 'Lace', quantity: 2, price: '1500.00', total: 3000 };
  const made = await ask('POST /api/orders', {
    order_date: '05/03/2024',
    origin: 'walk-in',
    discount_type: 'percentage',
    discount: 0,
    discount_val: 0,
    note: '',
    location_id: 2,
    customer_id: 9,
    items: [item],
    shipping_option: null,
    shipping_price: '',
    sub_total: 3000,
    tax: 0,
    taxes: [],
    total: 3000,
    payment_status: 'UNPAID',
  });
  const { id } = made.json as { id: number };
  // An order that is not paid yet counts as an order on the home page, but changes neither sales
  // nor products sold.
  const unsold = [sales, products, elsewhere, sales, orders! + 1];
  expect(await all()).toEqual(unsold);
  // Paying the whole 3000 turns the order into a sale of two pieces. Location 3 must not notice.
  await ask('POST /api/transactions', { order_id: id, amount: 3000, due: 3000, method: 'CASH', transaction_date: '05/03/2024' });
  expect(await all()).toEqual([sales! + 3000, products! + 2, elsewhere, sales! + 3000, orders! + 1]);
  // After a part is refunded, the order still counts with the 2000 that are left.
  await ask(`POST /api/orders/${id}/refunds`, { amount: 1000, transaction_date: '05/03/2024' });
  expect((await all())[0]).toBe(sales! + 2000);
  // This brings the refunds to the full 3000, so the sale and its two pieces drop out, while the
  // order itself stays counted.
  await ask(`POST /api/orders/${id}/refunds`, { amount: 2000, transaction_date: '05/03/2024' });
  expect(await all()).toEqual(unsold);
  // A report that does not exist is refused, yet the empty list below shows that this is not noted
  // as a fault.
  expect((await ask(`GET /api/analytics/v2/customers?dataset=nothing&from=${today}&to=${today}`)).status).toBe(404);
  expect(await faults()).toEqual([]);
});

// Each row has the period, the whole one before it and the last day that is compared. 1 April to
// 15 May is 45 days, and the 45th day of the quarter before is 14 February. 12 and 13 May begin no
// week, month, quarter or year, so simply the two days before them are taken.
test.each([
  ['a month that has only begun', '2026-06-01', '2026-06-03', '2026-05-01', '2026-05-31', '2026-05-03'],
  ['a week', '2026-05-10', '2026-05-15', '2026-05-03', '2026-05-09', '2026-05-08'],
  ['a quarter', '2026-04-01', '2026-05-15', '2026-01-01', '2026-03-31', '2026-02-14'],
  ['some days', '2026-05-12', '2026-05-13', '2026-05-10', '2026-05-11', '2026-05-11'],
])('before %s lies a whole one, whose beginning is compared with it', (_, from, to, start, end, part) => {
  expect(previous({ from, to })).toEqual({ from: start, to: end });
  expect(soFar({ from: start, to: end }, { from, to })).toEqual({ from: start, to: part });
});
