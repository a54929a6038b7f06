import { flagOf, idOf, reader, textOf } from '@/utils/answer';
import { makeLowerCase } from '@/utils/text';

export const readTheme = reader((theme) => ({
  id: idOf(theme.id),
  name: textOf(theme.name),
  slug: textOf(theme.slug),
  /** The theme that every shop has without buying it. */
  isCommon: makeLowerCase(textOf(theme.slug)) === 'zavlo',
  picture: textOf(theme.preview_image),
  price: textOf(theme.price),
  category: textOf(theme.category),
  /** Missing where the back end tells nothing of them. */
  features: Array.isArray(theme.features) ? theme.features.map(textOf).filter(Boolean) : undefined,
  isActive: flagOf(theme.active),
  isBought: flagOf(theme.has_purchased),
}));
