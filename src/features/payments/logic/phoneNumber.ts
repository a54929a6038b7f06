import { mixed, string } from 'yup';
import { validatePhoneNumber } from '@/state/global/phoneNumber';
import { areObjectsEqual } from '@/utils/object';

/** A phone number with the country that it is to be of, by its two letters. */
export interface PhoneNumber {
  countryCode: string;
  /** "+", the country's calling code and what was typed; empty while nothing was. */
  number: string;
}

export const noPhoneNumber: PhoneNumber = { countryCode: 'NG', number: '' };

/** The rule for such a field. */
export const phoneNumberSchema = mixed<PhoneNumber>().test('phone number', async (phone, context) => {
  const { countryCode, number } = phone ?? noPhoneNumber;
  const message = `Please enter a valid ${countryCode} phone number`;
  return (await string().test(validatePhoneNumber(message, countryCode)).isValid(number)) || context.createError({ message });
});

/** As they are written at home: the back end may keep them with or without their country. */
const localParts = (numbers: readonly string[]) => [...new Set(numbers.map((number) => number.replace(/\D/g, '').slice(-9)))].sort();
export const areSamePhones = (some: readonly string[], others: readonly string[]) => areObjectsEqual(localParts(some), localParts(others));
