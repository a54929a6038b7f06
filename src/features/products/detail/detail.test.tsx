/*
 * Tests the product screen as a user meets it: each test sets the answers of the back end, opens
 * the screen, presses, and then checks the texts, the requests and the place in the navigation. A
 * later call of backEnd changes some answers while the screen is open, which is how refreshes,
 * lost answers and changes by others are played. The order matters: answers have to be set before
 * the press that asks for them.
 */
import { Share } from 'react-native';
import {
  asked,
  backEnd,
  events,
  flip,
  inTurn,
  later,
  noConnection,
  open,
  outside,
  press,
  run,
  said,
  screen,
  sent,
  signIn,
  status,
  wait,
  where,
} from '@/testing';
import { queryCache } from '@/services/queryCache';
import type { ProductRecord, ProductVariationRecord } from '../types';

/**
 * Shared by reference with the medium size below, which shows it as "10% off".
 */
const discounts = [{ id: 2, type: 'percentage', value: '10.00' }];
/**
 * Builds a variation with a stock of 3, one above the limit for the low mark, so a test has to ask
 * for low stock on purpose.
 */
const variation = (id: number, variant: string, more: Partial<ProductVariationRecord> = {}): ProductVariationRecord => ({
  id,
  variant,
  price: '2500.00',
  price_formatted: '₦2,500.00',
  quantity: 3,
  ...more,
});
/**
 * The base for the other products, which are spread from it. The title and the name differ on
 * purpose: the heading shows the name, while saving and sharing use the title.
 */
const tee: ProductRecord = {
  id: 12,
  title: 'Tee',
  name: 'Tee (new)',
  price: '2500.00',
  price_formatted: '₦2,500.00',
  cost: 900,
  status: 1,
  published: true,
  quantity: 4,
  unit: 'pc',
  url: 'https://ada.example/tee',
  tags: [{ id: 3, tag: 'Menswear' }],
  variations: [],
  variationCount: 0,
};
/**
 * One size for each case of a row: low stock with a sale price, none left with a discount, and a
 * stock below zero. The fourth has nothing special and is there to be cut off.
 */
const sizes = [
  variation(71, 'S', { quantity: 2, sales: 2000 }),
  variation(72, 'M', { quantity: '0', has_discount: 1, discounts }),
  variation(73, 'L', { quantity: -1 }),
  variation(74, 'XL'),
];
const shirt = { ...tee, variations: sizes, variationCount: 4 };

/**
 * Drops arguments that are undefined, so an event without parameters compares as its name alone.
 */
const attributed = () => outside.calls.filter(({ service }) => service === 'appsFlyer').map(({ args }) => args.filter((arg) => arg !== undefined));
/**
 * The kinds are mixed: a string, a number, and no total for returns.
 */
const totals = { product_history: { total_sold: '19', total_removed: 0 } };
const answers = (product: object) => ({
  'GET v2/products/12': { product },
  'GET products/12/histories/summary': totals,
  'GET inventory/settings': {},
  'GET v2/tags': { tags: [] },
  'GET v2/products': { products: { data: [] } },
});
/**
 * Opens the screen with the id as text, though the record has the number 12. Answers given in more
 * replace the usual ones for the same path.
 */
const show = (product: object, more: object = {}) => {
  backEnd({ ...answers(product), ...more });
  return open('PRODUCT_DETAILS', { id: '12' });
};

test('a product shows its stock and what was moved of it', async () => {
  await show({ ...tee, reserved_quantity: '2.00' });
  for (const text of ['4', '19', 'Overall Total sold', 'Reserved quantity: 2', '₦900.00', 'Menswear', 'Published']) expect(screen.getByText(text)).toBeTruthy();
  await press('View Product History');
  // The number shows that the id comes from the loaded product and not from the route, which had
  // the text '12'.
  expect(where()).toEqual(['VIEW_PRODUCT_HISTORY', { id: 12 }]);
});

test('one with variations shows the first three of them, and each leads on', async () => {
  await show(shirt);
  // A stock of 2 and one of -1 are both marked as low, '0' is out of stock, and 2000 is the sale
  // price of the small size.
  for (const text of ['Product Variations (4)', '2 in stock  Low Stock', 'Out of stock', '-1 in stock  Low Stock', '10% off', '₦2,000.00'])
    expect(screen.getByText(text)).toBeTruthy();
  // XL is the fourth, one past the three that are shown.
  expect(screen.queryByText('XL')).toBeNull();
  // The link to the history belongs to the summary, which a product with variations doesn't have.
  expect(screen.queryByText('View Product History')).toBeNull();
  // The link lies over a row that can be pressed too; the place proves that the discount was
  // opened and not the variation.
  await press('10% off');
  expect(where()).toEqual(['DISCOUNT_ITEM_DETAILS', { id: 2, item_type: 'discount/item_type_discount' }]);
});

test('a product is loaded once, although its stock is a part of its own', async () => {
  await show(tee);
  expect(screen.getByRole('button', { name: 'Add stock' })).toBeTruthy();
  // Both the page and its stock level need this product, yet one request has to serve them.
  expect(asked().filter((path) => path.startsWith('v2/products/12'))).toHaveLength(1);
});

test('totals that did not come are no zeros', async () => {
  await show(tee, { 'GET products/12/histories/summary': noConnection });
  // Three dashes, one for each card. A 0 here would claim that nothing was ever moved.
  expect(screen.getAllByText('–')).toHaveLength(3);
});

// The second case has a status of 0 but is published, and the switch goes by the latter. It
// therefore offers to unpublish and sends 0, even though the status is 0 already.
test.each([
  ['published', tee, 'Unpublish', 0, 'unpublish'],
  ['published, whatever its status says', { ...tee, status: 0 }, 'Unpublish', 0, 'unpublish'],
  ['unpublished', { ...tee, published: false, status: 0 }, 'Publish', 1, 'publish'],
])('the switch of a product that is %s does the opposite, and only moves once that is done', async (_, product, name, after, word) => {
  // The first answer to the save has no product in it, which has to count as a failure.
  await show(product, { 'PUT products/12': {} });
  await flip(name, after === 1);
  expect([sent(), said()]).toEqual([
    [['PUT products/12', { title: 'Tee', price: '2500.00', status: after }]],
    [`Failed to ${word} product. Please try again.`],
  ]);
  // Now the save brings the changed product, while the second look at it never ends. The switch
  // has to move by the answer of the save alone.
  backEnd({ 'PUT products/12': { product: { ...product, published: after === 1, status: after } }, 'GET v2/products/12': inTurn({ product }, later()) });
  await wait(500);
  await flip(name, after === 1);
  // The second half of a double tap doesn't take it back.
  const opposite = name === 'Publish' ? 'Unpublish' : 'Publish';
  // Tries the way back at once. Two requests in all, the failed one and the good one, show that
  // this flip sent nothing.
  await flip(opposite, after !== 1);
  expect([screen.getByRole('switch', { name: opposite }), sent().length]).toEqual([expect.anything(), 2]);
  // One event for two requests: the failed attempt is not counted.
  expect(attributed()).toEqual([['zavlo_product_status_update', { before: product.status, after }]]);
});

test('one that was taken back, though neither that answer nor the look for it came, is published again without a question', async () => {
  await show(tee, { 'PUT products/12': noConnection });
  // The looks come in turn: still published, then no connection, then unpublished. Only the last
  // one tells that the first save had worked after all.
  backEnd({ 'GET v2/products/12': inTurn({ product: tee }, noConnection, { product: { ...tee, published: false, status: 0 } }) });
  await flip('Unpublish', false);
  await wait(500);
  backEnd({ 'PUT products/12': { product: tee } });
  await flip('Publish', true);
  // The second request carries 1, so the press went by the new state, and the only text is about
  // the first attempt.
  expect([sent().map(([, body]) => (body as ProductRecord).status), said()]).toEqual([[0, 1], [expect.stringMatching(/^Failed to unpublish product/)]]);
});

test('a published product is shared with what it costs at which location; the press counts twice', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await show(tee);
  await press('Share Link');
  // The location is added to the link of the product, and the price is written with its currency.
  expect(share.mock.calls.map(([content]) => content)).toEqual([{ message: 'Tee, ₦2,500.00. https://ada.example/tee?location=7' }]);
  expect(attributed()).toEqual([['zavlo_product_share'], ['zavlo_product_share']]);
});

// Two outcomes leave the screen and two stay. A 404 counts as deleted, since the product is gone
// either way, but it is told. An answer without success is treated like a refusal, though its
// request went through.
test.each([
  ['is deleted', { success: true }, 'HOME_TAB', []],
  ['was deleted by somebody else', status(404), 'HOME_TAB', ['Product no longer exists or not available in current logged in location']],
  ['cannot be deleted', { success: false }, 'PRODUCT_DETAILS', ['The product could not be deleted. Please try again']],
  ['is refused to be deleted', status(422), 'PRODUCT_DETAILS', ['The product could not be deleted. Please try again']],
])('a product that %s', async (_, answer, place, texts) => {
  await show(tee, { 'DELETE products/12': answer });
  await press('Delete');
  await press('Yes, Delete');
  expect([where()[0], said()]).toEqual([place, texts]);
});

/**
 * Goes through the options of the small size to the confirmed deletion; the product on screen must
 * still have that size.
 */
const deleteSmall = async () => {
  await press('Options for S');
  await press('Delete Variation');
  await press('Yes, Delete');
};

test('a variation is deleted by saving its product without it, as the product is by now', async () => {
  await show(shirt, { 'PUT products/12': { product: { ...shirt, variations: sizes.slice(1) } } });
  // The price changes behind the open page. The save has to carry 3000.00, or it would undo that
  // change.
  backEnd({ 'GET v2/products/12': { product: { ...shirt, price: '3000.00' } } });
  await run(() => queryCache.refetchQueries());
  await deleteSmall();
  const [[call, body]] = sent() as [[string, object]];
  // The body is the whole product with the small size left out, and with the tags as plain names
  // instead of records.
  expect([call, body]).toEqual(['PUT products/12', { ...shirt, price: '3000.00', variations: sizes.slice(1), tags: ['Menswear'] }]);
  expect(events()).toMatchObject([['mixpanel', 'zavlo_product_delete', { products: body }]]);
  expect(said()).toEqual([]);
});

test('a variation is deleted once a refresh under way has come', async () => {
  await show(shirt, { 'PUT products/12': { product: { ...shirt, variations: sizes.slice(1) } } });
  const answer = later();
  backEnd({ 'GET v2/products/12': answer });
  // The callback returns nothing, because the refresh can't end before its answer is given further
  // down.
  await run(() => {
    void queryCache.refetchQueries();
  });
  await deleteSmall();
  // Nothing may be sent yet: the page still holds the old price, and saving it would overwrite the
  // one on its way.
  expect(sent()).toEqual([]);
  answer.give({ product: { ...shirt, price: '3000.00' } });
  await wait();
  expect(sent()).toMatchObject([['PUT products/12', { price: '3000.00' }]]);
});

test('one that was deleted though the answer was lost is gone without a word', async () => {
  await show(shirt, { 'PUT products/12': noConnection });
  const rest = { ...shirt, variations: sizes.slice(1) };
  // The first look still has the small size and the second has not. So the deletion is known from
  // the product itself, although the save got no answer.
  backEnd({ 'GET v2/products/12': inTurn({ product: shirt }, { product: rest }) });
  await deleteSmall();
  expect([said(), screen.queryByRole('button', { name: 'Options for S' }), screen.queryByRole('heading', { name: 'S' })]).toEqual([[], null, null]);
});

test('when that fails the options of the variation are back', async () => {
  await show(shirt, { 'PUT products/12': status(422, { message: 'It is in an open order' }) });
  await deleteSmall();
  // The reason given by the back end follows the text of the app, after a slash.
  expect(said()).toEqual(['The variation could not be deleted / It is in an open order']);
  // This heading is the title of the options sheet, so the user can try again from there.
  expect(screen.getByRole('heading', { name: 'S' })).toBeTruthy();
});

test('staff without the right see the product, and nothing to change it', async () => {
  // Comes before the screen is opened, so that the page never renders with the right to manage.
  signIn({ products: { view: true, manage: false } });
  await show(shirt);
  expect(screen.getByText('Product Variations (4)')).toBeTruthy();
  for (const name of ['Edit', 'Delete', 'Share Link', 'Add stock']) expect(screen.queryByRole('button', { name })).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();
  // The options open for these staff as well; only the deletion is missing from them.
  await press('Options for S');
  expect(screen.queryByText('Delete Variation')).toBeNull();
});

test('a product in view stays when its refresh fails, and goes when it is gone', async () => {
  await show(tee);
  // A 500 says nothing about the product, so the page stays. The 404 below is an answer about the
  // product itself, and that closes it.
  backEnd({ 'GET v2/products/12': status(500) });
  await run(() => queryCache.refetchQueries());
  await wait(1500);
  expect(where()[0]).toBe('PRODUCT_DETAILS');
  backEnd({ 'GET v2/products/12': status(404) });
  await run(() => queryCache.refetchQueries());
  await wait(1500);
  // One text for two failures: the 500 passed without a word.
  expect([where()[0], said()]).toEqual(['HOME_TAB', ['Product no longer exists or not available in current logged in location']]);
});

test('a load that never ends is left behind with its screen', async () => {
  // Only the first request hangs; the next one is answered.
  await show(tee, { 'GET v2/products/12': inTurn(later(), { product: tee }) });
  expect(screen.getByText('Fetching product...')).toBeTruthy();
  await press('Back');
  // If the second visit waited for the request of the first, the product would never appear.
  await open('PRODUCT_DETAILS', { id: 12 });
  expect(screen.getByRole('heading', { name: 'Tee (new)' })).toBeTruthy();
});
