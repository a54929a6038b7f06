/*
 * Lets the owner of a shop change the look of its website, and serves that website to visitors.
 * The saved configuration lives in the holder that layoutOf keeps for each shop; a save swaps its
 * layout, and the next visit draws the page from it. Uploads put a picture into the world's bucket
 * and answer its address, which reaches the layout only when a later save sends it. Such addresses
 * begin with {origin}, a placeholder that the website route fills in.
 */
import { Hono } from 'hono';
import { boolean, mixed, object, string } from 'yup';
import type { CustomizationConfig } from '@/features/customisation/types';
import { keepPicture } from '../bucket';
import { peopleIn } from '../shops';
import { body, form } from '../strict';
import type { Env } from '../world';
import { layoutOf, websiteOf } from './website';

const colours = [
  [0, 148, 68],
  [38, 54, 94],
  [140, 47, 69],
  [226, 112, 58],
  [122, 62, 116],
  [43, 43, 48],
];
/**
 * The colour itself is sent as JSON text with the keys R, G and B, not as an object. The picture's
 * name is built from the same numbers: 0, 148, 68 gives 0-148-68-website.jpg.
 */
const shownColours = colours.map(([R, G, B], index) => ({
  id: index + 1,
  color: JSON.stringify({ R, G, B }),
  image_url: `{origin}/bucket/products/${R}-${G}-${B}-website.jpg`,
}));

const picture = object({ name: string().required(), data: string().required() }).noUnknown().strict();
/**
 * Only the presence of a section is checked; what is in it is stored as it was sent.
 */
const section = () => mixed<object>().required();
/**
 * An object schema in yup builds a default out of its fields. With undefined as the default, a
 * favicon that was not sent stays absent.
 */
const config = {
  theme_color: section(),
  hero_banner: section(),
  newsletter: section(),
  custom_message: section(),
  about_us: section(),
  return_policy: section(),
  social_links: section(),
  product_listing: string().required(),
  favicon: object({ status: boolean(), url: string() }).default(undefined),
};

export const routes = new Hono<Env>()
  .get('/customize/colors', (context) => context.json({ status: true, colors: shownColours }))
  .get('/customize/layout', (context) => context.json({ status: true, ...layoutOf(context.var.shop) }))
  .post('/customize/save', body({ config: object(config).noUnknown().required() }), (context) => {
    const { shop } = context.var;
    // The old layout is dropped, not merged, which is why the schema asks for every section but
    // the favicon.
    layoutOf(shop).layout = context.req.valid('json').config as CustomizationConfig;
    shop.info.meta = { ...shop.info.meta, has_customized: true };
    return context.json({ success: true, ...layoutOf(shop) });
  })
  .post('/customize/uploadbanner', form({ banner_image: string().required(), type: string().oneOf(['create']).required() }), (context) => {
    // The form field holds JSON text with a name and data, so it is parsed first and then held
    // against the picture schema, which throws on a missing or an extra key.
    const { name, data } = picture.validateSync(JSON.parse(context.req.valid('form').banner_image));
    return context.json({ success: true, image_url: `{origin}/bucket${keepPicture(context.var.world, 'banners', name, data).path}` });
  })
  .post('/customize/uploadasset', body({ favicon: string().required() }), (context) => {
    const { name, data } = picture.validateSync(JSON.parse(context.req.valid('json').favicon));
    return context.json({ success: true, image_url: `{origin}/bucket${keepPicture(context.var.world, 'favicons', name, data).path}` });
  })
  .post('/customize/theme', body({ template: string().oneOf(['zavlo']).required() }), (context) => {
    context.var.shop.info.template = context.req.valid('json').template;
    return context.json({ status: true });
  });

/** The page that a shop's free address leads to. */
export const outside = new Hono<Env>().get('/shop/:name', async (context, next) => {
  // The name in the path is only the first part of the shop's address; the fixed ending is added
  // before comparing. Without a match the request goes on to the next handler.
  const owner = peopleIn(context.var.world).find(({ shop }) => shop.info.url === `${context.req.param('name')}.shop.example`);
  if (!owner) return next();
  // Filled in only now, so the stored layout stays free of any host and the pictures load from
  // wherever this request came in.
  return context.html((await websiteOf(owner.shop)).replaceAll('{origin}', new URL(context.req.url).origin));
});
