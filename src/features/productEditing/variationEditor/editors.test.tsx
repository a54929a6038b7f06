/*
 * Runs the two editor screens, options and then variations, through the app's navigation with a
 * scripted back end. The tests press and type as a merchant would, then check three things: what
 * was sent, what was said, and which screen is shown with which params. The order of steps
 * matters, because screens opened first are the ones that a save can return to.
 */
import type { ProductRecord } from '@/features/products/types';
import { backEnd, field, goBack, later, open, openBlank, press, pressTwice, said, screen, sent, signIn, stack, status, type, wait, where } from '@/testing';

const size = [{ name: 'Size', values: ['S', 'M'] }];
/**
 * S has stock and M has none, so the tests cover both a quantity that is kept and one that is
 * empty.
 */
const small = { id: 71, variant: 'S', price: '2500.00', sales: null, cost: null, quantity: 5 };
const medium = { id: 72, variant: 'M', price: '2700.00', sales: null, cost: null, quantity: 0 };
const tee: ProductRecord = { id: 12, title: 'Tee', price: '2500.00', options: size, variations: [small, medium], variationCount: 2 };
/**
 * The options once L has been added, while tee still has variations for S and M alone.
 */
const more = [{ name: 'Size', values: ['S', 'M', 'L'] }];
// Answers that a test sets later with backEnd come on top of these.
beforeEach(() =>
  backEnd({ 'GET v2/products/12': { product: tee }, 'GET v2/tags': { tags: [] }, 'GET v2/products': { products: { data: [], current_page: 1 } } }),
);

/**
 * The two ways into the editors for a stored product. They differ in where a save leads: from the
 * list back to the list, from the form back to the form with the result in its params.
 */
const fromList = { isEditScreen: true, fromViewProductVariations: true, action: 'SCREEN_EDIT_PRODUCT', id: 12 };
const fromForm = { isEditScreen: true, action: 'SCREEN_EDIT_PRODUCT', id: 12, unedited_product: tee };
/**
 * What the form was handed on return, or undefined when the current screen has no such param.
 */
const returned = () => (where()[1] as { productAction?: { type: string; data: { productWithVariations: ProductRecord } } }).productAction;

describe('the editor of options', () => {
  test('keeps what there was, and hands on what was added', async () => {
    await open('ADD_PRODUCT_VARIATION', { ...fromForm, product: tee });
    // The name and the first value of a stored option are both read-only.
    expect([field('Option'), field('Value')].map(({ props }) => (props as { editable: boolean }).editable)).toEqual([false, false]);
    expect([screen.queryByText('Add Another Option'), screen.queryByRole('button', { name: /^Remove/ })]).toEqual([null, null]);
    await press('Add option value');
    await press('Continue');
    // The value that was just added is still empty, and that is enough to stop Continue.
    expect(said()).toEqual(['Invalid Entry / One of the options or option values are empty, kindly fill or remove it.']);
    await press('OK');
    // Places count from 0, so 2 is the new value after S and M. A text with a hyphen leaves the
    // field empty, while the plain L below is taken.
    await type('Value', 'X-L', 2);
    expect(field('Value', 2)).toHaveProp('value', '');
    await type('Value', 'L', 2);
    await press('Continue');
    // The old options travel along with the new ones, so that the next screen can tell that they
    // differ.
    expect(where()).toEqual(['PRODUCT_VARIATION', { ...fromForm, product: { ...tee, options: more }, previousProductOptions: size }]);
  });

  test('makes two options for a new product', async () => {
    await open('ADD_PRODUCT_VARIATION', { product: { options: [] } });
    await press('Continue');
    expect(said()).toEqual(['Invalid Entry / Kindly enter product option and option values to continue.']);
    await press('OK');
    // A second option can't be added before the first one is filled in.
    expect(screen.getByRole('button', { name: 'Add Another Option' })).toBeDisabled();
    await type('Option', 'Colour');
    await press('Add option value');
    await type('Value', 'Red');
    await press('Add Another Option');
    // With two options the button is gone altogether: two is the limit.
    expect(screen.queryByText('Add Another Option')).toBeNull();
    await press('Remove option');
    await press('Continue');
    // The second option was removed while still empty, so Colour with Red is what goes on.
    expect(where()[1]).toMatchObject({ product: { options: [{ name: 'Colour', values: ['Red'] }] } });
  });
});

describe('the editor of variations', () => {
  test('a new variation gets its price and quantity; all are saved, once, and go back to the form', async () => {
    // What the server will answer. Its L has an id and a numeric price, which sets it apart from
    // the table on the screen.
    const product = { ...tee, options: more, variations: [small, medium, { id: 73, variant: 'L', price: 900 }] };
    const answer = later();
    backEnd({ 'PUT products/12': answer });
    // Puts the form under the editor, so that the save has a screen to go back to.
    await openBlank('PRODUCT');
    await open('PRODUCT_VARIATION', { ...fromForm, product: { ...tee, title: 'Typed', options: more }, previousProductOptions: size });
    await press('Edit S');
    // S is stored already, so its sheet has no quantity; L is new and gets one below.
    expect(screen.queryByLabelText('Quantity')).toBeNull();
    await press('Close');
    await press('Edit L');
    await type('Product price', '900');
    await type('Quantity', '4');
    await press('Save');
    await press('Yes, apply prices');
    // The answer is held back, so the second press comes while the first save is running. The
    // single request in sent() shows that it was ignored.
    await pressTwice('Save Product Variations');
    expect(screen.getByRole('button', { name: 'Edit S' })).toBeDisabled();
    answer.give({ product });
    await wait();
    const prices = { price: '900', cost: '', sales: '' };
    // The 900 entered for L has gone to S and M too, but their empty cost and discount price stay
    // null instead of turning into empty texts. S keeps its stock of 5, and the 0 of M is sent as
    // an empty text. The title is the one typed in the form, not the stored Tee.
    expect(sent()).toEqual([
      [
        'PUT products/12',
        {
          options: more,
          price: '2500.00',
          title: 'Typed',
          variations: [
            { ...small, price: '900', stock: 5 },
            { ...medium, price: '900', quantity: '', stock: '' },
            { variant: 'L', ...prices, stock: '4', quantity: '4' },
          ],
        },
      ],
    ]);
    // The form gets the product from the answer, with the id that L has now, not the rows of the
    // table.
    expect([where()[0], returned()?.data.productWithVariations]).toEqual(['PRODUCT', product]);
  });

  test('of a new product hands them to the form, unsent; one quantity is needed', async () => {
    await openBlank('PRODUCT');
    // There is no id and no isEditScreen here, so the product counts as new. Its variations are
    // made from the options S and M.
    await open('PRODUCT_VARIATION', { product: { price: '500', options: size, variations: [] } });
    await press('Save Product Variations');
    expect(said()).toEqual(['Invalid Entry / Kindly add quantity to atleast one variation.']);
    await press('OK');
    await press('Edit S');
    await type('Quantity', '4');
    await press('Save');
    await press("No, I'll add prices manually");
    await press('Save Product Variations');
    // Nothing was sent. M still has no quantity, as one filled row is enough.
    expect([sent(), returned()?.data.productWithVariations.variations]).toMatchObject([
      [],
      [
        { variant: 'S', quantity: '4' },
        { variant: 'M', quantity: '' },
      ],
    ]);
  });

  test('opened from the list of variations, it goes back there; a failed save stays', async () => {
    // Stacks the list, the options and the variations as a merchant would pass through them, so
    // that the way back can be checked.
    await openBlank('VIEW_PRODUCT_VARIATION');
    await open('ADD_PRODUCT_VARIATION', { ...fromList, product: tee });
    await open('PRODUCT_VARIATION', { ...fromList, product: tee, previousProductOptions: size });
    backEnd({ 'PUT products/12': status(403, { message: 'Not allowed' }) });
    await press('Edit S');
    await type('Product price', '900');
    await press('Save');
    // Closes the offer to apply the prices without an answer to it.
    await press('Close');
    await press('Save Product Variations');
    // After the refusal the screen stays, and the same table can be saved again below.
    expect([said(), where()[0]]).toEqual([['Updating product failed / Not allowed'], 'PRODUCT_VARIATION']);
    backEnd({ 'PUT products/12': { product: tee } });
    await press('Save Product Variations');
    // The return to the list also takes the options screen off the stack, so going back doesn't
    // lead into it.
    expect([where()[0], stack().includes('ADD_PRODUCT_VARIATION')]).toEqual(['VIEW_PRODUCT_VARIATION', false]);
  });

  test('whoever leaves while it saves is led nowhere else', async () => {
    const answer = later();
    backEnd({ 'PUT products/12': answer });
    await openBlank('PRODUCT');
    // The product has S alone while its options give S and M. The table therefore differs from
    // what is stored, and the save needs a request.
    await open('PRODUCT_VARIATION', { ...fromForm, product: { ...tee, variations: [small] }, previousProductOptions: [] });
    await press('Save Product Variations');
    await goBack();
    await openBlank('CUSTOMERS');
    // The answer arrives when the editor is gone; the wait leaves time for a late navigation to
    // show itself.
    answer.give({ product: tee });
    await wait(500);
    expect(where()[0]).toBe('CUSTOMERS');
  });

  test('a discount of the shop locks the discount price, and says where it is changed', async () => {
    // The discount is on S, yet it is M that is opened: one discounted variation locks the field
    // for all.
    await open('PRODUCT_VARIATION', { ...fromForm, product: { ...tee, variations: [{ ...small, has_discount: true }, medium] }, previousProductOptions: size });
    await press('Edit M');
    expect(field('Discount price')).toHaveProp('editable', false);
    await press('Discount price, locked');
    expect(said()[0]).toContain('Action disabled');
    await press('Go to Discount & Coupons');
    expect(where()[0]).toBe('DISCOUNTS');
    // Signs in somebody who may manage products but isn't the owner. The alert then has no button
    // that leads to the discounts.
    signIn({ products: { view: true, manage: true } });
    await open('PRODUCT_VARIATION', { ...fromForm, product: { ...tee, variations: [{ ...small, has_discount: true }, medium] }, previousProductOptions: size });
    await press('Edit M');
    await press('Discount price, locked');
    expect(screen.queryByText('Go to Discount & Coupons')).toBeNull();
    await press('OK');
  });
});

test.each(['ADD_PRODUCT_VARIATION', 'PRODUCT_VARIATION'] as const)('%s, opened by a link without its product, closes', async (route) => {
  // A link can carry texts only, so product is the word Tee and not a record. Both screens give
  // way to the home tab without an alert.
  await open(route, { id: '12', product: 'Tee' });
  expect([where()[0], said()]).toEqual(['HOME_TAB', []]);
});
