/*
 * Renders whole pages with `generateInvoiceReceiptHtml` and checks them mainly as text: `words`
 * lays a few fields over one sample order, and `linesOf` turns the page into trimmed lines. Blank
 * lines stay in that list, so a test can count cells from a label to its value. The last two tests
 * also look at the raw HTML, for escaping and for ids and classes that have no look.
 */
import type { OrderRecord } from '../types';
import { generateInvoiceReceiptHtml } from './InvoiceReceiptDocument';
import { classesStyles, idsStyles } from './looks';

const store = {
  name: 'Adunni Fabrics',
  image_path: 'https://files.example/',
  logo: 'logo.png?a=1&b="2"',
  address: { street: '1 Allen Avenue', city: 'Ikeja', state: 'Lagos', zip: '100001', country: 'Nigeria' },
};
/**
 * The id and the order number differ, so the expected "Invoice No.: 812" proves which of them is
 * printed. The payment is in another currency than the shop's prices, which shows that each keeps
 * its own sign.
 */
const order: OrderRecord = {
  id: 812,
  order_number: '104',
  payment_status: 'UNPAID',
  formattedOrderDate: '5th March, 2024',
  customer_details: { first_name: 'Ada', last_name: 'Obi', street: '2 Broad Street', country: 'Nigeria' },
  items: [{ id: 1, name: 'Bag', quantity: 2, price: '5000.00', total: '10000.00' }],
  sub_total: '10000.00',
  total: '10000.00',
  amount_due: -500,
  note: 'Call first',
  transactions: [{ id: 3, method: 'BANK', transaction_date: '2024-03-06', amount: 20, currency: 'USD' }],
};

/** The words of a page as they stand below each other. */
const linesOf = (page: string) =>
  page
    .replace(/<(style|title)>[^]*?<\/\1>/g, '')
    .replaceAll('\n', ' ')
    .replace(/<br\/>|<\/(p|div|tr|td|th)>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .split('\n')
    .map((line) => line.trim().replace(/\s+/g, ' '));
const words = (fields: Partial<OrderRecord>, type?: number, hasMark?: boolean) =>
  linesOf(generateInvoiceReceiptHtml(store, { ...order, ...fields }, type, hasMark));

test('an invoice says who sold what to whom, what it costs and what came', () => {
  // Blank lines are dropped here, so the empty shipping address leaves its title alone. The
  // missing city, state and zip take their commas with them: "2 Broad Street, Nigeria."
  expect(words({}, 1).filter(Boolean)).toEqual([
    'Adunni Fabrics',
    '1 Allen Avenue',
    'Ikeja,',
    'Lagos, 100001,',
    'Nigeria.',
    'Invoice',
    'Invoice No.: 812',
    'Date: 5th March, 2024',
    'Due Date: 5th March, 2024',
    'Billed To:',
    'Ada Obi',
    '2 Broad Street, Nigeria.',
    'Shipped To:',
    '#',
    'Item',
    'Rate',
    'Qty',
    'Amount',
    '1',
    'Bag',
    '₦5,000.00',
    '2',
    '₦10,000.00',
    'Subtotal',
    '₦10,000.00',
    'Shipping',
    '₦0.00',
    'Tax',
    '₦0.00',
    'Total',
    '₦10,000.00',
    'Amount Paid',
    '₦0.00',
    'Balance',
    '₦-500.00',
    'Notes',
    'Call first',
    'Payment Transactions',
    'Payment #',
    'Payment Mode',
    'Date',
    'Amount',
    '3',
    'BANK',
    '2024-03-06',
    '$20.00',
    'UNPAID',
    'Thank you for shopping with us',
  ]);
});

test.each([
  [0, ['Invoice_Receipt', 'Invoice_Receipt No.: 812', 'Date: 5th March, 2024']],
  [2, ['Receipt', 'Date: 5th March, 2024']],
])('a document of type %d has its own title and lines', (type, lines) => {
  const all = words({}, type);
  // The title must be a whole line, so "Invoice_Receipt No.: 812" can't be taken for it.
  const start = all.indexOf(lines[0]!);
  expect(all.slice(start, all.indexOf('Billed To:')).filter(Boolean)).toEqual(lines);
});

test.each<[Partial<OrderRecord>, string | undefined]>([
  [{ discount_type: 'percentage', discount: 10, discount_val: '4.50' }, '– ₦4.50'],
  [{ discount_type: 'percentage', discount: 10, discount_val: 0 }, '– ₦10.00'],
  [{ discount_type: 'fixed', discount: 10, discount_val: '250' }, '– ₦250.00'],
  [{ discount_type: 'fixed', discount_val: '0.00' }, undefined],
  [{ discount_type: 'fixed', discount_val: 'none' }, undefined],
])('%j takes off %s', (fields, text) => {
  const all = words(fields);
  const place = all.indexOf('Discount');
  // Between a label and its value stands an empty cell, hence two places on. Without a discount
  // the row is missing, `indexOf` gives -1, and the result is undefined.
  expect(place < 0 ? undefined : all[place + 2]).toBe(text);
});

test('the sign of payment stands once, where it is wanted; only a paid order is PAID', () => {
  // Gives a pair for each sign found: its word, and whether it stands before the title, which
  // means in the header.
  const signs = (fields: Partial<OrderRecord>, hasMark?: boolean) =>
    words(fields, 1, hasMark).flatMap((line, place, all) => (/^(UN)?PAID$/.test(line) ? [[line, place < all.indexOf('Invoice')]] : []));
  expect([signs({ payment_status: 'PAID' }), signs({ payment_status: 'REFUNDED' }, true)]).toEqual([[['PAID', false]], [['UNPAID', true]]]);
});

test('nothing that anybody wrote counts as markup', () => {
  const typed = '<img src=x onerror="alert(1)"> & </td>';
  const page = generateInvoiceReceiptHtml(
    { ...store, name: typed },
    { ...order, note: typed, items: [{ id: 1, name: typed, quantity: 1, price: 1 }], customer_details: { first_name: typed } },
  );
  // Four places show the typed text (shop, customer, item and note), and splitting at four matches
  // gives five pieces.
  expect(page.split('&lt;img src=x onerror=&quot;alert(1)&quot;&gt; &amp; &lt;/td&gt;')).toHaveLength(5);
  expect(page).not.toContain('<img src=x');
  expect(page).toContain('src="https://files.example/logo.png?a=1&amp;b=&quot;2&quot;"');
});

test('a shop and an order of which nothing is known still give a page, and every part of it has its look', () => {
  expect(linesOf(generateInvoiceReceiptHtml(null, { id: 7, items: null, transactions: null }))).toEqual(
    expect.arrayContaining(['Zavlo', 'Date:', 'Balance', 'UNPAID']),
  );
  const page = generateInvoiceReceiptHtml(store, order, 1);
  // Takes the attribute's value whole, so an element with two classes would be looked up as one
  // name and fail.
  const used = (name: string) => [...page.matchAll(new RegExp(` ${name}="([^"]+)"`, 'g'))].map(([, value]) => value);
  expect(Object.keys(idsStyles)).toEqual(expect.arrayContaining(used('id')));
  expect(Object.keys(classesStyles)).toEqual(expect.arrayContaining(used('class')));
  // The counts cover looks that this unpaid invoice doesn't draw, such as those of the paid sign.
  // Whoever adds or removes a look has to change them.
  expect([Object.keys(idsStyles).length, Object.keys(classesStyles).length]).toEqual([26, 21]);
});
