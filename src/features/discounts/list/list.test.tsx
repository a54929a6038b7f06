import { asked, backEnd, noConnection, open, press, screen, scrollToEnd, type, where } from '@/testing';

const page = (data: object[], next_page_url: string | null = null) => ({ data, current_page: 1, next_page_url });
const address = (filter: string) => `v2/1/${filter}&search=`;
const running = 'discounts?expired=&limit=10&orderBy=desc&orderByField=created_at';

test('discounts are narrowed by whether they run; each opens, and the other list starts again', async () => {
  const offer = { id: 4, type: 'percentage', value: '12.50', products_count: 1, valid_from: '2025-01-05 09:07:00' };
  backEnd({ 'GET v2/1/discounts': page([offer]), 'GET v2/1/coupons': page([{ ...offer, code: 'SAVE12' }]) });
  await open('DISCOUNTS');
  expect(['12.5% Discount', '1 Items', 'Valid: 05 Jan 2025 - No date set'].map((text) => screen.queryByText(text))).not.toContain(null);
  await press('Expired');
  await press('Active');
  expect(asked()).toEqual([`${address(running)}&status=active`, address(running.replace('expired=', 'expired=1')), `${address(running)}&status=active`]);
  await press('Inactive');
  await press('Coupon');
  expect([screen.getByText('SAVE12'), screen.getByText('12% off')]).toHaveLength(2);
  await press('Discount');
  expect(screen.getByRole('tab', { name: 'Active', selected: true })).toBeTruthy();
  await press(/12.5% Discount/);
  expect(where()).toEqual(['DISCOUNT_ITEM_DETAILS', { id: 4, item_type: 'discount/item_type_discount' }]);
});

test('ten coupons may have more after them, nine have not', async () => {
  const coupons = (count: number) =>
    page(
      Array.from({ length: count }, (_, index) => ({ id: index + 1, code: `C${index + 1}` })),
      'next',
    );
  backEnd({ 'GET v2/1/discounts': page([]), 'GET v2/1/coupons': coupons(9) });
  await open('DISCOUNTS');
  await press('Coupon');
  await scrollToEnd();
  const further = () => asked().filter((path) => path.includes('page=2')).length;
  expect(further()).toBe(0);
  backEnd({ 'GET v2/1/coupons': coupons(10) });
  await press('Inactive');
  await scrollToEnd();
  expect(further()).toBe(1);
});

test('no discount yet, none that matches and none that could be loaded are three things', async () => {
  backEnd({ 'GET v2/1/discounts': page([]) });
  await open('DISCOUNTS');
  expect(screen.getByText('Active Discounts Empty')).toBeTruthy();
  await type('Search Discounts', 'x');
  expect(screen.getByText('No discounts match your search terms')).toBeTruthy();
  backEnd({ 'GET v2/1/discounts': noConnection });
  await press('Expired');
  expect(screen.getByText('Your discounts could not be loaded')).toBeTruthy();
  await press('Create Discount');
  expect(where()).toEqual(['DISCOUNT', { action: 'SCREEN_ADD_DISCOUNT' }]);
});
