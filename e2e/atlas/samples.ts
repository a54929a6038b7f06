/**
 * What the atlas opens each screen with. An area adds a file of its own here, `e2e/atlas/<area>.ts`:
 *
 *   export const samples: Samples = { ORDER_DETAILS: { params: { id: 5000 } } };
 *
 * A route without an entry is opened without parameters only, in the busy shop.
 */
import { readdirSync } from 'node:fs';
import type { RouteName } from '@/constants/routes';
import type { RouteParams } from '@/navigation/core/params';
import type { SignIn } from '../../sandbox/shops';

export interface Sample<Params = object> {
  /** Of a record that the sandbox has from the start. */
  params?: Params;
  /** Who has to be signed in for the screen to be there; null for nobody. */
  shop?: SignIn | null;
}
export type Samples = { [Name in RouteName]?: Sample<Name extends keyof RouteParams ? NonNullable<RouteParams[Name]> : object> };

export const allSamples = (): Partial<Record<string, Sample>> =>
  Object.assign(
    {},
    ...readdirSync(__dirname)
      .filter((file) => file !== 'samples.ts')
      .map((file) => (require(`./${file}`) as { samples: Samples }).samples),
  ) as Samples;
