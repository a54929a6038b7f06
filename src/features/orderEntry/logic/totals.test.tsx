import type { TaxType } from '@/features/taxes/types';
import { checkDiscount, storedDiscount } from './discount';
import { totalsOf } from './totals';

const lines = { 1: { id: 1, quantity: 2, price: '1000.00', total: 2000 }, 2: { id: 2, quantity: 1, price: '500.00', total: '500.00' } };
const vat: TaxType = { id: 1, name: 'VAT', percent: 7.5, compound_tax: 0 };
const levy: TaxType = { id: 2, name: 'Levy', percent: '5', compound_tax: 1 };
const sale = { lines, discount: '', discount_type: 'fixed', shipping_option: null, taxes: {} };

test('simple taxes count after the discount, compound ones before it; nothing is rounded', () => {
  expect(totalsOf({ ...sale, discount: '10', discount_type: 'percentage', shipping_option: { price: '1500.00' }, taxes: { 2: levy, 1: vat } })).toEqual({
    subTotal: 2500,
    totalDiscount: 250,
    shippingFee: 1500,
    tax: 302.1875,
    finalAmount: 4052.1875,
    taxes: [
      { id: 1, name: 'VAT', percent: 7.5, amount: 168.75 },
      { id: 2, name: 'Levy', percent: 5, amount: 133.4375 },
    ],
  });
});

test.each<[string, Partial<Parameters<typeof totalsOf>[0]>, number, number]>([
  ['no delivery', {}, 2500, 0],
  ['a discount without a type', { discount: '300', discount_type: '' }, 2200, 0],
  ["a discount that can't be read", { discount: '1.2.3' }, 2500, 0],
  ['a line without a total', { lines: { ...lines, 3: { id: 3, quantity: 1, price: 5 } } }, 2500, 0],
  ['a discount that uses up the delivery too', { discount: '3200', shipping_option: { price: 700 }, taxes: { 1: vat } }, 0, 0],
  ['a discount that outlived its lines', { discount: '500', lines: {} }, -500, 0],
  ['a tax that is marked by the text "0"', { taxes: { 2: { ...levy, compound_tax: '0' as never } } }, 2625, 125],
])('%s', (_, changes, finalAmount, tax) => {
  expect(totalsOf({ ...sale, ...changes })).toMatchObject({ finalAmount, tax });
});

test.each([
  ['percentage', '150', '100', 'Percent must be less than or equal to 100'],
  ['percentage', '100', '100', undefined],
  ['fixed', '3000', '3000', undefined],
  ['fixed', '4000', '3500', 'Discount value cannot be more than total order amount'],
  ['fixed', '', '', undefined],
])('a %s discount of "%s" becomes "%s"', (discount_type, typed, discount, refusal) => {
  expect(checkDiscount(typed, { ...sale, discount_type, shipping_option: { price: '1000' } })).toEqual({ discount, refusal });
});

test.each([
  ['percentage', 10, '5.00', 10],
  ['fixed', '500', '450.00', 450],
  ['fixed', 0, '450.00', 450],
  ['fixed', 500, '', 500],
  [null, null, null, 0],
])('a stored %s discount of %p, worth %p, is edited as %d', (discount_type, discount, discount_val, edited) => {
  expect(storedDiscount({ id: 1, discount_type, discount, discount_val })).toBe(edited);
});
