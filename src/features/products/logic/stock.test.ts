import type { ProductVariationRecord, StockChangeRequest } from '../types';
import { processVariations, isStockReserved, resultOf, singleChanges, sumOfStock, type StockAction } from './stock';
import { firstWrongRow, quantityRule, variationsRule } from './stockRules';

const errorOf = (rule: ReturnType<typeof quantityRule>, values: object) =>
  rule.validate(values).then(
    () => undefined,
    (error: Error) => error.message,
  );

test.each<[StockAction, number, string | undefined, string | undefined]>([
  ['add', 0, undefined, 'Quantity is required'],
  ['add', 0, '0', 'Quantity must be at least 1'],
  ['add', 0, 'ten', 'Quantity must be a number'],
  ['add', 0, '2.5', undefined],
  ['remove', 10, '10', undefined],
  ['remove', 10, '11', 'Quantity must be less than current stock quantity'],
  ['remove', 0, '1', undefined],
  ['remove', 0, '2', 'Quantity must be less than current stock quantity'],
  ['remove', 10, '-5', undefined],
])('to %s, with %d in stock, %s is refused with: %s', async (action, stock, quantity, message) => {
  expect(await errorOf(quantityRule(action, stock, 'current'), { quantity })).toBe(message);
});

test.each([
  [{ 71: undefined, 72: '99' }, undefined],
  [{ 71: '0' }, 'quantity required'],
  [{ 71: 'x' }, 'Quantity must be a number'],
])('amounts at variations: %j', async (variations, message) => {
  expect(await errorOf(variationsRule, { variations })).toBe(message);
});

const variations: ProductVariationRecord[] = [
  { id: 71, variant: 'S', quantity: '5' },
  { id: 72, variant: 'M' },
  { id: 73, variant: 'L', quantity: -2 },
];

test('goods counted in parts make a round sum', () => {
  expect(sumOfStock([{ quantity: 0.1 }, { quantity: 0.2 }])).toBe(0.3);
});

test('the first wrong amount is found', () => {
  expect([firstWrongRow(variations, { 71: '', 72: '5' }), firstWrongRow(variations, { 71: '3', 73: '0' })]).toEqual([-1, 2]);
});

test('only variations with an amount change, each by its own', () => {
  expect(singleChanges(variations, { 71: '3', 72: '', 73: '2.5' })).toEqual([
    { product_variation_id: 71, quantity: 3, stock: 5, variant: 'S' },
    { product_variation_id: 73, quantity: 2.5, stock: -2, variant: 'L' },
  ]);
});

test.each<[StockAction, number, number[]]>([
  ['add', 8, [8, 8, 8]],
  ['remove', 8, [5, 0, 0]],
  ['remove', 3, [3, 0, 0]],
])('to %s %d at all variations gives %j', (action, quantity, expected) => {
  expect(processVariations(action, quantity, variations).map((change) => change.quantity)).toEqual(expected);
});

test.each<[StockChangeRequest, object]>([
  [
    { action: 'add', id: 12, location_id: 7, quantity: '5' },
    { new_quantity: '5', variations: undefined },
  ],
  [
    { action: 'remove', id: 12, location_id: 7, variations: [{ product_variation_id: 72, quantity: 2 }] },
    { variations: [{ product_variation_id: 72, variant: 'M', new_quantity: 2 }] },
  ],
])('the change %j is confirmed', (change, result) => {
  expect(resultOf(change, variations)).toMatchObject({ action: change.action, id: 12, location_id: 7, isEditingProduct: false, ...result });
});

test.each([
  [{ inventory_settings: { 'Stock Reduction Settings': [{ value: true }] } }, true],
  [{ inventory_settings: { 'Stock Reduction Settings': [{ value: 0 }, { value: true }] } }, false],
  [{ inventory_settings: { 'Stock Reduction Settings': [] } }, false],
  [{}, false],
  [undefined, false],
])('with the settings %j stock is held for unpaid orders: %s', (settings, isReserved) => {
  expect(isStockReserved(settings)).toBe(isReserved);
});
