import { Share } from 'react-native';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryCache } from '@/services/queryCache';
import {
  asked,
  backEnd,
  dispatch,
  events,
  inTurn,
  later,
  noConnection,
  open,
  outside,
  press,
  run,
  said,
  screen,
  scrollToEnd,
  sent,
  status,
  wait,
  where,
} from '@/testing';
import { setAccountInfo } from '@/state/settings/actions';

const product = {
  id: 12,
  title: 'Tee',
  name: 'Tee',
  status: 1,
  price: 2500,
  url: 'https://ada.example/tee',
  tags: [{ id: 3, tag: 'Menswear' }],
  use_multilocation: true,
  variations: [
    { id: 71, variant: 'S', quantity: 5 },
    { id: 72, variant: 'M', quantity: 0 },
  ],
  variationCount: 2,
};
const small = { ...product.variations[0], price: '2500.00', price_formatted: '₦2,500.00', sales: 2000, sales_formatted: '₦2,000.00', product };
const entry = {
  source_type: 'App\\Order',
  source_id: 40,
  action: 'sold',
  quantity: -2,
  quantity_before: 7,
  quantity_after: 5,
  created_at: '2024-03-05 14:15:00',
};
const ledger = (data: object[], current_page = 1, next_page_url: string | null = null) => ({
  ledger_history: { total_sold: '31', total_added: 0, total_removed: 0, total_returned: 0, history: { data, current_page, next_page_url } },
});

const hasSeenNews = { mobile_updates: { product_variations_walkthrough: { status: 'viewed', app_version: '1', viewed_at: '' } } };
beforeEach(() => {
  dispatch(setAccountInfo({ id: 1, name: 'Ada', app_flags: hasSeenNews }));
  backEnd({
    'GET v2/products/12': { product },
    'GET product_variations/71': { product_variations: small },
    'GET v2/products': { products: { data: [] } },
    'GET v2/tags': { tags: [] },
    'GET product_variations/71/histories/summary': { summary: { total_sold: '3' } },
    'GET inventory/settings': {},
  });
});

describe('the variations of a product', () => {
  test('each leads on, and can be deleted', async () => {
    backEnd({ 'PUT products/12': { product: { ...product, variations: product.variations.slice(1) } } });
    await open('VIEW_PRODUCT_VARIATION', { id: 12 });
    expect(screen.getByText('Total variations: 2')).toBeTruthy();
    await press('Options for S');
    await press('Delete Variation');
    await press('Yes, Delete');
    expect(sent()).toMatchObject([['PUT products/12', { title: 'Tee', variations: [{ id: 72 }], tags: ['Menswear'] }]]);
    await press(/^M/);
    expect(where()).toEqual(['PRODUCT_VARTIATIONS_DETAILS', { product_id: 12, variation_id: 72 }]);
  });

  test('can be edited with all that is known of the product', async () => {
    await open('VIEW_PRODUCT_VARIATION', { id: 12 });
    await press('Edit');
    expect(where()).toEqual(['ADD_PRODUCT_VARIATION', { action: 'SCREEN_EDIT_PRODUCT', id: 12, isEditScreen: true, fromViewProductVariations: true, product }]);
  });

  test('that could not be loaded are not missing', async () => {
    backEnd({ 'GET v2/products/12': inTurn(noConnection, noConnection, { product }) });
    await open('VIEW_PRODUCT_VARIATION', { id: 12 });
    await wait(1500);
    expect(screen.getByText('Total variations: ')).toBeTruthy();
    await press('Try again');
    expect(screen.getByText('5 in stock')).toBeTruthy();
  });

  test('each piece of news about them is closed by itself', async () => {
    dispatch(setAccountInfo({ id: 1, name: 'Ada' }));
    backEnd({ 'POST set/appflags': {}, 'GET settings/profile': later() });
    await open('VIEW_PRODUCT_VARIATION', { id: 12 });
    await wait(500);
    await press('Okay');
    await press('Close');
    await wait(1000);
    const [, [, flags]] = sent() as [unknown, [string, { mobile_updates: object }]];
    expect(Object.keys(flags.mobile_updates)).toEqual(['product_variations_walkthrough', 'product_variations_whats_new_card']);
  });
});

describe('one variation', () => {
  const show = () => open('PRODUCT_VARTIATIONS_DETAILS', { product_id: 12, variation_id: '71' });

  test('shows its own stock and ledger, and leads to all movements', async () => {
    await show();
    for (const text of ['S', 'Overall Total Sold', '3', 'Ikeja']) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
    await press('View Product History');
    expect(where()).toEqual(['VIEW_PRODUCT_HISTORY', { id: 12, variation_id: 71 }]);
  });

  test('is shared with its price; one of a published product counts twice', async () => {
    const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
    await show();
    await press('Share Product');
    expect(share.mock.calls[0]![0]).toEqual({ message: 'S(Tee), ₦2,000.00. https://ada.example/tee?location=7' });
    expect(outside.calls.filter(({ service }) => service === 'appsFlyer')).toHaveLength(2);
  });

  test('is deleted after a question, and its screen closes without a word', async () => {
    await show();
    backEnd({ 'PUT products/12': { product }, 'GET product_variations/71': status(404) });
    await press('Delete');
    await press('Delete');
    expect(events()).toMatchObject([['mixpanel', 'zavlo_product_edit', { products: { variations: [{ id: 72 }] } }]]);
    await wait(1500);
    expect([where()[0], said()]).toEqual(['HOME_TAB', ['Confirm Action / Are you sure you want to delete S?']]);
  });

  test('deleted by somebody else, it closes and says so', async () => {
    await show();
    backEnd({ 'GET product_variations/71': status(404) });
    await run(() => queryCache.invalidateQueries({ queryKey: [QUERY_KEYS.ZAVLO_PRODUCT_VARIATION_BY_ID] }));
    await wait(1500);
    expect([where()[0], said()]).toEqual(['HOME_TAB', ['Product variation no longer exists or not available in current logged in location']]);
  });
});

describe('the ledger', () => {
  test('comes in pages; its totals are those of the whole time, and an order in it opens', async () => {
    const added = { ...entry, source_type: 'App\\Product', action: 'added', quantity: 1, user: { name: 'Ada' } };
    backEnd({ 'GET products/12/histories': inTurn(ledger([added, ...Array.from({ length: 14 }, () => entry)], 1, 'next'), ledger([], 2)) });
    await open('VIEW_PRODUCT_HISTORY', { id: 12 });
    expect(screen.getByText('31')).toBeTruthy();
    expect(screen.getByText('Ada added 1 item')).toBeTruthy();
    await scrollToEnd();
    expect(asked().filter((path) => path.includes('page=2'))).toHaveLength(1);
    await press(/^Sold/);
    expect(where()).toEqual(['ORDER_DETAILS', { id: 40 }]);
  });

  test('of a variation is its own, and each time frame another one', async () => {
    jest.setSystemTime(new Date(2024, 2, 9));
    backEnd({ 'GET product_variations/71/histories': inTurn(ledger([]), noConnection) });
    await open('VIEW_PRODUCT_HISTORY', { id: 12, variation_id: 71 });
    expect(screen.getByText('History is empty')).toBeTruthy();
    await press('Time frame: This week');
    await press('Today');
    expect(screen.getAllByText('–')).toHaveLength(4);
    expect(screen.getByText('Your history could not be loaded')).toBeTruthy();
    expect(asked().map((path) => path.replace(/&is_variation.*/, ''))).toEqual([
      'product_variations/71/histories?from_date=2024-03-03&to_date=2024-03-09',
      'product_variations/71/histories?from_date=2024-03-09&to_date=2024-03-09',
    ]);
  });
});

test('what was added is confirmed in one sum, and "Done" goes back', async () => {
  await open('PRODUCT_STOCK_CHANGE_SUCCESS', {
    action: 'add',
    variations: [
      { variant: 'S', new_quantity: 2 },
      { variant: 'M', new_quantity: '5' },
    ],
  });
  expect(screen.getByText("You've successfully added 7 items to the\nproduct inventory")).toBeTruthy();
  await press('Done');
  expect(where()).toEqual(['HOME_TAB']);
});

describe('the activities', () => {
  const activity = {
    subject: { image: null, variations: [{ id: 71, variant: 'S', price: 2500 }] },
    properties: { product_variation_id: 71, quantity: 2 },
    description: 'added to inventory',
    created_at: 'x',
  };
  const log = (...data: object[]) => ({ status: true, product_activities: { data } });

  test('of one kind are listed, about a variation or the product itself', async () => {
    backEnd({ 'GET products/12/activities/added': log(activity, { ...activity, properties: { quantity: 4 } }) });
    await open('VIEW_PRODUCT_ACTIVITY_LOG', { id: 12, status: 'product_added' });
    for (const text of ['Product added', 'S', '2 added to inventory', '4 added to inventory ']) expect(screen.getByText(text)).toBeTruthy();
  });

  test('that did not come can be asked for again; a kind that no one knows asks for nothing', async () => {
    backEnd({ 'GET products/12/activities/sold': inTurn(noConnection, log(activity)) });
    await open('VIEW_PRODUCT_ACTIVITY_LOG', { id: 12, status: 'product_sold' });
    await press('Try again');
    expect(screen.getByText('₦2,500.00')).toBeTruthy();
    const before = asked().length;
    await open('VIEW_PRODUCT_ACTIVITY_LOG', { id: 12, status: 'toString' });
    expect(screen.getByText('There are no activities.')).toBeTruthy();
    expect(asked()).toHaveLength(before);
  });
});
