import type { FilterFieldSpec } from '@/components/forms/FeatureFilter';
import { isGiven } from '@/utils/answer';
import { PRODUCT_STATUS_PUBLISHED, PRODUCT_STATUS_UNPUBLISHED } from '../constants';
import type { Collection, ProductFilters, ProductListParameters, ProductRecord } from '../types';
import { readProduct } from './readProduct';

/** The tabs above the list, by the status that their products have. */
export const quickTabs = [
  { name: 'All', status: undefined },
  { name: 'Published', status: PRODUCT_STATUS_PUBLISHED },
  { name: 'Unpublished', status: PRODUCT_STATUS_UNPUBLISHED },
] as const;
export type QuickTab = (typeof quickTabs)[number];

export const isInTab = (product: ProductRecord, { status }: QuickTab) => status === undefined || readProduct(product).status === status;

/** Whether a status filter leaves nothing for the tab that was chosen before it: no further page would bring any either. */
export const isContradicted = ({ status }: ProductFilters, tab: QuickTab) => typeof status === 'number' && tab.status !== undefined && status !== tab.status;

/** The collections are null until they have come: then there is nothing to choose from. */
export const filterFieldsOf = (collections: Collection[] | null): FilterFieldSpec[] => [
  {
    name: 'status',
    type: 'select',
    width: 'full',
    props: {
      label: 'Status',
      options: [
        { label: 'UNPUBLISHED', value: PRODUCT_STATUS_UNPUBLISHED },
        { label: 'PUBLISHED', value: PRODUCT_STATUS_PUBLISHED },
      ],
    },
  },
  {
    name: 'tags',
    type: 'select',
    width: 'full',
    props: { label: 'Collection', options: collections?.map(({ id, tag }) => ({ label: tag, value: id })) ?? [], disabled: !collections },
  },
  {
    name: 'stock_status',
    type: 'select',
    width: 'full',
    props: {
      label: 'Stock',
      options: [
        { label: 'Out of stock', value: 'out_of_stock' },
        { label: 'Low stock', value: 'low_stock' },
      ],
    },
  },
  { name: 'stockMin', type: 'minmax', width: 'half', props: { inputType: 'number', textInputProps: { label: 'Stock (minimum)' } } },
  { name: 'stockMax', type: 'minmax', width: 'half', props: { inputType: 'number', textInputProps: { label: 'Stock (maximum)' } } },
];

const chips: Record<keyof ProductFilters, string> = {
  status: 'Status',
  tags: 'Collection',
  stock_status: 'Stock Status',
  stockMin: 'Stock (Min)',
  stockMax: 'Stock (Max)',
};

/** What is said of the filters that narrow the list, in the order in which they were set. One that was emptied again narrows nothing. */
export const filterChips = (filters: ProductFilters): string[] =>
  (Object.keys(filters) as (keyof ProductFilters)[]).filter((name) => isGiven(filters[name])).map((name) => chips[name]);

const stockOf = { low_stock: { min_stock: 1, max_stock: 3 }, out_of_stock: { max_stock: 0 } };

/** What the back end is asked for. A status filter takes the place of the tab's, also when it was emptied again. */
export function askedProducts(search: string, filters: ProductFilters, tab: QuickTab): ProductListParameters {
  const { status, tags, stock_status, stockMin, stockMax } = filters;
  // By filter: one that is forgotten here would show as set and narrow nothing. "Low stock" and the like win over the numbers before them.
  const asked: Record<keyof ProductFilters, ProductListParameters> = {
    status: { status: 'status' in filters ? (status ?? undefined) : tab.status },
    tags: { collection: tags ?? undefined },
    stockMin: { min_stock: stockMin ?? undefined },
    stockMax: { max_stock: stockMax ?? undefined },
    stock_status: stock_status ? stockOf[stock_status] : {},
  };
  return { ...Object.values(asked).reduce((query, part) => ({ ...query, ...part }), { search }), variations: false };
}
