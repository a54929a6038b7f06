/*
 * Checks how the chosen tab and the filters become one query for the back end, which filters are
 * named above the list, and when a tab and a status filter exclude each other. The query cases go
 * through a helper that searches for 'tee' and compares only what narrows the list.
 */
import type { ProductFilters } from '../types';
import { askedProducts, filterChips, isContradicted, quickTabs } from './productFilters';

const [all, published, unpublished] = quickTabs;
const asked = (filters: ProductFilters, tab: (typeof quickTabs)[number] = all) => {
  const { search: _search, variations: _variations, ...narrowed } = askedProducts('tee', filters, tab);
  // The trip through JSON drops keys that hold undefined, so a filter that was not set is simply
  // absent from the expected object.
  return JSON.parse(JSON.stringify(narrowed)) as object;
};

// A stock status is merged after the typed numbers. Low stock replaces both with 1 and 3, while no
// stock sets only the maximum to 0, so the typed minimum of '5' remains.
test.each<[string, ProductFilters, (typeof quickTabs)[number], object]>([
  ['nothing set', {}, all, {}],
  ['a tab', {}, unpublished, { status: 0 }],
  ['a status, which beats the tab', { status: 0 }, published, { status: 0 }],
  ['a status that was emptied again', { status: '' }, published, { status: '' }],
  ['low stock, whatever was typed', { stock_status: 'low_stock', stockMin: '5', stockMax: '9' }, all, { min_stock: 1, max_stock: 3 }],
  ['no stock, which keeps the minimum', { stock_status: 'out_of_stock', stockMin: '5', stockMax: '9' }, all, { min_stock: '5', max_stock: 0 }],
  ['a collection and typed stock', { tags: 3, stockMin: '2', stockMax: '' }, all, { collection: 3, min_stock: '2', max_stock: '' }],
])('the back end is asked for %s', (_, filters, tab, expected) => {
  expect(asked(filters, tab)).toEqual(expected);
});

test('a filter is named while it narrows the list, 0 included', () => {
  expect(filterChips({ stockMax: '5', status: 0, tags: '', stock_status: null })).toEqual(['Stock (Max)', 'Status']);
});

test('a tab leaves nothing of a filter for the other status, and all of one that was emptied', () => {
  expect([
    isContradicted({ status: 1 }, unpublished),
    isContradicted({ status: 0 }, unpublished),
    isContradicted({ status: 0 }, all),
    isContradicted({ status: '' }, published),
  ]).toEqual([true, false, false, false]);
});
