/*
 * Puts the sandbox server together from the areas' route files and a few shared handlers. A
 * request first gets its world, then passes the handlers for its path, and what a route throws
 * ends in answerError. Hono runs handlers in the order they were added, so the order in
 * createSandbox decides what needs a sign-in.
 */
import { readdirSync } from 'node:fs';
import { Hono, type Context, type MiddlewareHandler } from 'hono';
import { pictures } from './bucket';
import { control, worldAt } from './control';
import { pages } from './pages';
import { realtime } from './realtime';
import { signedIn } from './session';
import { Refusal } from './strict';
import { switches } from './switches';
import type { Env } from './world';

/** What an area's `routes.ts` may offer; see world.ts. */
interface Area {
  routes?: Hono<Env>;
  open?: Hono<Env>;
  outside?: Hono<Env>;
}

/**
 * Each folder but data must have a routes file, or the import fails and no sandbox starts.
 */
const areas = () =>
  Promise.all(
    readdirSync(__dirname, { withFileTypes: true })
      .filter((entry) => entry.isDirectory() && entry.name !== 'data')
      .map((entry) => import(`./${entry.name}/routes`) as Promise<Area>),
  );

/** A route says what it takes. What reaches one that says nothing is a fault too. */
const nothingUnsaid: MiddlewareHandler<Env> = async (context, next) => {
  await next();
  // A refused request is not judged again for what it carried.
  if (context.res.status >= 400) return;
  const said = (target: 'query' | 'json' | 'form') => context.req.valid(target as never) !== undefined;
  const unsaid = !said('query') && Object.keys(context.req.query()).length > 0 ? 'query' : undefined;
  // A body of just {} counts as none, so a route need not declare it.
  const hasBody = !said('json') && !said('form') && !['GET', 'HEAD'].includes(context.req.method) && (await context.req.text()).replace('{}', '') !== '';
  if (unsaid ?? hasBody) throw new Error(`takes no ${unsaid ?? 'body'}`);
};

/** Addresses in the answers lead to where the app asked. */
const ownAddress: MiddlewareHandler<Env> = async (context, next) => {
  await next();
  if (!context.res.headers.get('content-type')?.includes('json')) return;
  const text = await context.res.text();
  context.res = new Response(text.replaceAll('{origin}', new URL(context.req.url).origin), context.res);
};

function answerError(error: Error, context: Context<Env>) {
  // A Refusal is an answer the app must cope with; any other error is also kept in the world's
  // faults.
  if (error instanceof Refusal) return context.json({ message: error.message, errors: error.errors }, error.status);
  context.var.world.faults.push(`${context.req.method} ${context.req.path}: ${error.message}`);
  return context.json({ message: error.message }, 400);
}

export async function createSandbox() {
  const app = new Hono<Env>();
  app.onError(answerError);
  app.use(async (context, next) => {
    context.set('world', worldAt(context.req.url));
    await next();
  });
  app.use('/sandbox/*', ownAddress);
  app.route('/sandbox', control);
  app.get('/app/:key', realtime);
  // ownAddress stands outside nothingUnsaid, so it rewrites the answer after that check has
  // passed.
  app.use('/api/*', switches, ownAddress, nothingUnsaid);
  app.use('/outside/graph/v*', switches, ownAddress);

  const all = await areas();
  for (const { open } of all) if (open) app.route('/api', open);
  // Must stay between the two loops: open routes answer before it, the others only after it.
  app.use('/api/*', signedIn);
  for (const { routes } of all) if (routes) app.route('/api', routes);
  // Comes last, so it gets only what no area answered.
  app.all('/api/*', () => {
    throw new Error('no such path');
  });

  for (const { outside } of all) if (outside) app.route('/outside', outside);
  app.route('/outside', pages);
  app.route('/bucket', pictures);
  return app;
}
