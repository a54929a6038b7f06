import { fetchAllTags } from '@/features/products/public';
import {
  asked,
  backEnd,
  dispatch,
  events,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  type,
  wait,
  where,
} from '@/testing';
import { SCREEN_ADD_COUPON, SCREEN_ADD_DISCOUNT } from '../constants';

const soap = { id: 5, title: 'soap', name: 'Soap', price: '1000.00', price_formatted: '₦1,000.00', quantity: 4 };
const gown = {
  id: 6,
  title: 'Gown',
  name: 'Gown',
  variations: [
    { id: 5, variant: 'M', quantity: 1 },
    { id: 8, variant: 'L', quantity: 2 },
  ],
};
const ofItem = 'Select Product/Collection';

beforeEach(() =>
  backEnd({
    'GET v2/products': { products: { data: [soap, gown], current_page: 1, next_page_url: null } },
    'GET v2/tags': { tags: [{ id: 5, tag: 'Skin care', products_count: 2 }] },
    'GET v2/1/discounts': { data: [], current_page: 1 },
    'GET v2/1/coupons': { data: [], current_page: 1 },
  }),
);
const chosen = () => (screen.getByRole('combobox', { name: ofItem }).props as { 'aria-valuetext': string })['aria-valuetext'];
/** Ticks rows of the picker. */
async function choose(...names: (string | RegExp)[]) {
  await press(ofItem);
  for (const name of names) await press(name);
  await press('Done');
}

describe('a discount', () => {
  const openForm = (params: object = { action: SCREEN_ADD_DISCOUNT }) => open('DISCOUNT', params);
  const isClosed = () => !stack().includes('DISCOUNT');
  const made = { success: true, discount: { id: 4, url: 'https://shop.example/4' } };

  test('is made for what was chosen; the form closes without a question', async () => {
    backEnd({ 'POST v2/discounts': made });
    await openForm();
    await type('Amount', '20');
    await press('Create Discount');
    expect([screen.getByText('Please select an item to apply this discount to'), sent()]).toEqual([expect.anything(), []]);
    await choose(/Gown/, 'Select all product variations');
    expect([chosen(), screen.queryByText('Please select an item to apply this discount to')]).toEqual(['2 items selected', null]);
    await pressTwice('Create Discount');
    const body = { type: 'percentage', value: 20, max_discount: 0, all: false, products: [], collections: [], product_variations: [5, 8] };
    expect(sent()).toEqual([['POST v2/discounts', expect.objectContaining(body)]]);
    expect([isClosed(), said()]).toEqual([true, []]);
    expect(events()).toMatchObject(['mixpanel', 'customerIo', 'uxCam'].map((service) => [service, 'zavlo_create_discount', { discountValues: sent()[0]![1] }]));
    // Prices have changed.
    expect(asked().filter((path) => path.startsWith('v2/products')).length).toBeGreaterThan(2);
  });

  test('for one thing calls it by its name', async () => {
    dispatch(fetchAllTags());
    await openForm();
    await choose(/Soap/);
    expect(chosen()).toBe('Soap (product)');
    await choose(/Soap/, 'Collections', /Skin care/);
    expect(chosen()).toBe('Skin care (collection)');
  });

  test.each<[string, unknown, string[]]>([
    ['refused', status(403, { message: 'No' }), ['An error occurred / Please try again\nNo']],
    ['refused for a field', status(422, { errors: { value: ['Too much.'] } }), []],
    ['that is lost', noConnection, ['An error occurred / Please try again']],
    ['that the server fails at', status(500), ['Oops... / An unexpected error occured. We are resolving it.']],
    ['without success', {}, ['Action Failed / Adding discount failed. Please try again']],
  ])('%s keeps the form, to be sent again', async (_, answer, shown) => {
    backEnd({ 'POST v2/discounts': inTurn(answer, made) });
    await openForm();
    await type('Amount', '20');
    await choose('Select All');
    await press('Create Discount');
    expect([said(), isClosed()]).toEqual([shown, false]);
    if (screen.queryByText('OK')) await press('OK');
    expect(chosen()).toBe('All products selected');
    await press('Create Discount');
    expect([sent().length, isClosed()]).toEqual([2, true]);
  });

  test('whose answer was lost may have been made: the list beneath loads again', async () => {
    backEnd({ 'GET v2/1/discounts': { data: [], current_page: 1, next_page_url: null }, 'POST v2/discounts': noConnection });
    await open('DISCOUNTS');
    await openForm();
    await type('Amount', '20');
    await choose('Select All');
    await press('Create Discount');
    expect(asked().filter((path) => path.startsWith('v2/1/discounts?expired'))).toHaveLength(2);
  });

  test('asks before it is left with changes; whoever leaves while it is saved reads how that ended', async () => {
    const answer = later();
    backEnd({ 'POST v2/discounts': answer });
    await openForm();
    await choose('Select All');
    await goBack();
    expect(isClosed()).toBe(true);
    await openForm();
    await type('Amount', '20');
    await choose('Select All');
    await press('Create Discount');
    await goBack();
    await press('Leave');
    answer.give(noConnection);
    await wait();
    expect([where(), said().at(-1)]).toEqual([['HOME_TAB'], 'An error occurred / New discount\nPlease try again']);
  });

  test('the first one is celebrated', async () => {
    backEnd({ 'POST v2/discounts': made });
    await openForm({ isFirstSignInAddDiscount: 'true' });
    await type('Amount', '20');
    await choose('Select All');
    await press('Create Discount');
    expect(where()).toEqual(['FIRST_DISCOUNT_SUCCESS', { discount: made.discount }]);
  });
});

describe('a coupon', () => {
  const openForm = (params: object = { action: SCREEN_ADD_COUPON }) => open('COUPON', params);
  const description = 'Description eg. Black Friday Sale! 10% off';
  const codeIn = () => (field('Coupon Code').props as { value: string }).value;
  const create = () => press('Create Coupon Code');

  const without = 'Done already / Your first try was saved, without what you have changed since.';
  test.each([
    ['SALE10', []],
    ['sale10', [without]],
  ])('that was made though its answer was lost is not refused for its own code, typed again as %s', async (again, told) => {
    backEnd({ 'POST v2/coupons': noConnection });
    await openForm();
    await type('Coupon Code', 'SALE10');
    await type(description, 'Sale');
    await type('Amount', '10');
    await create();
    const [[, body]] = sent() as [[string, object]];
    backEnd({ 'GET v2/1/coupons': { data: [{ ...body, id: 3, value: '10.00' }], current_page: 1 } });
    await wait(500);
    await type('Coupon Code', again);
    const before = said().length;
    await create();
    expect([sent().length, where()[0], said().slice(before)]).toEqual([1, 'COUPON_SUCCESS', told.map((text) => expect.stringContaining(text) as string)]);
  });

  test('is told what it lacks one thing after the other, and then sent', async () => {
    backEnd({ 'POST v2/coupons': { discount: { id: 9, code: 'EASTER' } } });
    await openForm();
    await press('Product');
    await type('Amount', '20');
    await create();
    expect([screen.queryByText('Please give a short description for this coupon discount'), screen.queryByText('Please create a coupon code')]).toEqual([
      expect.anything(),
      null,
    ]);
    await type(description, 'Easter');
    await create();
    expect(screen.getByText('Please create a coupon code')).toBeTruthy();
    await press('Generate code');
    expect([codeIn(), screen.queryByText('Please create a coupon code')]).toEqual([expect.stringMatching(/^[A-Z1-9]{6}$/), null]);
    await type('Coupon Code', 'summer sale');
    await create();
    expect([sent(), screen.getByRole('combobox', { name: ofItem })]).toEqual([
      [],
      expect.objectContaining({ props: expect.objectContaining({ 'aria-invalid': true }) as object }),
    ]);
    await choose('Collections', /Skin care/);
    expect(chosen()).toBe('1 collection selected');
    await pressTwice('Create Coupon Code');
    expect(sent()).toEqual([
      ['POST v2/coupons', expect.objectContaining({ code: 'summersale', description: 'Easter', class: 'item', collections: [5], minimum_value: 0 })],
    ]);
    expect([where(), said()]).toEqual([['COUPON_SUCCESS'], []]);
    expect(events()).toMatchObject(['mixpanel', 'uxCam'].map((service) => [service, 'zavlo_coupon_share', { couponValues: { id: 9, code: 'EASTER' } }]));
  });

  test.each<[string, unknown, string[]]>([
    ['with a code that exists', status(422, { errors: { code: ['The code has already been taken.'] } }), []],
    ['refused by an answer that came through', { success: false, message: 'Too many coupons' }, ['The coupon could not be created / Too many coupons']],
    ['that the server fails at', status(500), ['Oops... / An unexpected error occured. We are resolving it.']],
  ])('%s keeps its form', async (_, answer, shown) => {
    backEnd({ 'POST v2/coupons': answer });
    await openForm();
    await type('Amount', '20');
    await type(description, 'Easter');
    await type('Coupon Code', 'EASTER');
    await create();
    expect([said(), where()[0], codeIn()]).toEqual([shown, 'COUPON', 'EASTER']);
    if (shown.length === 0) expect(screen.getByText('The code has already been taken.')).toBeTruthy();
  });

  test('the first one shows its code', async () => {
    backEnd({ 'POST v2/coupons': { discount: { id: 9, code: 'EASTER' } } });
    await openForm({ isFirstSignInAddCoupon: true });
    await type('Amount', '20');
    await type(description, 'Easter');
    await type('Coupon Code', 'EASTER');
    await create();
    expect(where()).toEqual(['FIRST_COUPON_SUCCESS', { coupon: { id: 9, code: 'EASTER' }, isFirstSignIn: true }]);
  });
});
