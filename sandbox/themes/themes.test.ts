/** @jest-environment node */
import type { StorefrontTheme } from '@/features/themes/types';
import { phone } from '../phone.fixture';

test('a theme is bought with a coupon and put on the website', async () => {
  const { ask, signIn, faults } = phone('themes');
  await signIn('busy');
  const own = async () => (await ask('GET /api/themes')).json.data as StorefrontTheme[];
  const activate = () => ask('POST /api/themes/12/activate');
  // Theme 12 isn't bought yet, so activating it is refused.
  expect((await activate()).status).toBe(403);
  expect((await ask('POST /api/themes/marketplace/12/coupon', { coupon_code: 'NONE' })).json).toMatchObject({ status: 'error' });
  // 80 percent of 25000.
  expect((await ask('POST /api/themes/marketplace/12/coupon', { coupon_code: 'THEME20' })).json.data).toEqual({ discounted_amount: 20000 });
  const { authorization_url } = (await ask('POST /api/themes/marketplace/12/purchase', { coupon_code: 'THEME20' })).json.data as { authorization_url: string };
  // ask takes a path, so the origin is cut off.
  const page = new URL(authorization_url).pathname;
  expect((await ask(`GET ${page}`)).text).toContain('N20000');
  // Asking for the checkout page and opening it buys nothing: these are the theme of every shop
  // and the one that a shop with orders starts with.
  expect((await own()).map(({ id }) => id)).toEqual([11, 14]);
  // Sending the page is the payment, which runs the callback and makes theme 12 the shop's.
  await ask(`POST ${page}`);
  await activate();
  // Activating 12 has switched 11 off.
  expect((await own()).map(({ id, active }) => [id, active])).toEqual([
    [11, false],
    [12, true],
    [14, false],
  ]);
  expect(await faults()).toEqual([]);
});

test('themes are lent to shops of the programme alone', async () => {
  const { ask, signIn } = phone('theme-testers');
  await signIn('busy');
  const lend = async () => (await ask('POST /api/themes/12/install')).status;
  // The first try comes before the shop has joined.
  const outcomes = [await lend()];
  for (const way of ['in', 'out']) {
    await ask(`POST /api/themes/opt-${way}`, { status: true });
    outcomes.push(await lend());
  }
  // Refused before joining, lent while in the programme, and refused again after leaving it.
  expect(outcomes).toEqual([403, 200, 403]);
});
