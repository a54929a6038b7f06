import type { CustomerAddress, CustomerRecord } from '../types';
import { addresseeOf, customerRequest, customerSchema, customerValues, type CustomerFormValues } from './customerForm';

const billing: CustomerAddress = {
  type: 'BILLING',
  default: 1,
  country: 'Ghana',
  first_name: 'Ada',
  last_name: 'Obi',
  street: '1 Marina',
  city: 'Ikeja',
  state: 'Lagos',
  zip: '100001',
  phone: '0803',
  email: '',
};

test.each<[string, Parameters<typeof addresseeOf>[0], Partial<CustomerAddress>]>([
  ['both names', { name: 'Ada Obi Eze' }, { first_name: 'Ada', last_name: 'Obi' }],
  ['one name, which leaves the last name', { name: 'Ada' }, { first_name: 'Ada' }],
  ['two blanks between the names', { name: 'Ada  Obi' }, { first_name: 'Ada' }],
  ['an emptied name', { name: '' }, { first_name: '' }],
  ['a phone', { phone: '' }, { phone: '' }],
])('an address takes over %s', (_, known, taken) => {
  expect(addresseeOf(known)).toEqual(taken);
});

test.each<[string, Partial<CustomerRecord>, boolean]>([
  ['equal but for what they are for', { billing_address: billing, shipping_address: { ...billing, type: 'SHIPPING', default: 0 } }, true],
  [
    'equal but for their own keys and missing fields',
    { billing_address: { ...billing, id: 1 } as CustomerAddress, shipping_address: { ...billing, id: 2, email: null } as CustomerAddress },
    true,
  ],
  ['different', { billing_address: billing, shipping_address: { ...billing, zip: '' } }, false],
  ['one alone', { billing_address: billing, shipping_address: null }, false],
  ['missing', {}, false],
])('one address serves for both when they are %s: %#', (_, customer, isSame) => {
  expect(customerValues({ id: 1, ...customer }).isShippingSame).toBe(isSame);
});

test('the place of an address says what it is for, and what is missing reads empty', () => {
  expect(customerValues({ id: 1, name: null, phone: null, addresses: [{ ...billing, type: 'SHIPPING', default: 0, country: null }] })).toMatchObject({
    name: null,
    phone: '',
    addresses: { 0: { type: 'BILLING', default: 1, country: null }, 1: { type: 'SHIPPING', default: 0, country: 'Nigeria', street: '' } },
  });
});

test('a name of spaces is not a name', () => {
  expect(customerSchema.isValidSync({ ...customerValues(undefined), name: '  ' })).toBe(false);
  expect(customerRequest({ ...customerValues(undefined), name: 'Ada ' }).name).toBe('Ada');
});

describe('what is sent', () => {
  const values = customerValues(undefined);
  const obi = { first_name: 'Obi', last_name: 'Eze', phone: '0805' };
  const empty = { name: '', phone: '', handle: '', notes: '' };
  const having = (first: Partial<CustomerAddress>, second: Partial<CustomerAddress>, isShippingSame: boolean): CustomerFormValues => ({
    ...values,
    addresses: { 0: { ...values.addresses[0], ...first }, 1: { ...values.addresses[1], ...second } },
    isShippingSame,
  });

  test.each<[string, CustomerFormValues, object]>([
    ['an address with a country only and an empty e-mail address are left out', values, empty],
    ['a blank behind the e-mail address goes', { ...values, email: 'ada@example.com ' }, { ...empty, email: 'ada@example.com' }],
    [
      'one address alone may be the shipping address',
      having({}, { street: '1 Marina' }, false),
      { ...empty, addresses: [{ type: 'SHIPPING', default: 0, street: '1 Marina' }] },
    ],
    [
      'one address for both is sent twice',
      having(obi, { street: '1 Marina' }, true),
      {
        ...empty,
        addresses: [
          { ...obi, type: 'BILLING', default: 1, street: '' },
          { ...obi, type: 'SHIPPING', default: 0, street: '' },
        ],
      },
    ],
    [
      'two addresses keep their own people',
      having(obi, { street: '1 Marina' }, false),
      {
        ...empty,
        addresses: [
          { ...obi, street: '' },
          { first_name: '', street: '1 Marina' },
        ],
      },
    ],
  ])('%s', (_, given, expected) => {
    const sent = JSON.parse(JSON.stringify(customerRequest(given))) as object;
    expect(sent).toMatchObject(expected);
    expect(Object.keys(sent).sort()).toEqual(Object.keys(expected).sort());
  });
});
