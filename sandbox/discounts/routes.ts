/*
 * Answers the requests that list, create, show and delete discounts and coupons and that change
 * their items. The schemas check the shape of single fields, while choiceIn and termsOf check
 * rules that span several and turn the input into what the tables store. Creating a discount and
 * deleting either kind refresh the prices here; add-item and remove-item leave that to the
 * functions they call.
 */
import { Hono } from 'hono';
import { array, boolean, number, string } from 'yup';
import type { ItemChoice, OfferKind } from '@/features/discounts/types';
import { money } from '../data/values';
import { body, query, refuseField, text } from '../strict';
import { matching, pageOf, paging } from '../table';
import type { Env } from '../world';
import { addItems, chosenItems, couponsOf, discountsOf, offersOf, refreshPrices, removeItems, shownCoupon, shownDiscount, shownItems } from './records';

/**
 * With expired set to 1, only what is over is listed and status is ignored. Status "inactive"
 * alone lists what is still to start, because whatever is over isn't valid and falls out.
 */
const asked = query({ ...paging, status: string().oneOf(['active', 'inactive']), expired: string().oneOf(['', '1']) });
/** A list without a word of either holds them all. */
const fits =
  ({ status, expired }: { status?: string; expired?: string }) =>
  ({ is_active, is_valid }: { is_active: boolean; is_valid: boolean }) =>
    expired ? !is_valid : !status || (is_valid && is_active === (status === 'active'));

const ids = () => array(number().required());
/**
 * The two product lists are optional here because it depends on "all" whether they may be sent;
 * choiceIn decides that.
 */
const items = { all: boolean().required(), collections: ids().required(), products: ids(), product_variations: ids() };
/**
 * To the minute, without seconds; termsOf adds those.
 */
const time = () =>
  string()
    .matches(/^\d{4}-\d\d-\d\d \d\d:\d\d$/)
    .required();
const offer = {
  type: string().oneOf(['percentage', 'fixed']).required(),
  value: number().required(),
  max_discount: number().required(),
  valid_from: time(),
  valid_till: time(),
  ...items,
};
const coupon = {
  ...offer,
  code: string().matches(/^\S+$/).required(),
  description: text(),
  minimum_value: number().required(),
  class: string().oneOf(['cart', 'item']).required(),
};

/** Where all products are meant, none may be named. */
function choiceIn({
  all,
  collections,
  products,
  product_variations,
}: {
  all: boolean;
  collections: number[];
  products?: number[];
  product_variations?: number[];
}): ItemChoice {
  // An array is truthy even when empty, so this asks whether a list was sent, not whether it names
  // anything. "All" with an empty products list throws, and so does all: false without either
  // list. One of the two is enough, and the other becomes empty.
  if (all === Boolean(products ?? product_variations))
    throw new Error(all ? 'products have no place beside all' : 'products and product_variations are required');
  return all ? { all, collections } : { all: false, collections, products: products ?? [], product_variations: product_variations ?? [] };
}

interface Terms {
  type: 'percentage' | 'fixed';
  value: number;
  max_discount: number;
  valid_from: string;
  valid_till: string;
}
/**
 * Refuses terms that make no sense together and brings numbers and times into their stored form.
 */
function termsOf({ type, value, max_discount, valid_from, valid_till }: Terms) {
  // 100 percent is still allowed. A fixed value has no upper limit here, since the price
  // calculation stops at 0.
  if (value <= 0 || (type === 'percentage' && value > 100)) refuseField('value', 'The value is invalid.');
  // Comparing text works because the pattern puts year, month, day, hour and minute in falling
  // order with fixed widths. Equal times are refused as well.
  if (valid_till <= valid_from) refuseField('valid_till', 'The valid till must be a date after valid from.');
  // A time ending in 09:30 is stored with 09:30:00, so that it compares correctly with the stamps
  // of the current time.
  return { type, value: money(value), max_discount: money(max_discount), valid_from: `${valid_from}:00`, valid_till: `${valid_till}:00` };
}

/**
 * The path pattern lets just the two names through, so whatever isn't "coupons" is "discounts".
 */
const kindOf = (name: string): OfferKind => (name === 'coupons' ? 'coupon' : 'discount');
const one = '/v2/:kind{discounts|coupons}/:id{[0-9]+}';

export const routes = new Hono<Env>()
  .get('/v2/1/discounts', asked, (context) => {
    const sent = context.req.valid('query');
    const { shop } = context.var;
    // Rows are turned into their shown form first, because the filter needs the marks that only
    // exist there. Paging comes last, so that pages are cut from the filtered list.
    return context.json(
      pageOf(
        matching(
          discountsOf(shop)
            .list()
            .map((discount) => shownDiscount(shop, discount)),
          sent.search,
          ['value'],
        ).filter(fits(sent)),
        sent,
      ),
    );
  })
  .get('/v2/1/coupons', asked, (context) => {
    const sent = context.req.valid('query');
    return context.json(pageOf(matching(couponsOf(context.var.shop).list().map(shownCoupon), sent.search, ['code', 'description']).filter(fits(sent)), sent));
  })
  .post('/v2/discounts', body(offer), (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    const discounts = discountsOf(shop);
    // The id comes from the table, and the url contains it, so the row is added first and gets its
    // url in a second step.
    const { id } = discounts.add({ ...termsOf(sent), covered: chosenItems(shop, choiceIn(sent)) });
    const discount = discounts.change(id, { url: `{origin}/outside/discounts/${id}` });
    // Needs the row in the table, and makes the covered products show the discount at once if it
    // has already started.
    refreshPrices(shop);
    return context.json({ success: true, discount: shownDiscount(context.var.shop, discount) });
  })
  .post('/v2/coupons', body(coupon), (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    // class is a reserved word and can't be a variable name. The type here is therefore "cart" or
    // "item"; whether it is a percentage or fixed comes from termsOf.
    const { all, class: type, code, description, minimum_value } = sent;
    // Upper and lower case count as the same: "owambe15" is refused while OWAMBE15 exists. Coupons
    // that are over still hold their code.
    if (
      couponsOf(shop)
        .list()
        .some((other) => other.code?.toLowerCase() === code.toLowerCase())
    )
      refuseField('code', 'The code has already been taken.');
    const added = couponsOf(shop).add({
      ...termsOf(sent),
      code,
      description,
      minimum_value: money(minimum_value),
      class: type,
      all,
      total_usage: 0,
      covered: chosenItems(shop, choiceIn(sent)),
    });
    return context.json({ discount: shownCoupon(added) });
  })
  .get('/v2/discounts/:id{[0-9]+}', query({ products: string().oneOf(['true', 'false']).required() }), (context) =>
    context.json({ discounts: shownDiscount(context.var.shop, discountsOf(context.var.shop).get(context.req.param('id'))) }),
  )
  .get('/v2/coupons/:id{[0-9]+}', query({ products: string().oneOf(['true', 'false']).required() }), (context) =>
    context.json({ coupon: shownCoupon(couponsOf(context.var.shop).get(context.req.param('id'))) }),
  )
  .delete(one, (context) => {
    const { shop } = context.var;
    offersOf[kindOf(context.req.param('kind'))](shop).remove(context.req.param('id'));
    // Without this the products would go on showing a deleted discount; with it they get their own
    // sale back.
    refreshPrices(shop);
    return context.json({ success: true });
  })
  .get(`${one}/getItems`, query(paging), (context) =>
    context.json(pageOf(shownItems(context.var.shop, kindOf(context.req.param('kind')), context.req.param('id')), context.req.valid('query'))),
  )
  .post(`${one}/add-item`, body(items), (context) => {
    // The same rule as on creating applies: either "all" or named products, not both.
    addItems(context.var.shop, kindOf(context.req.param('kind')), context.req.param('id'), choiceIn(context.req.valid('json')));
    return context.json({ success: true });
  })
  .post(`${one}/remove-item`, body({ products: ids(), collections: ids(), product_variations: ids() }), (context) => {
    // No choiceIn here, as there is no "all" when removing and each list may be missing.
    removeItems(context.var.shop, kindOf(context.req.param('kind')), context.req.param('id'), context.req.valid('json'));
    return context.json({ success: true });
  });
