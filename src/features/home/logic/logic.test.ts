import dayjs from 'dayjs';
import { readArticle } from '../articles/readArticle';
import { expiredNotice, expiringNotice } from './domains';
import { areThemesOnSale, reportOnOffer } from './offers';

const now = dayjs('2026-02-20T18:30:00');
beforeEach(() => {
  jest.useFakeTimers({ now: now.valueOf() });
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  ['2026-02-20T23:59:59', false],
  ['2026-02-21T00:00:00', true],
  ['2027-02-27T23:59:59', true],
  ['2026-02-28T00:00:00', false],
  ['2026-03-22T12:00:00', false],
])('at %s the themes are on sale: %p', (time, isOnSale) => {
  expect(areThemesOnSale(dayjs(time))).toBe(isOnSale);
});

const report = { link: 'https://zavlo.example/report', expires_at: '2026-02-20 18:31:00', has_viewed: false };
test.each([
  ['just in time', report, true],
  ['too late', { ...report, expires_at: '2026-02-20 18:29:00' }, false],
  ['viewed', { ...report, has_viewed: 1 }, false],
  ['without an end', { ...report, expires_at: null }, false],
  ['without a page', { ...report, link: null }, false],
  ['of no kind', 'report', false],
])('the report on the year is offered %s: %p', (_, zavlo_2024, isOffered) => {
  expect(Boolean(reportOnOffer({ zavlo_2024 }))).toBe(isOffered);
});

test.each([
  ['2026-02-23 18:29:00', 'Domain (ada.ng) will expire in 2 days'],
  ['2026-02-21 09:00:00', 'Domain (ada.ng) will expire in 0 days'],
  ['2026-01-01 09:00:00', 'Domain (ada.ng) will expire in 0 days'],
  ['soon', undefined],
  [null, undefined],
])('of a domain that ends at %p is said: %p', (domain_expires_at, text) => {
  expect(expiringNotice([{ id: '4', domain_name: 'ada.ng', domain_expires_at }])?.text).toBe(text);
});

test.each([
  [[], undefined],
  [[{ id: '4', domain_name: 'ada.ng' }], { id: 4, text: 'Your domain (ada.ng) has expired' }],
  [[{ id: 4 }, { id: 5 }], { text: 'Your domains have expired' }],
])('of the expired domains %j is said: %j', (domains, notice) => {
  expect(expiredNotice(domains)).toEqual(notice);
});

test.each([
  [
    {
      sys: { createdAt: '2026-03-05T10:00:00' },
      fields: { title: 'A', tags: ['Tips', 'B'], featuredImage: { fields: { file: { url: '//pictures.example/a' } } } },
    },
    { isWhole: true, title: 'A', tag: 'Tips', date: 'Mar, 05', picture: 'https://pictures.example/a' },
  ],
  [
    { sys: {}, fields: { title: null, tags: null, featuredImage: { sys: {} } } },
    { isWhole: true, title: '', tag: '', date: '', picture: '' },
  ],
  [{}, { isWhole: false, picture: '' }],
])('the article %j is read', (entry, article) => {
  expect(readArticle(entry)).toMatchObject(article);
});
