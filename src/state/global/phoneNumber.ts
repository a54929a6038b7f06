import type { TestConfig } from 'yup';

/**
 * A rule for a text of a form: `string().test(validatePhoneNumber('…', 'NG'))`. The tables of all countries' numbers are
 * fetched when the rule is first asked.
 */
export const validatePhoneNumber = (message: string, countryCode = 'NG'): TestConfig<string | undefined> => ({
  name: 'is-phone-number-valid',
  message,
  test: async (text) => {
    if (!text) return false;
    const { getCountryCallingCode, isSupportedCountry, parsePhoneNumberFromString } = await import('libphonenumber-js/min');
    if (!isSupportedCountry(countryCode)) return false;
    const number = parsePhoneNumberFromString(text, countryCode);
    return number?.isValid() === true && number.countryCallingCode === getCountryCallingCode(countryCode);
  },
});
