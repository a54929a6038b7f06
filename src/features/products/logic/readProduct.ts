import { env } from '@/platform/env';
import { flagOf, idOf, isRecord, listOf, reader, recordsOf, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import type { ProductRecord } from '../types';

const readDiscount = reader((discount) => ({
  id: idOf(discount.id) ?? 0,
  type: textOf(discount.type),
  value: amountOf(discount.value),
  is_active: flagOf(discount.is_active),
}));

function readItem(item: Record<string, unknown>) {
  const [discount] = recordsOf(item.discounts);
  return {
    id: idOf(item.id) ?? 0,
    price: amountOf(item.price),
    /** 0 where there is no sale. */
    sales: amountOf(item.sales),
    cost: amountOf(item.cost),
    price_formatted: textOf(item.price_formatted),
    sales_formatted: textOf(item.sales_formatted),
    /** What a buyer pays. */
    selling_price: amountOf(item.sales) || amountOf(item.price),
    quantity: amountOf(item.quantity),
    reserved_quantity: amountOf(item.reserved_quantity),
    /** None where the back end marks the item as discounted, but names no discount. */
    discount: flagOf(item.has_discount) && discount ? readDiscount(discount) : undefined,
  };
}

/** What can be shown and counted of a variation. */
export const readVariation = reader((variation) => ({ ...readItem(variation), variant: textOf(variation.variant), image: textOf(variation.image) }));
export type ReadVariation = ReturnType<typeof readVariation>;

export const readCollection = reader((collection) => ({
  id: idOf(collection.id) ?? 0,
  tag: textOf(collection.tag),
  url: textOf(collection.url),
  products_count: amountOf(collection.products_count),
  products: recordsOf(collection.products) as unknown as ProductRecord[],
}));

const readOption = reader((option) => ({ name: textOf(option.title) || textOf(option.name), values: listOf(option.values as unknown[]).map(textOf) }));

/** What can be shown and counted of a product. Never send it back: the back end gets the record as it came. */
export const readProduct = reader((product) => ({
  ...readItem(product),
  name: textOf(product.name),
  title: textOf(product.title),
  description: textOf(product.description),
  details: textOf(product.details),
  url: textOf(product.url),
  status: amountOf(product.status),
  published: flagOf(product.published),
  manage_stock: flagOf(product.manage_stock),
  use_multilocation: flagOf(product.use_multilocation),
  unit: textOf(product.unit),
  min_selling_price: amountOf(product.min_selling_price),
  max_selling_price: amountOf(product.max_selling_price),
  /** The address of its picture; empty where it has none. */
  picture: product.image ? textOf(product.thumbnail_url) : '',
  images: recordsOf(product.images).filter(({ name }) => textOf(name)) as unknown as NonNullable<ProductRecord['images']>,
  tags: recordsOf(product.tags).map(readCollection),
  options: recordsOf(product.options).map(readOption),
  variations: recordsOf(product.variations).map(readVariation),
  /** Lists come without the variations, but with their number. */
  variationCount: amountOf(product.variationCount) || recordsOf(product.variations).length,
  reserved_orders: recordsOf(product.reserved_orders) as unknown as NonNullable<ProductRecord['reserved_orders']>,
}));
export type ReadProduct = ReturnType<typeof readProduct>;

/** The address of a variation's picture: its own, or else its product's. */
export const variationPicture = ({ image }: { image: string }, product: unknown): string =>
  image ? `${env.AWS_S3_BUCKET_URL}/${image.replace(/^\//, '')}` : isRecord(product) ? textOf(product.thumbnail_url) : '';
