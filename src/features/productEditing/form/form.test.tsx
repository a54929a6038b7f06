/*
 * Runs the product form against a simulated back end, from opening the screen to the requests,
 * messages and navigation that follow. Default answers are set before each test, and a test then
 * puts its own over them by route. The helpers open the form for adding or editing, reload the
 * product beneath it, and read back fields, request bodies and the screen stack. Order matters
 * throughout: answers given in turn are used up by successive requests, so an additional load or
 * save would shift the later steps.
 */
import { act } from '@testing-library/react-native';
import type { ProductRecord } from '@/features/products/types';
import { returnTo } from '@/navigation/core/navigate';
import { queryCache } from '@/services/queryCache';
import { setAssignedLocations, setLocations } from '@/state/global/actions';
import { setAccountInfo } from '@/state/settings/actions';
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
  run,
  said,
  screen,
  sent,
  stack,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';

const ikeja = { id: 7, name: 'Ikeja' };
const lekki = { id: 8, name: 'Lekki' };
/**
 * The stored product as the server gives it: prices are strings and tags are objects, while the
 * form sends tags back as plain names.
 */
const tee: ProductRecord = {
  id: 12,
  title: 'Tee',
  price: '2500.00',
  sales: null,
  cost: null,
  quantity: 9,
  unit: 'pc',
  description: 'Cotton',
  details: '',
  status: 1,
  images: [],
  tags: [{ id: 3, tag: 'Shirts' }],
  options: [],
  variations: [],
};
/**
 * Size offers S and M, but only S exists as a variation, which leaves M free to be added.
 */
const sized: ProductRecord = {
  ...tee,
  options: [{ name: 'Size', values: ['S', 'M'] }],
  variationCount: 1,
  variations: [{ id: 71, variant: 'S', price: '2500.00', sales: null, quantity: 5 }],
};
/**
 * Answers the form needs around the product itself. Ikeja is the logged-in location, so location 7
 * is expected in bodies where nobody chose one.
 */
const around = {
  'GET locations/users/info': { data: { assigned_locations: [ikeja, lekki], logged_in_location: ikeja } },
  'GET v2/tags': { tags: [] },
  'GET settings/store': { store: { id: 1 } },
  'GET v2/products': { products: { data: [], current_page: 1 } },
};
beforeEach(() => backEnd(around));

const add = (more = {}) => open('PRODUCT', { action: 'SCREEN_ADD_PRODUCT', ...more });
/**
 * The answer must be in place before the screen opens, because opening it starts the load.
 */
const edit = (product: ProductRecord = tee) => {
  backEnd({ 'GET v2/products/12': { product } });
  return open('PRODUCT', { action: 'SCREEN_EDIT_PRODUCT', id: 12 });
};
/**
 * Changes the product on the server and makes the open form load it again, as if somebody else had
 * edited it.
 */
const reload = (product: ProductRecord) => {
  backEnd({ 'GET v2/products/12': { product } });
  // The invalidation runs inside act so that React applies its updates; the loads it starts are
  // awaited by the wait below.
  act(() => {
    void queryCache.invalidateQueries();
  });
  return wait();
};
/**
 * Reads what the field shows, formatting included, such as '2,500.00 - 12,000.00' for a range.
 */
const textIn = (label: string) => (field(label).props as { value: string }).value;
const isClosed = () => !stack().includes('PRODUCT');
const bodies = () => sent().map(([, body]) => body);

describe('a new product', () => {
  // The onboarding parameter changes the button's title and the event's name; the request stays
  // the same.
  test.each([
    [{}, 'Save Product', 'zavlo_product_add'],
    [{ onboarding_completion_task: true }, 'Add product', 'product_added'],
  ])('%j: a name and a price make one', async (params, button, event) => {
    backEnd({ 'POST products': { product: { ...tee, id: 40, store: { id: 1 } } } });
    await add(params);
    await type('Enter product name', 'Tee');
    await type('Enter price', '1,500');
    await pressTwice(button);
    // Arrays must match in length, so the one entry also proves that the second press sent
    // nothing. '1,500' goes out as '1500', and a stock of 10 goes along although none was typed.
    expect(sent()).toMatchObject([['POST products', { title: 'Tee', price: '1500', stock: 10, location_id: 7, location_ids: [7], tags: [] }]]);
    expect([isClosed(), said()]).toEqual([true, ['Product added successfully']]);
    // Sorted, so that the order in which the two services are told doesn't matter.
    expect(
      events()
        .map(([service, name]) => `${service as string} ${name as string}`)
        .sort(),
    ).toEqual([`customerIo ${event}`, `mixpanel ${event}`]);
    // The id 40 comes from the server's answer, so this shows that the answer was put into the
    // store.
    expect(store.getState().products.products).toHaveProperty('40');
  });

  test('says at the fields what is missing, and in a banner what has no field', async () => {
    await add();
    await press('Save Product');
    for (const text of ['Please enter a title for the product', 'Please enter a price for the product']) expect(screen.getByText(text)).toBeTruthy();
    expect(said()).toEqual([]);
    await type('Enter product name', 'Tee');
    // Until here the missing price was told at its field and said() was empty; after this answer
    // the same message comes as a banner.
    await press('Yes, it does');
    await press('Save Product');
    expect([said(), sent()]).toEqual([['Please enter a price for the product'], []]);
  });

  // Each row gives the first answer and the message it leads to. An answer that succeeds but holds
  // no product counts as a failure too.
  test.each<[string, unknown, string]>([
    ['without the product', {}, 'Adding product failed. Please try again'],
    ['refused', status(403, { message: 'Too many products' }), 'Adding product failed / Too many products'],
    ['lost', noConnection, 'Adding product failed / Please check your network connection and try again'],
    ['broken', status(500), 'Oops... / An unexpected error occured. We are resolving it.'],
  ])('a save that is %s keeps what was typed', async (_, answer, text) => {
    // The second answer serves the retry, which shows that the same form can still be saved after
    // the failure.
    backEnd({ 'POST products': inTurn(answer, { product: tee }) });
    await add();
    await type('Enter product name', 'Tee');
    await type('Enter price', '1500');
    await press('Save Product');
    expect([said(), isClosed(), textIn('Enter product name')]).toEqual([[text], false, 'Tee']);
    await press('Save Product');
    expect(isClosed()).toBe(true);
  });

  test('whose answer was lost is sent again only by the merchant’s word where the app knew no products before', async () => {
    // The product list stays unanswered during the first save, so there is nothing to compare with
    // when its answer is lost.
    backEnd({ 'GET v2/products': later(), 'POST products': inTurn(noConnection, { product: tee }) });
    await add();
    await type('Enter product name', 'Tee');
    await type('Enter price', '1500');
    await press('Save Product');
    // Now the list can be loaded, while the route for saving keeps its second answer.
    backEnd(around);
    await press('Save Product');
    // Still one request: the second press only asked the merchant to check. "Save Again" then
    // sends the second.
    expect([sent().length, said().at(-1)]).toEqual([1, expect.stringMatching(/^Please check first/)]);
    await press('Save Again');
    expect([sent().length, isClosed()]).toEqual([2, true]);
  });

  test('has the stock of its variations, which only their editor changes', async () => {
    await add();
    // Leaves the form first, so that returnTo has a screen to come back from with its result.
    await press('Select Product Collections');
    const productWithVariations = {
      options: sized.options,
      variations: [
        { variant: 'S', price: '5', quantity: '4', stock: '4' },
        { variant: 'M', price: '5', quantity: 3 },
      ],
    };
    await run(() => returnTo('PRODUCT', { productAction: { type: 'set_product_variations', data: { productWithVariations } } }));
    // 4 and 3 make 7: the string '4' is added as a number, and S counts once although it has both
    // quantity and stock.
    await press('Stock Quantity, 7');
    expect(screen.getByText('Sorry that is not allowed...')).toBeTruthy();
    await press('Edit variation stock quantity');
    expect(where()).toEqual([
      'PRODUCT_VARIATION',
      expect.objectContaining({ isEditScreen: false, product: expect.objectContaining(productWithVariations) as unknown }),
    ]);
  });

  test('is sold where the merchant chooses; only the cross and "Continue" forget what was ticked', async () => {
    dispatch(setLocations([ikeja, lekki]));
    backEnd({ 'POST products': { product: tee } });
    await add();
    await press('Select store location');
    await press('Lekki');
    // Closing drops the tick, so Lekki is unticked on the next opening and has to be pressed
    // again.
    await press('Close');
    await press('Select store location');
    expect(screen.getByRole('checkbox', { name: 'Lekki' })).not.toBeChecked();
    await press('Lekki');
    await press('Continue');
    expect(field('Select store location')).toHaveAccessibilityValue({ text: 'Ikeja, Lekki' });
    await press('Select store location');
    // Both are ticked by now, so these presses untick them. With none chosen the body has no
    // location_ids at all, not even an empty list.
    for (const name of ['Ikeja', 'Lekki']) await press(name);
    await press('Continue');
    await type('Enter product name', 'Tee');
    await type('Enter price', '1500');
    await press('Save Product');
    expect(bodies()[0]).not.toHaveProperty('location_ids');
  });

  test('staff with one location sell it there', async () => {
    // Being staff and having a single assigned location together leave nothing to choose, so the
    // field is disabled.
    dispatch(setAccountInfo({ is_staff: '1' }), setAssignedLocations([ikeja]));
    backEnd({ 'GET locations/users/info': { data: { assigned_locations: [ikeja] } } });
    await add();
    expect(field('Select store location')).toBeDisabled();
  });
});

describe('a product that is edited', () => {
  test('goes back whole, with its change, and stays in the other shops unless the merchant chooses', async () => {
    dispatch(setLocations([ikeja, lekki]));
    // The first save is refused so that one form sends two bodies: one before a location is chosen
    // and one after.
    backEnd({ 'PUT products/12': inTurn(status(422), { product: tee }) });
    await edit();
    await type('Enter product name', 'T-shirt');
    await press('Save Product');
    await press('Select store location');
    await press('Lekki');
    await press('Continue');
    await press('Save Product');
    // The product goes back with its untouched fields too; only the tags change shape, from
    // objects to ['Shirts'], and the logged-in location is added.
    const whole = { ...tee, title: 'T-shirt', tags: ['Shirts'], location_id: 7 };
    expect(sent()).toMatchObject([
      ['PUT products/12', whole],
      ['PUT products/12', { ...whole, location_ids: [7, 8] }],
    ]);
    // toMatchObject ignores additional keys, so their absence needs a check of its own.
    for (const field of ['stock', 'location_ids']) expect(bodies()[0]).not.toHaveProperty(field);
    // The slice drops the message of the refused save; the empty rest shows that the successful
    // one says nothing.
    expect([isClosed(), said().slice(1), events().map(([, name]) => name)]).toEqual([true, [], ['zavlo_product_edit']]);
  });

  test("keeps what others have changed since it was opened; when that can't be loaded, nothing is sent", async () => {
    await edit(sized);
    const green = { id: 72, variant: 'Green', price: '2700.00', sales: null, quantity: 6 };
    // Somebody else has meanwhile changed the price and status, sold S down from 5 to 3 and added
    // Green.
    const newest = { ...sized, price: '3000.00', status: 0, variations: [{ ...sized.variations![0]!, quantity: 3 }, green], variationCount: 2 };
    // A save loads the product again before it sends. The first load fails, so nothing goes out;
    // the second brings the newest state, over which only the typed description is laid.
    backEnd({ 'GET v2/products/12': inTurn(noConnection, { product: newest }), 'PUT products/12': { product: newest } });
    await type('Enter product description', 'Linen');
    await press('Save Product');
    expect([sent(), isClosed(), textIn('Enter product description')]).toEqual([[], false, 'Linen']);
    await press('Save Product');
    expect(sent()).toMatchObject([['PUT products/12', { ...newest, description: 'Linen', tags: ['Shirts'] }]]);
  });

  test('is loaded once, although its options are a part of their own', async () => {
    // Held back, so that the form and its options part are both waiting on the same load if they
    // ask separately.
    const answer = later();
    backEnd({ 'GET v2/products/12': answer });
    await open('PRODUCT', { action: 'SCREEN_EDIT_PRODUCT', id: 12 });
    answer.give({ product: sized });
    await wait();
    expect(screen.getByRole('button', { name: 'Add Variations' })).toBeTruthy();
    // One request in total, although the options part asks for the product as well.
    expect(asked().filter((path) => path.startsWith('v2/products/12'))).toHaveLength(1);
  });

  test('can be saved only once it has come; one that never comes closes the form', async () => {
    const answer = later();
    backEnd({ 'GET v2/products/12': answer });
    await open('PRODUCT', { action: 'SCREEN_EDIT_PRODUCT', id: 12 });
    expect([screen.queryByRole('button', { name: 'Save Product' }), screen.queryByLabelText('Enter product name')]).toEqual([null, null]);
    answer.give(status(404));
    await wait(2000);
    expect([isClosed(), said()]).toEqual([true, ['Product no longer exists or not available in current logged in location']]);
    // Without an id there is nothing to load: the screen closes at once, and the count of messages
    // stays at 1.
    await open('PRODUCT', { action: 'SCREEN_EDIT_PRODUCT' });
    expect([isClosed(), said().length]).toEqual([true, 1]);
  });

  test('keeps what was typed when it is reloaded, when somebody deletes it, and when its save is refused for a field', async () => {
    backEnd({ 'PUT products/12': inTurn(status(422, { errors: { title: ['The title has already been taken.'] } }), status(404)) });
    await edit();
    await type('Enter product name', 'T-shirt');
    // The typed title wins over 'Tea', while the untouched description and quantity follow the
    // server.
    await reload({ ...tee, title: 'Tea', description: 'Linen', quantity: 4 });
    expect([textIn('Enter product name'), textIn('Enter product description')]).toEqual(['T-shirt', 'Linen']);
    await press('Save Product');
    expect(bodies()[0]).toMatchObject({ title: 'T-shirt', description: 'Linen', quantity: 4 });
    expect(screen.getByText('The title has already been taken.')).toBeTruthy();
    // From here the product can't be loaded any more, yet the form stays open with what was typed.
    backEnd({ 'GET v2/products/12': status(404) });
    act(() => {
      void queryCache.invalidateQueries();
    });
    await wait(2000);
    await press('Save Product');
    expect([textIn('Enter product name'), said()]).toEqual(['T-shirt', ['Updating product failed / It may have been deleted meanwhile']]);
  });

  test('takes a result of another screen once: what is edited afterwards stays', async () => {
    await edit(sized);
    await press('Edit Options');
    // The result changes S from 2500 to 2700, so the three prices in this test tell the stored,
    // returned and typed values apart.
    const productWithVariations = { ...sized, variations: [{ ...sized.variations![0], price: '2700' }] };
    await run(() => returnTo('PRODUCT', { productAction: { type: 'set_product_variations', data: { productWithVariations } } }));
    expect(textIn('Enter price')).toBe('2700');
    await press('Edit Price');
    await type('Price of S', '3000');
    await press('Done');
    expect(textIn('Enter price')).toBe('3000');
    await press('Select Product Collections');
    // Coming back to the form must not apply the earlier result again, or the price would fall
    // from 3000 to 2700.
    await goBack();
    expect(textIn('Enter price')).toBe('3000');
  });

  test('a discount of the shop leaves no field for another', async () => {
    await edit({ ...tee, has_discount: true, cost: '900' });
    // 2500 less a cost of 900 is 1600, and 1600 / 900 is 177.78%.
    expect([screen.queryByLabelText('Discount price'), screen.getByText('Profit: ₦1,600.00 (177.78%)')]).toEqual([null, expect.anything()]);
    await type('Cost price', '');
    expect(field('Cost price')).toBeTruthy();
  });
});

describe('the prices of all variations', () => {
  test('are changed together, and none may be missing', async () => {
    // Two different prices make the price field show a range from the lowest to the highest.
    await edit({ ...sized, variations: [...sized.variations!, { id: 72, variant: 'M', price: '12000', cost: '5' }] });
    expect(textIn('Enter price')).toBe('2,500.00 - 12,000.00');
    await press('Edit Price');
    await type('Price of S', '');
    await press('Done');
    expect(screen.getByText('price cannot be empty.')).toBeTruthy();
    // Closed and opened again, the table still holds it; what nobody typed follows the product.
    await press('Close');
    // M moves from 12000 to 13000 on the server. Nobody typed there, so the table shows the new
    // price, while the emptied S stays empty.
    await reload({ ...sized, variations: [...sized.variations!, { id: 72, variant: 'M', price: '13000', cost: '5' }] });
    await press('Edit Price');
    expect([textIn('Price of S'), textIn('Price of M')]).toEqual(['', '13000']);
    await type('Price of S', '3000');
    await press('Done', { at: 1 });
    expect(textIn('Enter price')).toBe('3,000.00 - 13,000.00');
  });

  test('stay as they are while the form is saved: it closes then, and new ones would be lost', async () => {
    // Never answered, so the save stays under way while the link is checked.
    backEnd({ 'PUT products/12': later() });
    await edit(sized);
    await type('Enter product description', 'Linen');
    await press('Save Product');
    expect(screen.getByRole('link', { name: 'Edit Price' })).toBeDisabled();
  });
});

describe('single variations', () => {
  // Several rows can have a select with the same label, so at picks the row; the role then tells
  // the value's radio from other text.
  const choose = async (label: string, value: string, at = 0) => {
    await press(label, { at });
    await press(value, { role: 'radio' });
  };

  test('of a stored product are saved at once, and the form goes on with what came back', async () => {
    // M comes back with an id of its own and zeros for price and quantity, as it was sent.
    const saved = [...sized.variations!, { id: 72, variant: 'M', price: 0, quantity: 0 }];
    // The first answer has no product, so that save counts as failed and the rows must stay for
    // another try.
    backEnd({ 'PUT products/12': inTurn({}, { product: { ...sized, variations: saved } }) });
    await edit(sized);
    await type('Enter product name', 'T-shirt');
    await press('Add Variations');
    await choose('Size', 'S');
    expect(said()).toEqual(['Invalid action / The variation exists in the saved variations.']);
    await press('OK');
    await choose('Size', 'M');
    await press('Add Variations');
    expect(said().at(-1)).toBe('Action Failed / Updating product failed. Please try again');
    await press('OK');
    // The first load serves the save itself, the second the form after it, which then has to know
    // M.
    backEnd({ 'GET v2/products/12': inTurn({ product: sized }, { product: { ...sized, variations: saved } }) });
    await press('Add Variations');
    // The title is the stored 'Tee', not the typed 'T-shirt': adding a variation doesn't save the
    // unfinished form along with it.
    expect(sent().at(-1)).toEqual(['PUT products/12', { title: 'Tee', variations: [...sized.variations!, { variant: 'M', price: 0, cost: 0, quantity: 0 }] }]);
    expect(screen.getByText("You've successfully added 1 new variations.")).toBeTruthy();
    await press('Done');
    expect(textIn('Enter product name')).toBe('T-shirt');
    await press('Save Product');
    // The later save of the form sends the typed title together with M, which shows that the form
    // took over the returned variations.
    expect(bodies().at(-1)).toMatchObject({ title: 'T-shirt', variations: saved });
  });
});
