/*
 * Pins the text that buyers see as a product's price: one of its two ready-made texts, a single
 * formatted amount, or a range.
 */
import { getItemPrice } from './itemPrice';

const plain = { price: 5000, price_formatted: '₦5,000.00', sales_formatted: '₦4,000.00' };
// The range mixes strings and numbers: compared as text, '150000' would come before '2500'.
test.each([
  ['no sale', { ...plain, sales: '0.00' }, undefined, '₦5,000.00'],
  ['a sale', { ...plain, sales: '4000' }, undefined, '₦4,000.00'],
  ['one variation', { ...plain, variations: [{ price: 150_000 }] }, undefined, '₦150,000.00'],
  ['variations of one price', { ...plain, variations: [{ price: 2500 }, { price: 2500 }] }, undefined, '₦2,500.00'],
  ['a range', { ...plain, variations: [{ price: '2500' }, { price: 900 }, { price: '150000' }] }, undefined, '₦900.00 - ₦150k'],
  ['another currency', { ...plain, variations: [{ price: 25 }, { price: 40 }] }, 'USD', '$25.00 - $40.00'],
])('with %s', (_, product, currency, text) => { expect(getItemPrice(product, currency)).toBe(text); });
