import { useState } from 'react';
import { asked, backEnd, field, later, press, pressBackButton, said, screen, scrollToEnd, sent, show, status, type, wait } from '@/testing';
import { nothingChosen } from '../logic/items';
import type { ChosenItems } from '../types';
import { ProductSelectionModal } from './ProductSelectionModal';

const soap = { id: 5, title: 'soap', name: 'soap', price: '1000.00', price_formatted: '₦1,000.00', quantity: 4 };
const gown = {
  id: 6,
  title: 'Gown',
  name: 'Gown',
  variations: [
    { id: 5, variant: 'M', quantity: 1, price_formatted: '₦5,000.00' },
    { id: 8, variant: 'L', quantity: 2, price_formatted: '₦5,000.50' },
  ],
};
const page = (data: object[], next_page_url: string | null = null) => ({ products: { data, current_page: 1, next_page_url } });

let confirmed: ChosenItems[] = [];
function Opener({ chosen = nothingChosen, enableSelectAll }: { chosen?: ChosenItems; enableSelectAll?: boolean }) {
  const [isOpen, setOpen] = useState(true);
  return (
    <ProductSelectionModal
      visible={isOpen}
      close={() => setOpen(false)}
      chosen={chosen}
      handleConfirmSelection={(next) => confirmed.push(next)}
      enableSelectAll={enableSelectAll}
    />
  );
}
const isOpen = () => screen.queryByRole('heading', { name: 'Select Products' }) !== null;
const ticked = () => screen.queryAllByRole('checkbox', { checked: true }).length;

beforeEach(() => {
  confirmed = [];
  backEnd({
    'GET v2/products': page([soap, gown]),
    'GET v2/tags': { tags: [{ id: 5, tag: 'Skin care', products_count: 2 }] },
    'GET settings/store': { store: { id: 1 } },
  });
});

test('a product, a variation and a collection of one number are chosen apart', async () => {
  await show(<Opener />);
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  await press(/Gown/);
  await press(/1 in Stock/);
  expect(ticked()).toBe(1);
  await press('Select all product variations');
  expect(ticked()).toBe(3);
  expect([screen.getByText('₦5,000'), screen.getByText('₦5,000.50')]).toHaveLength(2);
  await press(/2 in Stock/);
  await press(/soap/);
  await press('Collections');
  expect(ticked()).toBe(0);
  await press(/Skin care/);
  await press('Done');
  expect([confirmed, isOpen()]).toEqual([[{ all: false, products: [5], product_variations: [5], collections: [5] }], false]);
});

test('all products are chosen at once, whatever is ticked; collections stay as they are', async () => {
  await show(<Opener chosen={{ all: false, products: [5], product_variations: [5], collections: [5] }} />);
  await press('Select All');
  // The variations stay closed.
  expect([screen.getByRole('checkbox', { name: /soap/ }).props.accessibilityState, ticked()]).toMatchObject([{ disabled: true }, 1]);
  await press('Deselect All');
  expect(ticked()).toBe(0);
  await press('Select All');
  await press('Done');
  expect(confirmed).toEqual([{ all: true, products: [], product_variations: [], collections: [5] }]);
});

test('opened with all products, it shows their variations; left by the back button, it reports nothing', async () => {
  await show(<Opener chosen={{ ...nothingChosen, all: true }} />);
  expect(ticked()).toBe(4);
  await press(/Gown/);
  expect(ticked()).toBe(1);
  await pressBackButton();
  expect([confirmed, isOpen()]).toEqual([[], false]);
});

test('a search asks the back end and ends with its tab', async () => {
  backEnd({ 'GET v2/products?limit=15&orderByField=created_at&orderBy=desc&location_id=7&search=zz': page([]) });
  await show(<Opener enableSelectAll={false} />);
  expect(screen.queryByText('Select All')).toBeNull();
  await type('Search Products and Collections ', 'zz');
  expect(screen.getByText('No products match your search terms')).toBeTruthy();
  await press('Collections');
  expect(screen.getByText(/Skin care/)).toBeTruthy();
  await press('Products');
  expect(screen.getByText('soap')).toBeTruthy();
});

test('nothing is said to be missing while one of the lists is on its way; an empty shop has nothing to select', async () => {
  const tags = later();
  backEnd({ 'GET v2/products': page([]), 'GET v2/tags': tags });
  await show(<Opener />);
  const missing = 'You have no product yet, click + to add';
  expect(screen.queryByText(missing)).toBeNull();
  tags.give({ tags: [] });
  await wait();
  expect([screen.getByText(missing), screen.queryByText('Select All')]).toEqual([expect.anything(), null]);
});

test('a list of fewer products than a page is whole', async () => {
  backEnd({ 'GET v2/products': page([soap], 'next') });
  await show(<Opener />);
  await scrollToEnd();
  expect(asked().filter((path) => path.includes('page='))).toEqual([]);
});

describe('what is missing is added on the spot', () => {
  test('a new product is ticked, also what was ticked while it was made', async () => {
    const answer = later();
    backEnd({ 'POST products': answer });
    await show(<Opener />);
    await press('Add Product');
    await type('Enter product name', 'Oil');
    await type('Enter price', '900');
    await press('Add product');
    await press('Close');
    await press(/soap/);
    backEnd({ 'GET v2/products': page([{ id: 7, title: 'Oil', name: 'Oil' }, soap]) });
    answer.give({ product: { id: 7, title: 'Oil', name: 'Oil' } });
    await wait(500);
    expect(ticked()).toBe(2);
  });

  test('a collection needs a title, and keeps it when it was refused', async () => {
    backEnd({ 'POST tags': status(422, { errors: { tag: ['The tag has already been taken.'] } }) });
    await show(<Opener />);
    await press('Collections');
    await press('Add Collection');
    await press('Add Collection');
    expect([sent(), screen.getByText('collection title is required')]).toEqual([[], expect.anything()]);
    await type('Collection Title', 'Skin care');
    expect(screen.queryByText('collection title is required')).toBeNull();
    await press('Add Collection');
    expect(said()).toEqual(['The collection could not be added / The tag has already been taken.']);
    await press('Add Collection');
    backEnd({
      'POST tags': {
        status: 'success',
        tags: [
          { id: 5, tag: 'Skin care' },
          { id: 9, tag: 'Sale' },
        ],
      },
    });
    await type('Collection Title', 'Sale');
    await press('Add Collection');
    expect([sent().at(-1), ticked()]).toEqual([['POST tags', { tag: 'Sale' }], 0]);
    await press('Add Collection');
    expect(field('Collection Title').props.value).toBe('');
  });
});
