/*
 * Answers the app's requests about messaging campaigns and credits. What the app sends to estimate
 * or launch a campaign passes two checks, a loose one for both channels and then the strict one in
 * read, before the records work out cost and entries. A malformed request throws a plain error and
 * so counts as a fault, while a field the user left blank is refused with a message.
 */
import { Hono } from 'hono';
import { array, boolean, number, object, string } from 'yup';
import type { CampaignRequest } from '@/features/messaging/types';
import { checkout } from '../pages';
import { body, refuse, text } from '../strict';
import type { Env } from '../world';
import { addCredits, campaignsOf, costOf, creditsOf, launch, plans, shownCampaign } from './records';

const common = {
  name: text(),
  content: text(),
  status: string().oneOf(['active']).required(),
  send_all: boolean().required(),
  recipients: array(string().required()).nullable().defined(),
  groups: array(number().required()).defined(),
};
/**
 * An sms must carry a subject of null and may not name a sender or a banner; an email must have a
 * sender's address.
 */
const channels = {
  sms: object({ ...common, type: string().required(), subject: string().nullable().oneOf([null]).defined() }),
  email: object({ ...common, type: string().required(), subject: text(), from_name: text(), from_email: string().email().required(), banner: string().url() }),
};

/** What is sent is told apart by its channel, to the letter. */
const campaign = body({
  type: string().oneOf(['email', 'sms']).required(),
  ...common,
  subject: string().nullable(),
  from_name: string(),
  from_email: string(),
  banner: string(),
});
function read(sent: object): CampaignRequest {
  const request = sent as CampaignRequest;
  // Strict means that nothing is converted, and noUnknown that a field of the other channel is an
  // error.
  channels[request.type].noUnknown().strict().validateSync(sent);
  // An empty list goes with send_all and only with it. Null is not an empty list, so it passes
  // only when send_all is false, as for a campaign to groups.
  if (request.send_all !== (request.recipients?.length === 0)) throw new Error('recipients must be empty for all customers, and only then');
  // Blanks count as missing. The subject is asked for in emails only, as it is null in an sms.
  const missing = (['name', 'content', ...(request.type === 'email' ? ['subject' as const] : [])] as const).filter((field) => !request[field]?.trim());
  if (missing.length > 0) refuse('The given data was invalid.', 422, Object.fromEntries(missing.map((field) => [field, [`The ${field} field is required.`]])));
  return request;
}

export const routes = new Hono<Env>()
  .get('/campaign', (context) =>
    context.json({
      campaigns: campaignsOf(context.var.shop)
        .list()
        .map((one) => ({ ...shownCampaign(one), entries: undefined })),
    }),
  )
  .get('/campaign/messaging-credits/plans', (context) => context.json({ plans }))
  .post(
    '/campaign/messaging-credits/buy',
    body({
      plan_id: number().required(),
      redirect_url: string()
        .matches(/^https?:\/\/[^/]+\/campaign\/messaging-credit-purchase\/paystack-callback$/)
        .required(),
    }),
    (context) => {
      const { shop, world } = context.var;
      // A refusal throws, so plan is set from here on.
      const plan = plans.find(({ id }) => id === context.req.valid('json').plan_id) ?? refuse('This plan is no longer offered.');
      // The credits are added by the function handed to checkout, not by this request, which only
      // answers with the address to pay at.
      return context.json({
        data: { authorization_url: checkout(world, `${plan.name}: N${plan.price}`, () => addCredits(shop, plan)), reference: `credits-${plan.id}` },
      });
    },
  )
  .post('/campaign/estimate', campaign, (context) => context.json({ credits: costOf(context.var.shop, read(context.req.valid('json'))) }))
  .post('/campaign', campaign, (context) => {
    const { shop } = context.var;
    const request = read(context.req.valid('json'));
    // Must come before launch, which takes the credits without looking. Both use costOf, as the
    // estimate does, so the app was told the same number.
    if (costOf(shop, request) > creditsOf(shop)) refuse('You do not have enough messaging credits for this campaign.');
    return context.json({ campaign: shownCampaign(launch(shop, request)) });
  })
  .get('/campaign/:id{[0-9]+}', (context) => context.json({ campaign: shownCampaign(campaignsOf(context.var.shop).get(context.req.param('id'))) }))
  .delete('/campaign/:id{[0-9]+}', (context) => {
    campaignsOf(context.var.shop).remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .post('/campaign/:id{[0-9]+}/retry', (context) => {
    const { id, entries } = campaignsOf(context.var.shop).get(context.req.param('id'));
    // Only failed entries change, and no credits are taken for them.
    campaignsOf(context.var.shop).change(id, { entries: entries?.map((entry) => (entry.status === 'failed' ? { ...entry, status: 'submitted' } : entry)) });
    return context.json({ success: true });
  });
