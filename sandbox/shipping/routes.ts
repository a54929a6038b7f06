/*
 * Lists and edits the shipping types of the signed-in person's shop and takes pickup requests for
 * delivery companies. The types live in the table from `shippingOf`, so a change shows in the next
 * list. A pickup request is only checked against the fixed companies; nothing is stored for it.
 */
import { Hono } from 'hono';
import { mixed, number, string } from 'yup';
import { finishStep } from '../shops';
import { body, digits, query, refuse, text } from '../strict';
import type { Env } from '../world';
import { companies, priceFields, shippingOf } from './records';

/**
 * Shared by adding and changing, so a change has to send name, price and visibility again even if
 * just one of them differs. The price may be text or a number; `priceFields` judges it.
 */
const sentType = body({
  name: string().required(),
  price: mixed<string | number>().required(),
  description: text(),
  visible: number().oneOf([0, 1]).required(),
});

export const routes = new Hono<Env>()
  .get('/shippings', query({ location_id: digits().required() }), (context) => {
    // The query brings text, and the strict comparison below needs a number. In the busy shop as
    // seeded, location 3 gets all four types and location 1 the first three. Hidden types are
    // listed too.
    const location = Number(context.req.valid('query').location_id);
    return context.json({
      shippingTypes: shippingOf(context.var.shop)
        .list()
        .filter(({ location_id }) => location_id === null || location_id === location),
    });
  })
  .post('/shippings', sentType, (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    // `priceFields` is spread after `sent`, so that its price replaces the one as typed.
    const shippingType = shippingOf(shop).add({ ...sent, ...priceFields(sent.price), location_id: null });
    finishStep(shop, 'hasShipping');
    // The store is added to a copy, not to the record in the table.
    return context.json({ success: true, shippingType: { ...shippingType, store: shop.info } });
  })
  .put('/shippings/:id{[0-9]+}', sentType, (context) => {
    const sent = context.req.valid('json');
    return context.json({ success: true, shippingType: shippingOf(context.var.shop).change(context.req.param('id'), { ...sent, ...priceFields(sent.price) }) });
  })
  .delete('/shippings/:id{[0-9]+}', (context) => {
    // The `hasShipping` step stays finished, even when the last type goes.
    shippingOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .get('/logistics/companies', (context) => context.json({ logistics: companies }))
  .post('/logistics/pickup', body({ deliveryCompanyId: mixed<string | number>().required(), pickup_address: string().required() }), (context) => {
    const { deliveryCompanyId } = context.req.valid('json');
    // Ids arrive as 2 or '2', and both find the second company. Text that is no number becomes
    // NaN, which equals no id, and is refused as well.
    if (!companies.some(({ id }) => id === Number(deliveryCompanyId))) refuse('Not found.', 404);
    return context.json({ status: true });
  });
