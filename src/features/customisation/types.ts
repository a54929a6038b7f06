/** The channels of a colour, each from 0 to 255; one may come as a text. */
export interface Channels {
  R: number | string;
  G: number | string;
  B: number | string;
}

/** A colour that the website can take. */
export interface ThemeColor {
  id: number;
  color: Channels;
  /** The website in this colour. */
  image_url?: string | null;
}
/** As the back end sends it: the channels are a text of JSON. */
export type ThemeColorAnswer = Omit<ThemeColor, 'color'> & { color: string };

interface Message {
  status?: boolean;
  message?: string;
}
/** What the merchant can change of the website. A section that is missing is off and empty. */
export interface CustomizationConfig {
  theme_color?: { red: number | string; green: number | string; blue: number | string };
  hero_banner?: { banner_image?: string | null; banner_title?: string | null; banner_subtitle?: string | null };
  newsletter?: { status?: boolean; heading?: string; subheading?: string };
  /** At the top of every page. */
  custom_message?: Message;
  about_us?: Message;
  return_policy?: Message;
  social_links?: { status?: boolean; whatsapp?: string; instagram?: string; facebook?: string; twitter?: string };
  /** The order of the products. */
  product_listing?: string;
  /** The picture in the browser's tabs. */
  favicon?: { status?: boolean; url?: string };
}

export interface CustomizationState {
  config: CustomizationConfig | null;
  themeColors: ThemeColor[] | null;
}

declare module '@/state/rootState' {
  interface RootState {
    customization: CustomizationState;
  }
}
