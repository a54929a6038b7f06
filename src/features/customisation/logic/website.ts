import type { PickedImage } from '@/services/images/types';
import { isRecord, textOf } from '@/utils/answer';
import type { CustomizationConfig, ThemeColor, ThemeColorAnswer } from '../types';
import { chosenColour, resolveThemeColorsFromApi } from './colours';

/** What the merchant edits. */
export interface Website {
  config: CustomizationConfig;
  colour: Pick<ThemeColor, 'color'> & Partial<ThemeColor>;
  /** The address of the picture, or one of the phone's that is to take its place. */
  banner?: string | PickedImage;
}

/** An empty part comes as null or as an empty list, which would lose what is typed into it: it is missing. */
export const configOf = (layout: object): CustomizationConfig =>
  Object.fromEntries(Object.entries(layout).filter(([, part]) => part !== null && !Array.isArray(part)));

/**
 * Reads what the back end keeps of a website. One that was never customised may have nothing; for any other that is a failure, or the next
 * save would wipe it.
 */
export function readWebsite(layout: unknown, colors: ThemeColorAnswer[], isNew: boolean): { colours: ThemeColor[]; website: Website } {
  if (!isRecord(layout) && !isNew) throw new Error('The answer holds no layout');
  const config: CustomizationConfig = isRecord(layout) ? configOf(layout) : {};
  const colours = resolveThemeColorsFromApi(colors);
  return { colours, website: { config, colour: chosenColour(colours, config), banner: textOf(config.hero_banner?.banner_image) || undefined } };
}
