/*
 * Plays through the onboarding dashboard as a merchant would, with scripted answers from the back
 * end, and checks the text shown, the route and the store. The demo import makes two requests,
 * first for the samples and then for the newest products, and moves on only when both bring what
 * is expected. Stages are given as numbers or as strings, since a link delivers text.
 */
import { setCurrentLocation, setOnboardingStatus } from '@/state/global/actions';
import { backEnd, goBack, later, open, press, said, screen, status, store, used, wait, where } from '@/testing';

/**
 * The scripted answers are keyed by method and path, for the products with the query string too.
 */
const IMPORT = 'GET bootstrap/demo';
const PRODUCTS = 'GET v2/products?limit=10&page=1&orderByField=created_at&orderBy=desc';

test('leads from the shop to the first product, with demo data to try it with', async () => {
  // Starts from 0, so that the 1 expected below must come from opening the screen.
  store.dispatch(setOnboardingStatus(0));
  backEnd({
    [IMPORT]: { message: 'Successfully added' },
    [PRODUCTS]: {
      products: {
        data: [
          { id: 1, title: 'Old' },
          { id: 2, title: 'Cap' },
          { id: 1, title: 'Bag' },
        ],
      },
    },
  });
  await open('ONBOARDING_DASHBOARD');
  expect(store.getState().global.onboardingStatus).toBe(1);
  await press('I don’t want to set it up now');
  expect(screen.getByText(/^You can continue setting up your store later\. It is time/)).toBeTruthy();
  await press('Import demo data');
  // Products are kept by id, and a later one replaces an earlier one: 'Bag' takes the place of
  // 'Old' under 1.
  expect(store.getState().products.products).toEqual({ 1: { id: 1, title: 'Bag' }, 2: { id: 2, title: 'Cap' } });
  // The import leads straight to stage 3, on the same route with new parameters.
  expect(where()).toEqual(['ONBOARDING_DASHBOARD', { stage: 3 }]);
  expect(screen.getByText(/^You have added a couple of products\./)).toBeTruthy();
});

// Each row holds a name for the case, the answers and the messages expected. An import that
// reports success but is followed by an empty product list counts as failed.
test.each<[string, Parameters<typeof backEnd>[0], string[]]>([
  ['another message', { [IMPORT]: { message: 'Added' } }, ['Could not import demo data. Please try again']],
  ['no products', { [IMPORT]: { message: 'Successfully added' }, [PRODUCTS]: { products: { data: [] } } }, ['Could not import demo data. Please try again']],
  ['a refusal', { [IMPORT]: status(403) }, ['Please try again']],
  ['a fault of the server', { [IMPORT]: status(500) }, ['An unexpected error occured. We are resolving it.']],
])('a demo import answered with %s changes nothing', async (_, answers, shown) => {
  backEnd(answers);
  await open('ONBOARDING_DASHBOARD', { stage: '1' });
  await press('Import demo data');
  // Keeps what follows the last ' / ' of a message, or the whole message if it has none.
  expect(said().map((text) => text.split(' / ').at(-1))).toEqual(shown);
  // The stage is still the string it was opened with, and the products were never filled.
  expect([where()[1], store.getState().products.products]).toEqual([{ stage: '1' }, null]);
});

test('a demo import that ends after the merchant has gone on leaves them where they are', async () => {
  // Holds the answer back until give is called, so that the merchant can leave in between.
  const imported = later();
  backEnd({ [IMPORT]: imported, [PRODUCTS]: { products: { data: [{ id: 1, title: 'Bag' }] } } });
  await open('ONBOARDING_DASHBOARD', { stage: '1', setupSkipped: 'true' });
  expect(screen.getByText(/^You can continue setting up your store later/)).toBeTruthy();
  await press('Import demo data');
  await goBack();
  imported.give({ message: 'Successfully added' });
  await wait();
  // The products still reach the store; only the move to the next stage is left out.
  expect([where(), store.getState().products.products]).toEqual([['HOME_TAB'], { 1: { id: 1, title: 'Bag' } }]);
});

test('shares the new product as it is sold at the present location', async () => {
  store.dispatch(setCurrentLocation({ id: 4, name: 'Yaba' }));
  await open('ONBOARDING_DASHBOARD', { stage: 2, product: { id: 1, title: 'Bag', price_formatted: '₦500.00', url: 'https://shop.example/bag' } });
  await press('Share Product Link');
  // The id of the present location, 4, is added to the product's address as a query.
  expect(used()).toEqual([['share', 'Bag, ₦500.00. https://shop.example/bag?location=4']]);
});

test('opened by a link at the second stage it has no product to share', async () => {
  // A link carries just the stage, so the share button is left out instead of failing on a product
  // that is not there.
  await open('ONBOARDING_DASHBOARD', { stage: '2' });
  expect(screen.getByText('Start making money')).toBeTruthy();
  expect(screen.queryByText('Share Product Link')).toBeNull();
});
