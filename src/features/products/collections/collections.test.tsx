import { setStringAsync } from 'expo-clipboard';
import { Linking, Share } from 'react-native';
import { returnTo } from '@/navigation/core/navigate';
import { queryCache } from '@/services/queryCache';
import { setStoreInfo } from '@/state/settings/actions';
import {
  act,
  backEnd,
  dispatch,
  field,
  fireEvent,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  openBlank,
  outside,
  press,
  pressBehind,
  run,
  said,
  screen,
  sent,
  signIn,
  stack,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';
import { NAVIGATION_RETURN_ACTION_SELECT_PRODUCT } from '../constants';
import { setTags } from '../state/actions';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const menswear = { id: 3, tag: 'Menswear', products_count: 3, url: 'https://ada.example/c/3', created_at: '2024-03-05 14:20:00' };
const sale = { id: 4, tag: 'Sale & more', created_at: '2024-03-04 14:20:00' };
const tags = [menswear, sale];
const statistics = () =>
  outside.calls
    .filter(({ service }) => service === 'appsFlyer')
    .map(({ args }) => args)
    .filter(([event]) => String(event).startsWith('zavlo_collection'));
const names = () => Object.values(store.getState().products.tags ?? {}).map(({ tag }) => tag);

beforeEach(() => {
  dispatch(setStoreInfo({ url_link: 'https://ada.example' } as never));
  backEnd({
    'GET v2/tags': { tags },
    'GET v2/products': { products: { data: [], current_page: 1 } },
    'GET inventory/settings': {},
    'GET locations/users/info': { data: {} },
  });
});

describe('the collections of the shop', () => {
  const openTab = async () => {
    await open('PRODUCTS');
    await press('Collections', { role: 'tab' });
  };

  test('are found, shared, opened outside the app and inside it', async () => {
    const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
    jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
    await openTab();
    await press('Share Link', { at: 1 });
    expect(share.mock.calls).toEqual([[{ message: 'https://ada.example/browse/Sale%20%26%20more?location=7' }]]);
    await pressBehind('Open', 'Menswear');
    expect(said()).toEqual(['Oops... / Unable to open url']);
    await type('Search by collections...', 'MENS');
    expect(screen.queryByText('Sale & more')).toBeNull();
    await type('Search by collections...', 'zzz');
    expect(screen.getByText('No collections match your search terms')).toBeTruthy();
    await type('Search by collections...', '');
    await press('Menswear');
    expect(where()).toEqual(['COLLECTION_DETAILS', { id: 3 }]);
  });

  test('a new one keeps its title until the back end has made it', async () => {
    backEnd({
      'POST tags': inTurn(status(422, { message: 'The tag has already been taken.' }), { status: 'success', tags: [{ id: 5, tag: 'Kids' }, ...tags] }),
    });
    await openTab();
    await press('Add Collection');
    await type('Collection Title', '  ');
    await press('Add Collection');
    await press('Add Collection');
    await type('Collection Title', 'Kids');
    await press('Add Collection');
    expect(said()).toEqual(['The collection could not be added / The tag has already been taken.']);
    expect(field('Collection Title')).toHaveProp('value', 'Kids');
    await press('Add Collection');
    expect(sent()).toEqual([
      ['POST tags', { tag: 'Kids' }],
      ['POST tags', { tag: 'Kids' }],
    ]);
    expect([screen.queryByLabelText('Collection Title'), names(), statistics()]).toEqual([
      null,
      ['Menswear', 'Sale & more', 'Kids'],
      [['zavlo_collection_add', { tag: 'Kids' }]],
    ]);
  });

  test('a title can be typed anew from nothing; left empty, the field has the old one again', async () => {
    await openTab();
    await pressBehind('Edit', 'Menswear');
    await type('Collection Title', '');
    expect(field('Collection Title')).toHaveProp('value', '');
    act(() => fireEvent(field('Collection Title'), 'blur'));
    expect(field('Collection Title')).toHaveProp('value', 'Menswear');
  });

  test('what was typed for one is never the name of another', async () => {
    backEnd({ 'PUT tags/4': { status: 'success', tags: [menswear, { ...sale, tag: 'Clearance' }] } });
    await openTab();
    await pressBehind('Edit', 'Menswear');
    await type('Collection Title', 'Shirts');
    await press('Close');
    await pressBehind('Edit', 'Sale & more');
    expect(field('Collection Title')).toHaveProp('value', 'Sale & more');
    await press('Save');
    await pressBehind('Edit', 'Sale & more');
    await type('Collection Title', 'Clearance');
    await press('Save');
    expect([sent(), names()]).toEqual([[['PUT tags/4', { tag: 'Clearance' }]], ['Menswear', 'Clearance']]);
  });

  test.each<[string, unknown, string[], string[]]>([
    ['deleted', { status: 'success' }, [], ['Sale & more']],
    ['deleted by somebody else', status(404), [], ['Sale & more']],
    ['kept', {}, ['The collection could not be deleted. Please try again'], ['Menswear', 'Sale & more']],
    ['refused', status(403, { message: 'Not you' }), ['The collection could not be deleted / Not you'], ['Menswear', 'Sale & more']],
  ])('one that is %s', async (_, answer, texts, left) => {
    backEnd({ 'DELETE tags/3': answer });
    await openTab();
    await pressBehind('Delete', 'Menswear');
    await press('Delete');
    expect([said(), names()]).toEqual([['Confirm Action / Are you sure you want to delete this collection (Menswear)?', ...texts], left]);
  });

  test('staff who may only look can share them', async () => {
    signIn({ products: { view: true } });
    await openTab();
    expect(screen.getAllByText('Share Link')).toHaveLength(2);
    expect(screen.queryByText(/^(Open|Edit|Delete)$/, { includeHiddenElements: true })).toBeNull();
  });

  test('known ones stay when they could not be loaded again; unknown ones are not an empty shop', async () => {
    backEnd({ 'GET v2/tags': noConnection });
    await openTab();
    expect(screen.getByText('Your collections could not be loaded')).toBeTruthy();
    dispatch(setTags({ 3: menswear }));
    await press('Products', { role: 'tab' });
    await press('Collections', { role: 'tab' });
    expect(screen.getByText('Menswear')).toBeTruthy();
  });

  test('an answer that was asked for before a deletion does not bring the deleted one back', async () => {
    const old = later();
    backEnd({ 'GET v2/tags': old, 'DELETE tags/3': { status: 'success' } });
    dispatch(setTags({ 3: menswear, 4: sale }));
    await openTab();
    await pressBehind('Delete', 'Menswear');
    await press('Delete');
    old.give({ tags });
    await wait();
    expect(names()).toEqual(['Sale & more']);
  });

  test('an empty shop is not told of before it was asked again', async () => {
    const answer = later();
    backEnd({ 'GET v2/tags': answer });
    dispatch(setTags({}));
    await openTab();
    expect(screen.queryByText('You have no collections yet')).toBeNull();
    answer.give({ tags: [] });
    await wait();
    expect(screen.getByText('You have no collections yet')).toBeTruthy();
  });
});

describe('one collection', () => {
  const product = (id: number, more: object = {}) => ({
    id,
    title: `P${id}`,
    name: `Product ${id}`,
    manage_stock: 1,
    quantity: id,
    tags: [{ id: 3, tag: 'Menswear' }],
    ...more,
  });
  // The last one is in it without naming it.
  const collection = { ...menswear, products: [product(9), product(2), product(7, { tags: [] })] };
  const openIt = async () => {
    backEnd({ 'GET tags/3': { collection } });
    await open('COLLECTION_DETAILS', { id: 3 });
  };
  const pick = async (...ids: number[]) => {
    act(() => returnTo('COLLECTION_DETAILS', { type: NAVIGATION_RETURN_ACTION_SELECT_PRODUCT, data: Object.fromEntries(ids.map((id) => [id, { id }])) }));
    await wait(500);
  };

  test('has a page for its buyers, and another link to copy', async () => {
    const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
    await openIt();
    expect(screen.getByText('3 Items')).toBeTruthy();
    await press('Share');
    await press('Copy');
    expect([share.mock.calls, jest.mocked(setStringAsync).mock.calls, said()]).toEqual([
      [[{ message: 'https://ada.example/c/3' }]],
      [['https://ada.example/browse/Menswear?location=7']],
      ['Collection link copied successfully'],
    ]);
  });

  test('loses what is removed at once, and keeps what others have changed meanwhile', async () => {
    backEnd({ 'PUT tags/3': {} });
    await openIt();
    const renamed = { ...collection, tag: 'Men', products: [product(9), product(2), product(7), product(30)] };
    backEnd({ 'GET tags/3': inTurn({ collection: renamed }, later()) });
    await press('Remove Product 2');
    await press('Remove Product');
    expect(screen.queryByText('Product 2')).toBeNull();
    expect(sent()).toEqual([['PUT tags/3', { id: 3, tag: 'Men', products: [9, 7, 30] }]]);
    // The picker begins with an old answer: only what is chosen and given up there counts.
    backEnd({ 'GET tags/3': { collection: renamed } });
    await press('Add New Item');
    await pick(12);
    expect(sent().at(-1)).toEqual(['PUT tags/3', { id: 3, tag: 'Men', products: ['2', '7', '12', '30'] }]);
  });

  test('forgets the tick of a product that somebody else has taken out', async () => {
    await openIt();
    await press(/Product 9/, { role: 'checkbox' });
    backEnd({ 'GET tags/3': { collection: { ...collection, products: [product(2)] } } });
    await run(() => queryCache.refetchQueries());
    expect(screen.getByRole('button', { name: 'Add New Item' })).toBeTruthy();
  });

  test('is filled with what was picked, once; after a failure the picker starts with it again', async () => {
    backEnd({ 'PUT tags/3': inTurn(status(422, { message: 'Too many' }), {}) });
    await openIt();
    await type('Search', '9');
    await press('Add New Item');
    expect(where()).toEqual(['SELECT_ITEM', expect.objectContaining({ callerRoute: 'COLLECTION_DETAILS', items: { 2: product(2), 9: product(9) } })]);
    await pick(12, 2);
    expect(said()).toEqual(['The collection could not be changed / Too many']);
    await press('Add New Item');
    expect(where()).toEqual(['SELECT_ITEM', expect.objectContaining({ items: { 2: { id: 2 }, 12: { id: 12 } } })]);
    await goBack();
    expect(sent()).toEqual([['PUT tags/3', { id: 3, tag: 'Menswear', products: ['2', '12'] }]]);
    // What has left the collection since is no longer among them.
    await type('Search', '');
    await press('Remove Product 2');
    await press('Remove Product');
    await press('Add New Item');
    expect(where()).toEqual(['SELECT_ITEM', expect.objectContaining({ items: { 12: { id: 12 } } })]);
  });

  test.each<[string, unknown, string[], boolean]>([
    ['deleted', { status: 'success' }, [], true],
    ['kept', {}, ['An error occurred / The collection could not be deleted. Please try again'], true],
    ['refused', status(403), ['An error occurred / The collection could not be deleted. Please try again'], false],
    ['deleted though the answer was lost', noConnection, [], true],
  ])('closes when it was %s: %#', async (_, answer, texts, isClosed) => {
    backEnd({ 'DELETE tags/3': answer });
    await openIt();
    await press('Delete');
    backEnd({ 'GET tags/3': status(404) });
    await press('Delete collection');
    expect([said(), stack().includes('COLLECTION_DETAILS')]).toEqual([texts, !isClosed]);
  });

  test('that did not come can neither be filled nor deleted', async () => {
    backEnd({ 'GET tags/3': noConnection });
    await open('COLLECTION_DETAILS', { id: 3 });
    expect([where(), said()]).toEqual([['HOME_TAB'], ['An error occured while fetching collection']]);
  });

  test('can be searched by staff who may only look', async () => {
    signIn({ products: { view: true } });
    await openIt();
    await type('Search', 'zzz');
    expect(screen.getByText('No products matching your search terms')).toBeTruthy();
    await type('Search', 'product 9');
    expect(screen.getByText('Product 9')).toBeTruthy();
    expect([screen.queryByRole('checkbox'), screen.queryByText('Delete'), screen.queryByText('Add New Item')]).toEqual([null, null, null]);
  });
});

describe('the collections of a product', () => {
  const own = { id: 9, tag: 'Archive' };
  const openPicker = async (productTags?: object) => {
    await openBlank('PRODUCT', { action: 'SCREEN_ADD_PRODUCT' });
    await open('SELECT_TAGS', { productTags });
  };
  const returned = () => (where()[1] as { productAction?: object }).productAction;

  test('go back to the form, also those without a row', async () => {
    await openPicker({ 9: own, 3: menswear });
    await press('Menswear');
    await press('Sale & more');
    await press('Save');
    expect([where()[0], returned()]).toEqual(['PRODUCT', { type: 'set_product_tags', data: { 4: sale, 9: own } }]);
  });

  test('a new one is ticked, unless the back end calls it something else', async () => {
    const made = (id: number, tag: string) => ({ status: 'success', tags: [{ id, tag }, ...tags] });
    backEnd({ 'POST tags': inTurn(made(5, 'Kids'), made(6, 'Toys')) });
    await openPicker();
    for (const tag of ['Kids', 'toys']) {
      await press('Add Collection');
      await type('Collection Title', tag);
      await press('Add New Collection');
    }
    await press('Save');
    expect(returned()).toEqual({ type: 'set_product_tags', data: { 5: { id: 5, tag: 'Kids' } } });
  });
});
