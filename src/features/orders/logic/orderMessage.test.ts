import type { OrderRecord } from '../types';
import { getOrderMessage } from './orderMessage';

const order: OrderRecord = {
  id: 7,
  customer: { id: 2, first_name: 'Ada' },
  total: 9500,
  order_page: 'https://shop.example/o/7',
  items: [{ id: 1, name: 'Bag', quantity: 1, price: '10000' }],
};

test('a bill paid in part names everything that changes the price, and what is left', () => {
  const bill = getOrderMessage({
    ...order,
    customer_details: { first_name: 'Bisi' },
    discount: 10,
    discount_val: '1000.00',
    discount_type: 'percentage',
    has_tax: 1,
    tax: 500,
    shipping_option: { name: 'Bike', description: 'Lagos only', price_formatted: '₦0.00', visible: 1 },
    payment_status: 'PARTIALLY_PAID',
    amount_paid: 4000,
    amount_due: '5500',
  });
  expect(bill.split('\n')).toEqual([
    'Hi Bisi,',
    '',
    'View your order details below',
    '',
    'Bag x 1: ₦10,000.00',
    'Discount: –₦1,000.00 (10%)',
    'Shipping Fee: ₦0.00 (Bike - Lagos only)',
    'Tax: ₦500.00',
    '',
    'Total Price: ₦9,500.00',
    '',
    "You've paid: ₦4,000.00",
    'Balance to be paid: ₦5,500.00',
    '',
    'Kindly complete the payment here;',
    'https://shop.example/o/7',
  ]);
});

test.each([
  ['PAID', 'Total Price: ₦9,500.00 (PAID)', 'You can view the order here;'],
  ['PENDING', 'Total Price: ₦9,500.00', 'Kindly update your shipping details and make payment here;'],
])('a bill that is %s ends with what to do', (payment_status, total, request) => {
  const lines = getOrderMessage({ ...order, payment_status, discount_val: '' }).split('\n');
  expect(lines.slice(-4)).toEqual([total, '', request, 'https://shop.example/o/7']);
});
