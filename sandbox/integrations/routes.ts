/*
 * Keeps a shop's connection with its business page and its payment switches, and plays the pages
 * on which Meta and Google ask for consent. For Meta, the dialog carries the shop's id as `state`
 * and links back with the scopes that were granted. The callback page posts both to its own path,
 * and that handler stores a new connection. Its `igid` stays empty until the app sends it in a
 * request of its own.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { boolean, number, string } from 'yup';
import { paymentMethodsOf } from '../payments/records';
import { peopleIn } from '../shops';
import { body, query, refuse } from '../strict';
import type { Env } from '../world';
import { connectionsOf, newConnection } from './records';

export const routes = new Hono<Env>()
  .get('/integrations/fbe', (context) => context.json({ success: true, integration: connectionsOf(context.var.shop).meta }))
  // The same switches as on the page of payment methods, told in another way.
  .get('/integrations/settings/payments', (context) => {
    const { paystack, bank_transfer } = paymentMethodsOf(context.var.shop);
    return context.json({ success: true, payment_methods: { paystack: paystack.enabled, bank_transfer: bank_transfer.enabled } });
  })
  .post('/integrations/settings/payments', body({ paystack: boolean().required(), bank_transfer: boolean().required() }), (context) => {
    const { paystack, bank_transfer } = context.req.valid('json');
    // This stands before the first change, so a request to switch off both leaves both as they
    // were.
    if (!paystack && !bank_transfer) throw new Error('one way to pay has to stay');
    const methods = paymentMethodsOf(context.var.shop);
    // The spread keeps the other settings of the method; only `enabled` changes.
    methods.paystack = { ...methods.paystack, enabled: paystack };
    methods.bank_transfer = { ...methods.bank_transfer, enabled: bank_transfer };
    return context.json({ success: true });
  })
  .post(
    '/integrations/settings/payments/customer-charge',
    body({ _method: string().oneOf(['PUT']).required(), charge_customer: boolean().required() }),
    (context) => {
      // The request is a POST that has to say `PUT` in `_method`. The other settings of the shop
      // are kept by the spread.
      const { info } = context.var.shop;
      const { charge_customer } = context.req.valid('json');
      info.settings = { ...info.settings, charge_customer };
      return context.json({ success: true, data: { charge_customer } });
    },
  )
  .post('/integrations/fbe/disconnect', (context) => {
    const connections = connectionsOf(context.var.shop);
    // Disconnecting a second time is refused, because the first time has set `meta` to null. The
    // shop's own `igid` lies beside `meta` and survives, so it can be compared again after a new
    // connection.
    if (!connections.meta) refuse('Your store is not connected.');
    connections.meta = null;
    return context.json({ success: true });
  })
  .post('/integration/instagram/igid', body({ integration_id: number().required(), igid: string().required() }), (context) => {
    const connections = connectionsOf(context.var.shop);
    // The id that was sent is compared with the shop's before the connection is looked up, so a
    // wrong one fails even for a shop without a connection.
    if (context.req.valid('json').igid !== connections.igid) throw new Error('this is not the shop on Instagram');
    if (!connections.meta) refuse('Not found.', 404);
    connections.meta = { ...connections.meta, igid: connections.igid };
    return context.json({ integration: connections.meta });
  });

/**
 * `html` escapes plain text put into it, but takes `content` as markup when that was itself made
 * with `html`.
 */
const page = (title: string, content: unknown) =>
  html`<!doctype html> <meta name="viewport" content="width=device-width" /><title>${title}</title>
    <style>
      body {
        font: 16px sans-serif;
        margin: 2em;
        color: #223;
      }
      a,
      button {
        display: block;
        font: inherit;
        padding: 12px 20px;
        margin: 8px 0;
      }
    </style>
    <h1>${title}</h1>
    ${content}`;

/** Back to the app: on a phone by its own link, in a browser to the page on which the app waits for this window. */
const RETURN = "window.opener ? '/outside/returned' : 'zavlo://'";

/**
 * Both dialogs demand these four; each route adds what its own service expects.
 */
const permission = { client_id: string().required(), redirect_uri: string().url().required(), response_type: string().required(), scope: string().required() };

/** Where Meta and Google ask a merchant what the app may do. */
export const outside = new Hono<Env>()
  .get('/dialog/oauth', query({ ...permission, display: string().required(), state: string().matches(/^\d+$/).required() }), (context) => {
    const { redirect_uri, state, scope } = context.req.valid('query');
    // The answer stands behind `#`, which a browser doesn't send to the server, so the callback
    // page has to read it with a script. For shop 7, "Not now" leads to
    // `#state=7&granted_scopes=`. Without messages, `a,instagram_manage_messages,b` becomes `a,b`.
    const back = (scopes: string) => `${redirect_uri}#state=${state}&granted_scopes=${scopes}`;
    return context.html(
      page(
        'Facebook',
        html`<p>
          Zavlo would like to read and answer the messages of your page.
          <a href="${back(scope)}">Allow</a>
          <a href="${back(scope.replace('instagram_manage_messages,', ''))}">Allow, but no messages</a>
          <a href="${back('')}">Not now</a>
         `,
      ),
    );
  })
  /** Ours: it hands what was allowed to the back end. */
  .get('/callback/fbe', (context) =>
    context.html(
      page(
        'Zavlo',
        html`<p>
          One moment…
          <script>
            const body = JSON.stringify(Object.fromEntries(new URLSearchParams(location.hash.slice(1))));
            fetch('', { method: 'POST', headers: { 'Content-Type': 'application/json' }, body }).then(() => {
              location.href = ${raw(RETURN)};
            });
          </script>
         `,
      ),
    ),
  )
  .post('/callback/fbe', body({ state: string().required(), granted_scopes: string().defined() }), (context) => {
    // `granted_scopes` is `defined()` and not `required()`, since yup's `required()` would turn
    // away the empty text that "Not now" sends.
    const { state, granted_scopes } = context.req.valid('json');
    const shop = peopleIn(context.var.world).find((person) => person.shop.info.id === Number(state))?.shop ?? refuse('Not found.', 404);
    // Scopes `a,b` become a list of two. Empty text changes nothing, so an earlier connection
    // stays. A new one replaces it whole, including the `igid` it had learned.
    if (granted_scopes) connectionsOf(shop).meta = newConnection(shop, granted_scopes.split(','));
    return context.body(null, 204);
  })
  .get(
    '/google/auth',
    query({ ...permission, prompt: string().oneOf(['consent']).required(), access_type: string().oneOf(['offline']).required(), state: string().required() }),
    (context) => {
      // Here the answer goes into the query, behind `?`, so the server at `redirect_uri` sees it.
      // The address must therefore bring no query of its own. Nothing is stored in this handler.
      const { redirect_uri, state } = context.req.valid('query');
      return context.html(
        page(
          'Google',
          html`<p>
            Zavlo would like to manage your business profile. <a href="${redirect_uri}?state=${state}&code=4/abc">Allow</a
            ><a href="${redirect_uri}?state=${state}&error=access_denied">Cancel</a>
           `,
        ),
      );
    },
  );
