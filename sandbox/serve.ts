import { mkdirSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Hono } from 'hono';
import { WebSocketServer } from 'ws';
import { createSandbox } from './app';
import type { Env } from './world';

interface Served {
  origin: string;
  stop: () => void;
}

function serveBuild(app: Hono<Env>, root: string) {
  // The build names its files by what is in them.
  app.get('/_expo/*', serveStatic({ root, onFound: (_, context) => context.header('Cache-Control', 'max-age=31536000, immutable') }));
  app.get('*', serveStatic({ root }));
  // An address that names no file is a screen's: the app finds it by itself.
  const page = serveStatic({ path: `${root}/index.html` });
  app.get('*', (context, next) => (/\.\w+$/.test(context.req.path) ? next() : page(context, next)));
}

/** Serves the sandbox and, from the same address, the web build in `root` as soon as there is one. Port 0 is any free one. */
export async function serveSandbox({ port = 0, root = 'dist/web' } = {}): Promise<Served> {
  const app = await createSandbox();
  // Tests may start it before they build.
  mkdirSync(root, { recursive: true });
  serveBuild(app, root);

  const websocket = { server: new WebSocketServer({ noServer: true }) };
  return new Promise((resolve, reject) => {
    const server = serve({ fetch: app.fetch, websocket, port, hostname: '127.0.0.1' }, (address: AddressInfo) =>
      resolve({
        origin: `http://localhost:${address.port}`,
        stop: () => {
          server.close();
          if ('closeAllConnections' in server) server.closeAllConnections();
        },
      }),
    );
    server.on('error', reject);
  });
}
