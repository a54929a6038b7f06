/*
 * Takes a new shop through its setup: the name and address, then who pays the charges. The
 * prevalidate route checks the subdomain and stores nothing; basic_setup checks it again, since it
 * may have been taken in between. The two routes that save write to shop.info first and then mark
 * their step with finishStep.
 */
import { Hono } from 'hono';
import { array, boolean, string } from 'yup';
import { finishStep, peopleIn } from '../shops';
import { body, refuseField } from '../strict';
import type { Env, Shop, World } from '../world';

/**
 * The pattern lets through letters, digits, underscores and hyphens. A dot is refused, so the
 * subdomain stays a single part of the address.
 */
const details = {
  store_name: string().required(),
  subdomain: string()
    .matches(/^[\w-]+$/)
    .required(),
  orders_per_week: string().required(),
  staff_number: string().required(),
  number_of_stores: string().required(),
};

/**
 * Compares in lower case, so "My-Shop" collides with my-shop.shop.example. The shop itself is left
 * out, which lets it send its own subdomain again.
 */
function checkFree(world: World, shop: Shop, subdomain: string) {
  const url = `${subdomain.toLowerCase()}.shop.example`;
  if (peopleIn(world).some((person) => person.shop !== shop && person.shop.info.url === url)) refuseField('subdomain', 'The subdomain has already been taken.');
  return url;
}

export const routes = new Hono<Env>()
  .post('/auth/setup-store/prevalidate', body(details), (context) => {
    checkFree(context.var.world, context.var.shop, context.req.valid('json').subdomain);
    return context.json({ status: true });
  })
  .post(
    '/auth/setup-store/basic_setup',
    body({ ...details, physical_store: string().required(), reason_for_starting_array: array(string().required()).length(3).required() }),
    (context) => {
      const { shop, world } = context.var;
      const { store_name, subdomain, orders_per_week, staff_number, number_of_stores, physical_store, reason_for_starting_array } = context.req.valid('json');
      const url = checkFree(world, shop, subdomain);
      // The old meta comes first, so keys that this step doesn't know, such as themes_opt_in,
      // survive.
      const meta = {
        ...shop.info.meta,
        orders_per_week,
        staff_number,
        number_of_stores,
        physical_store,
        reason_for_starting: reason_for_starting_array.join(),
      };
      // url has no scheme, because checkFree compares it in that form; url_link is the one to
      // open.
      Object.assign(shop.info, { name: store_name, url, url_link: `https://${subdomain.toLowerCase()}.shop.example`, meta });
      finishStep(shop, 'basic_setup');
      return context.json({ store: shop.info });
    },
  )
  .post('/auth/setup-store/payment_method', body({ charge_customer: boolean().required() }), (context) => {
    const { shop } = context.var;
    shop.info.settings = { ...shop.info.settings, ...context.req.valid('json') };
    finishStep(shop, 'payment_method');
    return context.json({ success: true });
  });
