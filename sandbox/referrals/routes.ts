/*
 * Answers the requests by which a shop joins the referral programme, sees what it has earned and
 * lists whom it has referred. Joining writes to the shop's own info, while the other two read the
 * shop's table and pass it through the same filter for the period.
 */
import { Hono } from 'hono';
import { string } from 'yup';
import type { Referral } from '@/features/referrals/types';
import { body, day, query, refuse } from '../strict';
import { pageOf, paging } from '../table';
import type { Env } from '../world';
import { referralsOf } from './records';

/** What a shop gets for each merchant who pays, in naira. */
const COMMISSION = 1250;
const period = { from: day(), to: day() };

/**
 * Dates are compared as text, so an end left out needs a default that sorts beyond each written
 * day: "" before "2026-05-10" and "9999" after it.
 */
const within =
  ({ from = '', to = '9999' }: { from?: string; to?: string }) =>
  ({ created_at = '' }: Referral) => {
    const made = created_at.slice(0, 10);
    return made >= from && made <= to;
  };

export const routes = new Hono<Env>()
  .post('/v2/referrals/activate', body({}), (context) => {
    const { info } = context.var.shop;
    if (info.has_activated_referral) refuse('Your store has joined already.');
    const referral_code = `${info.name?.split(' ')[0]}${info.id}`;
    Object.assign(info, { has_activated_referral: true, referral_code, referral_link: `{origin}/outside/join/${referral_code}` });
    return context.json({ success: true });
  })
  .get('/v2/referrals/analytics', query(period), (context) => {
    // Kept whole beside `made`, since the pending payment counts whoever has paid, whatever the
    // period. With three paid in all and one of them in the period, 3750 is pending and "1250"
    // earned.
    const all = referralsOf(context.var.shop).list();
    const made = all.filter(within(context.req.valid('query')));
    const paying = made.filter(({ status }) => status === 'successful').length;
    return context.json({
      pending_payment: all.filter(({ status }) => status === 'successful').length * COMMISSION,
      total_earned: String(paying * COMMISSION),
      total_referrals: made.length,
      earned_referrals: paying,
      pending_referrals: made.length - paying,
    });
  })
  .get('/v2/referrals', query({ ...paging, ...period, status: string().oneOf(['pending', 'successful']) }), (context) => {
    const { status, ...asked } = context.req.valid('query');
    const found = referralsOf(context.var.shop)
      .list()
      .filter(within(asked))
      .filter((referral) => !status || referral.status === status);
    return context.json({ referrals: pageOf(found, asked) });
  });
