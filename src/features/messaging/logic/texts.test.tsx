/*
 * Pins down the wording of messages through direct calls: how a text is cut into parts and copied,
 * how products and orders are written out for a customer, and how a failed sending is explained.
 * No store or back end takes part; the shop is a small stub that analyzeMessage asks about its
 * links.
 */
import { analyzeMessage, textToCopy, type MessagePart } from './analyzeMessage';
import { orderSummary, productText } from './returnTexts';
import { calledByText, IMAGE, sendFailure } from './sendFailure';

/**
 * It knows product 7 and one exact order address. That is why products/8 and the order address
 * with ?a=1 come out as plain links below.
 */
const shop = { url: 'ada.example', hasProduct: (id: string) => id === '7', hasOrderPage: (address: string) => address === 'https://ada.example/p/12' };
const text = (piece: string): MessagePart => ({ type: 'text', text: piece });
const link = (address: string): MessagePart => ({ type: 'link', link: address });

test.each<[string | undefined, MessagePart[]]>([
  [undefined, [text('')]],
  [' No link here ', [text(' No link here ')]],
  ['See https://a.example/b, or\nwww.c.example ', [text('See '), link('https://a.example/b,'), text(' or\n'), link('www.c.example')]],
  ['www.a.example www.a.example', [link('www.a.example'), link('www.a.example')]],
  ['a.example, www.nothing and http://wwwnothing.example', [text('a.example, www.nothing and http://wwwnothing.example')]],
  ['https://ada.example/products/7', [{ type: 'store_link', exact_type: 'product_store_link', link: 'https://ada.example/products/7' }]],
  ['https://ada.example/p/12', [{ type: 'store_link', exact_type: 'order_store_link', link: 'https://ada.example/p/12' }]],
  ...['https://ada.example/products/7.', 'https://ada.example/products/8', 'https://ada.example/p/12?a=1', 'https://other.example/products/7'].map(
    (other): [string, MessagePart[]] => [other, [link(other)]],
  ),
])('%j is cut into its parts', (message, parts) => {
  expect(analyzeMessage(message, shop)).toEqual(parts);
});

test('a shop without a website has no links of its own', () => {
  expect(analyzeMessage('https://other.example/products/7', { ...shop, url: '' })).toEqual([link('https://other.example/products/7')]);
});

// A link that stands alone is copied; beside text it is left out, and the pieces of text go on
// separate lines.
test.each<[MessagePart[], string]>([
  [[text('Hi')], '\nHi'],
  [[link('www.a.example')], '\nwww.a.example'],
  [[text('See '), link('www.a.example'), text(' or call')], '\nSee \n or call'],
])('copying %j', (parts, copied) => {
  expect(textToCopy(parts)).toBe(copied);
});

test('products are told in the order of their ids; what is missing leaves no line', () => {
  const bag = { name: 'Bag', price_formatted: '₦5,000', url: 'https://ada.example/products/7' };
  // JavaScript lists integer keys in ascending order, so 7 comes before 12 though it is written
  // after it. A product's lines each end in a break and one more joins the products, which gives
  // the empty line.
  expect(productText({ 12: { name: 'Gown: Red', price_formatted: null, url: undefined }, 7: bag })).toBe(
    'Bag\n₦5,000\nhttps://ada.example/products/7\n\nGown: Red\n',
  );
});

test.each([
  ['UNPAID', ['Total Price: ₦9,500.00', '', 'Kindly confirm the order and make payment here;', 'https://ada.example/p/12']],
  ['PAID', ['Total Price: ₦9,500.00 (PAID)', '', 'You can view the order here;', 'https://ada.example/p/12']],
  ['PARTIALLY_PAID', ['Balance to be paid: ₦5,500.00', '', 'Kindly confirm the order and complete the payment here;', 'https://ada.example/p/12']],
])('an order that is %s', (payment_status, end) => {
  // The amounts are the same in each row, so the status alone decides which one is shown: the
  // total of 9,500 or the 5,500 still due.
  const order = {
    id: 12,
    payment_status,
    total: '9500.00',
    amount_paid: 4000,
    amount_due: 5500,
    order_page: 'https://ada.example/p/12',
    items: [{ id: 1, name: 'Bag', quantity: 2, price: 5000 }],
  };
  const lines = orderSummary(order, 'Bola').split('\n');
  // The item's price stands as it was given, not multiplied by the quantity of 2.
  expect(lines.slice(0, 5)).toEqual(['Hi Bola,', '', 'I have created an order for you:', '', 'Bag x 2: ₦5,000.00']);
  expect(lines.slice(-end.length)).toEqual(end);
});

test.each([
  [{ code: 10, error_subcode: 2534022 }, 'Message not sent', /^Your image could not be sent because the last message/],
  [{ code: 200, error_subcode: 2534041 }, 'Access to Instagram direct messages required', /^Your image could not be sent because you have turned off/],
  [{ code: 1, error_subcode: 99 }, 'Message could not be sent', /your image via Instagram.* error code 1-99 if/],
  [undefined, 'Message could not be sent', /error code -1--1 if/],
])('Instagram refuses with %j', (error, title, desc) => {
  expect(sendFailure({ error }, IMAGE)).toEqual({ title, desc: expect.stringMatching(desc) as string });
});

test('a long message is quoted by its beginning', () => {
  // The spaces around it go before it is cut; 49 letters and the ellipsis make the 50 allowed.
  expect(calledByText(` ${'a'.repeat(60)} `)).toBe(`message: "${'a'.repeat(49)}…"`);
});
