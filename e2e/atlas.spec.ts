/*
 * Opens each registered route bare, and a second time with parameters if its sample has some. Each
 * visit is pictured and then searched for the crash page, a blank page and wrong controls. The
 * samples are looked up by the route's value, while tests and pictures are named after its key.
 */
import { ROUTES } from '@/constants/routes';
import { allSamples } from './atlas/samples';
import { wrongControls } from './controls';
import { expect, test } from './journey';
import { openRoute, settle } from './screens';

declare const outside: { emit: (event: string, data: object) => void };

const samples = allSamples();
/** A link can name any parameter, and gives each as a text. */
const texts = Object.fromEntries(
  Object.values(samples)
    .flatMap((sample) => Object.keys(sample?.params ?? {}))
    .map((name) => [name, 'x']),
);

/** Routes that no navigator knows: old links and pushes still name them. */
const unregistered = [
  'AUTH_MODAL',
  'WELCOME',
  'STORE_SETUP_GET_STARTED',
  'STORE_SETUP_ONBOARDING',
  'UPDATE_STORE_SETUP',
  'STORE',
  'CUSTOMERS_TAB',
  'TAGS',
  'NEW_ORDER',
  'TRANSACTION',
  'COUPONS',
  'META_FBE_CONNECTION_WEB_VIEW',
  'OTA_UPDATING',
  'TERMINAL_NOTIFICATION_PAGE',
];

for (const [key, route] of Object.entries(ROUTES).filter(([name]) => !unregistered.includes(name))) {
  // The default replaces only a missing shop: null stays null and leads to a visit without signing
  // in.
  const { params, shop = 'busy' } = samples[route] ?? {};
  for (const [name, given] of [
    [`${key} with a sample`, params],
    [key, undefined],
  ] as const) {
    // Skips the sample run of a route without parameters; the bare run, whose name is the key
    // itself, stays.
    if (name !== key && !given) continue;
    test(name, async ({ page, signIn }) => {
      if (shop) await signIn(shop);
      else await page.goto('/');
      await settle(page);
      const shown = await openRoute(page, route, given);
      // Taken before the checks, so a screen that fails them still has its picture.
      await page.screenshot({ path: `dist/atlas/${name.replaceAll(' ', '_')}.png` });
      const crash = page.getByText('We ran into an error on our end.');
      await expect(crash, 'the page for crashes').toBeHidden();
      const isBlank = (await page.locator('body').innerText()).trim() === '' && (await page.locator('svg, img, input').filter({ visible: true }).count()) === 0;
      expect(isBlank, 'a blank page').toBe(false);
      expect(await wrongControls(page), 'controls').toEqual([]);
      // Without what it needs a screen may well go back; with it, it has to stay.
      if (given) expect(shown).toBe(route);
      else {
        // The key comes last, so it wins over a parameter of the same name in texts.
        await page.evaluate((data) => outside.emit('appsFlyer.deepLink', { deepLinkStatus: 'FOUND', data }), { ...texts, deep_link_value: key });
        await settle(page);
        await expect(crash, 'the page for crashes, after a link').toBeHidden();
      }
    });
  }
}
