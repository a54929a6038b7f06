/*
 * Checks how raw product records are read, searched and dated, how options become variations, and
 * what a save or a link is built from. One shirt record serves the search, collection and deletion
 * tests; cases that need it different spread it into a copy. The date tests run under a clock that
 * is set before each of them and released afterwards, so that texts such as "2 days ago" do not
 * depend on the day of the run.
 */
import { env } from '@/platform/env';
import type { ProductRecord } from '../types';
import { formatActivityLogDate, getMonthRange, getWeekRange } from './dates';
import { getCollectionLink } from './links';
import { readProduct, variationPicture } from './readProduct';
import { getResolvedInitialCollectionItems, searchProduct } from './search';
import { generateVariationsArray, withoutVariation } from './variations';

test('whatever comes of a product can be shown and counted', () => {
  const odd = {
    id: '7',
    title: { text: 'x' },
    price: '1,500.50',
    sales: '0.00',
    quantity: null,
    status: '1',
    published: '0',
    image: null,
    thumbnail_url: 'a.jpg',
    has_discount: 1,
    discounts: [],
    tags: null,
    images: {},
    options: [{ title: 'Colour', name: 'c', values: null }],
    variations: [null, { id: '71', quantity: '3', has_discount: 1, discounts: [{ id: 2, value: '10.00' }] }],
  };
  // A sale of '0.00' reads as 0, so the selling price falls back to 1500.5. The picture stays
  // empty despite the thumbnail because image is null, and has_discount with an empty list gives
  // no discount. The null variation is dropped before counting, which leaves 1.
  expect(readProduct(odd)).toMatchObject({
    id: 7,
    title: '',
    price: 1500.5,
    selling_price: 1500.5,
    quantity: 0,
    status: 1,
    published: false,
    picture: '',
    discount: undefined,
    tags: [],
    images: [],
    options: [{ name: 'Colour', values: [] }],
    variationCount: 1,
    variations: [{ id: 71, quantity: 3, discount: { id: 2, value: 10 } }],
  });
  expect(readProduct(null)).toMatchObject({ id: 0, variations: [] });
});

test('a variation without a picture shows that of its product', () => {
  // One leading slash is removed before the bucket's address is put in front, so the first two
  // agree; the product's thumbnail is used exactly as it came.
  expect(['a.jpg', '/a.jpg', ''].map((image) => variationPicture({ image }, { thumbnail_url: 'https://x.example/b.jpg' }))).toEqual([
    `${env.AWS_S3_BUCKET_URL}/a.jpg`,
    `${env.AWS_S3_BUCKET_URL}/a.jpg`,
    'https://x.example/b.jpg',
  ]);
});

const shirt: ProductRecord = {
  id: 31,
  title: 'Shirt',
  name: 'Shirt',
  price: 2500,
  sales: '1800',
  published: true,
  details: '<p class="wool">Linen</p>',
  tags: [{ id: 3, tag: 'Menswear' }],
  variations: [
    { id: 5, variant: 'M-Red' },
    { id: 6, variant: 'S-Red' },
  ],
};
// Markup is not searched: 'wool' stands only in a class attribute, while 'LINEN' matches the
// visible text in any case. With a sale of 1800 the regular 2500 is not found, and 'publish' shows
// that the status has to be typed in full.
test.each([
  ['', true],
  ['shi', true],
  ['3', true],
  ['LINEN', true],
  ['wool', false],
  ['mens', true],
  ['m-red', true],
  ['1800', true],
  ['2500', false],
  ['Published', true],
  ['publish', false],
  ['out of stock', true],
  ['in stock', false],
  ['draft', false],
])('the search "%s" finds the product: %s', (text, isFound) => {
  expect(searchProduct(shirt, text)).toBe(isFound);
});

test('only products that name the collection themselves are in it', () => {
  // The second product has a collection of the same name under id 4, so a match by name instead of
  // id would let it in.
  const products = [shirt, { ...shirt, id: 2, tags: [{ id: 4, tag: 'Menswear' }] }, { ...shirt, id: 4, tags: null }];
  expect(getResolvedInitialCollectionItems(3, products)).toEqual([shirt]);
  expect([getResolvedInitialCollectionItems(undefined, products), getResolvedInitialCollectionItems(3, null)]).toEqual([[], []]);
});

// Each value of the first option is joined with each of the next, the last option changing
// fastest. An option without values therefore leaves no combination at all, whereas an empty list
// of options still makes one variation with an empty name.
test.each([
  [
    [
      { name: 'Size', values: ['S', 'M'] },
      { name: 'Colour', values: ['Red', 'Blue'] },
    ],
    ['S-Red', 'S-Blue', 'M-Red', 'M-Blue'],
  ],
  [
    [
      { name: 'Size', values: [' L '] },
      { name: 'Colour', values: ['Red '] },
    ],
    ['L-Red '],
  ],
  [
    [
      { name: 'Size', values: ['S'] },
      { name: 'Colour', values: [] },
    ],
    [],
  ],
  [[], ['']],
  [undefined, []],
])('the options %j make the variations %j', (options, names) => {
  expect(generateVariationsArray(options, [], 'generate').map(({ variant }) => variant)).toEqual(names);
});

test('new variations cost and hold nothing; known ones may keep what they have', () => {
  const options = [{ name: 'Size', values: ['S', 'M'] }];
  const known = [{ id: 9, variant: 'm', price: 900, quantity: 0 }];
  // The first result, for S, is skipped. In 'generate' mode the known variation is ignored, so M
  // starts again without id or price.
  const [, medium] = generateVariationsArray(options, known, 'generate');
  expect(medium).toEqual({ variant: 'M', price: 0, quantity: '', stock: '', sales: '', has_discount: undefined });
  // The known 'm' is matched to 'M' regardless of case and takes the new spelling. Its id and
  // price stay, but a quantity of 0 comes out as an empty text.
  expect(generateVariationsArray(options, known, 'update')[1]).toMatchObject({ id: 9, variant: 'M', price: 900, quantity: '' });
});

test('a variation is deleted by a save without it, never by one that would delete all', () => {
  expect(withoutVariation(shirt, 5)).toMatchObject({ id: 31, title: 'Shirt', variations: [{ id: 6 }], tags: ['Menswear'] });
  const odd = [null, { id: '5', variant: 'M-Red' }, { id: 6, variant: 'S-Red' }] as unknown as ProductRecord['variations'];
  // The id '5' matches the number 5 although it is text, and the null entry is left out as well.
  expect(withoutVariation({ ...shirt, variations: odd }, 5)?.variations).toEqual([{ id: 6, variant: 'S-Red' }]);
  // The key itself has to be absent: toHaveProperty would also accept one that holds undefined.
  expect(withoutVariation({ ...shirt, tags: undefined }, 5)).not.toHaveProperty('tags');
  expect(withoutVariation({ ...shirt, variations: undefined }, 5)).toBeUndefined();
});

test('the link to a collection survives its name, a missing shop and a missing location', () => {
  // Unencoded, the & in the name would stand in the path as it is; encoded it becomes %26.
  expect(getCollectionLink({ tag: 'Men & Women' }, { url_link: 'https://ada.example' }, 3)).toBe('https://ada.example/browse/Men%20%26%20Women?location=3');
  expect(getCollectionLink({ tag: 'Men' }, undefined, undefined)).toBe(`${env.WEBSITE_URL}/browse/Men?location=`);
});

describe('dates', () => {
  const hour = 3_600_000;
  beforeEach(() => {
    // Months count from 0, so this is 20 March 2024, 10:05 in local time, the zone in which the
    // expected hours are written.
    jest.useFakeTimers({ now: new Date(2024, 2, 20, 10, 5) });
  });
  afterEach(() => {
    jest.useRealTimers();
  });

  // Whole spans of 24 hours are counted: 23 hours ago is still 'Today' though it was the day
  // before, and an hour ahead gives -1 days, also 'Today'. Above 14 days the date takes over, so
  // 15 days back from 20 March reads 05/03/2024.
  test.each([
    [-1, 'Today as at 11:05.'],
    [23, 'Today as at 11:05.'],
    [24, 'Yesterday as at 10:05.'],
    [48, '2 days ago as at 10:05.'],
    [7 * 24, '1 week and 0 day ago as at 10:05.'],
    [8 * 24, '1 week ago as at 10:05.'],
    [14 * 24, '2 weeks ago as at 10:05.'],
    [15 * 24, 'on 05/03/2024.'],
  ])('%d hours ago reads "%s"', (hours, text) => {
    expect(formatActivityLogDate(new Date(Date.now() - hours * hour))).toBe(text);
  });

  test('the back end writes its times with a space; one that is missing or no time at all reads as nothing', () => {
    expect(['2024-03-20 09:00:00', undefined, 'soon'].map(formatActivityLogDate)).toEqual(['Today as at 09:00.', '', '']);
  });

  // The first two dates are both ends of one week, which must include them; the third lies in a
  // week that runs over the end of a month.
  test.each([
    ['2024-03-03', '2024-03-03', '2024-03-09'],
    ['2024-03-09', '2024-03-03', '2024-03-09'],
    ['2024-02-29T23:30', '2024-02-25', '2024-03-02'],
  ])('the week of %s begins on a Sunday', (date, start, end) => {
    expect(getWeekRange(date)).toEqual({ start, end });
  });
  test('a month ends with its last day', () => {
    expect(getMonthRange('2024-02-10')).toEqual({ start: '2024-02-01', end: '2024-02-29' });
  });
});
