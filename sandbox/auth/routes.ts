/*
 * Plays the part of the back end that lets people in: sign-in, invitations, password mails and
 * registration. Registration is a chain in which each answer carries the signed link for the next
 * step: send-otp mails a code and links to verify-otp, which links to register-user. People, codes
 * and mails are kept per world, so a code is only known in the world that sent it. Steps that end
 * signed in answer with what sessionOf makes of the person.
 */
import { Hono } from 'hono';
import { boolean, object, string } from 'yup';
import { mailsIn } from '../mail';
import { sessionOf } from '../session';
import { accountInfo, peopleIn, personWith, signIns, storeInfo } from '../shops';
import { body, query, refuse, refuseField, text } from '../strict';
import { perWorld, type Env, type Person, type World } from '../world';

/** The codes sent by e-mail, by address. */
const codesIn = perWorld(() => new Map<string, string>());
const signatureOf = (email: string) => `signed-${email.length}`;
/** What authorises a step of the registration: a path whose query the app sends back as it came. */
const linkTo = (path: string, email: string) => `${path}?email=${encodeURIComponent(email)}&signature=${signatureOf(email)}`;
/**
 * The query that linkTo writes, as the signed steps take it back.
 */
const signed = { email: string().email().required(), signature: string().required() };
const checkSignature = ({ email, signature }: { email: string; signature: string }) => {
  if (signature !== signatureOf(email)) refuse('This link is invalid.', 403);
};

/**
 * Adds the person to the world before making the session. The caller has checked the signature and
 * the passwords by then; only the taken address is checked here.
 */
function register(world: World, { email, password, phone, name }: { email: string; password: string; phone: string; name: string }) {
  if (personWith(world, email)) refuseField('email', 'The email has already been taken.');
  const people = peopleIn(world);
  // With 3 people in the world the next gets id 103, and the main shop's location gets 1030.
  const id = 100 + people.length;
  // The person and the shop hold this same list, so a location added to one in place shows in the
  // other.
  const locations = [{ id: id * 10, name: 'Main shop', address: '' }];
  const person: Person = {
    account: accountInfo(id, email.toLowerCase(), name, { phone }),
    password,
    locations,
    shop: { info: storeInfo(id, ''), locations, size: { orders: 0, products: 0, customers: 0 } },
  };
  people.push(person);
  return sessionOf(person);
}

const registration = {
  queryString: string().required(),
  first_name: string().required(),
  surname: string().required(),
  email: string().email().required(),
  phone: string()
    .matches(/^\+234\d{10}$/)
    .required(),
  hear_about_zavlo: string().required(),
  referral_code: text(),
  others: text(),
  referral: string().required(),
  checkMarketingComms: boolean().required(),
  register_link: string().required(),
  password: string().min(8),
  confirm_password: string(),
  origin: string().oneOf(['mobile']).required(),
};

export const open = new Hono<Env>()
  .post('/auth/login', body({ username: string().required(), password: string().required() }), (context) => {
    const { username, password } = context.req.valid('json');
    const person = personWith(context.var.world, username);
    // Somebody with an open invitation has to accept it first, whatever the password. All three
    // cases give the same message.
    if (!person || person.invitation || person.password !== password) refuse('These credentials do not match our records.');
    return context.json(sessionOf(person));
  })
  .post(
    '/auth/staff/verify',
    body({ email: string().required(), password: string().min(8).required(), password_confirmation: string().required(), token: string().required() }),
    (context) => {
      const { email, password, token } = context.req.valid('json');
      const person = personWith(context.var.world, email);
      // A person without an invitation has undefined here, which no required token equals.
      if (!person || person.invitation !== token) refuse('This invitation is no longer valid.');
      // Clearing the invitation makes the token work once and opens the ordinary login to this
      // person.
      Object.assign(person, { password, invitation: undefined });
      // An undefined field is dropped from the JSON, so the app gets this session without a store.
      return context.json({ ...sessionOf(person), store: undefined });
    },
  )
  .post('/auth/password/email', body({ email: string().required() }), (context) => {
    const { email } = context.req.valid('json');
    if (!personWith(context.var.world, email)) refuse("We can't find a user with that e-mail address.");
    mailsIn(context.var.world).unshift({
      to: email,
      subject: 'Reset your password',
      text: 'Follow the link to choose a new one.',
      link: '{origin}/outside/reset-password',
    });
    return context.json({ status: 'success' });
  })
  .post('/auth/check-email', body({ email: string().required() }), (context) =>
    context.json({ status: personWith(context.var.world, context.req.valid('json').email) !== undefined }),
  )
  .post('/auth/register-user/prevalidate', body({ phone: string().required() }), (context) => {
    const { phone } = context.req.valid('json');
    // The last ten digits are compared, so +2348012345678 and 08012345678 count as one number. An
    // account without a phone matches nothing.
    if (peopleIn(context.var.world).some(({ account }) => account.phone?.slice(-10) === phone.slice(-10))) refuse('The phone has already been taken.');
    return context.json({ status: true });
  })
  .post('/auth/send-otp', body({ email: string().email().required(), first_name: string().required() }), (context) => {
    const { email, first_name } = context.req.valid('json');
    const codes = codesIn(context.var.world);
    // The remainder is below 900,000, so a code has six digits, as verify-otp demands. The first
    // code for a 15-letter address is 100,000 + 15 * 7919 = 218785; with one code already held it
    // would be 323514.
    const code = String(100_000 + ((email.length * 7919 + codes.size * 104_729) % 900_000));
    // Asking again for the same address replaces its code, so only the latest one works.
    codes.set(email, code);
    mailsIn(context.var.world).unshift({ to: email, subject: 'Your code', text: `Hello ${first_name}, your code is ${code}.`, code });
    return context.json({ 'submit-otp': linkTo('/auth/verify-otp', email) });
  })
  .post('/auth/verify-otp', query(signed), body({ otp: string().length(6).required() }), (context) => {
    const sent = context.req.valid('query');
    checkSignature(sent);
    // The address comes from the signed query and must be spelt as it was in send-otp, since it is
    // the key of the map.
    if (codesIn(context.var.world).get(sent.email) !== context.req.valid('json').otp) refuse('The code is invalid or has expired.');
    return context.json({ 'register-link': linkTo('/auth/v2/register-user', sent.email) });
  })
  .post('/auth/v2/register-user', query(signed), body(registration), (context) => {
    checkSignature(context.req.valid('query'));
    const { email, first_name, surname, phone, password, confirm_password } = context.req.valid('json');
    // Two missing passwords are equal and pass; the account then gets an empty one, which the
    // login's required password can't match.
    if (password !== confirm_password) refuseField('confirm_password', 'The passwords do not match.');
    const { access_token, expires_in } = register(context.var.world, { email, phone, name: `${first_name} ${surname}`, password: password ?? '' });
    return context.json({ access_token, expires_in });
  })
  /** The name of a sign-in serves as Google's code for it; any other code belongs to somebody without an account. */
  .post('/oauth/callback/google', query({ code: string().required() }), body(object().fields), (context) => {
    const { code } = context.req.valid('query');
    if (code in signIns) return context.json(sessionOf(personWith(context.var.world, `${code}@example.com`)!));
    const email = `${code.replace(/\W/g, '')}@example.com`.toLowerCase();
    // No account is made yet: the app gets the link for the last registration step, without a
    // mailed code.
    return context.json({ 'register-link': linkTo('/auth/v2/register-user', email), email, first_name: 'Google', surname: 'User' });
  });
