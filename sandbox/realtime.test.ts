/** @jest-environment node */
import type { AddressInfo } from 'node:net';
import { serve, type ServerType } from '@hono/node-server';
import type Client from 'pusher-js';
import { WebSocketServer } from 'ws';
import { createSandbox } from './app';

// The build for Node: the one that Jest would choose needs a phone.
const Pusher = require('pusher-js/dist/node/pusher') as typeof Client;

/**
 * It has no port because `app.request` hands a request to the app in process, so nothing needs to
 * listen there.
 */
const address = 'http://127.0.0.1';
const json = (method: string, body: object, token = '') => ({
  method,
  body: JSON.stringify(body),
  headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
});

let app: Awaited<ReturnType<typeof createSandbox>>;
let server: ServerType;
let client: Client;
beforeAll(async () => {
  app = await createSandbox();
  await new Promise<void>((resolve) => {
    // Port 0 lets the system choose a free one, which `server.address()` tells only once the
    // server listens, so the promise has to settle before the client is made.
    server = serve({ fetch: app.fetch, websocket: { server: new WebSocketServer({ noServer: true }) }, port: 0, hostname: '127.0.0.1' }, () => resolve());
  });
  const { access_token } = (await (await app.request(`${address}/sandbox/sign-in`, json('POST', { shop: 'busy' }))).json()) as { access_token: string };
  client = new Pusher('sandbox', {
    cluster: 'eu',
    wsHost: '127.0.0.1',
    wsPort: (server.address() as AddressInfo).port,
    forceTLS: false,
    enabledTransports: ['ws'],
    enableStats: false,
    channelAuthorization: {
      transport: 'ajax',
      endpoint: '',
      // The client asks this for channels that begin with `private-`, so `App.Store.7` gets by
      // without it. A refusal is passed on as its status, which is how "403" gets into the error
      // that the last test reads.
      customHandler: async ({ socketId, channelName }, done) => {
        if (channelName === 'private-forged') return done(null, { auth: 'sandbox:0123' });
        const answer = await app.request(`${address}/api/broadcasting/auth`, json('POST', { socket_id: socketId, channel_name: channelName }, access_token));
        return answer.ok ? done(null, (await answer.json()) as { auth: string }) : done(new Error(String(answer.status)), null);
      },
    },
  });
});
afterAll(() => {
  // The client goes first: it would try to connect again if the server ended the connection.
  client.disconnect();
  server.close();
});

test.each(['private-App.Store.7', 'App.Store.7'])('an event reaches whoever listens to %s, also when it is sent first', async (channel) => {
  // Not awaited, so that the event is on its way before anyone has subscribed.
  const sent = app.request(`${address}/sandbox/emit`, json('POST', { channel, event: 'App\\Events\\Order\\FirstOrderEvent', data: { order: { id: 812 } } }));
  const received = new Promise((resolve) => {
    client.subscribe(channel).bind('App\\Events\\Order\\FirstOrderEvent', resolve);
  });
  expect(await received).toEqual({ order: { id: 812 } });
  expect((await sent).status).toBe(204);
});

// The two are refused in different places: the first by the authorization request, the second only
// at the socket, since the handler gives it a made-up signature.
test.each([
  ['private-App.Store.8', '403'],
  ['private-forged', 'unauthorized'],
])('nobody listens to %s without being let in', async (channel, reason) => {
  const refused = await new Promise((resolve) => {
    client.subscribe(channel).bind('pusher:subscription_error', resolve);
  });
  expect(refused).toMatchObject({ error: expect.stringContaining(reason) as string });
});
