import { env } from '@/platform/env';
import { copyToClipboard, shareText } from '@/services/sharing';

/** The longest address that is shown whole. */
const ROOM = 30;

/** A web address as it is shown: without what all of them have, and shortened in the middle where it is long. */
export function generateSiteUrl(address: string): string {
  const text = address.replaceAll('https://', '').replaceAll('www.', '').replaceAll('/', '');
  if (text.length <= ROOM) return text;
  // The free addresses all end alike: of them the end has to be seen whole.
  const [start, end] = text.includes(env.STOREFRONT_DOMAIN) ? [14, 13] : [18, 9];
  return `${text.slice(0, start)}…${text.slice(-end)}`;
}

export const copyWebsiteLink = (text: string, message = 'Website link copied successfully') => copyToClipboard(text, message);
export const shareWebsiteLink = (text: string) => shareText(text);
