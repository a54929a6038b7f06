import { readdirSync, readFileSync } from 'node:fs';
import { ROUTES } from '@/constants/routes';
import { allSamples } from '../e2e/atlas/samples';
import type { SignIn } from '../sandbox/shops';

/** A screen as the tours open it. */
export interface Screen {
  key: string;
  area: string;
  route: string;
  params?: object;
  shop: SignIn | null;
}

const areas = readdirSync('src/features').map((area) => [area, readFileSync(`src/features/${area}/routes.ts`, 'utf8')] as const);
const areaOf = (key: string) => areas.find(([, table]) => new RegExp(`\\b${key}\\b`).test(table))?.[0] ?? 'shell';
const samples = allSamples();

/** Every route, with the sample parameters that the atlas has for it. */
export const screens: Screen[] = Object.entries(ROUTES).map(([key, route]) => {
  const { params, shop = 'busy' } = samples[route] ?? {};
  return { key, area: areaOf(key), route, params, shop };
});
