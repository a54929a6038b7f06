/*
 * Answers Graph API requests for Instagram messaging from the sandbox's own shops. The
 * conversation list, the look-up by id and the sending of a message first turn the access token
 * into a shop with ownerOf, and refuse with code 190 if it opens none. From there they work on
 * that shop's threads alone. Sending stores the line through write before tellAndAnswer announces
 * it, so a later read finds the message, and the customer's reply follows on a timer.
 */
import { readFileSync } from 'node:fs';
import { Hono, type Context } from 'hono';
import { cors } from 'hono/cors';
import { object, string } from 'yup';
import { connectionsOf } from '../integrations/records';
import { peopleIn } from '../shops';
import { body, digits, query } from '../strict';
import type { Env, Shop } from '../world';
import { messageShown, newestThreads, tellAndAnswer, threadShown, threadsOf, write } from './records';

const VERSION = '/graph/v19.0';
const token = { access_token: string().required() };
/**
 * The start is the source of a regular expression, so a caller can pass alternatives in brackets,
 * and whatever follows it in the request is accepted.
 */
const fields = (start: string) =>
  string()
    .matches(new RegExp(`^${start}`))
    .required();
const WEEK = 7 * 24 * 60 * 60 * 1000;

/**
 * Without a subcode the key is undefined and drops out of the JSON.
 */
const refused = (context: Context<Env>, message: string, code: number, error_subcode?: number) =>
  context.json({ error: { message, code, error_subcode } }, 400);
/** Whose page a token opens; none for one that has run out. */
const ownerOf = (context: Context<Env>, access_token: string): Shop | undefined =>
  peopleIn(context.var.world).find(({ shop }) => connectionsOf(shop).meta?.page_access_token === access_token)?.shop;
const expired = (context: Context<Env>) => refused(context, 'Error validating access token: Session has expired.', 190, 463);

/** Instagram, as far as the app asks it. */
export const outside = new Hono<Env>()
  .use('/graph/*', cors())
  .get('/graph/media/:name', (context) => context.body(readFileSync(`${__dirname}/${context.req.param('name')}`), 200, { 'Content-Type': 'video/webm' }))
  .get(
    `${VERSION}/:page/conversations`,
    query({
      ...token,
      platform: string().oneOf(['instagram']).required(),
      limit: digits(),
      fields: fields('id,updated_time,participants,messages'),
      after: digits(),
    }),
    (context) => {
      const { access_token, limit, after } = context.req.valid('query');
      const shop = ownerOf(context, access_token);
      if (!shop) return expired(context);
      const all = newestThreads(shop);
      // The cursor is a plain offset into the sorted threads: limit 20 without a cursor ends at
      // 20, and after=20 then gives those from 20 up to 40.
      const end = Number(after ?? 0) + Number(limit);
      // Starting from the request's own address carries token, platform, limit and fields over to
      // the next page. The link is left out once the end reaches the number of threads, which
      // tells the app to stop.
      const next = new URL(context.req.url);
      next.searchParams.set('after', String(end));
      return context.json({
        data: all.slice(Number(after ?? 0), end).map((thread) => threadShown(shop, thread)),
        paging: { cursors: { after: String(end) }, ...(end < all.length && { next: next.href }) },
      });
    },
  )
  /** A message or a person: Instagram tells them apart by the id alone. */
  .get(`${VERSION}/:id/`, query({ ...token, fields: fields('(id,created_time|name,profile_pic)') }), (context) => {
    const shop = ownerOf(context, context.req.valid('query').access_token);
    if (!shop) return expired(context);
    const id = context.req.param('id');
    for (const thread of threadsOf(shop).values()) {
      // An undefined username drops out of the JSON, so a profile comes without it.
      if (thread.person.id === id) return context.json({ ...thread.person, username: undefined });
      const line = thread.lines.find((one) => one.id === id);
      if (line) return context.json(messageShown(shop, thread, line));
    }
    return refused(context, 'Unsupported get request. Object does not exist.', 100, 33);
  })
  // By then the shop has been unlinked; its page's token holds on.
  .delete(`${VERSION}/:page/subscribed_apps`, query(token), (context) => context.json({ success: true }))
  .post(
    `${VERSION}/me/messages`,
    query(token),
    body({
      recipient: object({ id: string().required() }).noUnknown(),
      messaging_type: string().oneOf(['MESSAGE_TAG']).required(),
      tag: string().oneOf(['HUMAN_AGENT']).required(),
      message: object({
        text: string(),
        attachment: object({
          type: string().oneOf(['image']).required(),
          payload: object({
            url: string()
              .matches(/^https?:/)
              .required(),
          }).noUnknown(),
        })
          .noUnknown()
          .default(undefined),
      }).noUnknown(),
    }),
    (context) => {
      const shop = ownerOf(context, context.req.valid('query').access_token);
      if (!shop) return expired(context);
      const {
        recipient,
        message: { text, attachment },
      } = context.req.valid('json');
      // The recipient must already have a conversation with this shop; sending does not open a new
      // one.
      const thread = [...threadsOf(shop).values()].find(({ person }) => person.id === recipient.id);
      if (!thread) return refused(context, 'No matching user found.', 100, 2534014);
      // The window runs from the customer's latest line. What the shop writes in between does not
      // prolong it.
      const lastWord = thread.lines.findLast(({ isOwn }) => !isOwn)?.created_time;
      // The offset is rewritten as Z to give Date.parse the standard ISO form. A thread in which
      // the customer has written nothing is refused too, while one of exactly seven days still
      // passes.
      if (!lastWord || Date.now() - Date.parse(lastWord.replace('+0000', 'Z')) > WEEK) {
        return refused(context, 'This message is sent outside of allowed window.', 10, 2534022);
      }
      // A picture sent without words is stored with an empty message, and the attachments key
      // exists just for pictures.
      const { line, event } = write(shop, thread, {
        isOwn: true,
        message: text ?? '',
        ...(attachment && { attachments: { data: [{ image_data: { url: attachment.payload.url } }] } }),
      });
      // The event carries the id that write has given the line, so this has to come second. For a
      // picture without text the answer is "Okay, thank you".
      tellAndAnswer(context.var.world, shop, thread, text, event);
      return context.json({ recipient_id: recipient.id, message_id: line.id });
    },
  );
