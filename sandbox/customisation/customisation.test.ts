/** @jest-environment node */
import type { CustomizationConfig } from '@/features/customisation/types';
import { phone } from '../phone.fixture';

test('the shop’s page shows what was saved', async () => {
  const { ask, signIn, faults } = phone('customised');
  await signIn('busy');
  const layout = (await ask('GET /api/customize/layout')).json.layout as CustomizationConfig;
  // A save replaces the whole layout, so the test sends back what it read, with two sections
  // changed.
  const config = { ...layout, theme_color: { red: 140, green: 47, blue: 69 }, about_us: { status: true, message: 'We sew & sell <b>lace</b>' } };
  expect((await ask('POST /api/customize/save', { config })).json).toMatchObject({ success: true, layout: { about_us: { status: true } } });
  const { text } = await ask('GET /outside/shop/adunnifabrics');
  expect(text).toContain('rgb(140, 47, 69)');
  // The owner's message must arrive as text: its ampersand and tags are escaped.
  expect(text).toContain('We sew &amp; sell &lt;b&gt;lace');
  // No request of this test may have been one that the sandbox did not understand.
  expect(await faults()).toEqual([]);
});
