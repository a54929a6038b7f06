import type { ProductDraft, VariationDraft } from '../types';
import { priceRangeText, withTyped, withTypedPrices } from './variationPrices';
import {
  buildTable,
  flowOf,
  newVariationSchema,
  quantityOf,
  savedNames,
  savedVariationSchema,
  tableProblem,
  variationValues,
  withEdited,
  withPricesOf,
  type EditedProduct,
  type VariationValues,
} from './variationTable';

const size = (...values: string[]) => [{ name: 'Size', values }];
const small: VariationDraft = { id: 71, variant: 'small', price: '2500.00', sales: '0.00', cost: '900', quantity: 5, image: 'a.jpg' };
const medium: VariationDraft = { id: 72, variant: 'M', price: 0, sales: '800', quantity: '0', has_discount: true };
const product: ProductDraft = { id: 7, title: 'Tee', price: '500', options: size('Small', 'M'), variations: [small, medium] };

describe('the table of variations', () => {
  test('holds the records as they came while the options are the same', () => {
    expect(buildTable({ product, previousProductOptions: size('Small', 'M') })).toEqual([small, medium]);
    expect(buildTable({ product: { ...product, options: undefined } })).toEqual([small, medium]);
    expect(buildTable({ product: { ...product, variations: [] }, previousProductOptions: size('Small', 'M') })).toHaveLength(2);
  });

  test.each<[string, EditedProduct['previousProductOptions']]>([
    ['changed', size('Small')],
    ['unknown', undefined],
  ])('is made afresh for %s options: what is known stays, under its own name', (_, previousProductOptions) => {
    expect(buildTable({ product: { ...product, options: size('Small', 'L') }, previousProductOptions })).toEqual([
      { ...small, stock: 5, sales: '' },
      { variant: 'L', price: '500', stock: '', quantity: '', sales: '' },
    ]);
    expect(buildTable({ product, previousProductOptions: size() })[1]).toEqual({ ...medium, price: '500', stock: '', quantity: '' });
  });

  test('has a row for each combination, the first option outermost', () => {
    const options = [{ name: 'Colour', values: ['Red ', 'Blue'] }, ...size('S', 'M')];
    expect(buildTable({ product: { options, price: 1 } }).map(({ variant }) => variant)).toEqual(['Red-S', 'Red-M', 'Blue-S', 'Blue-M']);
    const many = Array.from({ length: 20 }, (_, place) => `v${place}`);
    expect(
      buildTable({
        product: {
          options: [
            { name: 'A', values: many },
            { name: 'B', values: many },
          ],
        },
      }),
    ).toHaveLength(400);
  });

  test.each<[EditedProduct, string, (string | undefined)[]]>([
    [{ product, unedited_product: { variations: [] } }, 'add', []],
    [{ product, isEditScreen: true, unedited_product: { variations: [small] } }, 'formEdit', ['small']],
    [{ product, isEditScreen: true, fromViewProductVariations: true }, 'listEdit', ['small', 'M']],
  ])('%#: what is saved depends on where it was opened', (edited, flow, saved) => {
    expect([flowOf(edited), [...savedNames(edited)]]).toEqual([flow, saved]);
  });

  const needed = 'Kindly add quantity to atleast one variation.';
  test.each<[string, VariationDraft[], boolean, string | undefined]>([
    ['no price', [{ price: 0, stock: 4 }, { price: '' }], false, 'Kindly add price to atleast one variation.'],
    ['no quantity', [{ price: 5, stock: '' }], true, needed],
    ['no quantity where none is asked for', [{ price: 5, quantity: 4 }], false, undefined],
    [
      'a quantity without a price',
      [
        { price: 5, stock: 1 },
        { stock: '3', price: '' },
      ],
      true,
      'A variation has quantity but no price. Kindly add price to the variation',
    ],
    [
      'one complete variation',
      [
        { price: 5, stock: 1 },
        { price: '', stock: '' },
      ],
      true,
      undefined,
    ],
  ])('%s', (_, table, needsQuantity, desc) => {
    expect(tableProblem(table, needsQuantity)?.desc).toBe(desc);
  });
});

describe('one variation', () => {
  test('starts with nothing where there is nothing, and shows the quantity of a record that has no other field for it', () => {
    expect(variationValues({ price: '0.00', cost: 0, sales: 'x', quantity: 5 })).toEqual({ price: '', cost: '', sales: '', stock: 5 });
    expect([quantityOf({ stock: 4, quantity: 5 }), quantityOf({ stock: '', quantity: 5 }), quantityOf({})]).toEqual([4, 5, undefined]);
  });

  test.each<[Partial<VariationValues>, string | undefined]>([
    [{}, undefined],
    [{ price: '' }, 'Please enter a price'],
    [{ price: '0' }, 'Please enter a price greater than 0'],
    [{ cost: '0' }, 'Please enter a cost price greater than 0'],
    [{ cost: '2000', sales: '1000' }, undefined],
    [{ sales: '-1' }, 'Please enter a discount price greater than 0'],
    [{ sales: '900' }, undefined],
    [{ sales: '1001' }, 'Sales price cannot be greater than the actual price.'],
    [{ stock: '0' }, 'Please enter a stock greater than 0'],
  ])('%j: %s', async (typed, message) => {
    const checked = newVariationSchema.validate({ price: '1000', cost: '', sales: '', stock: '', ...typed });
    await (message ? expect(checked).rejects.toThrow(message) : expect(checked).resolves.toBeTruthy());
  });
  test('one that is saved has no quantity to check', () => {
    expect(savedVariationSchema.isValidSync({ price: 1, stock: '0' })).toBe(true);
  });

  const typed: VariationValues = { price: '100', cost: '', sales: '90', stock: '4' };
  const prices = { price: '100', cost: '', sales: '90' };
  const table = [small, { variant: 'L', stock: '7', quantity: '7' }, { variant: 'XL' }];
  const saved = new Set(['small']);

  test('takes what was typed; the stock of a saved one stays', () => {
    expect(withEdited(table, 'XL', typed, saved)).toEqual([small, table[1], { variant: 'XL', ...prices, stock: '4', quantity: '4' }]);
    expect(withEdited(table, 'small', typed, saved)[0]).toEqual({ ...small, ...prices });
  });

  test.each<[string, string, VariationValues, string | undefined, string | undefined]>([
    ['typed', 'XL', typed, '4', '4'],
    ['left empty', 'XL', { ...typed, stock: '' }, '7', undefined],
    ['that is on the shelf', 'small', { ...typed, stock: 5 }, '7', undefined],
  ])('its prices go to all others, with a quantity %s', (_, variant, values, first, second) => {
    expect(withPricesOf(table, variant, values, saved)).toEqual([
      { ...small, ...prices },
      { variant: 'L', ...prices, stock: first, quantity: first },
      { variant: 'XL', ...prices, ...(second && { stock: second, quantity: second }) },
    ]);
  });
});

test.each<[VariationDraft['price'][], string]>([
  [[1500, '12000', 3000], '1,500.00 - 12,000.00'],
  [[2500, 2500], '2500'],
  [['2500.00', '2500.00'], '2500.00'],
  [[null], '0'],
  [[2500, '2500'], '2,500.00 - 2,500.00'],
  [[], '0'],
])('the price range of %j is %s', (prices, text) => {
  expect(priceRangeText(prices.map((price) => ({ price })))).toBe(text);
});

test('typed prices lie over the newest variations, until a price has changed elsewhere', () => {
  const [small, medium] = [
    { variant: 'S', price: 5, cost: null },
    { variant: 'M', price: 6 },
  ];
  const typed = withTyped(withTyped(withTyped({}, small, 'price', '7'), medium, 'price', '8'), { variant: 'Gone' }, 'price', '1');
  expect(
    withTypedPrices(
      [
        { ...small, quantity: 3 },
        { ...medium, price: 9 },
      ],
      typed,
    ),
  ).toEqual([
    { variant: 'S', price: '7', cost: '', sales: '', quantity: 3 },
    { variant: 'M', price: 9, cost: '', sales: '' },
  ]);
});
