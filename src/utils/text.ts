import { md5 } from './md5';

type TextValue = string | number | null | undefined;

export const makeLowerCase = (value: TextValue = '') => String(value ?? '').toLowerCase();
export const stripSpaces = (value: TextValue = '') => String(value ?? '').replace(/\s/g, '');
export const stripSpacesLowercase = (value: TextValue) => stripSpaces(makeLowerCase(value));
export const stripHTML = (text = '') => text.replace(/<[^>]+>/g, '');

const signs: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: ' ' };
/** The words of formatted text, with each paragraph and list entry on a line of its own. To be shown as text: it may hold "<" again. */
export const plainText = (html = '') =>
  stripHTML(html.replace(/<br\b[^>]*>|<\/(p|div|li|h\d)>/gi, '\n'))
    .replace(/&(amp|lt|gt|quot|#39|nbsp);/g, (_, name: string) => signs[name]!)
    .replace(/\n{2,}/g, '\n')
    .trim();

/** Whether one of the texts holds what is searched for, in any case. Blanks count. */
export const holdsText = (search: string, ...texts: string[]) => texts.some((text) => makeLowerCase(text).includes(makeLowerCase(search)));
export const capitalizeWord = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);
export const isValidString = (value: TextValue) => value !== null && value !== undefined && String(value).trim() !== '';

/** The text without spaces around it, never longer than `maximum`: the last character becomes "…" where something was cut. */
export function truncateText(text = '', maximum: number): string {
  if (!isValidString(text)) return text;
  const trimmed = text.trim();
  return trimmed.length > maximum ? `${trimmed.slice(0, maximum - 1)}…` : trimmed;
}

/** A Nigerian number in international form, however it was typed. Whatever has no code of its own counts as Nigerian. */
export function formatPhoneNumber(text: string): string {
  const digits = text.replace(/\D/g, '');
  if (digits.startsWith('0')) return `+234${digits.slice(1)}`;
  return digits.startsWith('234') ? `+${digits}` : `+234${digits}`;
}

/** 32 hexadecimal digits; avatars are looked up by that of the e-mail address. */
export const MD5 = (text: string) => md5(text.replaceAll('\r\n', '\n'));

/** As in a form sent by a browser: a space becomes "+". */
export const urlencode = (value: unknown) =>
  encodeURIComponent(String(value))
    .replace(/[!'()*~]/g, (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`)
    .replaceAll('%20', '+');
