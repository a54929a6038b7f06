/*
 * Checks menuFor as a plain function, without drawing anything: each test changes a few facts of
 * an owner who has everything and compares the headings, texts, routes or icons that come out. A
 * table goes through the kinds of users; the other tests look at the routes and the icons.
 */
import { menuFor, type MenuFacts } from './menu';

/**
 * Set so that nothing is hidden. Null permissions make the owner; an empty object would already
 * make a member of staff.
 */
const owner: MenuFacts = {
  permissions: null,
  isLoaded: true,
  hasBankAccount: true,
  usesThemes: true,
  isMetaConnected: true,
  hasPassedAppsIntroduction: true,
};
const menu = (facts: Partial<MenuFacts>) => menuFor({ ...owner, ...facts }, () => {});
/**
 * What is left for staff without a single right. The owner's row spreads this first and then
 * replaces ACCOUNT, to add the profile.
 */
const everybodys = {
  ACCOUNT: ['Change Password'],
  SUPPORT: ['Learn More about Zavlo', 'Chat with us'],
  LEGAL: ['Privacy Policy & Terms of Use'],
  UPDATE: ['Check for updates'],
};

test.each<[string, Partial<MenuFacts>, Record<string, string[]>]>([
  [
    'the owner',
    {},
    {
      'OPERATIONS & FINANCE': ['Bank Details', 'Payment Methods', 'KYC Tiers', 'Shipping', 'Taxes', 'Expense & Categories'],
      REPORTS: ['Business Analytics', 'Referrals', 'Transactions'],
      'SALES & CUSTOMERS': ['Customers', 'Discounts & Coupons'],
      'STORE SETUP': ['Store Information', 'Domains', 'Staff Account', 'Customize your website', 'Connected Apps', 'Maintenance Mode'],
      ...everybodys,
      ACCOUNT: ['Profile', 'Change Password'],
    },
  ],
  ['staff without rights', { permissions: {} }, everybodys],
  ['staff who may manage but not view', { permissions: { messaging: { manage: true }, analytics: { view: false } } }, everybodys],
  ['staff with the reports', { permissions: { analytics: { view: true } } }, { REPORTS: ['Business Analytics', 'Referrals'], ...everybodys }],
  ['staff with messages', { permissions: { messaging: { view: true } } }, { 'SALES & CUSTOMERS': ['Customers'], ...everybodys }],
  ['staff with messages, not connected', { permissions: { messaging: { view: true } }, isMetaConnected: false }, { 'SALES & CUSTOMERS': [], ...everybodys }],
])('%s', (_, facts, expected) => {
  // A section whose entries are all hidden still gives a pair, with an empty list.
  const shown = menu(facts).map(({ heading, entries }) => [heading, entries.map(({ text }) => text)]);
  expect(Object.fromEntries(shown)).toEqual(expected);
});

test('entries follow what the shop has', () => {
  const routes = (facts: Partial<MenuFacts>) =>
    menu(facts)
      .flatMap(({ entries }) => entries)
      .flatMap((entry) => (entry.type === 'nav' ? [entry.route] : []));
  expect(routes({})).toEqual(expect.arrayContaining(['BANK_INFORMATION_SUMARRY', 'SETTLEMENT_LIMIT', 'CUSTOMERS', 'NEW_STORE_THEME', 'INTEGRATIONS']));
  const bare = routes({ hasBankAccount: false, isLoaded: false, usesThemes: false, isMetaConnected: false, hasPassedAppsIntroduction: false });
  expect(bare).toEqual(expect.arrayContaining(['BANK_INFORMATION', 'STORE_THEME', 'INTEGRATONS_ONBOARDING']));
  // Two expectations, because a negated arrayContaining with both routes would pass as soon as one
  // of them was absent.
  expect(bare).not.toEqual(expect.arrayContaining(['SETTLEMENT_LIMIT']));
  expect(bare).not.toEqual(expect.arrayContaining(['CUSTOMERS']));
});

test('every entry has an icon of its own; only the two about where money goes share one', () => {
  const signs = menu({}).flatMap(({ entries }) => entries.map(({ icon }) => icon));
  // Keeps the icons that occurred before: 'bank' stands at 0 and 1, and indexOf gives 0 for the
  // second, so that one remains.
  expect(signs.filter((sign, index) => signs.indexOf(sign) !== index)).toEqual(['bank']);
});
