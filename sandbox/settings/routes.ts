/*
 * Answers what the app asks and changes about the signed-in person's shop and account: store
 * details, bank, profile, password, deletion and app flags. Handlers take `shop` and `user` from
 * the context, where `signedIn` puts them, so that has to run first. What was sent is read through
 * `valid('json')` once `body` has checked it. Changes are written straight into the shop, its bank
 * record or the account, which is how a later request sees them. Saving a named store or a bank
 * account also counts as a set-up step and may put the shop online.
 */
import { Hono } from 'hono';
import { boolean, mixed, number, string } from 'yup';
import { banks } from '@/constants/banks';
import type { AppFlags } from '@/state/settings/types';
import { now } from '../data/values';
import { expiryOf } from '../domain/records';
import { wrapsOf } from '../home/records';
import { accountOf } from '../session';
import { finishStep } from '../shops';
import { body, refuse, text } from '../strict';
import { keepUpload, upload } from '../upload';
import type { Env, Shop } from '../world';
import { bankOf, changeStore, holderOf } from './records';

/**
 * Nothing is required here, because fields also come one at a time. For the address and meta
 * fields, `changeStore` leaves out what is undefined but not null, so a nullable field sent as
 * null does clear the stored value.
 */
const storeFields = {
  name: string(),
  business_name: string().nullable(),
  subtitle: string().nullable(),
  description: string().nullable(),
  phone: string().nullable(),
  currency: string(),
  street: string().nullable(),
  city: string().nullable(),
  state: string().nullable(),
  zip: string().nullable(),
  country: string().nullable(),
  business_sector: string().nullable(),
  business_category: string().nullable(),
  instagram_handle: string().nullable(),
  orders_per_week: string().nullable(),
  new_business: string(),
  staff_status: string(),
  physical_store: string(),
  number_of_staff: string().nullable(),
  number_of_stores: string().nullable(),
};
/**
 * A field left out passes, also the tier; null passes only where it says nullable.
 */
const profileFields = {
  first_name: string(),
  middle_name: string().nullable(),
  last_name: string(),
  email: string().email(),
  phone: string().nullable(),
  date_of_birth: string().nullable(),
  desired_kyc_tier: number().oneOf([1, 2]),
};

/**
 * Blank parts are dropped before joining, so no stray commas appear: a shop with only a country
 * gets 'Nigeria'. The spread makes a copy, which keeps the derived text out of the stored info.
 */
const storeShown = ({ info }: Shop) => {
  const { street, city, state, country } = info.address ?? {};
  return { ...info, address_formatted: [street, city, state, country].filter(Boolean).join(', ') };
};

export const routes = new Hono<Env>()
  .get('/settings/store', (context) => context.json({ store: storeShown(context.var.shop), wraps: wrapsOf(context.var.shop), ...expiryOf(context.var.shop) }))
  .post('/settings/store', body(storeFields), (context) => {
    // `info` belongs to the shop, not to the person, so the owner and the staff of one shop see
    // the same change.
    const sent = context.req.valid('json');
    changeStore(context.var.shop.info, sent);
    // The business name is also changed by itself; that alone doesn't complete the information.
    if (sent.name !== undefined) finishStep(context.var.shop, 'completed_store_info');
    return context.json({ success: true });
  })
  .post('/settings/store/upload-logo', upload('logo'), (context) => {
    // `{origin}` has no dollar sign: it is stored as literal text, and only the path of the upload
    // is filled in.
    const logo = keepUpload(context, 'logo');
    Object.assign(context.var.shop.info, { logo, logo_url: `{origin}/bucket${logo}` });
    return context.json({ success: true });
  })
  .post('/settings/maintenance-mode', body({ message: string(), status: boolean() }), (context) => {
    const { info } = context.var.shop;
    const { message } = context.req.valid('json');
    // Without a message the request flips the shop between online and offline, so sending it twice
    // ends where it began. An empty message is still a message: it clears the text and leaves
    // `online` alone.
    if (message === undefined) info.online = info.online ? 0 : 1;
    else info.settings = { ...info.settings, maintenance_message: message };
    return context.json({ success: true });
  })
  .get('/settings/bank', (context) => context.json(bankOf(context.var.shop)))
  .post(
    '/settings/bank',
    body({
      account_name: string().required(),
      account_number: string().length(10).required(),
      bank_name: string().required(),
      code: string().required(),
      slug: string(),
    }),
    (context) => {
      const account = context.req.valid('json');
      // This relies on `bankOf` giving the same object for a shop at each call; with a fresh copy
      // the next GET would not show the new account.
      bankOf(context.var.shop).account = account;
      finishStep(context.var.shop, 'bank');
      return context.json({ success: true, bank: account });
    },
  )
  .get('/banks', (context) => context.json(banks))
  .post('/kyc/verifyAccountNumber', body({ account_number: string().length(10).required(), bank_code: string().required() }), (context) => {
    // The number stays a string, as `holderOf` looks at its leading zero. 0123456789 gives the
    // merchant's own name in capitals; 0123450000 gives undefined, because the ending is checked
    // first, and is refused.
    const { account_number } = context.req.valid('json');
    const account_name = holderOf(account_number, context.var.user) ?? refuse('Could not resolve account name. Check parameters or try again.');
    return context.json({ data: { account_name } });
  })
  .get('/inventory/settings', (context) => context.json({ inventory_settings: { 'Stock Reduction Settings': [{ value: false }] } }))
  .get('/settings/profile', (context) => context.json(accountOf(context.var.user)))
  .put('/settings/profile', body(profileFields), (context) => {
    const { user } = context.var;
    const account = Object.assign(user.account, context.req.valid('json'));
    // Built from the merged account, so a request with just a new last name still gets the stored
    // first name. Without this line `name` would keep the old one.
    account.name = `${account.first_name} ${account.last_name}`;
    return context.json({ success: true, user: accountOf(user) });
  })
  .post('/settings/profile/upload-avatar', upload('admin_avatar'), (context) => {
    // Unlike the logo, which is kept as a path and as an address, the avatar has just the full
    // address.
    context.var.user.account.avatar = `{origin}/bucket${keepUpload(context, 'admin_avatar')}`;
    return context.json({ success: true, user: accountOf(context.var.user) });
  })
  .put(
    '/settings/password',
    body({ old_password: string().required(), password: string().min(8).required(), password_confirmation: string().required() }),
    (context) => {
      const { old_password, password, password_confirmation } = context.req.valid('json');
      // A refusal comes as an ordinary answer whose body names the status.
      if (old_password !== context.var.user.password) return context.json({ status: 401, message: 'The old password is wrong.' });
      // Checked after the old password, so a request with both mistakes is answered with 401, not
      // 422.
      if (password !== password_confirmation) return context.json({ status: 422, message: 'The passwords do not match.' });
      context.var.user.password = password;
      return context.json({ success: true });
    },
  )
  .post('/settings/delete-account', body({ reason: text() }), (context) => {
    // The account is only marked. The person stays in the list and the token still finds them,
    // which is what lets the same session restore the account.
    context.var.user.account.deleted_at = now();
    return context.json({ success: true });
  })
  .post('/settings/restore-account', (context) => {
    context.var.user.account.deleted_at = null;
    return context.json({ success: true });
  })
  .post(
    '/set/appflags',
    body({ mobile_updates: mixed<NonNullable<AppFlags['mobile_updates']>>(), customization_onboarding_status: number(), onboarding_status: number() }),
    (context) => {
      const { account } = context.var.user;
      // A new object has to be made here: several accounts start with the same `hasSeenHints`, and
      // writing into it would change the flags of all of them. The merge is one level deep, so a
      // sent `mobile_updates` replaces the stored one as a whole.
      account.app_flags = { ...account.app_flags, ...context.req.valid('json') };
      return context.json({ status: true });
    },
  )
  .post('/setpushtoken', body({ push_token: string().required() }), (context) => context.json({ user: accountOf(context.var.user) }));
