import { date, mixed, number, object, ref, string } from 'yup';
import { getApiDateFormat, incrementDateByDays } from '@/utils/date';
import { textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import type { ChosenItems, CouponRecord, CouponRequest, DiscountRecord, DiscountRequest, OfferRequest } from '../types';
import { itemChoice, nothingChosen } from './items';

/** What both forms hold. Amounts are kept as they were typed. */
export interface OfferValues extends ChosenItems {
  /** Empty where the merchant has emptied it. */
  type: 'percentage' | 'fixed' | '';
  value: string;
  max_discount: string;
  valid_from: Date;
  valid_till: Date;
}
export interface CouponValues extends OfferValues {
  code: string;
  description: string;
  minimum_value: string;
  class: 'cart' | 'item';
}

/** From now on, for a day. */
export const newDiscount = (now = new Date()): OfferValues => ({
  type: 'percentage',
  value: '',
  max_discount: '',
  valid_from: now,
  valid_till: incrementDateByDays(now, 1),
  ...nothingChosen,
});
export const newCoupon = (): CouponValues => ({ ...newDiscount(), code: '', description: '', minimum_value: '', class: 'cart' });

const isPercentage = (type: OfferValues['type']) => type === 'percentage';

/** The rules of both forms, with the two texts in which they differ. */
const rulesOf = (noAmount: string, noStart: string) => ({
  type: string().required('Please select a discount type'),
  value: number()
    .typeError('Value must be a number')
    .when('type', {
      is: isPercentage,
      then: (rule) =>
        rule.required('Please enter a percentage discount').moreThan(0, 'Percent must be greater than 0').max(100, 'Percent must be less than or equal to 100'),
      otherwise: (rule) => rule.required(noAmount).moreThan(0, 'Amount must be greater than 0'),
    }),
  // Only a percentage has a limit: what was typed into its field before must not stand in the way.
  max_discount: mixed().when('type', { is: isPercentage, then: () => number().typeError('Discount must be a number') }),
  valid_from: date().required(noStart),
  valid_till: date().min(ref('valid_from'), 'End date must be after start date').required('Please select an end date'),
});
export const discountSchema = object(rulesOf('Please enter discount amount', 'Please choose a start date for this discount'));
export const couponSchema = object({
  ...rulesOf('Please enter coupon discount amount', "Please choose a start date for this coupon's discount"),
  description: string().trim().required('Please give a short description for this coupon discount'),
  minimum_value: number().typeError('Value must be a number'),
});

const toMinute = (time: Date) => getApiDateFormat(time, 1, true);
const times = ({ valid_from, valid_till }: OfferValues) => ({ valid_from: toMinute(valid_from), valid_till: toMinute(valid_till) });

/** What counts as a change when a form is left: a choice that one tap makes again does not. */
export const changesOfDiscount = (values: OfferValues) => ({ ...values, ...times(values), all: undefined });
export const changesOfCoupon = (values: CouponValues) => ({ ...changesOfDiscount(values), class: undefined, product_variations: undefined });

const isAnyItemSelected = ({ all, products, collections, product_variations }: ChosenItems) =>
  all || products.length > 0 || collections.length > 0 || product_variations.length > 0;

/** What is missing beside the fields: one thing at a time. */
export type Missing = 'code' | 'items' | undefined;
export const missingInDiscount = (values: OfferValues): Missing => (isAnyItemSelected(values) ? undefined : 'items');
export function missingInCoupon(values: CouponValues): Missing {
  if (!values.code) return 'code';
  return values.class === 'item' ? missingInDiscount(values) : undefined;
}

const terms = (values: OfferValues): OfferRequest => ({
  // No other gets past the rules.
  type: values.type || 'percentage',
  value: amountOf(values.value),
  max_discount: isPercentage(values.type) ? amountOf(values.max_discount) : 0,
  ...times(values),
});
export const discountRequest = (values: OfferValues): DiscountRequest => ({ ...terms(values), ...itemChoice(values) });
export const couponRequest = (values: CouponValues): CouponRequest => ({
  ...terms(values),
  code: values.code,
  description: values.description,
  minimum_value: amountOf(values.minimum_value),
  class: values.class,
  // What was chosen for items stays in the form.
  ...itemChoice(values.class === 'cart' ? nothingChosen : values),
});

/** Whether an offer is what this new one has become. Its times are told to the minute. */
export const isOfferOf = (offer: DiscountRecord | CouponRecord, sent: DiscountRequest | CouponRequest): boolean =>
  offer.type === sent.type &&
  amountOf(offer.value) === sent.value &&
  textOf(offer.valid_from).startsWith(sent.valid_from) &&
  textOf(offer.valid_till).startsWith(sent.valid_till) &&
  (!('code' in sent) || ('code' in offer && offer.code === sent.code));

/** What the field for items shows. One item alone is told by `textOfOne`. */
export function getProductCollectionsFieldLabel({ all, products, collections, product_variations }: ChosenItems, textOfOne: () => string): string {
  if (all) return collections.length > 0 ? `All products and ${collections.length} collection(s) selected` : 'All products selected';
  const count = products.length + collections.length + product_variations.length;
  if (count === 1) return textOfOne();
  return count === 0 ? 'No items selected' : `${count} items selected`;
}
