/*
 * Checks the phone number rule as a form would use it, through a yup text schema, with local and
 * international spellings and with input that is no number at all.
 */
import { string } from 'yup';
import { validatePhoneNumber } from './phoneNumber';

// An undefined country falls back to 'NG'. The British number is valid in itself, but its calling
// code 44 is not Nigeria's 234, so it passes for 'GB' only.
test.each([
  ['08031234567', undefined, true],
  ['+2348031234567', 'NG', true],
  ['8031234567', 'NG', true],
  ['0803123', 'NG', false],
  ['', 'NG', false],
  [undefined, 'NG', false],
  ['a number', 'NG', false],
  ['+447400123456', 'NG', false],
  ['+447400123456', 'GB', true],
  ['+447400123456', 'nowhere', false],
])('%s is a number of %s: %s', async (text, country, isValid) => {
  // yup rejects with the rule's message when the test gives false, hence the two ways of awaiting.
  const checked = string().test(validatePhoneNumber('Please enter a valid number', country)).validate(text);
  await (isValid ? checked : expect(checked).rejects.toThrow('Please enter a valid number'));
});
