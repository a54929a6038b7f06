import { readdirSync } from 'node:fs';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { WebSocketServer } from 'ws';
import { emit, realtime } from './realtime';
import type { Env, World } from './world';

const app = new Hono<Env>();
const worlds = new Map<string, World>();

// The host name chooses the world: w7.localhost and w8.localhost are two shops that know nothing of each other.
app.use(async (context, next) => {
  const name = context.req.header('host')?.split(/[.:]/)[0] ?? '';
  const world = worlds.get(name) ?? { faults: [] };
  worlds.set(name, world);
  context.set('world', world);
  await next();
});
app.get('/sandbox/faults', (context) => context.json(context.var.world.faults));
app.post('/sandbox/emit', async (context) => {
  const { channel, event, data } = await context.req.json<{ channel: string; event: string; data: object }>();
  emit(context.var.world, channel, event, data);
  return context.body(null, 204);
});
app.get('/app/:key', realtime);

app.onError((error, context) => {
  context.var.world.faults.push(`${context.req.method} ${context.req.path}: ${error.message}`);
  return context.json({ message: error.message }, 400);
});

async function start() {
  // Every folder beside this file is an area with routes of its own.
  for (const area of readdirSync(__dirname, { withFileTypes: true })) {
    if (!area.isDirectory()) continue;
    const { routes } = await import(`./${area.name}/routes`) as { routes: Hono<Env> };
    app.route('/api', routes);
  }
  app.all('/api/*', () => { throw new Error('no such path'); });

  // The exported web build. An address that names no file is a screen's: the app finds it by itself.
  const root = process.env.WEB_ROOT ?? 'dist/web';
  app.get('*', serveStatic({ root }));
  const page = serveStatic({ path: `${root}/index.html` });
  app.get('*', (context, next) => (/\.\w+$/.test(context.req.path) ? next() : page(context, next)));

  const websocket = { server: new WebSocketServer({ noServer: true }) };
  const port = Number(process.env.SANDBOX_PORT ?? 4300);
  serve({ fetch: app.fetch, websocket, port, hostname: '127.0.0.1' }, (address) => {
    console.log(`Sandbox: http://localhost:${address.port}`);
  });
}
void start();
