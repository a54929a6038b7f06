import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { WebSocketServer } from 'ws';
import { createSandbox } from './app';

async function start() {
  const app = await createSandbox();
  // The exported web build. An address that names no file is a screen's: the app finds it by itself.
  const root = process.env.WEB_ROOT ?? 'dist/web';
  app.get('/favicon.ico', (context) => context.body(null, 204));
  app.get('*', serveStatic({ root }));
  const page = serveStatic({ path: `${root}/index.html` });
  app.get('*', (context, next) => (/\.\w+$/.test(context.req.path) ? next() : page(context, next)));

  const websocket = { server: new WebSocketServer({ noServer: true }) };
  const port = Number(process.env.SANDBOX_PORT ?? 4300);
  const server = serve({ fetch: app.fetch, websocket, port, hostname: '127.0.0.1' }, (address) => {
    console.log(`Sandbox: http://localhost:${address.port}`);
  });
  server.on('error', (error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is in use. Choose another one with SANDBOX_PORT.` : error.message);
    process.exitCode = 1;
  });
}
void start();
