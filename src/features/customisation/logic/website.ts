import type { PickedImage } from '@/services/images/types';
import { flagOf, isRecord, textOf } from '@/utils/answer';
import type { CustomizationConfig, ThemeColor, ThemeColorAnswer } from '../types';
import { chosenColour, resolveThemeColorsFromApi } from './colours';

/** What the merchant edits. */
export interface Website {
  config: CustomizationConfig;
  colour: Pick<ThemeColor, 'color'> & Partial<ThemeColor>;
  /** The address of the picture, or one of the phone's that is to take its place. */
  banner?: string | PickedImage;
}

const readPart = (part: unknown) => (isRecord(part) && 'status' in part ? { ...part, status: flagOf(part.status) } : part);

/**
 * The parts that a layout has. An empty one comes as null or as an empty list, which would lose what is typed into it: it counts as missing, and
 * so does a layout without any part.
 */
export function configOf(layout: unknown): CustomizationConfig | undefined {
  const parts = isRecord(layout) ? Object.entries(layout).filter(([, part]) => part !== null && !Array.isArray(part)) : [];
  return parts.length > 0 ? Object.fromEntries(parts.map(([name, part]) => [name, readPart(part)])) : undefined;
}

/**
 * Reads what the back end keeps of a website. One that was never customised may have nothing; for any other that is a failure, or the next
 * save would wipe it.
 */
export function readWebsite(layout: unknown, colors: ThemeColorAnswer[], isNew: boolean): { colours: ThemeColor[]; website: Website } {
  const known = configOf(layout);
  if (!known && !isNew) throw new Error('The answer holds no layout');
  const config = known ?? {};
  const colours = resolveThemeColorsFromApi(colors);
  return { colours, website: { config, colour: chosenColour(colours, config), banner: textOf(config.hero_banner?.banner_image) || undefined } };
}
