import { env } from '@/platform/env';

/** The bare domain of an address, in any letters; a path after it stays. A text that doesn't look like an address comes back as it is. */
export const extractDomainFromUrl = (address?: string) =>
  address
    ?.trim()
    .replace(/^https?:\/\//i, '')
    .replace(/^www\./i, '');

/** The address with "www." in front and without a scheme. */
export const formatUrl = (address: string) => address.replace(/^(?!www\.)(?:https?:\/\/)?(?:www\.)?/, 'www.');

/** Whether a text looks like the address of a website. */
export const validateURL = (text?: string): boolean => /^(https?:\/\/)?[\w.-]+\.[a-z]{2,}(\/\S*)?$/i.test(text?.trim() ?? '');

/** "Ngozi Foods" is no address yet: "ngozifoods.com" is. */
export function exampleFor(text: string): string | undefined {
  const [name = ''] = (extractDomainFromUrl(text) ?? '').split('.');
  const letters = name.toLowerCase().replaceAll(/[^a-z\d-]/g, '');
  return letters && !validateURL(text) ? `${letters}.com` : undefined;
}

/** Whether it is one of the free addresses that every shop starts with. */
export const endsWithZavloDomain = (address?: string): boolean =>
  [env.STOREFRONT_DOMAIN, env.STOREFRONT_PREVIEW_DOMAIN].some((domain) => address?.endsWith(`.${domain}`));
