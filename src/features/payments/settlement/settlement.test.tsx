import { setSetlements } from '@/features/payments/state/actions';
import { asked, backEnd, dispatch, fireEvent, inTurn, later, open, press, screen, status, wait, where } from '@/testing';

const settlement = {
  id: 9,
  total: '45000.00',
  transaction_date: '2024-03-04',
  created_at: '2024-03-05 09:05:00',
  account_number: '0123456789',
  bank: 'Sample Bank',
};
const order = { id: 7, order_number: '', order_date: null, origin: 'market', total: '500', customer_details: { first_name: 'Ada', last_name: null } };

test('a payout is shown at once, its orders when they have come; a gap among them is left out, and one paid in parts counts once', async () => {
  dispatch(setSetlements({ data: [settlement] }));
  backEnd({ 'GET settlements/2024-03-04': { orders: [null, order, order, { ...order, id: 8, origin: 'website', customer_details: null }] } });
  await open('SETTELEMENT_DETAIL', { transaction_date: '2024-03-04' });
  for (const text of ['5/03/2024 • 09:05', '₦45,000.00', '0123456789', 'Sample Bank', 'Orders(2)', ' Ada', '#7', 'Others', 'Unnamed Customer'])
    expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getAllByText('No date set')).toHaveLength(2);
  await press(/#8/);
  expect(where()).toEqual(['ORDER_DETAILS', { id: 8 }]);
});

test('orders that were shown before are there at once, and a load that gives way to the next has not failed', async () => {
  dispatch(setSetlements({ data: [{ ...settlement, settlement_info: { orders: [order] } as never }] }));
  backEnd({ 'GET settlements/2024-03-04': later() });
  await open('SETTELEMENT_DETAIL', { transaction_date: '2024-03-04' });
  expect(screen.getByText('Orders(1)')).toBeTruthy();
  fireEvent(screen.UNSAFE_getByProps({ refreshing: true }), 'refresh');
  await wait();
  expect([asked().length, screen.queryByText(/could not be/)]).toEqual([2, null]);
});

test('the orders of a payout that is in no list are shown all the same, once they are no longer refused', async () => {
  backEnd({ 'GET settlements/2020-01-01': inTurn(status(403), { status: 403 }, { orders: [order] }) });
  await open('SETTELEMENT_DETAIL', { transaction_date: '2020-01-01' });
  for (let time = 1; time <= 2; time += 1) {
    expect(screen.getByText('Your orders could not be loaded')).toBeTruthy();
    await press('Try again');
  }
  expect(screen.getByText('Orders(1)')).toBeTruthy();
});

test.each([undefined, { transaction_date: '../orders' }, { transaction_date: null }])(
  'opened by a link with %j it asks for nothing, and names no sum',
  async (params) => {
    await open('SETTELEMENT_DETAIL', params);
    expect([asked(), screen.getByText('Settlement Amount'), screen.queryByText(/₦/)]).toEqual([[], expect.anything(), null]);
  },
);
