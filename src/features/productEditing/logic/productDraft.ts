import { mixed, object, string } from 'yup';
import type { Collection, ProductChanges } from '@/features/products/types';
import type { Location } from '@/state/global/types';
import { isGiven, listOf, recordsOf } from '@/utils/answer';
import { amountOf, formatPrice, hasAmount, type Amount } from '@/utils/money';
import { areObjectsEqual } from '@/utils/object';
import type { ProductAction, ProductDraft, ProductValues } from '../types';

const newProduct: ProductValues = {
  title: '',
  description: '',
  details: '',
  images: [],
  options: [],
  variations: [],
  price: null,
  sales: null,
  cost: null,
  stock: 10,
  quantity: 10,
  unit: 'pc',
  tags: [],
};

/** What the form holds for a product, or for a new one. A list that didn't come is not made up: it would be stored in place of the real one. */
export const productValues = (product?: ProductDraft): ProductValues =>
  product ? { ...product, add_more_details: Boolean(product.details), has_variation: listOf(product.variations).length > 0 } : newProduct;

/** What another screen's result changes in the form. */
export function valuesFrom({ type, data }: ProductAction): ProductValues {
  if (type === 'set_product_tags') return { tags: (recordsOf(Object.values(data)) as unknown as Collection[]).sort((one, other) => one.id - other.id) };
  if (type !== 'set_product_variations') return {};
  const { variations, options } = data.productWithVariations;
  // A saved product may come back without them; the form then keeps its own.
  return { ...(Array.isArray(variations) && { variations }), ...(Array.isArray(options) && { options }) };
}

/** What is wrong with the price. A product with variations has theirs. */
export function priceProblem({ price, variations }: ProductValues): string | undefined {
  if (isGiven(price) && !hasAmount(price)) return 'Please enter a valid price';
  if (listOf(variations).length > 0) return undefined;
  if (!isGiven(price)) return 'Please enter a price for the product';
  return amountOf(price) > 0 ? undefined : 'Please enter a price greater than 0';
}

export const productSchema = object({
  title: string().trim().nullable().required('Please enter a title for the product'),
  price: mixed()
    .nullable()
    .test((_, context) => {
      const message = priceProblem(context.parent as ProductValues);
      return message === undefined || context.createError({ message });
    }),
});

interface Places {
  /** Where the merchant works. */
  location?: Location | null;
  /** Where the product is sold. */
  locations: readonly Location[];
}

/** What is sent. Lists that never came are left out: sent empty, they would delete what is stored. */
export function productRequest(
  { stock, image: _image, images, tags, options, variations, ...values }: ProductValues,
  { location, locations }: Places,
): ProductChanges {
  return {
    ...values,
    description: values.description || '',
    ...(Array.isArray(images) && { image: listOf(images)[0]?.name ?? null, images: listOf(images).map(({ local: _local, ...image }) => image) }),
    ...(Array.isArray(tags) && { tags: listOf(tags).map(({ tag }) => tag) }),
    ...(Array.isArray(options) && { options }),
    ...(Array.isArray(variations) && { variations }),
    ...(isGiven(stock) && stock !== 0 && { stock: amountOf(stock) }),
    location_id: location?.id,
    ...(locations.length > 0 && { location_ids: locations.map(({ id }) => id) }),
  };
}

export const hasUnsavedChanges = (request: ProductChanges, unedited: ProductDraft) => !areObjectsEqual(request, unedited);

/** Turns the product's discount price on for every variation, or takes the mark away again. Later changes of the price don't reach them. */
export function flipVariationDiscount({ apply_discount_to_variations: wasApplied = false, sales, variations }: ProductValues): ProductValues {
  const discount = wasApplied ? { has_discount: false } : { sales: amountOf(sales), has_discount: true };
  return {
    apply_discount_to_variations: !wasApplied,
    ...(listOf(variations).length > 0 && { variations: listOf(variations).map((variation) => ({ ...variation, ...discount })) }),
  };
}

/** What all variations have in stock together. */
export const variationStock = (variations: ProductValues['variations']) =>
  listOf(variations).reduce((sum, { quantity, stock }) => sum + amountOf(isGiven(quantity) ? quantity : stock), 0);

/** "₦200.00 (33.33%)": what is left of the selling price, and its share of the cost. Nothing while one of them is missing. */
export function profitText({ price, sales, cost }: { price?: Amount; sales?: Amount; cost?: Amount }, currency?: string): string | undefined {
  if (!hasAmount(price) || !hasAmount(cost)) return undefined;
  const profit = (amountOf(sales) || amountOf(price)) - amountOf(cost);
  const share = amountOf(cost) ? ` (${((profit / amountOf(cost)) * 100).toFixed(2)}%)` : '';
  return formatPrice(profit, currency) + share;
}
