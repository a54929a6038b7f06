import { check } from '@/components/forms/PasswordStrength';
import { editCode } from './code/editCode';
import { detailsSchema, noDetails, referralOf, type Details } from './details/schema';
import { registrationRequest } from './request';
import { readStep, type Place } from './steps';

const ada: Details = { ...noDetails, first_name: 'Ada', surname: 'Obi', email: 'ada@example.com', phone: '08031234567', hear_about_zavlo: 'instagram' };
const wrongWith = (change: Partial<Details>) => {
  try {
    detailsSchema.validateSync({ ...ada, ...change });
    return null;
  } catch (error) {
    return (error as Error).message;
  }
};

test.each<[Partial<Details>, string | null]>([
  [{ first_name: 'Mary-Ann Joy ' }, null],
  [{ first_name: '  ' }, 'Please enter your first name'],
  [{ surname: "O'Neil" }, 'Please enter a valid name'],
  [{ surname: 'Adébáyò' }, 'Please enter a valid name'],
  [{ email: 'ada@example.com ' }, null],
  [{ email: 'ada@' }, 'Please enter a valid email address'],
  [{ phone: '8031234567' }, null],
  [{ phone: '0803123456' }, 'Please enter a valid phone number'],
  [{ phone: '80312345678' }, 'Please enter a valid phone number'],
  [{ phone: '0803 123456' }, 'Please enter a valid phone number'],
  [{ hear_about_zavlo: '' }, 'Please let us know how you heard about Zavlo'],
  [{ referral_code: '--' }, null],
  [{ hear_about_zavlo: 'referral' }, 'Please enter the referral code'],
  [{ hear_about_zavlo: 'referral', referral_code: '--' }, 'Please enter a valid referral code'],
  [{ hear_about_zavlo: 'referral', referral_code: 'ADA-2 B' }, null],
  [{ hear_about_zavlo: 'others', others: ' ' }, 'Please specify how you found out about Zavlo'],
])('details with %j: %s', (change, message) => {
  expect(wrongWith(change)).toBe(message);
});

test.each([
  ['instagram', 'instagram'],
  ['referral', 'CODE'],
  ['others', 'a friend'],
])('whoever came by %s counts as "%s"', (hear_about_zavlo, referral) => {
  expect(referralOf({ ...ada, referral_code: 'CODE', others: 'a friend', hear_about_zavlo })).toBe(referral);
});

test.each([
  ['12', 2, '3', '123'],
  ['123456', 2, '9', '129456'],
  ['123456', 2, '', '12456'],
  ['12', 5, '3', '123'],
  ['', 0, '123456', '123456'],
  ['999999', 0, '123', '123999'],
])('the code "%s" with box %i changed to "%s" is "%s"', (code, index, typed, next) => {
  expect(editCode(code, index, typed)).toBe(next);
});

test.each([
  ['!!!!!!!!', 1],
  ['abcdefgh', 2],
  ['abcdefg1', 3],
  ['Abcdefg1', 4],
])('the password %s scores %i', (password, score) => {
  expect(check(password)).toBe(score);
});

test.each<[unknown, Place]>([
  ['3', 3],
  [4, 4],
  [undefined, 1],
  ['x', 1],
  ['0', 1],
  ['7', 1],
  ['2.5', 1],
])('the parameter %j opens step %i', (given, step) => {
  expect(readStep(given)).toBe(step);
});

test('the request is authorised by the query of its link; what the last step says beats what was kept', () => {
  const pending = { ...ada, email: 'old@example.com', register_link: '/auth/v2/register-user?email=ada%40example.com&signature=a=b?c' };
  expect(registrationRequest(pending, { ...ada, password: 'Secret12', confirm_password: 'Secret12' })).toEqual({
    ...ada,
    phone: '+2348031234567',
    register_link: pending.register_link,
    queryString: 'email=ada%40example.com&signature=a=b?c',
    password: 'Secret12',
    confirm_password: 'Secret12',
    origin: 'mobile',
  });
});
