import { mixed, object } from 'yup';
import { follow } from '@/components/forms/newerVersion';
import { generateVariationsArray } from '@/features/products/public';
import type { ProductChanges, ProductOption, ProductRecord } from '@/features/products/types';
import { isGiven, listOf } from '@/utils/answer';
import { amountOf, type Amount } from '@/utils/money';
import { areObjectsEqual } from '@/utils/object';
import { makeLowerCase } from '@/utils/text';
import type { ProductDraft, VariationDraft } from '../types';
import { onNewest } from './newestVariations';
import { startOptions } from './optionRules';
import type { Warning } from './warning';

/** What the editor of variations was opened with. */
export interface EditedProduct {
  product?: ProductDraft;
  /** As the form has loaded it. */
  unedited_product?: ProductDraft;
  previousProductOptions?: ProductOption[] | null;
  isEditScreen?: boolean;
  fromViewProductVariations?: boolean;
}

/**
 * Where the merchant came from: the form of a new product, which saves the variations with it, the form of a stored one, or the list of its
 * variations.
 */
export const flowOf = ({ isEditScreen, fromViewProductVariations }: EditedProduct) =>
  fromViewProductVariations ? 'listEdit' : isEditScreen ? 'formEdit' : 'add';

export const areOptionsUnchanged = ({ product, previousProductOptions }: EditedProduct) => areObjectsEqual(product?.options, previousProductOptions);

/**
 * One variation for each combination of the options' values. What is known of one under that name stays, in any case of its letters. While the
 * options are the same all records stay as they came; where all were deleted, they are made afresh.
 */
export function buildTable(edited: EditedProduct): VariationDraft[] {
  const { options, price, variations } = edited.product ?? {};
  const received = listOf(variations);
  if (!options || (received.length > 0 && areOptionsUnchanged(edited))) return received;
  const known = new Map(received.toReversed().map((variation) => [makeLowerCase(variation.variant), variation]));
  return generateVariationsArray(startOptions(options), [], 'generate').map(({ variant }) => {
    const variation = known.get(makeLowerCase(variant));
    if (!variation) return { variant, price, stock: '', quantity: '', sales: '' };
    const quantity = amountOf(variation.quantity) ? variation.quantity : '';
    return {
      ...variation,
      variant: variation.variant || variant,
      price: amountOf(variation.price) ? variation.price : price,
      stock: quantity,
      quantity,
      sales: amountOf(variation.sales) ? variation.sales : '',
    };
  });
}

/** The product as the back end had it when the editor opened. */
function storedProduct(edited: EditedProduct): ProductDraft | undefined {
  const flow = flowOf(edited);
  return flow === 'add' ? undefined : flow === 'listEdit' ? edited.product : edited.unedited_product;
}

/** The names of the variations that the back end has: their stock is changed elsewhere. */
export const savedNames = (edited: EditedProduct): ReadonlySet<string | undefined> =>
  new Set(listOf(storedProduct(edited)?.variations).map(({ variant }) => variant));

/** Values that others have added stay with those that were added here: variations are named by them. */
function joinedOptions(options: ProductDraft['options'], { options: newest }: ProductRecord) {
  const valuesOf = (wanted: string) => listOf(newest).find(({ name }) => name === wanted)?.values ?? [];
  return options?.map((option) => ({ ...option, values: [...new Set([...option.values, ...valuesOf(option.name ?? '')])] }));
}

/** What is saved of a stored product: the table, laid over the product as it is by now. */
export function tableRequest(edited: EditedProduct, table: VariationDraft[], newest: ProductRecord): ProductChanges {
  const { options, price, title } = edited.product ?? {};
  const stored = storedProduct(edited);
  const now = { price: newest.price, title: newest.title };
  return {
    options: areOptionsUnchanged(edited) ? newest.options : joinedOptions(options, newest),
    variations: onNewest(table, stored?.variations, newest),
    ...follow({ price, title }, { price: stored?.price, title: stored?.title }, now),
  };
}

/** Records have one of the two, or both. */
export const quantityOf = ({ stock, quantity }: VariationDraft) => (isSet(stock) ? stock : quantity);

const isSet = (amount: Amount) => isGiven(amount) && amount !== 0;

/** Why the table can't be saved yet. */
export function tableProblem(table: readonly VariationDraft[], needsQuantity: boolean): Warning | undefined {
  const invalid = (desc: string) => ({ title: 'Invalid Entry', desc });
  if (!table.some(({ price }) => isSet(price))) return invalid('Kindly add price to atleast one variation.');
  if (needsQuantity && !table.some(({ stock }) => isSet(stock))) return invalid('Kindly add quantity to atleast one variation.');
  if (table.some(({ stock, price }) => isSet(stock) && !isSet(price)))
    return invalid('A variation has quantity but no price. Kindly add price to the variation');
  return undefined;
}

/** What is typed for one variation. */
export interface VariationValues {
  price: Amount;
  cost: Amount;
  sales: Amount;
  stock: Amount;
}

/** The fields show nothing where there is nothing to pay or to sell. */
const shown = (amount: Amount) => (amountOf(amount) ? amount : '');
export const variationValues = (variation: VariationDraft = {}): VariationValues => ({
  price: shown(variation.price),
  cost: shown(variation.cost),
  sales: shown(variation.sales),
  stock: shown(quantityOf(variation)),
});

const positive = (what: string) =>
  mixed()
    .nullable()
    .test('positive', `Please enter a ${what} greater than 0`, (amount) => !isGiven(amount) || amountOf(amount) > 0);
const prices = {
  price: positive('price').test('given', 'Please enter a price', isGiven),
  cost: positive('cost price'),
  sales: positive('discount price').test('below price', 'Sales price cannot be greater than the actual price.', (sales, { parent }) => {
    const price = amountOf((parent as VariationValues).price);
    return price === 0 || amountOf(sales) <= price;
  }),
};
export const savedVariationSchema = object(prices);
export const newVariationSchema = object({ ...prices, stock: positive('stock') });

/** What the values change of a variation. The stock of a saved one stays. */
const changesOf = ({ stock, price, cost, sales }: VariationValues, isSaved: boolean): VariationDraft => ({
  price,
  cost,
  sales,
  ...(!isSaved && { stock, quantity: stock }),
});

export const withEdited = (table: readonly VariationDraft[], variant: string | undefined, values: VariationValues, saved: ReadonlySet<string | undefined>) =>
  table.map((entry) => (entry.variant === variant ? { ...entry, ...changesOf(values, saved.has(variant)) } : entry));

/** Gives all variations the prices of one. A quantity goes along only where it was typed: what a saved one has on the shelf is its own. */
export const withPricesOf = (
  table: readonly VariationDraft[],
  variant: string | undefined,
  values: VariationValues,
  saved: ReadonlySet<string | undefined>,
) => {
  const hasQuantity = !saved.has(variant) && isGiven(values.stock);
  return table.map((entry) => ({ ...entry, ...changesOf(values, !hasQuantity || saved.has(entry.variant)) }));
};
