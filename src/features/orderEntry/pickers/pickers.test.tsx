import { NAVIGATION_RETURN_ACTION_SELECT_PRODUCT } from '@/features/products/constants';
import { setShippingTypes } from '@/features/shipping/public';
import { setTaxTypes } from '@/features/taxes/public';
import { openRoute } from '@/navigation/core/navigate';
import { act, backEnd, dispatch, goBack, inTurn, later, noConnection, open, press, run, screen, show, status, type, wait, where } from '@/testing';

const page = (name: string, rows: object[]) => ({ [name]: { data: rows, current_page: 1 } });
const soap = { id: 12, title: 'Soap', name: 'Soap', price: '1000.00', price_formatted: '₦1,000.00', sales: '0.00', status: 1 };
const oil = { id: 13, title: 'Oil', name: 'Oil', price: '900.00', manage_stock: 1, quantity: 0, status: 0 };
const gown = {
  id: 30,
  title: 'Gown',
  name: 'Gown',
  manage_stock: 1,
  quantity: 4,
  status: 1,
  variations: [
    { id: 12, variant: 'Red-M', price: '1500.00', price_formatted: '₦1,500.00', quantity: 4 },
    { id: 302, variant: 'Red-L', price: '250000.00', price_formatted: '₦250,000.00', quantity: 0 },
  ],
};
const lace = { id: 40, name: 'Lace', quantity: 5, price: '200.00', total: 1000, note: 'kept' };
const ticked = () => screen.queryAllByRole('checkbox', { checked: true }).length;

/** Opens a picker above the blank page of its opener. */
async function pick(picker: 'SELECT_ITEM' | 'SELECT_CUSTOMER' | 'SELECT_SHIPPING_FEE' | 'SELECT_TAXES', params?: object, opener = 'ORDER') {
  await show(<></>);
  act(() => openRoute(opener, { id: 3 }));
  await open(picker, params);
}

describe('products', () => {
  beforeEach(() => backEnd({ 'GET v2/products': page('products', [soap, oil, gown]), 'GET settings/store': { store: { id: 1 } } }));

  test('a variation is not the product with its id; what came in goes back as it came', async () => {
    await pick('SELECT_ITEM', { items: { 40: lace } });
    expect(screen.getByText('₦1,500.00 - ₦250k')).toBeTruthy();
    await press(/Gown/);
    await press(/Red-M/);
    expect([ticked(), screen.getByText('2 variations - 1 selected')]).toEqual([1, expect.anything()]);
    await press(/Soap/);
    for (const soldOut of [/Oil/, /Red-L/]) expect(screen.getByRole('checkbox', { name: soldOut })).toBeDisabled();
    await press('Done');
    const { data } = (where()[1] as { orderAction: { data: object } }).orderAction;
    expect(Object.values(data)).toEqual([
      expect.objectContaining({ id: 12, productId: 30, name: 'Gown: Red-M', quantity: 1, total: 1500 }),
      lace,
      expect.objectContaining({ id: 12, name: 'Soap', quantity: 1, total: 1000 }),
    ]);
  });

  test('a variation that came in shows ticked, and can leave', async () => {
    await pick('SELECT_ITEM', { items: { 12: { id: 12, productId: 30, name: 'Gown: Red-M', quantity: 1, price: 1500 } } });
    expect(ticked()).toBe(1);
    await press(/Red-M/);
    await press('Done');
    expect(where()).toEqual(['ORDER', { id: 3, orderAction: { type: 'add_items', data: {} } }]);
  });

  test('a sale costs what stands beside it, and the new price reaches the quickest cashier', async () => {
    const at = (price: number) =>
      page('products', [
        { ...soap, price },
        { ...lace, price },
      ]);
    const [second, third] = [later(), later()];
    const begin = async () => {
      await pick('SELECT_ITEM', { items: { 40: lace } });
      await press(/Soap/);
    };
    const sold = async () => {
      await press('Done');
      return Object.values((where()[1] as { orderAction: { data: Record<string, { price: unknown }> } }).orderAction.data).map(({ price }) => price);
    };
    backEnd({ 'GET v2/products': at(1000) });
    await begin();
    expect(await sold()).toEqual([1000, lace.price]);
    backEnd({ 'GET v2/products': second });
    await begin();
    expect(await sold()).toEqual([1000, lace.price]);
    await run(() => second.give(at(1200)));
    backEnd({ 'GET v2/products': third });
    await begin();
    expect(screen.getAllByText('₦1,200.00')).toHaveLength(2);
    await run(() => third.give(at(1500)));
    expect(await sold()).toEqual([1500, lace.price]);
  });

  test('rows that a search had kept turn no newer price back, and whoever leaves before they are renewed sees them no more', async () => {
    const at = (price: number) => page('products', [{ ...soap, price }]);
    const late = later();
    backEnd({ 'GET v2/products': at(1000) });
    await pick('SELECT_ITEM', {});
    await type('Search', 'so');
    await wait(1000);
    backEnd({ 'GET v2/products': at(1200) });
    await type('Search', '');
    await wait(1000);
    await press(/Soap/);
    backEnd({ 'GET v2/products': late });
    await type('Search', 'so');
    await wait(1000);
    expect(screen.getByText('₦1,000.00')).toBeTruthy();
    await press('Done');
    expect(where()[1]).toMatchObject({ orderAction: { data: { 12: { price: 1200 } } } });
    await pick('SELECT_ITEM', {});
    await type('Search', 'so');
    await wait(1000);
    expect(screen.queryByText('₦1,000.00')).toBeNull();
  });

  test('a first load that never ends is begun anew by whoever comes back', async () => {
    backEnd({ 'GET v2/products': inTurn(later(), page('products', [soap])) });
    await pick('SELECT_ITEM');
    await goBack();
    await open('SELECT_ITEM');
    expect(screen.getByText('Soap')).toBeTruthy();
  });

  test('a collection holds whole products, sold out or not', async () => {
    await pick(
      'SELECT_ITEM',
      { callerRoute: 'COLLECTION_DETAILS', items: { 12: soap }, navigationReturnAction: NAVIGATION_RETURN_ACTION_SELECT_PRODUCT },
      'COLLECTION_DETAILS',
    );
    await press(/Oil/);
    await press(/Gown/);
    await press('Done');
    const { type: action, data } = where()[1] as { type: string; data: object };
    expect([action, Object.keys(data), Object.values(data)[0]]).toEqual(['products/NAVIGATION_RETURN_ACTION_SELECT_PRODUCT', ['12', '13', '30'], soap]);
  });

  test('one that is made on the spot is ticked at once', async () => {
    backEnd({ 'POST products': { product: { id: 99, title: 'Comb', price: '300' } }, 'GET v2/tags': { tags: [] } });
    await pick('SELECT_ITEM', { callerRoute: 'MESSAGE_CHAT' }, 'MESSAGE_CHAT');
    await press('Add Product');
    // Its code loads first.
    await wait(500);
    await type('Enter product name', 'Comb');
    await type('Enter price', '300');
    await press('Add product');
    await press('Done');
    expect(where()[1]).toMatchObject({ action: { type: 'messaging/NAVIGATION_RETURN_ACTION_SELECT_PRODUCT', data: { 99: { name: 'Comb' } } } });
  });

  test.each<[string, unknown, string]>([
    ['', page('products', []), 'You have no products yet'],
    ['Lace', page('products', []), 'No products matching your search terms'],
    ['', noConnection, 'Your products could not be loaded'],
  ])('a search for "%s" that finds nothing says why', async (search, answer, text) => {
    backEnd({ 'GET v2/products': answer });
    await pick('SELECT_ITEM');
    await type('Search', search);
    expect(screen.getByText(text)).toBeTruthy();
  });
});

test('a customer is picked by one press, and found by name alone', async () => {
  backEnd({
    'GET customers': page('customers', [
      { id: 9, name: null, first_name: 'Ada', last_name: 'Obi', phone: '0803' },
      { id: 10, name: 'Musa' },
    ]),
  });
  await pick('SELECT_CUSTOMER');
  await type('Search', '0803');
  expect(screen.getByText('You have no customers yet')).toBeTruthy();
  await type('Search', 'ada');
  expect(screen.queryByText('Musa')).toBeNull();
  await press('Ada Obi');
  expect(where()).toEqual(['ORDER', { id: 3, orderAction: { type: 'set_customer', data: { id: 9, name: 'Ada Obi' } } }]);
});

test('for a conversation the customer returns there, and none is added', async () => {
  backEnd({ 'GET customers': page('customers', [{ id: 10, name: 'Musa' }]) });
  await pick('SELECT_CUSTOMER', { callerRoute: 'MESSAGE_CHAT', isForCreateOrder: true }, 'MESSAGE_CHAT');
  expect(screen.queryByRole('button', { name: 'Add Customer' })).toBeNull();
  await press('Musa');
  const action = { type: 'messaging/NAVIGATION_RETURN_ACTION_SELECT_CUSTOMER', isForCreateOrder: true, data: { customer_id: 10, customer_name: 'Musa' } };
  expect(where()).toEqual(['MESSAGE_CHAT', { id: 3, action }]);
});

test('a shop without shipping types sees samples, which lead to the form', async () => {
  dispatch(setShippingTypes({}));
  await pick('SELECT_SHIPPING_FEE');
  await type('Search', 'nothing like it');
  expect(screen.getAllByText('FREE')).toHaveLength(2);
  await press(/FLAT RATE/);
  expect(where()).toEqual(['SHIPPING_TYPE', { action: 'shipping/SCREEN_EDIT_SAMPLE_SHIPPING_TYPE', id: 2 }]);
});

test('a shipping type goes back whole, a free one too', async () => {
  const pickUp = { id: 4, name: 'Pick up', price: '0.00', visible: 1, created_at: 'x' };
  dispatch(setShippingTypes({ 4: pickUp }));
  await pick('SELECT_SHIPPING_FEE');
  await type('Search', 'lagos');
  expect(screen.getByText('You have no shipping options yet')).toBeTruthy();
  await type('Search', '');
  await press(/Pick up/);
  expect(where()).toEqual(['ORDER', { id: 3, orderAction: { type: 'set_shipping_option', data: pickUp } }]);
});

test('taxes are ticked and unticked; one that was deleted stays in its order', async () => {
  const [vat, levy, old] = [
    { id: 1, name: 'VAT', percent: 7.5 },
    { id: 2, name: 'Levy' },
    { id: 3, name: 'Old' },
  ];
  dispatch(setTaxTypes({ 1: vat, 2: levy }));
  await pick('SELECT_TAXES', { taxes: { 1: vat, 3: old } });
  await press(/VAT/);
  await press(/Levy/);
  await press('Save');
  expect(where()).toEqual(['ORDER', { id: 3, orderAction: { type: 'set_taxes', data: { 2: levy, 3: old } } }]);
});

test('a pull-down that fails leaves the list as it is', async () => {
  dispatch(setTaxTypes({ 1: { id: 1, name: 'VAT' } }));
  backEnd({ 'GET taxes': status(422) });
  await pick('SELECT_TAXES');
  await wait();
  expect(screen.getByText('VAT')).toBeTruthy();
});
