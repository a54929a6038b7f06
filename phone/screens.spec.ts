import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { ROUTES } from '@/constants/routes';
import { allSamples } from '../e2e/atlas/samples';
import { expectNoFlaws } from './flaws';
import { askOnce, startPhone } from './merchant';

const areas = readdirSync('src/features').map((area) => [area, readFileSync(`src/features/${area}/routes.ts`, 'utf8')] as const);
const areaOf = (key: string) => areas.find(([, table]) => new RegExp(`\\b${key}\\b`).test(table))?.[0] ?? 'shell';
const samples = allSamples();

for (const [key, route] of Object.entries(ROUTES)) {
  const { params, shop = 'busy' } = samples[route] ?? {};
  for (const [name, given] of [[key, undefined], [`${key} with a sample`, params]] as const) {
    if (name !== key && !given) continue;
    test(`${areaOf(key)}: ${name}`, async () => {
      const phone = await startPhone(shop, { ask: askOnce });
      phone.screens.open(route, given);
      await phone.clock.pass(2000);
      await expectNoFlaws(phone);
      // Without what it needs a screen may well go back; with it, it has to stay.
      if (given) expect(phone.screens.current()).toBe(route);
    });
  }
}
