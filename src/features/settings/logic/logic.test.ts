import type { Schema, ValidationError } from 'yup';
import { banks } from '@/constants/banks';
import type { BankInfo, StoreInfo } from '@/state/settings/types';
import type { StoreInformation } from '../types';
import { bankChoices } from './banks';
import { passwordSchema, profileSchema } from './profileForm';
import { isLogoRelative, logoAddressOf, storeSchema } from './storeForm';
import { readStoreInformation, storeInformationRequest, withStoreInformation } from './storeInformation';

function wrongFields(schema: Schema, values: object) {
  try {
    schema.validateSync(values, { abortEarly: false });
    return new Set();
  } catch (failure) {
    return new Set((failure as ValidationError).inner.map(({ path }) => path));
  }
}

const shop: StoreInfo = {
  id: 7,
  name: 'Ada & Sons',
  phone: '08031234567',
  online: 1,
  currency: 'USD',
  address: { street: '1 Marina', country: 'Ghana', phone: '0302' },
  meta: { business_sector: 'fashion', new_business: '0', have_staff: '1', staff_number: '3', referal: 'friend', onBoard: { completed: true } },
  settings: { social: { instagram: 'ada.sons' }, order_tag: 'ADA' },
};

test('an information that goes out as it came changes nothing in the record', () => {
  const request = storeInformationRequest(readStoreInformation(shop));
  expect(JSON.parse(JSON.stringify(request))).toEqual({
    name: 'Ada & Sons',
    business_name: '',
    subtitle: '',
    description: '',
    phone: '+2348031234567',
    currency: 'USD',
    street: '1 Marina',
    city: '',
    state: '',
    zip: '',
    country: 'Ghana',
    business_sector: 'fashion',
    business_category: 'fashion',
    instagram_handle: 'ada.sons',
    new_business: 'no',
    staff_status: 'yes',
    physical_store: 'no',
    orders_per_week: '',
    number_of_staff: '3',
  });
  expect(withStoreInformation(shop, request)).toMatchObject({ ...shop, phone: '+2348031234567' });
});

test('the next form opens with all that was saved', () => {
  // Without a default and a "no", which a field that was forgotten would have too.
  const saved: Required<StoreInformation> = {
    business_name: 'Ada Ltd',
    name: 'Ada & Sons',
    subtitle: 'Cloth for all',
    business_sector: 'fashion',
    description: 'Since 1990',
    currency: 'USD',
    phone: '+2348031234567',
    instagram_handle: 'ada.sons',
    street: '1 Marina',
    city: 'Accra',
    state: 'Greater Accra',
    zip: '100',
    country: 'Ghana',
    new_business: 'yes',
    staff_status: 'yes',
    physical_store: 'yes',
    orders_per_week: '10-50',
    number_of_staff: '3',
    number_of_stores: '2',
  };
  expect(readStoreInformation(withStoreInformation({}, storeInformationRequest(saved)))).toEqual(saved);
});

test.each<[string, Schema, object, object, string[]]>([
  [
    'a profile',
    profileSchema,
    { first_name: 'Ada', last_name: 'Obi', email: 'ada@x.ng ', phone: '08031234567', date_of_birth: null },
    { first_name: ' ', last_name: '', email: 'ada', phone: '0803123456', date_of_birth: 'May' },
    ['date_of_birth', 'email', 'first_name', 'last_name', 'phone'],
  ],
  [
    'a password',
    passwordSchema,
    { temp_password: 'old word', password: 'new word', password_confirmation: 'new word' },
    { temp_password: 'oldword', password: 'newword', password_confirmation: 'neword' },
    ['password', 'password_confirmation', 'temp_password'],
  ],
  [
    'the store',
    storeSchema,
    { ...readStoreInformation(shop), state: 'Accra' },
    { name: ' ', country: '', business_sector: '', state: '', phone: '0803', currency: '' },
    ['business_sector', 'country', 'currency', 'name', 'phone', 'state'],
  ],
])('%s is saved only with what it needs', (_, schema, whole, wrong, fields) => {
  expect([wrongFields(schema, whole), wrongFields(schema, wrong)]).toEqual([new Set(), new Set(fields)]);
});

test.each<[StoreInfo, string | undefined, boolean]>([
  [{ logo: 'https://a.ng/logo.png', logo_url: 'https://b.ng/logo.png' }, 'https://a.ng/logo.png', false],
  [{ logo: '/logo.png', logo_url: 'https://b.ng/logo.png' }, 'https://b.ng/logo.png', true],
  [{ logo: null, logo_url: 'https://b.ng/' }, undefined, false],
])('of %j the logo is %s; relative: %s', (store, address, isRelative) => {
  expect([logoAddressOf(store), isLogoRelative(store)]).toEqual([address, isRelative]);
});

test('a store of which little is known gets the usual currency and country', () => {
  const odd = { name: null, address: [], meta: null, settings: { social: null } };
  expect(readStoreInformation(odd)).toMatchObject({ name: '', currency: 'NGN', country: 'Nigeria', new_business: 'no', number_of_staff: undefined });
  // Where older shops have it.
  expect(readStoreInformation({ meta: { instagram_handle: 'ada.sons' } }).instagram_handle).toBe('ada.sons');
});

test('one field that is saved by itself leaves all others', () => {
  expect(withStoreInformation(shop, { business_name: 'Ada & Sons Ltd' })).toEqual({ ...shop, business_name: 'Ada & Sons Ltd' });
});

test.each([
  ['08031234567', '+2348031234567'],
  ['+2348031234567', '+2348031234567'],
  ['8031234567', '+2348031234567'],
  ['+49 151 12345678', '+4915112345678'],
])('the phone number %s is saved as %s', (phone, sent) => {
  expect(storeInformationRequest({ ...readStoreInformation(shop), phone }).phone).toBe(sent);
});

test.each<[string, BankInfo | undefined, string, string | undefined]>([
  ['none', undefined, '', undefined],
  ['one with a code of its own', { code: '044', bank_name: 'Access' }, 'ACC', 'ACCESS BANK PLC'],
  ['the first of two with one code, whatever letters were stored', { code: '070', bank_name: 'FIDELITY BANK PLC', slug: 'FMB' }, 'FDB', 'FIDELITY BANK PLC'],
  ['one that has left the list', { code: '999', bank_name: 'OLD BANK', slug: 'ACC' }, 'stored', 'OLD BANK'],
  ['one whose code others took over', { code: '070', bank_name: 'OLD BANK' }, 'stored', 'OLD BANK'],
])('of the banks the stored account chooses %s', (_, stored, value, label) => {
  const choices = bankChoices(banks, stored);
  expect([choices.value, choices.options.find((option) => option.value === value)?.label]).toEqual([value, label]);
});
