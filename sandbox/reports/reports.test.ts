/** @jest-environment node */
import dayjs from 'dayjs';
import type { AnalyticsDataset } from '@/features/reports/types';
import { phone } from '../phone.fixture';

const today = dayjs().format('YYYY-MM-DD');

test('the reports count what was sold, also a moment ago, at the location that is asked for', async () => {
  const { ask, signIn, faults } = phone('reports');
  await signIn('busy');
  const figure = async (report: string, location = '&location_id=2') => {
    const { data } = (await ask(`GET /api/analytics/v2/${report}&from=${today}&to=${today}${location}`)).json as AnalyticsDataset;
    return data && 'summary' in data ? Number(String(data.summary?.value).replace(/[^\d.]/g, '')) : undefined;
  };
  const all = () =>
    Promise.all([figure('sales?dataset=total_sales'), figure('products?dataset=products_sold'), figure('sales?dataset=total_sales', '&location_id=3')]);
  const [sales, products, elsewhere] = await all();
  const item = { id: 1, variant: null, name: 'Lace', quantity: 2, price: '1500.00', total: 3000 };
  await ask('POST /api/orders', {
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
  expect(await all()).toEqual([sales! + 3000, products! + 2, elsewhere]);
  expect((await ask(`GET /api/analytics/v2/customers?dataset=nothing&from=${today}&to=${today}`)).status).toBe(404);
  expect(await faults()).toEqual([]);
});
