/*
 * Describes as data what the page offers: its rows, the text inputs behind them and the orders for
 * products. The page draws a row for each section, and the sheet builds its inputs from the
 * fields. Their names are paths into the form's values and are checked against the type of the
 * configuration, so a misspelt part or text doesn't compile.
 */
import type { CustomizationConfig } from '../types';

type Part = keyof CustomizationConfig;
/** What can be typed into a part. */
type TextOf<Name extends Part> = Exclude<keyof NonNullable<CustomizationConfig[Name]>, 'status'> & string;

interface Field {
  /**
   * The path of the value in the form, such as `config.newsletter.heading`. It is also the input's
   * key, so it may occur once per section.
   */
  name: string;
  label: string;
  maxLength: number;
  multiline?: boolean;
  /** For more than a few lines. */
  height?: number;
}

/** What a row of the page opens, and what can be changed there. */
export interface Section {
  /**
   * Serves as the key of the row too, so no two sections may share a title.
   */
  title: string;
  description: string;
  /** The part of the website that its switch turns on and off. */
  switched?: Part;
  /**
   * A word stands for an editor of its own; an object lists plain text inputs, with the sheet's
   * heading and a note below them.
   */
  opens: 'favicon' | 'colour' | 'listing' | { title: string; fields: Field[]; note: string };
}

/**
 * `as const` keeps the exact words, so a label in lower case is still known to the compiler as a
 * field: 'Whatsapp' becomes `whatsapp`.
 */
const networks = ['Whatsapp', 'Instagram', 'Facebook', 'Twitter'] as const;
/**
 * This and the next two are the most characters that an input takes.
 */
const SHORT = 75;
const LINE = 255;
const PAGE = 65_355;
/**
 * Builds an input of several lines: `content('newsletter', 'subheading', SHORT)` is named
 * `config.newsletter.subheading`. Its label is "Content" unless the caller puts another over it,
 * as the banner does.
 */
const content = <Name extends Part>(part: Name, field: TextOf<Name>, maxLength: number): Field => ({
  name: `config.${part}.${field}`,
  label: 'Content',
  maxLength,
  multiline: true,
});
/** A text as long as a page. */
const page = (part: 'about_us' | 'return_policy'): Field => ({ ...content(part, 'message', PAGE), height: 220 });
/**
 * The counterpart for a single line, where the label has to be given.
 */
const line = <Name extends Part>(part: Name, field: TextOf<Name>, label: string): Field => ({ name: `config.${part}.${field}`, label, maxLength: LINE });

/**
 * The rows appear in this order. A section without `switched` gets no switch.
 */
export const sections: Section[] = [
  { title: 'Upload Favicon', description: "This is your store logo icon that'll appear in your browser tab", opens: 'favicon' },
  { title: 'Store theme colour', description: 'Choose your store theme colour', opens: 'colour' },
  {
    title: 'Banner',
    description: 'Edit text on your store banner',
    opens: {
      title: 'Banner',
      fields: [line('hero_banner', 'banner_title', 'Heading'), { ...content('hero_banner', 'banner_subtitle', SHORT), label: 'Subheading' }],
      note: 'These will be visible on your banner on your website',
    },
  },
  {
    title: 'Newsletter and Pop-up notification',
    description: 'Edit and activate your newsletter feature',
    switched: 'newsletter',
    opens: {
      title: 'Newsletter and Pop-up notification',
      fields: [line('newsletter', 'heading', 'Heading'), content('newsletter', 'subheading', SHORT)],
      note: 'A newsletter and pop-up notification will be visible on your website',
    },
  },
  {
    title: 'Custom message (Top-banner)',
    description: 'Edit and activate your custom message feature',
    switched: 'custom_message',
    opens: {
      title: 'Custom message (Top banner)',
      fields: [content('custom_message', 'message', SHORT)],
      note: 'Your custom message will be visible at the top of your website',
    },
  },
  {
    title: 'Social media links (contact)',
    description: 'Edit and activate your social media links feature',
    switched: 'social_links',
    opens: {
      title: 'Social media links (Contact)',
      fields: networks.map((label) => line('social_links', label.toLowerCase() as Lowercase<typeof label>, label)),
      note: 'Your social media handles will be shown on your website as your contact information',
    },
  },
  {
    title: 'About us section',
    description: 'Add an about us section to your storefront',
    switched: 'about_us',
    opens: {
      title: 'About Us Section',
      fields: [page('about_us')],
      note: 'Your about us section is visible at the bottom of your website',
    },
  },
  {
    title: 'Return Policy',
    description: 'Add a return policy to your storefront',
    switched: 'return_policy',
    opens: {
      title: 'Return Policy Section',
      fields: [page('return_policy')],
      note: 'Your return policy section is visible at the footer of your website',
    },
  },
  { title: 'Products Listing', description: 'Choose the order you want your products displayed', opens: 'listing' },
];

/**
 * `value` is what the form stores and sends as `product_listing`, so "Random Order" is saved as
 * `random_order`. A label can change freely, but a changed value no longer matches what shops have
 * already saved.
 */
export const listings = [
  { label: 'Latest products first', value: 'latest_products_first' },
  { label: 'Lowest price to Highest price', value: 'lowest_to_highest_price' },
  { label: 'Higher sales to Lower sales', value: 'higher_to_lower_sales' },
  { label: 'Random Order', value: 'random_order' },
];
