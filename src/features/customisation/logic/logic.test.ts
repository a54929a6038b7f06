/*
 * Checks the plain functions between the back end's layout and what the merchant edits: reading
 * colours, finding the website's own among them, reading the parts of a layout and building the
 * record to save.
 */
import type { CustomizationConfig } from '../types';
import { chosenColour, resolveThemeColorsFromApi } from './colours';
import { configRequest } from './config';
import { configOf } from './website';

/**
 * The second colour has its red as a text, to show that the comparison goes by the number.
 */
const colours = resolveThemeColorsFromApi([
  { id: 1, color: '{"R":200,"G":10,"B":0}' },
  { id: 2, color: '{"R":"0","G":148,"B":68}' },
]);

// The last two columns are the id and the red of the result. In the first row red is the text "0",
// since the entry on offer is returned and not the website's own values; the usual colour has no
// id.
test.each<[string, CustomizationConfig, number | undefined, unknown]>([
  ['the colour on offer, numbers or texts', { theme_color: { red: 0, green: '148', blue: 68 } }, 2, '0'],
  ['the usual one for another', { theme_color: { red: 1, green: 2, blue: 3 } }, undefined, 0],
  ['the usual one without any', {}, undefined, 0],
])('the website has %s', (_, config, id, red) => {
  const chosen = chosenColour(colours, config);
  expect([chosen.id, chosen.color.R]).toEqual([id, red]);
});

// The green stays the text "10": the website's values are passed on as they came.
test('a website keeps its colour while none is on offer', () => {
  expect(chosenColour([], { theme_color: { red: 200, green: '10', blue: 0 } })).toEqual({ color: { R: 200, G: '10', B: 0 } });
});

test('a section is on or off, however the back end writes that', () => {
  expect(configOf({ about_us: { status: '0', message: 'We sew' }, newsletter: { status: 1 }, product_listing: 'random_order' })).toEqual({
    about_us: { status: false, message: 'We sew' },
    newsletter: { status: true },
    product_listing: 'random_order',
  });
});

test('a colour that can’t be read fails the load', () => {
  expect(() => resolveThemeColorsFromApi([{ id: 1, color: 'green' }])).toThrow();
});

// `other` is dropped and missing parts get their defaults. The favicon is undefined here, which
// `toEqual` treats like a missing field.
test('what is saved holds nine fields at most, whatever came', () => {
  const color = { R: 0, G: 148, B: 68 };
  expect(configRequest({ about_us: { status: true, message: 'We sew' }, other: 1 } as CustomizationConfig, color)).toEqual({
    theme_color: { red: 0, green: 148, blue: 68 },
    hero_banner: {},
    newsletter: {},
    custom_message: {},
    about_us: { status: true, message: 'We sew' },
    return_policy: {},
    social_links: {},
    product_listing: 'new_products',
  });
  // A new banner replaces only the picture's address; the title beside it has to survive.
  const config = { hero_banner: { banner_title: 'Welcome', banner_image: 'old' }, favicon: { status: false, url: '' }, product_listing: 'random_order' };
  expect(configRequest(config, color, 'https://new')).toMatchObject({ ...config, hero_banner: { banner_title: 'Welcome', banner_image: 'https://new' } });
});
