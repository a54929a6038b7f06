import type { Channels, CustomizationConfig } from '../types';
import { formatThemeColorForApi } from './colours';

/** Asks for every part: one that is left out is gone from the website after the next save. Only a favicon may be missing. */
type SavedConfig = Required<Omit<CustomizationConfig, 'favicon'>> & Pick<CustomizationConfig, 'favicon'>;

/** What is saved: exactly these fields, whatever else the back end keeps there. `banner` is the address of a picture that was uploaded for it. */
export function configRequest(config: CustomizationConfig, color: Channels, banner?: string): SavedConfig {
  const { hero_banner = {}, newsletter = {}, custom_message = {}, about_us = {}, return_policy = {}, social_links = {} } = config;
  const { product_listing = 'new_products', favicon } = config;
  return {
    theme_color: formatThemeColorForApi(color),
    hero_banner: banner ? { ...hero_banner, banner_image: banner } : hero_banner,
    newsletter,
    custom_message,
    about_us,
    return_policy,
    social_links,
    product_listing,
    favicon,
  };
}
