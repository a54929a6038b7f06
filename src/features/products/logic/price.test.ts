/*
 * Checks the price texts for three places: the buyers' text, a row of a list, and a product's own
 * page, along with the label of a discount. Buyers' texts and rows are made from raw records,
 * while the page's functions get a product that readProduct has already turned into numbers.
 */
import type { ProductRecord } from '../types';
import { discountedPrice, discountLabel, fullPrice, getItemPrice, rowPrice } from './price';
import { readProduct } from './readProduct';

const plain = { price: 5000, price_formatted: '₦5,000.00', sales_formatted: '₦4,000.00' };
test.each([
  ['no sale', { ...plain, sales: '0.00' }, undefined, '₦5,000.00'],
  ['a sale', { ...plain, sales: '4000' }, undefined, '₦4,000.00'],
  ['one variation', { ...plain, variations: [{ price: 150_000 }] }, undefined, '₦150,000.00'],
  ['variations of one price', { ...plain, variations: [{ price: 2500 }, { price: 2500 }] }, undefined, '₦2,500.00'],
  ['a range', { ...plain, variations: [{ price: '2500' }, { price: 900 }, { price: '150000' }] }, undefined, '₦900.00 - ₦150k'],
  ['another currency', { ...plain, variations: [{ price: 25 }, { price: 40 }] }, 'USD', '$25.00 - $40.00'],
])('for its buyers, with %s', (_, product, currency, text) => {
  expect(getItemPrice(product, currency)).toBe(text);
});

// A row relies on variationCount and the two selling prices, since lists carry no variations.
// '2500.00' and 2500 make one amount, not a range, because both are read as numbers first.
test.each<[string, Partial<ProductRecord>, string]>([
  ['a sale', { price: '5000.00', sales: '4500.00' }, '₦4,500.00'],
  ['no sale, though a price of 0 for it', { price: '150000', sales: '0.00', variationCount: 0 }, '₦150,000.00'],
  ['variations', { variationCount: 2, min_selling_price: '2500', max_selling_price: 150_000 }, '₦2,500.00 - ₦150k'],
  ['variations of one price', { variationCount: 2, min_selling_price: '2500.00', max_selling_price: 2500 }, '₦2,500.00'],
])('in a row, with %s', (_, product, text) => {
  expect(rowPrice({ id: 1, title: 'Tee', ...product }, 'NGN')).toBe(text);
});

// A currency without a known symbol leaves the bare number, as does a type that is neither
// percentage nor fixed.
test.each([
  ['percentage', 12.5, 'NGN', '12.5% off'],
  ['fixed', 500, '', '₦500'],
  ['fixed', 500, 'XXX', '500'],
  ['other', 3, '', '3'],
])('a discount that is %s of %d in the currency %j', (type, value, currency, label) => {
  expect(discountLabel({ id: 1, type, value }, currency)).toBe(label);
});

const discounts = [{ id: 2, type: 'percentage', value: '10.00' }];
// With variations the product's own price of 1 plays no part, and the sale text covers only those
// on sale, here 2000. A single discounted variation empties that text for the whole product, even
// though the other one is on sale for 900.
test.each<[string, Partial<ProductRecord>, string, string]>([
  ['no sale', { price: 5000, sales: '0.00' }, '₦5,000.00', ''],
  ['a sale', { price: 5000, sales: 4000, sales_formatted: '₦4,000.00' }, '₦5,000.00', '₦4,000.00'],
  ['a discount', { price: 5000, sales: 4000, sales_formatted: '₦4,000.00', has_discount: true, discounts }, '₦5,000.00', ''],
  [
    'variations',
    {
      price: 1,
      variations: [
        { id: 1, variant: 'S', price: '1000' },
        { id: 2, variant: 'M', price: 2500, sales: '2000' },
      ],
    },
    '₦1,000.00 - ₦2,500.00',
    '₦2,000.00',
  ],
  [
    'a discounted variation',
    {
      variations: [
        { id: 1, variant: 'S', price: 1000, sales: 900 },
        { id: 2, variant: 'M', price: 1000, has_discount: 1, discounts },
      ],
    },
    '₦1,000.00',
    '',
  ],
])('on its own page, with %s', (_, product, price, discounted) => {
  const read = readProduct(product);
  expect([fullPrice('price', read, 'NGN'), discountedPrice(read, 'NGN')]).toEqual([price, discounted]);
});
