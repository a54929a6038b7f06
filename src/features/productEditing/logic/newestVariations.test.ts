/*
 * These cases pin down a three-way merge: the edited list, the list from before the edit, and the
 * list that the product has now go into `onNewest`, and the result is what gets saved. Each row
 * supplies the first and the last of these, while the middle one is fixed as `small` and `medium`.
 */
import type { ProductRecord, ProductVariationRecord } from '@/features/products/types';
import type { VariationDraft } from '../types';
import { onNewest } from './newestVariations';

const small: ProductVariationRecord = { id: 71, variant: 'S', price: '2500.00', quantity: 5 };
const medium: ProductVariationRecord = { id: 72, variant: 'M', price: '2700.00', quantity: 0 };
/**
 * Its id is not in the list from before the edit, so in a newest list it counts as added by
 * somebody else.
 */
const green: ProductVariationRecord = { id: 80, variant: 'Green', price: '900.00', quantity: 6 };
const product = (...variations: ProductVariationRecord[]): ProductRecord => ({ id: 12, title: 'Tee', variations });

// In the last row 'green' has no id but matches 'Green' by name, so it takes over id 80. Its price
// of 0 is dropped, its cost of 400 is kept, and its quantity of 9 gives way to the stored 6.
test.each<[string, changed: VariationDraft[], newest: ProductVariationRecord[], saved: VariationDraft[]]>([
  [
    'one that somebody else has added stays, with its stock',
    [{ ...small, price: '3000' }, medium],
    [small, medium, green],
    [{ ...small, price: '3000' }, medium, green],
  ],
  ['one that they have deleted stays away, also when it was changed here', [{ ...small, price: '3000' }, medium], [medium], [medium]],
  ['one that is deleted here goes', [small], [small, medium], [small]],
  [
    'a price that was not touched is theirs',
    [{ ...small, cost: 800 }, medium],
    [{ ...small, price: '2900.00' }, medium],
    [{ ...small, price: '2900.00', cost: 800 }, medium],
  ],
  [
    'what was sold meanwhile is not given back',
    [{ ...small, stock: 5 }, medium],
    [{ ...small, quantity: 2 }, medium],
    [{ ...small, quantity: 2, stock: 2 }, medium],
  ],
  ['a new one is new', [small, medium, { variant: 'L', price: 5, stock: 4 }], [small, medium], [small, medium, { variant: 'L', price: 5, stock: 4 }]],
  [
    'unless it is there already',
    [small, medium, { variant: 'green', price: 0, cost: 400, quantity: 9 }],
    [small, medium, green],
    [small, medium, { ...green, cost: 400 }],
  ],
])('%s', (_, changed, newest, saved) => {
  expect(onNewest(changed, [small, medium], product(...newest))).toEqual(saved);
});

// An empty list would pass as a product whose variations are all gone; only a missing one throws.
test('a product that has come without its variations is not saved: all would be deleted', () => {
  expect(() => onNewest([small], [small], { id: 12, title: 'Tee' })).toThrow();
});
