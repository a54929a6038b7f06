/*
 * Opens the reports page against a test back end and checks which reports it asks for, when it
 * asks again, and what it makes of good, failed and odd answers. Small builders make the answers
 * and the paths they belong to. The clock stands at 15 May 2026 before each test, and the paths
 * and dates expected follow from that day. Several tests compare running totals of requests, so a
 * step added in between shifts the numbers after it.
 */
import { refreshSavedCustomer } from '@/features/customers/public';
import { refreshOrders } from '@/features/orders/public';
import { refreshProducts } from '@/features/products/public';
import { setCurrentLocation } from '@/state/global/actions';
import { refreshFigures } from '@/state/global/refreshFigures';
import { asked, backEnd, dispatch, flip, inTurn, later, open, press, run, screen, status, wait, where } from '@/testing';

/** The back end's answer for each report of the first tab, or of those named. */
const report = (data: unknown, from = '2026-05-09 23:00', to = '2026-05-15 22:59') => ({ range: { from, to }, data });
/**
 * Gives the named reports their own answers and all others an empty one through "*", so a test
 * spells out only what it is about.
 */
const reports = (answers: Record<string, unknown>, tab = 'sales') => {
  // The path covers the week up to the set day, 10 to 15 May. The customers tab sends no location,
  // so its paths go without one.
  const asked = (dataset: string) => `GET analytics/v2/${tab}?from=2026-05-10&to=2026-05-15&dataset=${dataset}${tab === 'customers' ? '' : '&location_id=7'}`;
  backEnd({ '*': report({}), ...Object.fromEntries(Object.entries(answers).map(([dataset, answer]) => [asked(dataset), answer])) });
};
const point = (index: number, value: unknown, dateLabel: string) => ({ index, value, dateLabel });
/**
 * One value is a number and the other a text, "16000"; the chart's description further down
 * expects both to read alike.
 */
const total_sales = report({
  summary: { title: 'Total sales', value: '₦25,000', progress: -4, progress_text: '4% less' },
  chart: {
    current_period: { data: [point(1, 9000, 'Sun'), point(2, '16000', 'Mon')] },
    previous_period: { range: ['2026-05-02 23:00', '2026-05-09 22:59'], data: [point(1, 7000, 'Sun 3')] },
  },
});

beforeEach(() => {
  jest.setSystemTime(new Date('2026-05-15T10:00'));
});

test('each report is asked for once and then kept, until newer ones are wanted', async () => {
  reports({ total_sales });
  await open('ANALYTICS');
  expect(asked()).toHaveLength(9);
  expect(screen.getAllByText('Total sales')).toHaveLength(2);
  // The answer's range begins at 23:00 on 9 May and ends at 22:59 on 15 May. Taken one hour later,
  // those are the first and last minutes of the days shown.
  expect(screen.getByText('May 10 - May 15')).toBeTruthy();

  await press('Products');
  expect(asked().slice(9)).toHaveLength(4);
  await press('Customers');
  expect(asked().slice(13)).toHaveLength(6);
  expect(asked().at(-1)).toBe('analytics/v2/customers?from=2026-05-10&to=2026-05-15&dataset=top_customers_volume');
  await press('Sales');
  // 9 + 4 + 6 = 19: going back to the first tab adds nothing, because its reports were kept.
  expect(asked()).toHaveLength(19);
  // Ten more requests follow, nine for the open tab and one for the home page, so 19 becomes 29.
  // The reports of the two other tabs aren't asked for while they are out of sight.
  await run(refreshFigures);
  // The home page’s figures too.
  expect(asked()).toHaveLength(29);

  await press('This Week');
  await press('Last month');
  expect(asked().at(-1)).toMatch(/from=2026-04-01&to=2026-04-30/);
  expect(screen.getByRole('button', { name: 'Last month' })).toBeTruthy();
  // The location is part of the path, so another shop location asks for the reports again.
  dispatch(setCurrentLocation({ id: 8, name: 'Yaba' }));
  await wait();
  expect(asked().at(-1)).toMatch(/location_id=8$/);
});

// The 18 below are the nine reports asked for on opening and the same nine after the news.
test.each<[string, () => unknown]>([
  ['a sale', refreshOrders],
  ['a new product', refreshProducts],
  ['a new customer', () => refreshSavedCustomer(undefined)],
])('%s counts on the open reports and on the home page alike', async (_, tell) => {
  reports({ total_sales });
  await open('ANALYTICS');
  await run(tell);
  expect([asked().filter((path) => path.startsWith('analytics')).length, asked().includes('stats/home?location_id=7')]).toEqual([18, true]);
});

test.each([
  ['refused within an answer', { status: 422, message: 'Not now' }],
  ['lost', status(502)],
])('one report that is %s is asked for again, and keeps its name meanwhile', async (_, answer) => {
  // Four failures stand before the good answer. Ten seconds of waiting don't get as far as that
  // one, and the refresh then brings it.
  reports({ total_sales: inTurn(answer, answer, answer, answer, total_sales) });
  await open('ANALYTICS');
  expect(screen.queryByText('Total sales')).toBeNull();
  await wait(10_000);
  // A good report shows its name twice, as the first test expects; here it stands once, without an
  // amount.
  expect([screen.getAllByText('Total sales').length, screen.queryByText('₦25,000')]).toEqual([1, null]);
  await run(refreshFigures);
  expect(screen.getByText('₦25,000')).toBeTruthy();
});

test('left open over night, it tells of the days up to now', async () => {
  backEnd({ '*': total_sales });
  await open('ANALYTICS');
  // 16 May is the Saturday of the week that began on Sunday the 10th, so only the end of the
  // period moves. A minute passes without a tap, so the page has to notice the new day by itself.
  jest.setSystemTime(new Date('2026-05-16T07:00'));
  await wait(60_000);
  expect(asked().at(-1)).toMatch(/from=2026-05-10&to=2026-05-16/);
});

test('a period without sales has no charts, whatever was sold before', async () => {
  // The current period adds up to 0 while the one before has 5, so a chart shown here could only
  // come from the earlier sales.
  const nothing = { current_period: { data: [point(1, 0, 'Sun')] }, previous_period: { data: [point(1, 5, 'Sun')] } };
  reports({ total_sales: report({ chart: nothing }), sales_channels: report({ chart: { total_amount: 0, data: [{ channel: 'walk-in', value: 0 }] } }) });
  await open('ANALYTICS');
  expect([screen.queryByRole('switch'), screen.queryByText('% Sales by Channel')]).toEqual([null, null]);
});

test('while another period loads its dates are not those of the last one', async () => {
  const answer = later();
  backEnd({ 'GET analytics/v2/sales': total_sales });
  await open('ANALYTICS');
  backEnd({ 'GET analytics/v2/sales': answer });
  await press('This Week');
  await press('Last week');
  // The text must be "May 15" alone, the day the clock is set to, and not the "May 10 - May 15" of
  // the answer before. It stays so after the request has failed.
  expect(screen.getByText('May 15')).toBeTruthy();
  answer.give(status(403));
  await wait();
  expect(screen.getByText('May 15')).toBeTruthy();
  expect(screen.queryByText('₦25,000')).toBeNull();
});

test('the period before is shown on demand, and not for the next period', async () => {
  reports({ total_sales });
  await open('ANALYTICS');
  expect(screen.getByRole('img', { name: 'Sun 9000, Mon 16000' })).toBeTruthy();
  await flip('Compare', true);
  expect(screen.getByRole('img', { name: 'Sun 9000, Mon 16000; before: Sun 3 7000' })).toBeTruthy();
  // These days match the range of the earlier period, from 23:00 on 2 May to 22:59 on 9 May, again
  // read one hour later.
  expect(screen.getByText('vs May 3 - May 9')).toBeTruthy();
  // A refresh keeps the same period, so the switch stays on; only choosing another period turns it
  // off.
  await run(refreshFigures);
  expect(screen.getByRole('switch')).toHaveProp('value', true);
  backEnd({ '*': total_sales });
  await press('This Week');
  await press('This year');
  expect(screen.getByRole('switch')).toHaveProp('value', false);
  // The second round goes back to a year that was loaded before. The switch must be off there too,
  // so an answer that was kept may not bring the comparison back.
  await press('This year');
  await press('This month');
  await flip('Compare', true);
  await press('This month');
  await press('This year');
  expect(screen.getByRole('switch')).toHaveProp('value', false);
});

test('sales by channel: small slices go without a text, the legend ends with what is only "others"', async () => {
  const share = (channel: string, value: unknown) => ({ channel, channel_label: `The ${channel}`, value, value_label: `₦${String(value)}`, color: '#123456' });
  // The values add up to the total of 1000, so the shares are 50%, 4.4%, 41% and 4.6%. Total and
  // last value come as texts.
  reports({
    sales_channels: report({
      chart: { total_amount: '1000', data: [share('others', 500), share('instagram', 44), share('walk-in', 410), share('jiji', '46')] },
    }),
  });
  await open('ANALYTICS');
  const legend = screen.getAllByText(/^(The|Physical) .*%\)$/);
  // The order is by size, 41, 4.6 and 4.4, except that "others" comes last although its 50% is the
  // largest. The walk-in channel goes by "Physical sale" and not by the label it was sent with.
  for (const [place, text] of ['Physical sale (41%)', 'The jiji (4.6%)', 'The instagram (4.4%)', 'The others (50%)'].entries())
    expect(legend[place]).toHaveTextContent(text);
  // Slices carry whole numbers: 4.6% is written as 5%, while 4.4% would be 4% and goes without a
  // text. The query also takes in elements that are hidden from screen readers.
  const slices = ['50%', '41%', '5%', '4%'].map((text) => screen.queryByText(text, { includeHiddenElements: true }) !== null);
  expect(slices).toEqual([true, true, true, false]);
});

test.each([
  ['Products', 'top_selling_products', 'product', 'PRODUCT_DETAILS'],
  ['Customers', 'top_customers_order', 'customer', 'CUSTOMER_DETAILS'],
])('a ranked list of the tab "%s" leads to what it names', async (tab, dataset, what, route) => {
  // One id is a text, one is a number, and the last row has none. That last row leads nowhere when
  // pressed, while the one without a label is listed as unnamed and still opens with its id 13.
  const rows = [
    { id: '12', label: 'Lace', value: '5 sold' },
    { id: 13, label: '', value: 4 },
    { label: 'Gone', value: 3 },
  ];
  reports({ [dataset]: report([{ title: 'The best', data: rows }]) }, tab.toLowerCase());
  await open('ANALYTICS');
  await press(tab);
  await press(/^Gone/);
  expect(where()[0]).toBe('ANALYTICS');
  await press(new RegExp(`^Unnamed ${what}`));
  expect(where()).toEqual([route, { id: 13 }]);
});

test.each([
  null,
  [],
  'soon',
  { summary: [], chart: 5 },
  { chart: { total_amount: null, current_period: null } },
  { summary: { title: {}, value: [] }, chart: { total_amount: 5, data: [null, {}] } },
  { chart: { current_period: { data: [null, point(1, -5, 'Sun'), { value: 3 }] }, previous_period: null } },
])('whatever a report holds, such as %j, the page opens', async (data) => {
  // Between two reports with the odd data comes an answer that lacks even its range, so both kinds
  // of damage meet on one page.
  backEnd({ '*': inTurn(report(data), {}, report(data)) });
  await open('ANALYTICS');
  // The switches are collected once and the array is emptied one by one, which gives one flip for
  // each. Data without a chart offers no switch, and then the loop doesn't run.
  for (const switches = screen.queryAllByRole('switch'); switches.length > 0; switches.pop()) await flip('Compare', true);
  for (const tab of ['Products', 'Customers']) await press(tab);
  expect(screen.getByText('Overview')).toBeTruthy();
});
