import type { CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { countries } from '@/constants/countries';

export interface PhoneCountry {
  id: string;
  name: string;
  callingCode: string;
}

/** What the app's own table doesn't name. */
const otherNames: Record<string, string> = {
  AC: 'Ascension Island',
  AX: 'Aland Islands',
  BL: 'Saint Barthelemy',
  BQ: 'Caribbean Netherlands',
  CW: 'Curacao',
  GG: 'Guernsey',
  IM: 'Isle of Man',
  JE: 'Jersey',
  ME: 'Montenegro',
  MF: 'Saint Martin',
  SX: 'Sint Maarten',
  TA: 'Tristan da Cunha',
  TL: 'Timor-Leste',
  XK: 'Kosovo',
};

/** All countries with phone numbers, by name, once they were loaded. */
export let phoneCountries: readonly PhoneCountry[] = [];
let callingCodes: ReadonlyMap<string, string>;
let parse: typeof parsePhoneNumberFromString;

/**
 * Fetches the tables by which numbers are checked, as the check itself does: imported like other code, they would load with the app.
 * The app's own table only names the countries.
 */
export async function loadCallingCodes() {
  const { getCountries, getCountryCallingCode, parsePhoneNumberFromString: parser } = await import('libphonenumber-js/min');
  parse = parser;
  callingCodes = new Map(getCountries().map((id) => [id, getCountryCallingCode(id)]));
  phoneCountries = [...callingCodes]
    .map(([id, callingCode]) => ({ id, name: countries.find(({ code }) => code === id)?.name ?? otherNames[id] ?? id, callingCode }))
    .sort((one, other) => one.name.localeCompare(other.name, 'en'));
}

/** "234" for "NG"; empty for a country that has no numbers. */
export const callingCodeOf = (countryCode: string) => callingCodes.get(countryCode) ?? '';

/**
 * What was typed or pasted of a number, as it follows the calling code. People know theirs with the 0 that is dialled at home; after a
 * calling code it would lead nowhere.
 */
export function digitsBehindCode(countryCode: string, typed: string): string {
  const phone = parse(typed, countryCode as CountryCode);
  return phone?.isValid() && phone.countryCallingCode === callingCodeOf(countryCode)
    ? phone.number.slice(`+${phone.countryCallingCode}`.length)
    : typed.replaceAll(/\D/g, '');
}
