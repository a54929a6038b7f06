/*
 * Lets a shop look through the themes, buy them with or without a coupon, and put one on its
 * website. A theme with a price is bought in two steps: the purchase answers with the address of a
 * checkout page, and the theme becomes the shop's when the callback given to checkout runs.
 * Activating needs a theme of one's own, while installing needs membership of the programme
 * instead.
 */
import { Hono } from 'hono';
import { boolean, string } from 'yup';
import { checkout } from '../pages';
import { body, refuse } from '../strict';
import type { Env } from '../world';
import { activate, buy, discounted, marketOf, ownThemesOf, themeOf } from './records';

export const routes = new Hono<Env>()
  .get('/themes/marketplace', (context) => context.json({ data: marketOf(context.var.shop) }))
  .get('/themes/marketplace/:id{[0-9]+}', (context) => context.json(themeOf(context.var.shop, context.req.param('id'))))
  .post('/themes/marketplace/:id{[0-9]+}/coupon', body({ coupon_code: string().required() }), (context) => {
    const discounted_amount = discounted(themeOf(context.var.shop, context.req.param('id')), context.req.valid('json').coupon_code);
    // A wrong coupon is an ordinary answer with status 200 here; the purchase below refuses it
    // with 422.
    if (discounted_amount === undefined) return context.json({ status: 'error', message: 'This coupon is not valid.' });
    return context.json({ status: 'success', data: { discounted_amount } });
  })
  .post('/themes/marketplace/:id{[0-9]+}/purchase', body({ coupon_code: string() }), (context) => {
    const { shop, world } = context.var;
    const theme = themeOf(shop, context.req.param('id'));
    const { coupon_code } = context.req.valid('json');
    // The ?? matters: a coupon may bring the price down to 0, which || would take for a wrong
    // code.
    const price = coupon_code === undefined ? Number(theme.price) : (discounted(theme, coupon_code) ?? refuse('This coupon is not valid.'));
    if (theme.has_purchased) refuse('You have this theme already.');
    // Nothing is bought yet at this point. Until the callback runs, the theme stays out of the
    // shop's own and can't be activated.
    if (price > 0)
      return context.json({
        data: {
          authorization_url: checkout(world, `${theme.name}: N${price}`, () => {
            buy(shop, theme.id);
          }),
        },
      });
    // Reached with a price of 0, as for theme 11 or with FREETHEME. The answer has no
    // authorization_url, as there is nothing to pay.
    buy(shop, theme.id);
    return context.json({ data: {} });
  })
  .get('/themes', (context) => context.json({ data: ownThemesOf(context.var.shop) }))
  .get('/themes/:id{[0-9]+}/view', (context) => context.json(themeOf(context.var.shop, context.req.param('id'))))
  .post('/themes/:id{[0-9]+}/activate', (context) => {
    const { shop } = context.var;
    // The theme that every shop has passes without a purchase; any other must have been bought.
    const chosen = ownThemesOf(shop).find(({ id }) => id === Number(context.req.param('id'))) ?? refuse('Buy this theme first.', 403);
    activate(shop, chosen.id);
    return context.json({ status: true });
  })
  /** Lends a theme to a shop that tries new ones out. */
  .post('/themes/:id{[0-9]+}/install', (context) => {
    const { shop } = context.var;
    if (!shop.info.meta?.themes_opt_in) refuse('Join the programme first.', 403);
    // themeOf gives 404 for an unknown id before activate could switch all themes off.
    // has_purchased stays as it was, so a theme that is merely lent doesn't show up in GET
    // /themes.
    activate(shop, themeOf(shop, context.req.param('id')).id);
    return context.json({ status: true });
  })
  .post('/themes/opt-in', body({ status: boolean().oneOf([true]).required() }), (context) => {
    const { info } = context.var.shop;
    // Keeps the rest of meta, such as the answers from the store's setup.
    info.meta = { ...info.meta, themes_opt_in: true };
    return context.json({ status: true });
  })
  .post('/themes/opt-out', body({ status: boolean().required() }), (context) => {
    // The status that was sent plays no part: true opts out as well.
    const { info } = context.var.shop;
    info.meta = { ...info.meta, themes_opt_in: false };
    return context.json({ status: true });
  })
  .post('/themes/setup-store', (context) => {
    const { info } = context.var.shop;
    // The settings are spread first, so charge_customer and others remain.
    Object.assign(info, { is_using_themes: true, settings: { ...info.settings, use_themes: true } });
    return context.json({ status: true });
  });
