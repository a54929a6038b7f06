import type { ProductRecord } from '@/features/products/types';
import { addLine, editedLine, getProductStockForItem, getResolvedInitialOrderItems, itemsOf, newLine, toggleLine } from './lines';

const gown = { id: 30, variant: 301, name: 'Gown: Red-M', quantity: 3, price: '500.00', total: '1500.00', url: 'x' };
const bag = { id: 301, variant: null, name: 'Bag', quantity: 1, price: 900, total: 900 };

test('no line of a stored order is lost, whatever ids it shares, and all go back as they came', () => {
  const lines = getResolvedInitialOrderItems([gown, bag, gown]);
  expect(lines).toMatchObject({ 301: { id: 301, productId: 30 }, '301-2': { id: 301 }, '301-3': { productId: 30 } });
  expect(itemsOf(lines)).toEqual([gown, bag, gown]);
  expect(getResolvedInitialOrderItems(null)).toEqual({});
  expect(itemsOf(getResolvedInitialOrderItems([{ ...gown, id: '30', variant: '301' } as never]))).toEqual([gown]);
});

test('a tap in the picker takes a product out or puts it in, and never another one', () => {
  const lines = getResolvedInitialOrderItems([gown, bag]);
  const without = toggleLine(lines, newLine({ id: 301, title: 'Bag' }));
  expect(itemsOf(without)).toEqual([gown]);
  expect(itemsOf(toggleLine(without, { ...bag }))).toHaveLength(2);
});

const record: ProductRecord = {
  id: 30,
  title: 'Gown',
  name: 'Gown',
  price: '700.00',
  price_formatted: '₦700.00',
  sales: '0.00',
  url: 'x',
  quantity: 9,
  variations: [{ id: 301, variant: 'Red-M', price: '600.00', sales: '500.00', price_formatted: '₦600.00', sales_formatted: '₦500.00', quantity: 0 }],
};

test('a new line is one piece at the price that holds', () => {
  expect(newLine(record)).toMatchObject({ id: 30, name: 'Gown', quantity: 1, price: 700, total: 700, price_formatted: '₦700.00' });
  expect(newLine(record, 301)).toMatchObject({ id: 301, productId: 30, name: 'Gown: Red-M', price: 500, total: 500, price_formatted: '₦500.00', url: 'x' });
  expect(newLine({ id: 5, title: 'Just added', price: '20' })).toMatchObject({ name: 'Just added', price: 20 });
});

test.each([
  ['800', '2', 1600],
  ['', '2', 1000],
  ['about 5', '', 1500],
  ['0', '2', 0],
])('edited to a price of "%s" and a quantity of "%s" a line costs %d', (price, quantity, total) => {
  expect(editedLine(gown, { price, quantity, description: 'Long' })).toMatchObject({ total, description: 'Long' });
});

test('a line holds at most what is in stock, or what was sold with it before', () => {
  const [sold] = Object.values(getResolvedInitialOrderItems([gown]));
  const [other] = Object.values(addLine({}, bag));
  const whole = { id: 30, name: 'Gown', quantity: 6, price: 700 };
  expect(getProductStockForItem(sold!, [record])).toBe(1);
  expect(getProductStockForItem(sold!, [record], getResolvedInitialOrderItems([gown]))).toBe(3);
  expect([false, true].map((hasTaken) => getProductStockForItem(whole, [record], getResolvedInitialOrderItems([whole]), hasTaken))).toEqual([9, 15]);
  expect(getProductStockForItem({ ...bag, id: 30 }, [record])).toBe(9);
  expect(getProductStockForItem(other!, [record])).toBe(99_999_999);
  expect(getProductStockForItem(sold!, [{ id: 30, title: 'Gown' }])).toBe(99_999_999);
});
