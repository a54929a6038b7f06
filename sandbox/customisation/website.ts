/*
 * Keeps the layout of each shop's website and draws the page from it. layoutOf starts a shop with
 * a layout built from its own name, phone and Instagram account, inside a holder object, so that a
 * save can replace the layout and websiteOf finds the new one. websiteOf reads the layout and the
 * products anew on each call, and leaves out the parts whose status is off. Picture addresses may
 * still contain {origin}, which the caller has to replace.
 */
import { html } from 'hono/html';
import type { CustomizationConfig } from '@/features/customisation/types';
import { naira } from '../data/values';
import { productsOf } from '../products/records';
import { perShop, type Shop } from '../world';

/** What the shop's website looks like. */
export const layoutOf = perShop((shop): { layout: CustomizationConfig } => ({
  layout: {
    theme_color: { red: 0, green: 148, blue: 68 },
    product_listing: 'latest_products_first',
    hero_banner: { banner_image: shop.info.online ? '{origin}/bucket/products/teal-lace-gown.jpg' : '', banner_title: shop.info.name },
    newsletter: { status: false, heading: '', subheading: '' },
    custom_message: { status: false, message: '' },
    about_us: { status: false, message: '' },
    return_policy: { status: true, message: 'Send it back within seven days.' },
    social_links: { status: true, whatsapp: shop.info.phone, instagram: shop.info.settings?.social?.instagram, facebook: '', twitter: '' },
    favicon: { status: false, url: '' },
  },
}));

function listed(shop: Shop, order?: string) {
  // A copy, because sort works in place and would otherwise reorder the array that list returned.
  const products = [...productsOf(shop).list()];
  // Compared as numbers: as texts, "1000.00" would come before "900.00". Sorting precedes the cut,
  // so the eight cheapest of all products are shown. Any other order keeps the products as the
  // table lists them.
  if (order === 'lowest_to_highest_price') products.sort((one, other) => Number(one.price) - Number(other.price));
  return products.slice(0, 8);
}

/** The website as its owner has customised it. */
export function websiteOf(shop: Shop) {
  const { theme_color, hero_banner, newsletter, custom_message, about_us, return_policy, social_links, favicon, product_listing } = layoutOf(shop).layout;
  // A section that is missing or switched off becomes an empty text. The message is escaped by the
  // html tag, so markup typed by the owner appears as plain characters.
  const section = (title: string, part?: { status?: boolean; message?: string }) =>
    part?.status
      ? html`<section>
          <h2>${title}</h2>
          <p>${part.message}</p>
        </section>`
      : '';
  // The status is taken out so that only the links remain to be joined; otherwise "true" would
  // stand among them. Empty links are filtered out before the dots go in between. Without
  // social_links the status is undefined and the line is left out.
  const { status: isSocial, ...links } = social_links ?? {};
  // Results of inner html tags go in as markup, while plain strings are escaped. The result may be
  // a promise, so callers await it.
  return html`<!doctype html> <meta name="viewport" content="width=device-width" />
    <title>${shop.info.name}</title> ${favicon?.status ? html`<link rel="icon" href="${favicon.url}" />` : ''}
    <style>
      body {
        font: 16px sans-serif;
        margin: 0;
        color: #223;
      }
      header {
        background: rgb(${theme_color?.red}, ${theme_color?.green}, ${theme_color?.blue});
        color: #fff;
        padding: 1em;
      }
      main,
      footer {
        padding: 1em;
      }
      img {
        width: 100%;
        height: 120px;
        object-fit: cover;
      }
      ul {
        padding: 0;
        display: grid;
        grid-template-columns: 1fr 1fr;
        gap: 1em;
        list-style: none;
      }
    </style>
    ${custom_message?.status ? html`<aside>${custom_message.message}</aside>` : ''}
    <header>
      <h1>${hero_banner?.banner_title ?? shop.info.name}</h1>
      <p>${hero_banner?.banner_subtitle ?? ''}</p>
    </header>
    ${hero_banner?.banner_image ? html`<img alt="Banner" src="${hero_banner.banner_image}" />` : ''}
    <main>
      <ul>
        ${listed(shop, product_listing).map(({ title, price }) => html`<li>${title}<br />${naira(Number(price))}</li>`)}
      </ul>
      ${
        newsletter?.status
          ? html`<section>
              <h2>${newsletter.heading}</h2>
              <p>${newsletter.subheading}</p>
            </section>`
          : ''
      }
      ${section('About us', about_us)}
    </main>
    <footer>${section('Return policy', return_policy)}${isSocial ? html`<p>${Object.values(links).filter(Boolean).join(' · ')}</p>` : ''}</footer>`;
}
