import { GET_SETTLEMENT_DETAILS_URL, GET_TRANSACTIONS_URL } from '../constants';
import { readTransaction } from './readTransaction';
import { transactionDetails } from './transactionDetails';

test.each([
  [{}, 'transactions?orderBy=desc&orderByField=created_at'],
  [{ location_id: 7, limit: 10, orderBy: 'asc', page: undefined }, 'transactions?limit=10&location_id=7&orderBy=desc&orderByField=created_at'],
  [{ from_date: '15/01/2024', channel: null }, 'transactions?channel&from_date=15%2F01%2F2024&orderBy=desc&orderByField=created_at'],
])('%j is asked for at %s', (parameters, address) => {
  expect(GET_TRANSACTIONS_URL(parameters)).toBe(address);
});

test('the day of a settlement stands in its address as it is', () => {
  expect(GET_SETTLEMENT_DETAILS_URL('2024-03-04')).toBe('settlements/2024-03-04');
});

test.each<[object, string]>([
  [{ customer: { name: 'Ada' }, meta: { sender_name: 'BOLA ADE' } }, 'Ada'],
  [{ customer: { name: '' }, meta: { sender_name: 'BOLA ADE' } }, ''],
  [{ customer: { name: null }, meta: { sender_name: 'BOLA ADE' } }, 'BOLA ADE'],
  [{ customer: null, meta: null }, 'Customer'],
  [{ customer: [] }, 'Customer'],
])('%j was paid by "%s"', (payment, payer) => {
  expect(readTransaction(payment).payer).toBe(payer);
});

test.each<[object, string | undefined, string]>([
  [{ currency: 'USD', currency_code: 'EUR' }, 'GBP', '$5.00'],
  [{ currency: '', currency_code: 'EUR' }, 'GBP', '£5.00'],
  [{}, undefined, '₦5.00'],
])('the details of %j in a shop of %s name a sum of %s', (payment, currency, sum) => {
  expect(transactionDetails({ id: 1, amount: '5', ...payment }, currency)).toContainEqual(expect.objectContaining({ label: 'Amount', value: sum }));
});

test.each<[object, boolean]>([
  [{ channel: 'TERMINAL' }, true],
  [{ channel: 'TERMINAL', order_id: 0 }, true],
  [{ channel: 'TERMINAL', order_id: '' }, true],
  [{ channel: 'TERMINAL', order_id: '7' }, false],
  [{ channel: 'terminal' }, false],
  [{ channel: 'WEB' }, false],
])('whether %j waits for its order: %p', (payment, isUnmatched) => {
  expect(readTransaction(payment).isUnmatched).toBe(isUnmatched);
});
