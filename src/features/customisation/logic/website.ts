import type { PickedImage } from '@/services/images/types';
import type { Subject } from '@/services/recordChanges';
import { flagOf, isRecord, textOf } from '@/utils/answer';
import type { StoreInfo } from '@/state/settings/types';
import type { CustomizationConfig, ThemeColor } from '../types';
import { chosenColour } from './colours';

/** What the merchant edits. */
export interface Website {
  config: CustomizationConfig;
  colour: Pick<ThemeColor, 'color'> & Partial<ThemeColor>;
  /** The address of the picture, or one of the phone's that is to take its place. */
  banner?: string | PickedImage;
}

/**
 * All fields of a website, without a value. Each layout is laid over them: a save can then tell field by field what was changed here from what
 * others have changed.
 */
const nothing: CustomizationConfig = {
  theme_color: undefined,
  hero_banner: { banner_image: undefined, banner_title: undefined, banner_subtitle: undefined },
  newsletter: { status: undefined, heading: undefined, subheading: undefined },
  custom_message: { status: undefined, message: undefined },
  about_us: { status: undefined, message: undefined },
  return_policy: { status: undefined, message: undefined },
  social_links: { status: undefined, whatsapp: undefined, instagram: undefined, facebook: undefined, twitter: undefined },
  product_listing: undefined,
  favicon: undefined,
};

const readPart = (part: unknown) => (isRecord(part) && 'status' in part ? { ...part, status: flagOf(part.status) } : part);

/**
 * The parts that a layout has. An empty one comes as null or as an empty list, which would lose what is typed into it: it counts as missing, and
 * so does a layout without any part.
 */
export function configOf(layout: unknown): CustomizationConfig | undefined {
  const parts = isRecord(layout) ? Object.entries(layout).filter(([, part]) => part !== null && !Array.isArray(part)) : [];
  return parts.length > 0 ? Object.fromEntries(parts.map(([name, part]) => [name, readPart(part)])) : undefined;
}

/** The same with all fields that can be edited, and no others. */
const wholeConfig = (known: CustomizationConfig = {}): CustomizationConfig =>
  Object.fromEntries(
    Object.entries(nothing).map(([name, fields]) => {
      const part: unknown = known[name as keyof CustomizationConfig];
      return [name, isRecord(fields) ? { ...fields, ...(isRecord(part) ? part : {}) } : part];
    }),
  );

/** What its changes belong to. */
export const websiteSubject: Subject = { key: 'website', name: 'Your website' };

/** One that was never customised, and that nobody can visit yet. A shop that is online has one, whatever its record leaves out. */
export const isNewWebsite = ({ id, online, meta }: StoreInfo) => id !== undefined && !online && !meta?.has_customized;

/**
 * Reads what the back end keeps of a website. A new one may have nothing; for any other that is a failure, or the next save would wipe it.
 */
export function readWebsite(layout: unknown, colours: ThemeColor[], isNew: boolean): Website {
  const known = configOf(layout);
  if (!known && !isNew) throw new Error('The answer holds no layout');
  const config = wholeConfig(known);
  return { config, colour: chosenColour(colours, config), banner: textOf(config.hero_banner?.banner_image) || undefined };
}
