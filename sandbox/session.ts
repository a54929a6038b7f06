import type { MiddlewareHandler } from 'hono';
import { peopleIn } from './shops';
import { Refusal } from './strict';
import type { Env, Person, World } from './world';

/** No token may be given twice: the app drops answers that belong to an older one. */
let given = Date.now();

/** The account as the app gets it. */
export const accountOf = ({ account, shop }: Person) => ({ ...account, current_store: shop.info.url });

/** What signing in answers. The token names its owner, so that it still holds after the sandbox was restarted, or the e-mail address has changed. */
export function sessionOf({ account, permissions, locations, shop }: Person) {
  given += 1;
  return {
    access_token: `${account.id}.${given}`,
    expires_in: 86_400,
    permissions,
    logged_in_location: locations[0],
    assigned_locations: locations,
    store: shop.info,
  };
}
export type Session = ReturnType<typeof sessionOf>;

const ownerOf = (world: World, token: string) => {
  const [id] = /^\d+(?=\.\d+$)/.exec(token) ?? [];
  return peopleIn(world).find(({ account }) => String(account.id) === id);
};

/** Lets only those pass who are signed in. A request without a good token is the app's fault, so it counts as one. */
export const signedIn: MiddlewareHandler<Env> = async (context, next) => {
  const token = context.req.header('authorization')?.replace(/^Bearer ?/, '') ?? '';
  const user = ownerOf(context.var.world, token);
  if (!user) {
    context.var.world.faults.push(`${context.req.method} ${context.req.path}: ${token ? 'unknown token' : 'no token'}`);
    throw new Refusal('Unauthenticated.', 401);
  }
  context.set('user', user);
  context.set('shop', user.shop);
  await next();
};
