import { env } from '@/platform/env';
import { GET_CUSTOMERS_URL } from '../constants';
import type { CustomerRecord } from '../types';
import { updateSetById } from './chosenIds';
import { avatarOf, callAddressOf, invalidContactOf, whatsAppAddressOf } from './contacts';
import { formatCustomerAddress, getCustomerName, listedName } from './names';
import { readCustomer } from './readCustomer';

test.each([
  [
    'whole',
    { first_name: 'Ada', last_name: 'Obi', street: '1 Marina', city: 'Ikeja', state: 'Lagos', country: 'Nigeria' },
    'Ada Obi\n1 Marina, Ikeja\nLagos, Nigeria.',
  ],
  ['with two numbers', { first_name: 'Ada', phone: '0803', alternative_phone: '0805' }, 'Ada\n0803, 0805'],
  ['with gaps', { last_name: 'Obi', city: 'Ikeja', street: '', state: null }, ' Obi, Ikeja'],
  ['missing', undefined, ''],
])('the text of an address that is %s', (_, address, text) => {
  expect(formatCustomerAddress(address)).toBe(text);
});

test.each([
  ['the customer', { customer: { name: 'Ada & Sons', first_name: 'Ada' } }, 'Ada & Sons'],
  ['the parts of the name', { customer: { name: '', first_name: 'Ada', last_name: null } }, 'Ada'],
  ['the order', { customer: { name: null }, order: { customer_details: { first_name: 'Ada', last_name: 'Obi' } } }, 'Ada Obi'],
  ['nobody', { order: { customer_details: {} } }, ''],
  ['nothing', null, ''],
])("a payment's name comes from %s", (_, payment, customerName) => {
  expect(getCustomerName(payment)).toEqual({ customerName });
});

test.each<[Partial<CustomerRecord>, string]>([
  [{ name: null, first_name: 'Ada', last_name: 'Obi', phone: '0803' }, 'Ada Obi'],
  [{ name: '', phone: '0803', handle: 'ada' }, '0803'],
  [{ phone: '', handle: 'ada' }, 'ada'],
  [{ name: null, phone: null, handle: '', email: 'ada@example.com' }, 'ada@example.com'],
])('in a list %j can be told from the others', (customer, name) => {
  expect(listedName({ id: 1, ...customer })).toBe(name);
});

test.each<[Partial<CustomerRecord>, ReturnType<typeof invalidContactOf>]>([
  [{ email: 'a@b.c', email_valid: false, phone: '0803', phone_valid: true }, 'email'],
  [{ email: 'a@b.c', email_valid: true, phone: '0803' }, 'phone'],
  [{ email: 'a@b.c', phone: '0803' }, 'all'],
  [{ email: '', email_valid: false, phone: null, phone_valid: false }, undefined],
])('of %j the invalid contact is %s', (customer, kind) => {
  expect(invalidContactOf({ id: 1, ...customer })).toBe(kind);
});

test('a picture is that of the customer, of the trimmed lower-case e-mail address, or of nobody', () => {
  const nobody = `${env.AWS_S3_BUCKET_URL}/public/Customers.png`;
  const digest = '0bc83cb571cd1c50ba6f3e8a78ef1346';
  const ofAddress = `${env.AVATAR_URL}avatar/${digest}?d=${encodeURIComponent(nobody)}&s=32`;
  expect(avatarOf({ id: 1, avatar: 'https://x/y.png', email: 'myemailaddress@example.com' })).toBe('https://x/y.png');
  expect(avatarOf({ id: 1, email: ' MyEmailAddress@example.com ' })).toBe(ofAddress);
  expect(avatarOf({ id: 1, email: null })).toBe(nobody);
});

test.each<[string, Partial<CustomerRecord>, string]>([
  ['with blanks', { phone: '0803 123 4567', address: { country: 'Nigeria' } }, '+2348031234567'],
  ['without an address', { phone: '08031234567', address: null }, '+2348031234567'],
  ['from abroad', { phone: '+44 20 7946 0000', address: { country: 'Nigeria' } }, '+44 20 7946 0000'],
  ['in no known country', { phone: '08031234567', address: { country: 'Atlantis' } }, '8031234567'],
])('a call and a chat with a number %s', (_, customer, number) => {
  expect(callAddressOf({ id: 1, ...customer })).toBe(`tel:${number}`);
  expect(whatsAppAddressOf({ id: 1, ...customer })).toBe(`${env.WHATSAPP_URL}send?phone=${number}`);
});

test('odd values are missing ones, and a number is as good as a text', () => {
  const odd = { id: 1, name: {}, first_name: 7, last_name: null, email: ['a@b.c'], phone: 8031234567, phone_valid: '1', address: 'Lagos' };
  expect(readCustomer(odd)).toMatchObject({ name: '7', email: '', phone: '8031234567', isEmailInvalid: false, isPhoneInvalid: false, country: '' });
  expect(callAddressOf(odd as never)).toBe('tel:+2348031234567');
});

test('a tap on a row of a checklist gives a new set', () => {
  const chosen = new Set([1, 2]);
  expect([...updateSetById(chosen, 2)]).toEqual([1]);
  expect([...updateSetById(chosen, 3)]).toEqual([1, 2, 3]);
  expect([...chosen]).toEqual([1, 2]);
});

test('customers come newest first, whatever the caller asks for', () => {
  expect(GET_CUSTOMERS_URL({ search: 'Ada & Obi', email_valid: undefined, orderBy: 'asc' })).toBe(
    'customers?search=Ada%20%26%20Obi&orderBy=desc&orderByField=created_at',
  );
});
