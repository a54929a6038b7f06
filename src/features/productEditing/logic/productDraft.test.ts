/*
 * The tests follow a product through its form: a stored record or the defaults become form values,
 * results of other screens and the discount switch change them, and a request is built from them.
 * What is left out of a request matters as much as what is in it, so several tests check that a
 * field is absent. The price rule is tested both by itself and through the schema. The remaining
 * tests cover the stock total and the profit text.
 */
import type { ProductRecord } from '@/features/products/types';
import type { ProductValues } from '../types';
import {
  flipVariationDiscount,
  hasUnsavedChanges,
  priceProblem,
  productRequest,
  productSchema,
  productValues,
  profitText,
  valuesFrom,
  variationStock,
} from './productDraft';

const lekki = { id: 1, name: 'Lekki' };
const ikeja = { id: 4, name: 'Ikeja' };
const here = { location: lekki, locations: [lekki] };
/**
 * It has a `quantity` but no `stock`, and its `image` repeats the first of `images`; the tests
 * below rely on both.
 */
const stored: ProductRecord = {
  id: 7,
  title: 'Tee',
  status: 1,
  price: '2500.00',
  sales: null,
  quantity: 9,
  unit: 'pc',
  description: null,
  details: '<p>Soft</p>',
  image: 'a.jpg',
  images: [{ name: 'a.jpg', path: '/a.jpg' }],
  tags: [{ id: 3, tag: 'Shirts' }],
  options: [],
  variations: [],
  reserved_orders: [],
};

describe('what is sent', () => {
  test('of a new product with a name and a price', () => {
    // The stock of 10 comes from the defaults, and `image` is null because the list of pictures is
    // there but empty.
    expect(productRequest({ ...productValues(), title: 'Tee', price: '500' }, here)).toEqual({
      title: 'Tee',
      description: '',
      details: '',
      images: [],
      options: [],
      variations: [],
      price: '500',
      sales: null,
      cost: null,
      stock: 10,
      quantity: 10,
      unit: 'pc',
      tags: [],
      image: null,
      location_id: 1,
      location_ids: [1],
    });
  });

  test('of a stored one is all of it, its stock left alone', () => {
    // No `stock` is sent, as the record has none, while the quantity of 9 passes through. The null
    // description becomes an empty text and the tags shrink to their names.
    expect(productRequest(productValues(stored), here)).toEqual({
      ...stored,
      description: '',
      tags: ['Shirts'],
      add_more_details: true,
      has_variation: false,
      location_id: 1,
      location_ids: [1],
    });
  });

  test('leaves out the lists that never came', () => {
    const { images: _i, tags: _t, options: _o, ...without } = stored;
    const request = productRequest(productValues({ ...without, variations: null }), here);
    // `image` is still set in the values used here, yet it must not be sent: it is rebuilt from
    // `images` and goes missing along with them.
    for (const field of ['images', 'image', 'tags', 'options', 'variations']) expect(request).not.toHaveProperty(field);
  });

  // The number 0 is left out, but the text '0' is sent as 0.
  test.each<[ProductValues['stock'], number | undefined]>([
    ['', undefined],
    [undefined, undefined],
    [0, undefined],
    ['0', 0],
    ['25', 25],
    [10, 10],
    ['many', 0],
  ])('of the stock %p is %p', (stock, sent) => {
    expect(productRequest({ stock }, here).stock).toBe(sent);
  });

  test('holds the pictures without their place on the phone, and the places in the order of their choice', () => {
    const images = [{ name: 'b.jpg', local: 'file:///b.jpg' }, { name: 'a.jpg' }];
    // The first picture becomes the main one, and the ids 4 and 1 keep the order of choice instead
    // of being sorted.
    expect(productRequest({ images }, { location: lekki, locations: [ikeja, lekki] })).toMatchObject({
      image: 'b.jpg',
      images: [{ name: 'b.jpg' }, { name: 'a.jpg' }],
      location_ids: [4, 1],
    });
    // `toMatchObject` tolerates extra fields, so the absence of `local` needs a check of its own.
    expect(productRequest({ images }, here).images![0]).not.toHaveProperty('local');
    expect(productRequest({}, { location: lekki, locations: [] })).not.toHaveProperty('location_ids');
  });

  test('counts as unchanged only when the record already says all of it', () => {
    const request = productRequest(productValues(stored), here);
    // The untouched record still counts as changed, because the request says some things
    // differently, such as tag names in place of tag records. A copy of the request doesn't, as
    // contents are compared and not identity.
    expect([hasUnsavedChanges(request, stored), hasUnsavedChanges(request, { ...request } as never)]).toEqual([true, false]);
  });
});

// A price that is no number is refused even beside variations, because that check comes before the
// one that lets variations stand in for a price.
test.each<[string, ProductValues, string | undefined]>([
  ['none', { price: null }, 'Please enter a price for the product'],
  ['emptied', { price: '', variations: [] }, 'Please enter a price for the product'],
  ['0', { price: '0' }, 'Please enter a price greater than 0'],
  ['no number', { price: '1.2.3' }, 'Please enter a valid price'],
  ['1', { price: '1' }, undefined],
  ['none beside variations', { price: null, variations: [{ variant: 'S' }] }, undefined],
  ['no number beside variations', { price: 'x', variations: [{ variant: 'S' }] }, 'Please enter a valid price'],
])('a price that is %s', async (_, values, message) => {
  expect(priceProblem(values)).toBe(message);
  // The schema reads `variations` from the object around the price, so both have to be validated
  // together.
  const checked = productSchema.validate({ title: 'Tee', ...values });
  await (message ? expect(checked).rejects.toThrow(message) : expect(checked).resolves.toBeTruthy());
});

test('a name of spaces counts as missing', async () => {
  // The title is trimmed before it is required. The valid price leaves the title as the only thing
  // to fail.
  await expect(productSchema.validate({ title: '  ', price: 1 })).rejects.toThrow('Please enter a title for the product');
});

test('results of other screens: collections by their ids, variations with their options, nothing for what did not come back', () => {
  const tag = (id: number) => ({ id, tag: `Collection ${id}` });
  expect(valuesFrom({ type: 'set_product_tags', data: { 12: tag(12), 3: tag(3) } })).toEqual({ tags: [tag(3), tag(12)] });
  const product = { title: 'Not taken', options: [{ name: 'Size', values: ['S'] }], variations: [{ variant: 'S' }] };
  // Only the two lists are taken over; the title of the returned product is ignored.
  expect(valuesFrom({ type: 'set_product_variations', data: { productWithVariations: product } })).toEqual({
    options: product.options,
    variations: product.variations,
  });
  // An empty result leaves the form's own lists in place when it is merged in.
  expect(valuesFrom({ type: 'set_product_variations', data: { productWithVariations: { id: 7 } } })).toEqual({});
  expect(valuesFrom({ type: 'something else', data: {} } as never)).toEqual({});
});

test('the discount price reaches the variations when it is switched on, and stays when it is switched off', () => {
  // The text '750' reaches the variations as a number and replaces the empty price of 'S'.
  const on = flipVariationDiscount({ sales: '750', variations: [{ variant: 'S', sales: '' }, { variant: 'M' }] });
  expect(on).toEqual({
    apply_discount_to_variations: true,
    variations: [
      { variant: 'S', sales: 750, has_discount: true },
      { variant: 'M', sales: 750, has_discount: true },
    ],
  });
  // The price is now 900, but switching off only clears the mark, so each variation keeps its 750.
  expect(flipVariationDiscount({ ...on, sales: '900' })).toEqual({
    apply_discount_to_variations: false,
    variations: [
      { variant: 'S', sales: 750, has_discount: false },
      { variant: 'M', sales: 750, has_discount: false },
    ],
  });
  expect(flipVariationDiscount({ sales: '' })).toEqual({ apply_discount_to_variations: true });
});

test('the stock of all variations, whichever field holds it', () => {
  // The sum is 5 + 4 + 3 + 0 + 0. An empty quantity falls back to `stock`, but a quantity of 0
  // counts as given, so the 9 beside it is ignored; 'x' adds nothing.
  expect(variationStock([{ quantity: '5' }, { quantity: '', stock: '4' }, { stock: 3 }, { quantity: 0, stock: 9 }, { quantity: 'x' }])).toBe(12);
});

// In the first row 800 - 600 leaves 200, and 200 / 600 is 33.33% of the cost. A discount price of
// '0.00' counts as none, so the second row starts from 1000. A cost of 0 gives a profit without a
// share, which would need a division by zero, while an empty cost gives no text at all.
test.each([
  [{ price: 1000, sales: '800', cost: '600' }, '₦200.00 (33.33%)'],
  [{ price: '1000', sales: '0.00', cost: 600 }, '₦400.00 (66.67%)'],
  [{ price: 500, cost: 600 }, '₦-100.00 (-16.67%)'],
  [{ price: 500, cost: '0' }, '₦500.00'],
  [{ price: 500, cost: '' }, undefined],
  [{ price: null, cost: 5 }, undefined],
])('the profit of %j is %s', (prices, text) => {
  expect(profitText(prices)).toBe(text);
});
