import { Hono } from 'hono';
import { boolean, mixed, object, string } from 'yup';
import type { CustomizationConfig } from '@/features/customisation/types';
import { keepPicture } from '../bucket';
import { body, form } from '../strict';
import { perShop, type Env } from '../world';

const colours = { green: [0, 148, 68], navy: [38, 54, 94], wine: [140, 47, 69], sunset: [226, 112, 58], plum: [122, 62, 116], black: [43, 43, 48] };
const shownColours = Object.entries(colours).map(([name, [R, G, B]], index) =>
  ({ id: index + 1, color: JSON.stringify({ R, G, B }), image_url: `{origin}/bucket/products/${name}-website.jpg` }));

const layoutOf = perShop((shop): { layout: CustomizationConfig } => ({
  layout: {
    theme_color: { red: 0, green: 148, blue: 68 }, product_listing: 'latest_products_first',
    hero_banner: { banner_image: shop.info.online ? '{origin}/bucket/products/teal-lace-gown.jpg' : '', banner_title: shop.info.name },
    newsletter: { status: false, heading: '', subheading: '' }, custom_message: { status: false, message: '' }, about_us: { status: false, message: '' },
    return_policy: { status: true, message: 'Send it back within seven days.' },
    social_links: { status: true, whatsapp: shop.info.phone, instagram: shop.info.settings?.social?.instagram, facebook: '', twitter: '' },
    favicon: { status: false, url: '' },
  },
}));

const picture = object({ name: string().required(), data: string().required() }).noUnknown().strict();
const section = () => mixed<object>().required();
const config = {
  theme_color: section(), hero_banner: section(), newsletter: section(), custom_message: section(), about_us: section(), return_policy: section(),
  social_links: section(),   product_listing: string().required(), favicon: object({ status: boolean(), url: string() }).default(undefined),
};

export const routes = new Hono<Env>()
  .get('/customize/colors', (context) => context.json({ status: true, colors: shownColours }))
  .get('/customize/layout', (context) => context.json({ status: true, ...layoutOf(context.var.shop) }))
  .post('/customize/save', body({ config: object(config).noUnknown().required() }), (context) => {
    const { shop } = context.var;
    layoutOf(shop).layout = context.req.valid('json').config as CustomizationConfig;
    shop.info.meta = { ...shop.info.meta, has_customized: true };
    return context.json({ success: true, ...layoutOf(shop) });
  })
  .post('/customize/uploadbanner', form({ banner_image: string().required(), type: string().oneOf(['create']).required() }), (context) => {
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
