/*
 * Verifies an owner's numbers, the certificate of the business and the name on the bank account.
 * The checks run before anything is written, so a refused request leaves the account and the shop
 * unchanged.
 */
import { Hono } from 'hono';
import { string } from 'yup';
import { now } from '../data/values';
import { bankOf } from '../settings/records';
import { body, refuse } from '../strict';
import type { Env } from '../world';
import { askAuthority, checkCertificate, checkIdentity, verificationIn } from './records';

/**
 * Eleven digits as text, so a leading zero counts as one of them.
 */
const identityNumber = () =>
  string()
    .matches(/^\d{11}$/)
    .required();
const company = { company_type: string().oneOf(['RC', 'BN', 'IT']).required(), company_name: string().required(), rc_number: string().required() };
/**
 * These types are the keys of `starts` in the records, by which `checkCertificate` knows a file. A
 * type added here needs its entry there, or its files are refused.
 */
const certificate = string()
  .matches(/^(application\/pdf|image\/(jpe?g|png));base64,[\w+/]+=*$/)
  .required();

export const routes = new Hono<Env>()
  .post('/kyc/linkBVN', body({ bvn: identityNumber() }), async (context) => {
    // Has to be awaited: a refusal must come before the date is set, and a number ending in 7777
    // takes eight seconds.
    await checkIdentity(context.var.world, context.var.user, 'BVN', context.req.valid('json').bvn);
    context.var.user.account.bvn_verified_at = now();
    return context.json({ success: true });
  })
  .post('/kyc/linkNIN', body({ nin: identityNumber() }), async (context) => {
    await checkIdentity(context.var.world, context.var.user, 'NIN', context.req.valid('json').nin);
    context.var.user.account.nin_verified_at = now();
    return context.json({ success: true });
  })
  .post('/kyc/verifyCAC', body({ ...company, document: certificate }), async (context) => {
    const { company_type, company_name, rc_number, document } = context.req.valid('json');
    // The holder isn't used here, so a number ending in 1111 passes. Only an outage or the ending
    // 0000 stops it.
    await askAuthority(context.var.world, rc_number);
    checkCertificate(document);
    // Compares capitals too, unlike the bank account's check below.
    if (company_name !== context.var.shop.info.business_name) refuse('The business name on your Zavlo account does not match the name on your certificate.');
    context.var.shop.info.cac = { company_type, company_name, rc_number };
    return context.json({ success: true });
  })
  /** An account may be in the owner's name or in that of the business. */
  .get('/settings/bank-account/match-kyc', (context) => {
    const { shop, user } = context.var;
    // Without an account this is undefined, and no name matches.
    const holder = bankOf(shop).account?.account_name?.toLowerCase();
    // "Ada Obi" fits "ADA OBI". Names that are missing or empty are passed over.
    const match_status = [user.account.name, shop.info.name, shop.info.business_name].some((name) => name && name.toLowerCase() === holder);
    const message = match_status ? '' : `Your bank account is held by ${holder ?? 'nobody'}. Use one in your own name to get paid.`;
    return context.json({ data: { match_status }, message });
  })
  .get('/websocket-connection/current-states', (context) => context.json({ data: verificationIn(context.var.world) }));
