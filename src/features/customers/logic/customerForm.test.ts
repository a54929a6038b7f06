import type { CustomerAddress, CustomerRecord } from '../types';
import { followCustomer, type Addressees } from './addressees';
import { customerRequest, startOf } from './customerForm';

const nobody = { first_name: '', last_name: '', phone: '' };
const obi = { first_name: 'Obi', last_name: 'Eze', phone: '0805' };
const billing: CustomerAddress = { type: 'BILLING', default: 1, country: 'Ghana', first_name: 'Ada', last_name: 'Obi', street: '1 Marina', city: 'Ikeja', state: 'Lagos', zip: '100001', phone: '0803', email: '' };

test.each<[string, Parameters<typeof followCustomer>, Addressees]>([
  ['both names', [[nobody, nobody], { name: 'Ada Obi Eze' }, false], [{ ...nobody, first_name: 'Ada', last_name: 'Obi' }, { ...nobody, first_name: 'Ada', last_name: 'Obi' }]],
  ['one name after two', [[obi, obi], { name: 'Ada' }, false], [{ ...obi, first_name: 'Ada' }, { ...obi, first_name: 'Ada' }]],
  ['two blanks between the names', [[nobody, nobody], { name: 'Ada  Obi' }, false], [{ ...nobody, first_name: 'Ada' }, { ...nobody, first_name: 'Ada' }]],
  ['an emptied name', [[obi, obi], { name: '' }, false], [{ ...obi, first_name: '' }, { ...obi, first_name: '' }]],
  ['a phone, for one address', [[obi, obi], { phone: '' }, true], [{ ...obi, phone: '' }, obi]],
])('the addressees follow %s', (_, given, followed) => { expect(followCustomer(...given)).toEqual(followed); });

test.each<[string, Partial<CustomerRecord>, boolean]>([
  ['equal but for what they are for', { billing_address: billing, shipping_address: { ...billing, type: 'SHIPPING', default: 0 } }, true],
  ['equal but for their own keys and missing fields', { billing_address: { ...billing, id: 1 } as CustomerAddress, shipping_address: { ...billing, id: 2, email: null } as CustomerAddress }, true],
  ['different', { billing_address: billing, shipping_address: { ...billing, zip: '' } }, false],
  ['one alone', { billing_address: billing, shipping_address: null }, false],
  ['missing', {}, false],
])('one address serves for both when they are %s: %#', (_, customer, isSame) => { expect(startOf({ id: 1, ...customer }).isShippingSame).toBe(isSame); });

test('the place of an address says what it is for, and what is missing reads empty', () => {
  const { values } = startOf({ id: 1, name: null, phone: null, addresses: [{ ...billing, type: 'SHIPPING', default: 0, country: null }] });
  expect(values).toMatchObject({ name: null, phone: '', addresses: [{ type: 'BILLING', default: 1, country: null }, { type: 'SHIPPING', default: 0, country: 'Nigeria', street: '' }] });
});

describe('what is sent', () => {
  const { values } = startOf(undefined);
  const withStreet = { ...values, addresses: [values.addresses[0], { ...values.addresses[1], street: '1 Marina' }] } as typeof values;
  const sent = (...given: Parameters<typeof customerRequest>) => JSON.parse(JSON.stringify(customerRequest(...given))) as unknown;
  const empty = { name: '', phone: '', handle: '', notes: '' };

  test.each<[string, Parameters<typeof customerRequest>, object]>([
    ['an address with a country only and an empty e-mail address are left out', [values, [nobody, nobody], true], empty],
    ['a blank behind the e-mail address goes', [{ ...values, email: 'ada@example.com ' }, [nobody, nobody], true], { ...empty, email: 'ada@example.com' }],
    ['one address alone may be the shipping address', [withStreet, [nobody, nobody], false], { ...empty, addresses: [{ type: 'SHIPPING', default: 0, street: '1 Marina' }] }],
    ['one address for both is sent twice', [withStreet, [obi, nobody], true], {
      ...empty, addresses: [{ ...obi, type: 'BILLING', default: 1, street: '' }, { ...obi, type: 'SHIPPING', default: 0, street: '' }],
    }],
    ['two addresses keep their own people', [withStreet, [obi, nobody], false], { ...empty, addresses: [{ ...obi, street: '' }, { ...nobody, street: '1 Marina' }] }],
  ])('%s', (_, given, expected) => {
    const before = JSON.stringify(given);
    expect(sent(...given)).toMatchObject(expected);
    expect(Object.keys(sent(...given) as object).sort()).toEqual(Object.keys(expected).sort());
    expect(JSON.stringify(given)).toBe(before);
  });
});
