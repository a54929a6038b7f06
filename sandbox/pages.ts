import { Hono } from 'hono';
import { html } from 'hono/html';
import { perWorld, type Env, type World } from './world';

/** A payment that waits on the gateway's page. */
interface Checkout {
  title: string;
  book: () => void;
}
const checkoutsIn = perWorld((): Checkout[] => []);

/** Opens a payment; `book` runs when it is made. Gives the address of the page, for the back end's answer. */
export function checkout(world: World, title: string, book: () => void) {
  const number = checkoutsIn(world).push({ title, book });
  return `{origin}/outside/pay/${number}`;
}

const frame = (title: string, content: unknown) =>
  html`<!doctype html> <meta name="viewport" content="width=device-width" /><title>${title}</title>
    <style>
      body {
        font: 16px sans-serif;
        margin: 2em;
        color: #223;
      }
      button {
        font: inherit;
        padding: 12px 20px;
        margin: 8px 8px 0 0;
      }
    </style>
    <h1>${title}</h1>
    ${content}`;

/** Tells the app, which holds the page in a web view, or in a frame when it runs in a browser. */
const tell = html`<script>
  const tell = (text) => {
    (window.ReactNativeWebView ?? { postMessage: (sent) => parent.postMessage(sent, '*') }).postMessage(text);
  };
  const book = () => fetch('', { method: 'POST' });
  const pay = async () => {
    await book();
    tell('success');
  };
</script>`;

const titleOf = (path: string) => (path.split('/').pop() || 'Welcome').replaceAll('-', ' ').replace(/^./, (first) => first.toUpperCase());

/** The web pages that the app opens: the maker's website, the dashboard, the shop's own, and the payment gateway's. */
export const pages = new Hono<Env>()
  .get('/pay/:number', (context) =>
    context.html(
      frame(
        checkoutsIn(context.var.world)[Number(context.req.param('number')) - 1]?.title ?? 'Payment',
        html`<button onclick="pay()">Pay</button><button onclick="book()">Book it, tell nobody</button
          ><button onclick="tell('failed')">Decline</button>${tell}`,
      ),
    ),
  )
  .post('/pay/:number', (context) => {
    checkoutsIn(context.var.world)[Number(context.req.param('number')) - 1]?.book();
    return context.body(null, 204);
  })
  .get('*', (context) => context.html(frame(titleOf(context.req.path), html`<p>A page outside the app.`)));
