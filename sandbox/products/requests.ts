/*
 * Sets out with yup what requests about products and stock may carry. The routes hand these fields
 * to query and body, which check a request before its handler reads it. Numbers in a query are
 * declared as digits and turned into numbers later by the handlers, while bodies may bring amounts
 * as numbers or as text. The type derived here is what the saving code works with.
 */
import { array, boolean, mixed, number, object, string, type InferType } from 'yup';
import { product_units } from '@/features/products/constants';
import { amount, day, digits } from '../strict';
import { paging } from '../table';
import { sampleProducts } from './data';

export const listQuery = {
  ...paging,
  location_id: digits(),
  collection: digits(),
  min_stock: digits(),
  max_stock: digits(),
  variations: string().oneOf(['true', 'false']),
  status: string().oneOf(['', '0', '1']),
};
export const ledgerQuery = {
  location_id: digits(),
  page: digits(),
  limit: digits(),
  is_variation: string().oneOf(['true', 'false']),
  from_date: day(),
  to_date: day(),
};

/** What the app got of a record may all come back with it; only the named fields are read. */
const carried = (names: string[]) => Object.fromEntries(names.map((name) => [name, mixed().nullable()]));
/**
 * One sample product supplies the field names that may come back, so a field added to the samples
 * is accepted in requests as well.
 */
const [sample] = sampleProducts(1);

/**
 * Null, empty text and 0 pass, and so do 2700 and '2500'; 'abc' doesn't, as it gives no finite
 * number.
 */
const maybeAmount = () =>
  mixed<number | string>()
    .nullable()
    .test('amount', '${path} must be an amount', (value) => !value || Number.isFinite(Number(value)));
const picture = object({ name: string().required(), path: string(), thumbnail_path: string().nullable(), ...carried(['success']) }).noUnknown();
/**
 * The named rules follow the carried ones and replace them where names clash, so price is checked
 * as an amount. The id may be missing, which marks a new variation.
 */
const variation = object({
  ...carried([...Object.keys({ ...sample!.variations[0], ...sample }), 'reserved_quantity', 'new_quantity']),
  id: number(),
  variant: string().required(),
  price: maybeAmount(),
  sales: maybeAmount(),
  cost: maybeAmount(),
  quantity: maybeAmount(),
  stock: maybeAmount(),
}).noUnknown();
const option = object({ name: string(), title: string(), values: array(string().required()).required(), ...carried(['id']) }).noUnknown();

const fields = {
  title: string().required(),
  description: string().nullable(),
  details: string().nullable(),
  price: maybeAmount(),
  sales: maybeAmount(),
  cost: maybeAmount(),
  status: number().oneOf([0, 1]),
  unit: string().oneOf(product_units.map(({ value }) => value)),
  images: array(picture),
  image: string().nullable(),
  options: array(option),
  variations: array(variation),
  tags: array(string().required()),
  stock: number(),
  location_id: number(),
  location_ids: array(number().required()),
};
/**
 * Serves to derive the type; the checks themselves use the sets of fields below.
 */
const fieldsSent = object(fields);
export type SentProduct = InferType<typeof fieldsSent>;

/** The form sends what it holds, with its own marks. */
const marks = { add_more_details: boolean(), has_variation: boolean(), show_cost_discount_price: boolean(), apply_discount_to_variations: boolean() };
/**
 * A new product must name its price, though the price may be null.
 */
export const newProduct = { ...fields, price: maybeAmount().defined(), quantity: amount(), ...marks };
/**
 * The carried names must come first: spread last, they would undo the stricter rules of fields.
 */
export const changedProduct = {
  ...carried([...Object.keys(sample!), 'quantity', 'in_stock', 'reserved_quantity', 'reserved_orders', 'variationCount']),
  ...fields,
  ...marks,
};

const variationChange = object({
  product_variation_id: number().required(),
  quantity: number().required(),
  stock: amount().nullable(),
  variant: string(),
}).noUnknown();
/**
 * Which of quantity and variations is needed depends on the product, so both are optional here and
 * the handler decides. The pattern lets a minus sign through; the handler refuses negative counts.
 */
export const stockChange = {
  action: string().oneOf(['add', 'remove']).required(),
  id: number().required(),
  location_id: number().required(),
  quantity: string().matches(/^-?\d+(\.\d+)?$/),
  variations: array(variationChange).min(1),
};
