/*
 * Plays changes of stock on screen against a scripted back end, from the button in the panel to
 * the request and the page that confirms it. Most tests show one of two products with a stock of
 * 10, a plain one or one with three variations, then press, type and compare what was sent, said
 * and shown. Answers that are held back let a test look at the time between a change and its
 * confirmation. Loads and changes overlap there, and an amount could be sent or counted twice.
 */
import {
  backEnd,
  dispatch,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  press,
  pressTwice,
  run,
  said,
  screen,
  sent,
  show,
  signIn,
  status,
  type,
  wait,
  where,
} from '@/testing';
import { navigateToRoute } from '@/navigation/core/navigate';
import { setAccountInfo } from '@/state/settings/actions';
import { reloadProducts } from '../api/kept';
import type { ProductRecord } from '../types';
import { CurrentStockLevel } from './CurrentStockLevel';

/**
 * The quantity is text here, as it may come from the API, so reading it as a number is tested
 * along the way.
 */
const tee: ProductRecord = { id: 12, title: 'Tee', quantity: '10', reserved_quantity: 0 };
/**
 * A number, a text and a missing quantity: together they count as 5 + 5 + 0 = 10, the same as the
 * product's own.
 */
const variations = [
  { id: 71, variant: 'S', quantity: 5 },
  { id: 72, variant: 'M', quantity: '5' },
  { id: 73, variant: 'L' },
];
const shirt = { ...tee, variations };
const oops = '...Oops / An unexpected error occured. Kindly try refreshing the product. If issue persists, please contact support.';

/**
 * The change is accepted with an empty answer unless a test passes another one.
 */
const answers = (product: object, change: unknown = {}) => ({
  'GET v2/products/12': { product },
  'PATCH products/12/stock': change,
  'GET v2/products': { products: { data: [] } },
  'GET v2/tags': { tags: [] },
  'GET inventory/settings': {},
});
/**
 * The props come after the id, so a test can narrow the panel to some variations.
 */
const showStock = (product: object, change?: unknown, props: object = {}) => {
  backEnd(answers(product, change));
  return show(<CurrentStockLevel id={12} {...props} />);
};
/**
 * The label contains the stock, so finding the field by it also proves the number shown.
 */
const single = 'How many? (Current Stock: 10)';

test('an amount is taken once, however often "Done" is pressed, and then confirmed', async () => {
  await showStock(tee);
  await press('Remove stock');
  // More than the 10 in stock is refused, while exactly 10 passes below.
  await type(single, '11');
  await press('Done');
  expect(screen.getByText('Quantity must be less than current stock quantity')).toBeTruthy();
  await type(single, '10');
  await pressTwice('Done');
  // Two presses, one request. The amount goes out as the text that was typed.
  expect(sent()).toEqual([['PATCH products/12/stock?location_id=7', { action: 'remove', id: 12, location_id: 7, quantity: '10' }]]);
  expect(where()).toEqual(['PRODUCT_STOCK_CHANGE_SUCCESS', expect.objectContaining({ action: 'remove', new_quantity: '10', isEditingProduct: false })]);
});

test.each([
  ['a lost answer', noConnection, 'Please check first / Tee: Stock change'],
  ['a refusal', status(422, { message: 'Not that much' }), `${oops}\nNot that much`],
])('after %s the amount stays', async (_, answer, text) => {
  // The replaced answer stands for a back end that did add the 5: 10 + 5 = 15. It is only seen if
  // the product is loaded again.
  await showStock(tee, answer);
  backEnd({ 'GET v2/products/12': { product: { ...tee, quantity: 15 } } });
  await press('Add stock');
  await type(single, '5');
  await press('Done');
  // A lost answer asks the user to check first, because the change may have happened. A refusal
  // passes on the message of the back end.
  expect(said()).toEqual([expect.stringContaining(text)]);
  await press('OK');
  // It may have been added all the same: then that shows beside the field.
  expect(field(answer === noConnection ? 'How many? (Current Stock: 15)' : single)).toHaveProp('value', '5');
});

// The first change succeeds and the second loses its answer. The two loads of the product are held
// back, so what is seen until then comes from the change itself.
test('what was added shows at once; after a lost answer nothing more is sent before the product was loaded again', async () => {
  const [first, second] = [later<object>(), later<object>()];
  await showStock(shirt, inTurn({}, noConnection));
  backEnd({ 'GET v2/products/12': inTurn(first, second) });
  await press('Add stock');
  await type('Enter Quantity (Total Qty: 10', '2');
  await press('Apply and continue');
  await goBack();
  // Three variations got 2 each: 10 + 6 = 16, before any load was answered.
  expect(screen.getByText('16')).toBeTruthy();
  await press('Add stock');
  await type('Enter Quantity (Total Qty: 16', '2');
  await press('Apply and continue');
  // This press comes after the lost answer and must send nothing, so two requests remain. A
  // repeated change could otherwise be added twice.
  await press('Apply and continue');
  expect(sent()).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Apply and continue' })).toBeDisabled();
  // Only a loaded product tells whether the lost change took place, and with it the button is free
  // again.
  for (const answer of [first, second]) answer.give({ product: shirt });
  await wait();
  await press('OK');
  expect(screen.getByRole('button', { name: 'Apply and continue' })).toBeEnabled();
});

test('what was loaded while a change was on its way holds it already: it is not counted twice', async () => {
  const answer = later<object>();
  await showStock(shirt, answer);
  await press('Add stock');
  await type('Enter Quantity (Total Qty: 10', '2');
  await press('Apply and continue');
  // The back end after the change: 5, 5 and none become 7, 7 and 2, which makes 16.
  const changed = { ...shirt, quantity: 16, variations: shirt.variations.map((one) => ({ ...one, quantity: Number(one.quantity ?? 0) + 2 })) };
  backEnd({ 'GET v2/products/12': { product: changed } });
  // Loads the product while the change is still unanswered, so the change is already in what was
  // loaded.
  await run(() => void reloadProducts());
  await wait();
  expect(field('Enter Quantity (Total Qty: 16')).toBeTruthy();
  // This load is not answered, so the number at the end cannot have been put right by it. Counting
  // the change again would show 22.
  backEnd({ 'GET v2/products/12': later() });
  answer.give({});
  await wait(500);
  await goBack();
  expect(screen.getByText('16')).toBeTruthy();
});

test('all variations change by the same amount, none below 0', async () => {
  await showStock(shirt);
  await press('Remove stock');
  // The 8 is within the total of 10 but more than any one variation has, so each gives only what
  // it holds: 5, 5 and 0.
  await type('Enter Quantity (Total Qty: 10', '8');
  await press('Apply and continue');
  expect(sent()).toMatchObject([
    [
      expect.anything(),
      {
        variations: [
          { product_variation_id: 71, quantity: 5 },
          { product_variation_id: 72, quantity: 5 },
          { product_variation_id: 73, quantity: 0 },
        ],
      },
    ],
  ]);
  // S had 5 and lost 5, so "new_quantity" carries the amount changed here and not what is left.
  expect(where()[1]).toMatchObject({ variations: [{ variant: 'S', new_quantity: 5 }, {}, {}] });
});

test('or each by its own', async () => {
  await showStock(shirt);
  await press('Add stock');
  await press('Add Qty Individually');
  // Nothing is typed yet: that is answered with a message, whereas the 0 below is marked at its
  // field.
  await press('Done');
  expect(said()).toEqual(['Invalid Entry / Kindly add quantity to at least one of the listed variations to continue.']);
  await press('OK');
  await type('Enter Quantity for M', '0');
  await press('Done');
  expect(screen.getByText('quantity required')).toBeTruthy();
  await type('Enter Quantity for M', '3');
  await press('Done');
  // S and L were left empty and are not sent. M goes with its amount and the stock it had before.
  expect(sent()).toEqual([
    [expect.anything(), { action: 'add', id: 12, location_id: 7, variations: [{ product_variation_id: 72, quantity: 3, stock: 5, variant: 'M' }] }],
  ]);
});

test('a variation by itself counts and changes alone', async () => {
  // Only S is given, so the panel shows 5 and not 10. The reserved quantity is still that of the
  // whole product.
  await showStock({ ...shirt, reserved_quantity: 2 }, {}, { variations: variations.slice(0, 1) });
  for (const text of ['5', 'Reserved quantity: 2']) expect(screen.getByText(text)).toBeTruthy();
  await press('Add stock');
  // With a single variation the sheet with rows opens at once, without the common amount in
  // between.
  expect(screen.getByText('S (Qty: 5)')).toBeTruthy();
  expect(screen.queryByText(/^M /)).toBeNull();
});

test('a closed sheet has forgotten what was typed, but its change goes on and the next waits for it', async () => {
  const answer = later<object>();
  await showStock(tee, answer);
  await press('Add stock');
  await type(single, '5');
  await press('Done');
  // Closing empties the form while the request is still unanswered.
  await press('Close');
  await press('Add stock');
  expect(field(single)).toHaveProp('value', '');
  // The sheet has one "Done" in its header and one at the bottom, and both have to be locked until
  // the answer comes.
  expect(screen.getAllByRole('button', { name: 'Done' }).every((button) => button.props.accessibilityState.disabled)).toBe(true);
  answer.give({});
  await wait(500);
  expect(where()[0]).toBe('PRODUCT_STOCK_CHANGE_SUCCESS');
  await goBack();
  // After the confirmation the sheet that was opened again is closed too.
  expect(screen.queryByLabelText(single)).toBeNull();
});

test('whoever has left the product is not called back to confirm its stock', async () => {
  const answer = later<object>();
  await showStock(tee, answer);
  await press('Add stock');
  await type(single, '5');
  await press('Done');
  // The user leaves between the request and its answer. The answer must then not open the
  // confirmation over the new page.
  await run(() => navigateToRoute('NOTIFICATIONS'));
  answer.give({});
  await wait(500);
  expect(where()[0]).toBe('NOTIFICATIONS');
});

test('a product that is not loaded has nothing to change', async () => {
  await showStock(shirt);
  // This product is never answered, so it stays unknown whether it has variations. The sheet
  // opens, but "Done" does nothing.
  backEnd({ 'GET v2/products/13': later() });
  await show(<CurrentStockLevel id={13} />);
  await press('Add stock');
  await press('Done');
  expect([sent(), said()]).toEqual([[], []]);
});

test('staff without the right see no stock', async () => {
  // Seeing products is not enough; the panel asks for the right to manage them.
  signIn({ products: { view: true, manage: false } });
  await show(<CurrentStockLevel id={12} />);
  expect(screen.queryByText('Quantity')).toBeNull();
});

// The first value is the setting in the account, the second whether the hint appears.
test.each([
  [true, true],
  [false, false],
])('with stock held for unpaid orders (%s) the account is told once what this is', async (value, isTold) => {
  dispatch(setAccountInfo({ id: 1, name: 'Ada' }));
  const settings = { inventory_settings: { 'Stock Reduction Settings': [{ value }] } };
  backEnd({ ...answers({ ...tee, reserved_quantity: 1 }), 'GET inventory/settings': settings, 'POST set/appflags': {}, 'GET settings/profile': {} });
  await show(<CurrentStockLevel id={12} />);
  // By now the settings are known.
  await show(<CurrentStockLevel key="again" id={12} />);
  // As long as the delay the panel gives its hint.
  await wait(2000);
  expect(screen.queryByText('Reserved Inventory') !== null).toBe(isTold);
  if (!isTold) return;
  await press('Okay');
  await wait(1000);
  // That the hint was seen is stored with the account under the name the panel passes to the hook.
  expect(sent()).toMatchObject([['POST set/appflags', { mobile_updates: { product_detail_reserved_inventory_walkthrough: { status: 'viewed' } } }]]);
});
