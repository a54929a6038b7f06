import { getCountries, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min';
import { countries } from '@/constants/countries';

export interface PhoneCountry { id: string; name: string; callingCode: string }

/** "234" for "NG"; empty for a country that has no numbers. */
export const callingCodeOf = (countryCode: string) => (isSupportedCountry(countryCode) ? getCountryCallingCode(countryCode) : '');

/** All countries with phone numbers, by name. The app's table names them; their codes are those by which numbers are checked. */
export const phoneCountries: readonly PhoneCountry[] = getCountries().map((id): PhoneCountry => (
  { id, name: countries.find(({ code }) => code === id)?.name ?? id, callingCode: getCountryCallingCode(id) }
)).sort((one, other) => one.name.localeCompare(other.name, 'en'));
