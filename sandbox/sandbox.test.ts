/** @jest-environment node */
import { NO_FILE } from '@/platform/fileStart';
import { worldAt } from './control';
import { checkout } from './pages';
import { phone, type Json } from './phone.fixture';
import type { SignIn } from './shops';

// Each row names only what sets that shop apart, as `toMatchObject` ignores other fields. The
// empty object for `deactivated` asks for nothing in particular: what matters there is that the
// sign-in succeeds.
test.each<[SignIn, object]>([
  ['busy', { store: { name: 'Adunni Fabrics' }, logged_in_location: { name: 'Balogun Market' } }],
  ['new', { store: { meta: { onBoard: { basic_setup: false } } } }],
  ['launching', { store: { meta: { onBoard: { basic_setup: true, completed: false } } } }],
  ['staff', { permissions: { orders: { view: true, manage: false } }, assigned_locations: [{ id: 2 }] }],
  ['staff-two-locations', { permissions: {}, assigned_locations: [{ id: 1 }, { id: 2 }] }],
  ['not-referring', { store: { has_activated_referral: false } }],
  ['deactivated', {}],
])('%s signs in with the documented password', async (shop, expected) => {
  const { ask, faults } = phone('signs-in');
  const { status, json } = await ask('POST /api/auth/login', { username: `${shop}@example.com`, password: 'password' });
  expect(status).toBe(200);
  expect(json).toMatchObject(expected);
  // A wrong password is something a merchant may well do, so it is refused with 422 but not noted
  // as a fault, as the next line checks.
  expect((await ask('POST /api/auth/login', { username: `${shop}@example.com`, password: 'wrong one' })).status).toBe(422);
  expect(await faults()).toEqual([]);
});

// Requests that the app should not make at all. Each row has a name, the request, its body and a
// part of the message, which must reach both the answer and the list of faults.
test.each<[string, string, object | undefined, string]>([
  ['an unknown path', 'GET /api/no/such', undefined, 'no such path'],
  ['a missing field', 'POST /api/products', { price: 100, status: 0 }, 'title is a required field'],
  ['a wrong type', 'POST /api/products', { title: 'Bag', description: 7, price: 100, status: 0 }, 'description must be a `string`'],
  ['an unknown field', 'POST /api/products', { title: 'Bag', price: 100, status: 0, colour: 'red' }, 'unspecified keys: colour'],
  ['an unknown parameter', 'GET /api/v2/products?colour=red', undefined, 'unspecified keys: colour'],
  ['an id that is none', 'GET /api/stats/home?location_id=undefined', undefined, 'location_id must be a number'],
  ['a parameter where none belongs', 'GET /api/settings/store?page=1', undefined, 'takes no query'],
  ['a body where none belongs', 'POST /api/settings/restore-account', { reason: 'x' }, 'takes no body'],
])('%s is a fault', async (name, request, body, message) => {
  // The name picks the world, so each row gets one of its own. It turns up as the first part of a
  // host name, as in `pays.localhost` below, hence no spaces.
  const { ask, signIn, faults } = phone(name.replaceAll(' ', '-'));
  await signIn('busy');
  const { status, json } = await ask(request, body);
  expect(status).toBe(400);
  expect(json.message).toContain(message);
  // The list must hold exactly one entry, so this also shows that signing in caused none.
  expect(await faults()).toEqual([expect.stringContaining(message)]);
});

test.each([
  ['', 'no token'],
  ['busy@example.com', 'unknown token'],
  ['999.1', 'unknown token'],
])('the token "%s" is a fault', async (token, message) => {
  // The lengths 0, 16 and 5 differ, which gives each token its own world without putting the token
  // itself into the name.
  const { ask, useToken, faults } = phone(`token-${token.length}`);
  useToken(token);
  expect((await ask('GET /api/settings/store')).status).toBe(401);
  // Compared as a whole, unlike above: a fault begins with the request that caused it.
  expect(await faults()).toEqual([`GET /api/settings/store: ${message}`]);
});

test('what one world does, another never sees, and a reset undoes it', async () => {
  const [one, other] = [phone('one'), phone('other')];
  // Both sign in to the same shop, so only the world can keep their products apart.
  for (const { signIn } of [one, other]) await signIn('busy');
  await one.ask('POST /api/products', { title: 'Only here', price: 100, status: 0, location_id: 1 });
  // Searches in lower case for "Only here", so the search has to ignore case as well.
  const found = async ({ ask }: typeof one) => ((await ask('GET /api/v2/products?search=only')).json.products as { total: number }).total;
  expect([await found(one), await found(other)]).toEqual([1, 0]);
  await one.ask('POST /sandbox/reset');
  // The phone does not sign in again after the reset, so its token has to go on working for this
  // count.
  expect(await found(one)).toBe(0);
});

test('a merchant registers with the e-mailed code, sets up the shop and launches its website', async () => {
  const { ask, useToken, faults } = phone('registers');
  const email = 'ada@shop.test';
  // The links that the server hands out carry in their query what the next step needs, so it is
  // taken over as it stands.
  const queryOf = (link: unknown) => (link as string).split('?')[1];
  const code = await ask('POST /api/auth/send-otp', { email, first_name: 'Ada' });
  // The same link serves for both tries: a wrong code must not use it up.
  const verify = `POST /api/auth/verify-otp?${queryOf(code.json['submit-otp'])}`;
  expect((await ask(verify, { otp: '000000' })).status).toBe(422);
  // The code is nowhere in the answer to the phone, so it is read from the sandbox's own mailbox.
  const [mail] = (await ask('GET /sandbox/mail')).json as unknown as { code: string }[];
  const register_link = (await ask(verify, { otp: mail!.code })).json['register-link'] as string;
  const registered = await ask(`POST /api/auth/v2/register-user?${queryOf(register_link)}`, {
    queryString: queryOf(register_link),
    register_link,
    email,
    first_name: 'Ada',
    surname: 'Obi',
    phone: '+2348031230000',
    hear_about_zavlo: 'friend',
    referral: 'friend',
    referral_code: '',
    others: '',
    checkMarketingComms: true,
    password: 'long enough',
    confirm_password: 'long enough',
    origin: 'mobile',
  });
  // Registering signs the merchant in at once. The steps below depend on this token.
  useToken(registered.json.access_token as string);

  const details = { store_name: 'Ada Shop', subdomain: 'adashop', orders_per_week: '0-10', staff_number: '0', number_of_stores: '1' };
  // Nothing but the subdomain differs from the details that are accepted later, so the error has
  // to be about that.
  expect((await ask('POST /api/auth/setup-store/prevalidate', { ...details, subdomain: 'adunnifabrics' })).json.errors).toHaveProperty('subdomain');
  const onBoard = async () => ((await ask('GET /api/settings/store')).json.store as { meta: { onBoard: Json } }).meta.onBoard;
  // Each step is named after the mark that its request must set. The order counts, because
  // `completed` may turn true only after the last one.
  const steps: [step: string, request: string, body: object][] = [
    ['basic_setup', 'POST /api/auth/setup-store/basic_setup', { ...details, physical_store: '1', reason_for_starting_array: ['a', 'b', 'c'] }],
    ['bank', 'POST /api/settings/bank', { account_name: 'ADA OBI', account_number: '0123456789', bank_name: 'KUDA', code: '000' }],
    ['payment_method', 'POST /api/auth/setup-store/payment_method', { charge_customer: false }],
    ['completed_store_info', 'POST /api/settings/store', { name: 'Ada Shop', country: 'Nigeria', staff_status: 'no' }],
    ['hasShipping', 'POST /api/shippings', { name: 'Lagos', price: '1500', description: '', visible: 1 }],
    ['created_first_product', 'POST /api/products', { title: 'Bag', price: 5000, status: 0, location_id: 1 }],
  ];
  for (const [step, request, body] of steps) {
    // Asked before each request, so a mark that an earlier step had set too soon would fail here,
    // and so would a shop that was complete after five of the six steps.
    expect(await onBoard()).toMatchObject({ [step]: false, completed: false });
    await ask(request, body);
    expect(await onBoard()).toMatchObject({ [step]: true });
  }
  expect(await onBoard()).toMatchObject({ completed: true });
  expect(await faults()).toEqual([]);
});

test('an invited member of staff chooses a password once', async () => {
  const { ask } = phone('invited');
  // Sends the same details each time, so that only the token decides the outcome.
  const accept = (token: string) =>
    ask('POST /api/auth/staff/verify', { email: 'invited@example.com', password: 'my own one', password_confirmation: 'my own one', token });
  expect((await accept('guessed')).status).toBe(422);
  // The wrong guess before this must not have spent the invitation, while this success does: the
  // same token is refused right after.
  expect((await accept('welcome')).json).toMatchObject({ permissions: {}, assigned_locations: [{ id: 2 }] });
  expect((await accept('welcome')).status).toBe(422);
  // Shows that the chosen password was kept and not merely accepted.
  expect((await ask('POST /api/auth/login', { username: 'invited@example.com', password: 'my own one' })).status).toBe(200);
});

test('the first group of a new shop is not taken for the one that every shop has', async () => {
  const { ask, signIn } = phone('first-group');
  await signIn('launching');
  const { customer } = (await ask('POST /api/customers', { name: 'Ada', phone: '', handle: '', notes: '' })).json as { customer: { id: number } };
  // The customer has to exist first, since the group is made from ids.
  await ask('POST /api/customers/groups/addcustomers', { name: 'Lekki', customers: [customer.id] });
  const { groups, default: everyone } = (await ask('GET /api/v2/customers/groups')).json as {
    groups: { data: { id: number; name: string }[] };
    default: { id: number }[];
  };
  // For an array, `toMatchObject` also checks the length: the group that every shop has must come
  // under `default` and not in this list as well.
  expect(groups.data).toMatchObject([{ name: 'Lekki' }]);
  // Groups are told apart by their ids, so a new shop must not give its first group the one that
  // is taken.
  expect(groups.data[0]!.id).not.toBe(everyone[0]!.id);
});

test('a proof of payment and a poster are pictures that a phone can keep', async () => {
  const { ask } = phone('papers');
  // `NO_FILE` is the app's own pattern, so the sandbox's pictures are held to what the app itself
  // goes by. The phone has not signed in, so the bucket has to answer without a token.
  for (const path of ['receipts/transfer-12.jpg', 'terminals/poster.jpg']) expect((await ask(`GET /bucket/${path}`)).text).not.toMatch(NO_FILE);
});

test('a small shop has its orders, goods and money in one place', async () => {
  const { ask, signIn } = phone('small');
  await signIn('not-referring');
  // The list's name is both the path and the key in the answer, as in `orders` for GET
  // /api/orders.
  const at = async (list: string) => ((await ask(`GET /api/${list}?location_id=120`)).json as Record<string, { data: object[] }>)[list]!.data;
  const [orders, payments] = await Promise.all([at('orders'), at('transactions')]);
  expect([orders.length, payments.length > 0]).toEqual([12, true]);
});

test('an uploaded picture can be fetched until it is deleted', async () => {
  const { ask, signIn } = phone('uploads');
  await signIn('busy');
  // The picture travels as base64. Getting the plain text back shows that the upload was decoded
  // before it was kept.
  const { image } = (await ask('POST /api/media/upload', { name: 'product_name.jpg', image: btoa('a picture') })).json as {
    image: { name: string; path: string };
  };
  expect((await ask(`GET /bucket${image.path}`)).text).toBe('a picture');
  expect((await ask(`DELETE /api/media/${image.name}`)).json).toEqual({ success: true });
  // The second try finds nothing left, which shows that the first one really deleted it.
  expect((await ask(`DELETE /api/media/${image.name}`)).status).toBe(404);
});

test('a payment is booked when the gateway has it', async () => {
  const { ask } = phone('pays');
  const book = jest.fn();
  // The payment is set up directly in the world instead of through a request, so the host must be
  // that of the phone called "pays". What comes back starts with a placeholder for the origin,
  // which is cut off because `ask` takes a bare path.
  const path = checkout(worldAt('http://pays.localhost/'), '500 credits', book).replace('{origin}', '');
  expect((await ask(`GET ${path}`)).text).toContain('500 credits');
  // Opening the page must book nothing. Only the POST, which stands for paying, does.
  expect(book).not.toHaveBeenCalled();
  await ask(`POST ${path}`);
  expect(book).toHaveBeenCalledTimes(1);
});

test('switches make requests fail, once or always', async () => {
  const { ask, signIn, faults } = phone('switches');
  await signIn('busy');
  // `once` lets the first matching request use up the switch, so the same request succeeds right
  // after. The one for `banks` has no `once` and fails both times.
  await ask('POST /sandbox/switch', { path: 'settings/*', method: 'GET', once: true, status: 503, body: 'html' });
  await ask('POST /sandbox/switch', { path: 'banks', status: 422, body: { message: 'Not today' } });
  expect(await ask('GET /api/settings/store')).toMatchObject({ status: 503, text: expect.stringContaining('<title>') as string });
  expect((await ask('GET /api/settings/store')).status).toBe(200);
  for (let time = 1; time <= 2; time++) expect(await ask('GET /api/banks')).toMatchObject({ status: 422, text: '{"message":"Not today"}' });

  await ask('POST /sandbox/switch', { path: 'settings/profile', hold: true });
  let isAnswered = false;
  // Not awaited, since it cannot finish before the release: waiting here would block the test for
  // good. The flag tells whether an answer has come in the meantime.
  const answer = ask('GET /api/settings/profile').finally(() => {
    isAnswered = true;
  });
  // A whole other request goes there and back first, which gives the held one time to be answered
  // by mistake. Its path does not match the switch, so it is not held itself.
  await ask('GET /api/settings/store');
  expect(isAnswered).toBe(false);
  await ask('POST /sandbox/release');
  expect((await answer).json.name).toBe('Adunni Balogun');
  // Failures that were ordered by a switch are not counted as mistakes of the app.
  expect(await faults()).toEqual([]);
});
