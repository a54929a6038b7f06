import type { BankEntry } from '@/constants/banks';
import * as banks from './banks';

test('choices carry the whole bank, by slug or by code', () => {
  const bank = { name: 'KUDA', code: '000', slug: 'KDA' };
  expect(banks.mapBanksForSelect([bank])).toEqual([{ value: 'KDA', label: 'KUDA', ...bank }]);
  expect(banks.mapBanksForSelectWithCode([bank])).toEqual([{ value: '000', label: 'KUDA', ...bank }]);
  expect(banks.getBanksForSelect()).toHaveLength(30);
});

test('banks without letters of their own are choices of their own', () => {
  const entries = [{ name: 'KUDA', code: '000', slug: 'KDA' }, { name: 'JAIZ', code: '301', slug: 'KDA' }, { name: 'MPESA', code: '302' } as BankEntry];
  expect(banks.mapBanksForSelect(entries).map(({ value }) => value)).toEqual(['KDA', '301 JAIZ', '302 MPESA']);
});

test.each([
  ['070', 'FINATRUST MICROFINANCE BANK'],
  ['214', 'FSDH Merchant Bank'],
  ['000', 'KUDA'],
  ['101', 'RUBIES MICROFINANCE BANK'],
  ['999', undefined],
])('of the banks with the code %s the last is found', (code, name) => {
  expect(banks.getBankByCode(banks.getContantBanksForSelectWithCode(), code).name).toBe(name);
});

test('a bank that shares its code is found by its slug', () => {
  expect(banks.getBankBySlug(banks.getBanksForSelect(), 'FDB').name).toBe('FIDELITY BANK PLC');
});
