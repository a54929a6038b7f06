import { expect, test } from '@playwright/test';
import { expectNoFlaws } from './flaws';
import { askOnce, startPhone } from './merchant';
import { screens } from './screens';

for (const { key, area, route, params, shop } of screens) {
  for (const [name, given] of [
    [key, undefined],
    [`${key} with a sample`, params],
  ] as const) {
    if (name !== key && !given) continue;
    test(`${area}: ${name}`, async () => {
      const phone = await startPhone(shop, { ask: askOnce });
      phone.screens.open(route, given);
      await phone.clock.pass(2000);
      await expectNoFlaws(phone);
      // Without what it needs a screen may well go back; with it, it has to stay.
      if (given) expect(phone.screens.current()).toBe(route);
    });
  }
}
