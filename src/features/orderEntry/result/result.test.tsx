import { showTerminalInfoModal } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { openRoute } from '@/navigation/core/navigate';
import { updateStoreInfo } from '@/state/settings/actions';
import {
  act,
  asked,
  backEnd,
  dispatch,
  field,
  inTurn,
  open,
  press,
  pressBackButton,
  said,
  screen,
  sent,
  show,
  stack,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';

/** Opens blank pages below the one that is tested. */
async function above(...routes: string[]) {
  await show(<></>);
  for (const route of routes) act(() => openRoute(route, { id: 8 }));
}
const newest = { 'GET v1/orders': { orders: { data: [], current_page: 1 } } };

describe('the page after a saved order', () => {
  beforeEach(() => backEnd(newest));

  test.each([
    ['"Done"', () => press('Done')],
    ['the back button', pressBackButton],
  ])('%s closes the whole flow', async (_, leave) => {
    dispatch(updateStoreInfo({ terminal: { id: 1 } }));
    await above('ORDER_DETAILS', 'ORDER');
    await open('ORDER_SUCCESS', { popCount: 2, removeShareOrder: true });
    expect([screen.queryByText('Share Order'), asked()]).toEqual([null, ['v1/orders?limit=10&page=1']]);
    await leave();
    expect(where()[0]).toBe('ORDER_DETAILS');
  });

  test('a shop without a terminal hears of it; back from there, nothing covers the page', async () => {
    await above('ORDER');
    await open('ORDER_SUCCESS', { popCount: 2 });
    await press('Learn more');
    expect(where()[0]).toBe('WELCOME_TO_ZAVLO_TERMINAL');
    await pressBackButton();
    expect(stack().includes('ORDER')).toBe(true);
    act(() => openRoute('ORDER_SUCCESS', { popCount: 2 }));
    await wait();
    await press('Share Order');
    expect(said()).toEqual(['Cannot share order at the moment. Please try again later']);
  });
});

describe('the shipping address', () => {
  const order: OrderRecord = { id: 8, order_date: '2024-03-05', total: '300.00', note: 'Gift', shipping_details: null };

  test('is saved with the whole order, after a refusal too', async () => {
    backEnd({
      ...newest,
      'GET orders/8': { order },
      'GET stats/home': {},
      'PUT orders/8': inTurn(status(422, { message: 'The order has been shipped.' }), { success: true }),
    });
    await above('ORDER_DETAILS');
    await open('UPDATE_ORDER_SHIPPING_INFO', { id: 8 });
    await type('Address', '1 Marina');
    await press('Save');
    expect([said(), field('Address').props.value]).toEqual([['The shipping address could not be saved / The order has been shipped.'], '1 Marina']);
    await press('Save');
    const shipping_details = { first_name: '', last_name: '', street: '1 Marina', city: '', state: '', country: '', zip: '', phone: '' };
    expect(sent()[1]).toEqual(['PUT orders/8', { ...order, order_date: '5/03/2024', shipping_details }]);
    expect(where()).toEqual(['ORDER_SUCCESS', { message: 'Shipping details have been updated successfully!', removeShareOrder: true, popCount: 2 }]);
  });

  test('never takes back what was paid since the order was loaded', async () => {
    const paid = { ...order, payment_status: 'PAID' };
    backEnd({
      ...newest,
      'GET orders/8': inTurn({ order }, status(422), { order: paid }),
      'GET stats/home': {},
      'PUT orders/8': { success: true },
    });
    await open('UPDATE_ORDER_SHIPPING_INFO', { id: 8 });
    await type('Address', '1 Marina');
    await press('Save');
    expect([sent(), said()]).toEqual([[], [expect.stringMatching(/^The shipping address could not be saved/)]]);
    await press('Save');
    expect(sent()).toEqual([['PUT orders/8', expect.objectContaining({ payment_status: 'PAID' })]]);
  });
});

describe('the terminal is presented', () => {
  const visit = async (random: number) => {
    jest.spyOn(Math, 'random').mockReturnValue(random);
    backEnd({ 'GET orders': { orders: { data: [] } }, 'GET v2/products': { products: { data: [], current_page: 1 } } });
    await open('ORDER');
    await wait(1000);
    act(() => openRoute('HOME_TAB'));
    await wait();
  };
  const visits = () => store.getState().orders.createOrderVisitCountForTerminalInfo;
  const isShown = () => store.getState().orders.terminalInfoModalVisible;

  test.each([
    [0, 5],
    [0.99, 10],
  ])('when chance says %d, at the visit number %d', async (random, last) => {
    for (let number = 1; number < last; number += 1) await visit(random);
    expect([isShown(), visits()]).toEqual([false, last - 1]);
    await visit(random);
    expect([isShown(), visits()]).toEqual([true, 0]);
  });

  test('until the merchant says no more; nowhere in a shop that has one', async () => {
    dispatch(showTerminalInfoModal(true));
    backEnd({ 'GET orders': { orders: { data: [] } }, 'GET v2/products': { products: { data: [], current_page: 1 } } });
    await open('ORDER');
    await pressBackButton();
    expect(screen.getByText('Confirm Payment in less than 1 minutes')).toBeTruthy();
    await press('Cancel');
    expect(isShown()).toBe(false);
    backEnd({ 'GET transactions': { transactions: { data: [], current_page: 1 } } });
    dispatch(showTerminalInfoModal(true), updateStoreInfo({ terminal: { id: 1 } }));
    await wait();
    expect(screen.queryByText('Confirm Payment in less than 1 minutes')).toBeNull();
  });
});
