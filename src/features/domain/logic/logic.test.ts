/*
 * Pins the rules for addresses, a domain's status, free prices and offers as tables of input and
 * expected result. No screen or store is involved.
 */
import { endsWithZavloDomain, extractDomainFromUrl, formatUrl, validateURL } from './addresses';
import { isFree, statusOf } from './domain';
import { offersFor } from './offers';

test.each([
  ['shop.com', true, 'shop.com', 'www.shop.com'],
  ['https://WWW.Shop.com/a', true, 'Shop.com/a', 'www.WWW.Shop.com/a'],
  ['HTTPS://shop.com', true, 'shop.com', 'www.HTTPS://shop.com'],
  ['https://www.shop.com', true, 'shop.com', 'www.shop.com'],
  ['www.ab', true, 'ab', 'www.ab'],
  ['shop.c', false, 'shop.c', 'www.shop.c'],
  ['shop.', false, 'shop.', 'www.shop.'],
  ['shop.c0m', false, 'shop.c0m', 'www.shop.c0m'],
  ['1.2.3.4', false, '1.2.3.4', 'www.1.2.3.4'],
  ['shop com', false, 'shop com', 'www.shop com'],
])('"%s"', (text, isAddress, bare, withWww) => {
  expect([validateURL(text), extractDomainFromUrl(text), formatUrl(text)]).toEqual([isAddress, bare, withWww]);
});

test('spaces around an address don’t count, and a missing one is none', () => {
  expect([validateURL(' shop.com '), extractDomainFromUrl(' www.shop.com ')]).toEqual([true, 'shop.com']);
  expect([validateURL(undefined), extractDomainFromUrl(undefined), endsWithZavloDomain(undefined)]).toEqual([false, undefined, false]);
});

// The raw end of the text is compared, so a slash at the end is enough to fail.
test.each([
  ['https://ada.shop.example', true],
  ['https://ada.preview.example', true],
  ['https://ada.shop.example/', false],
  ['https://ada.ng', false],
])('%s is a free address: %s', (address, isOne) => {
  expect(endsWithZavloDomain(address)).toBe(isOne);
});

// The order of the checks shows here: the expired ada.ng is also the shop's address, yet "Expired"
// wins.
test.each([
  ['Expired', { domain_name: 'ada.ng', has_expired: 1, is_live: true }],
  ['Published', { domain_name: 'ada.ng', has_expired: '0' }],
  ['Published', { domain_name: 'www.Ada.ng', is_live: true }],
  ['Active', { domain_name: 'ada.com.ng', is_live: true }],
  ['Pending', { domain_name: 'ada.com' }],
  ['Pending', null],
])('a domain is %s: %j', (status, domain) => {
  expect(statusOf(domain, 'https://www.ada.ng')).toBe(status);
});

// "0.50" is cut to 0 and is free; an empty or null price is unknown, not zero.
test.each([
  ['0.50', true],
  [0, true],
  [15000, false],
  ['', false],
  [null, false],
])('the price %j is none: %s', (price, isNone) => {
  expect(isFree(price)).toBe(isNone);
});

test('what is taken, owned or has no name is not an offer', () => {
  const results = [
    { domainName: 'ada.com', isAvailable: 'false' },
    { domainName: 'ada.ng', isAvailable: true },
    { isAvailable: true },
    null,
    { domainName: 'ada.store', isAvailable: 1 },
  ];
  expect(offersFor('ada.com', results, [{ id: 1, domain_name: 'www.ada.ng' }])).toEqual({ isFound: false, offers: [results[4]] });
});
