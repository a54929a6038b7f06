/*
 * Serves a small page and JSON routes through which a test or a developer steers the world that
 * the app under test sees. Worlds live in memory, one for each host name, and are made when first
 * asked for. The routes read their world from context.var, check what was sent with a schema, and
 * leave the work to the modules for mail, payments, switches and live events. The page's buttons
 * post to the same routes, for the shop "busy" or its terminal.
 */
import { Hono } from 'hono';
import { boolean, mixed, number, string } from 'yup';
import { happen, happeningNames } from './home/events';
import { mailsIn } from './mail';
import { receiveTransfer } from './payments/terminals';
import { emit, setLive } from './realtime';
import { accountOf, sessionOf } from './session';
import { PASSWORD, personWith, signIns } from './shops';
import { body } from './strict';
import { switchesIn, switchShape, type Switch } from './switches';
import type { Env, World } from './world';

/**
 * The key is the host name without the port, so two ports of one host share a world. Nothing is
 * written to disk: a restart empties the map.
 */
const worlds = new Map<string, World>();

/** The world of the host name in an address. */
export function worldAt(address: string): World {
  const { hostname } = new URL(address);
  // An unknown host name gets a new world with an empty list of faults. A known one gets back the
  // same object, so what earlier requests left in it is still there.
  const world = worlds.get(hostname) ?? { faults: [] };
  worlds.set(hostname, world);
  return world;
}

const row = ([name, text]: [string, string]) => `<tr><td><code>${name}@example.com</code><td>${text}`;
/**
 * The name goes unescaped into a single-quoted script string within a double-quoted attribute, so
 * the names in happeningNames must hold no quotes.
 */
const button = (what: string) =>
  `<button onclick="fetch('/sandbox/happen',{method:'POST',headers:{'Content-Type':'application/json'},body:JSON.stringify({shop:'busy',what:'${what}'})})">${what}</button>`;
const page = `<!doctype html><title>Sandbox</title><body style="font:16px sans-serif;margin:2em">
<h1>Who can sign in</h1><p>The password is always <code>${PASSWORD}</code>.<table cellpadding=6>${Object.entries(signIns).map(row).join('')}</table>
<p><button onclick="fetch('/sandbox/transfer', { method: 'POST', headers: { 'Content-Type': 'application/json' },
  body: JSON.stringify({ account_number: '9876543210', amount: 5000, sender_name: 'BOLA ADE' }) })">Pay ₦5,000 to the busy shop’s terminal</button>
<p><a href=/sandbox/mail>E-mails sent</a> · <a href=/sandbox/faults>Requests that the back end did not understand</a>
<p>Let something happen to the busy shop while its app is open: ${happeningNames.map(button).join(' ')}`;

/** What a test or a developer may do to the world outside. */
export const control = new Hono<Env>()
  .get('/', (context) => context.html(page))
  .get('/faults', (context) => context.json(context.var.world.faults))
  .get('/mail', (context) => context.json(mailsIn(context.var.world)))
  /** Forgets everything that happened, and says which faults there were. */
  .post('/reset', (context) => {
    // Only the entry in the map goes. This request still holds the old world, so its faults can be
    // answered on the next line, while the next call of worldAt for this host starts afresh.
    worlds.delete(new URL(context.req.url).hostname);
    return context.json(context.var.world.faults);
  })
  .post('/sign-in', body({ shop: string().oneOf(Object.keys(signIns)).required() }), (context) => {
    const person = personWith(context.var.world, `${context.req.valid('json').shop}@example.com`)!;
    return context.json({ ...sessionOf(person), account: accountOf(person) });
  })
  .post('/switch', body(switchShape), (context) => {
    // Switches add up: a new one joins the list and replaces none.
    switchesIn(context.var.world).list.push(context.req.valid('json') as Switch);
    return context.body(null, 204);
  })
  /** Ends all switches; requests that were held go on. */
  .post('/release', (context) => {
    switchesIn(context.var.world).release();
    return context.body(null, 204);
  })
  /** A customer pays into a shop's terminal. */
  .post(
    '/transfer',
    body({ account_number: string().required(), amount: number().required(), sender_name: string().required(), narration: string() }),
    (context) => context.json(receiveTransfer(context.var.world, context.req.valid('json'))),
  )
  .post('/emit', body({ channel: string().required(), event: string().required(), data: mixed<object>().required() }), async (context) => {
    const { channel, event, data } = context.req.valid('json');
    await emit(context.var.world, channel, event, data);
    return context.body(null, 204);
  })
  /** Lets something happen to a shop, of which the app hears by its live channel. */
  .post('/happen', body({ shop: string().oneOf(Object.keys(signIns)).required(), what: string().oneOf(happeningNames).required() }), async (context) => {
    const { shop, what } = context.req.valid('json');
    // The answer waits for the event, so a test that has its 204 knows that happen has finished.
    await happen(what, context.var.world, personWith(context.var.world, `${shop}@example.com`)!.shop);
    return context.body(null, 204);
  })
  /** The live channel goes down, or comes up again. */
  .post('/live', body({ isUp: boolean().required() }), (context) => {
    setLive(context.var.world, context.req.valid('json').isUp);
    return context.body(null, 204);
  });
