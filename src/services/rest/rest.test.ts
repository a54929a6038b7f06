import { env } from '@/platform/env';
import { outside } from '@/platform/outside/standIn';
import { banners, toasts } from '../feedback';
import { registerSession } from '../session';
import { externalAPIResource, fieldErrors, handleClientError, handleError, internalAPIResource, Request } from './index';

const inAnHour = () => new Date(Date.now() + 3_600_000);
const signedIn = () => ({ idToken: 'token-1' as string | null, expiresIn: inAnHour() as Date | null, userOnGoogleSignin: false, showsWalkthrough: false });
let account = signedIn();
let logouts = 0;
registerSession({
  read: () => account,
  endWalkthroughs: () => {
    account = { ...account, showsWalkthrough: false };
  },
  logout: () => {
    logouts += 1;
    account = { ...signedIn(), idToken: null, expiresIn: null };
  },
});

const sent = jest.spyOn(globalThis, 'fetch');
const answerWith = (answer: () => Response | Promise<Response>) => sent.mockImplementation(async () => answer());
const lastRequest = () => {
  const [url, init] = sent.mock.lastCall as [string, RequestInit];
  return { url, ...init, headers: init.headers as Record<string, string> };
};

const said = () => [
  ...banners.items().map(({ message, description }) => `${message} / ${description}`),
  ...toasts
    .items()
    .map(({ content }) =>
      typeof content === 'object' && content && 'feedback' in content
        ? [content.feedback.title, content.feedback.body, content.feedback.hasInfoScreen && 'link'].filter(Boolean).join(' / ')
        : content,
    ),
];
const calls = (name: string) => outside.calls.filter(({ service, call }) => `${service}.${call}` === name).map(({ args }) => args);
const events = () => calls('appsFlyer.logEvent');

/** How a request ended, in words: its value, or what it was rejected with. */
const ending = (request: Promise<unknown>) =>
  request.then(
    (value) => JSON.stringify(value) ?? 'nothing',
    (reason) => `rejected: ${typeof reason === 'string' ? reason : (reason?.response?.status ?? reason?.status ?? reason?.name ?? 'nothing')}`,
  );
const clear = () => {
  for (const banner of banners.items()) banners.remove(banner);
  for (const toast of toasts.items()) toasts.remove(toast);
  outside.reset();
  sent.mockReset();
  account = signedIn();
  logouts = 0;
};
beforeEach(clear);

const HANDLED = 'rejected: NETWORK_ERROR_HANDLED';
const EXPIRED = 'Your current session has expired. Please sign in again';
const OOPS = 'Oops... / An unexpected error occured. We are resolving it.';
const OFFLINE = 'There was a problem connecting to the internet. Please check your network connection and try again. / link';
const TIMEOUT = 'Poor Internet connection. / Please make sure your mobile data/ Wi-Fi is turned on and properly connected.';
const html = '<html>Bad gateway</html>';
const status =
  (code: number, body: string | null = '{"message":"No"}') =>
  () =>
    new Response(body, { status: code });
const failing = (error: Error) => () => Promise.reject(error);

interface Expected {
  ends: string;
  says?: string[];
  event?: string;
  reports?: number;
  logouts?: number;
}
type Row = [outcome: string, answer: () => Response | Promise<Response>, Request: Expected, internal: Expected, external: Expected];

const table: Row[] = [
  ['200', status(200, '{"id":7}'), { ends: '{"id":7}' }, { ends: '{"id":7}' }, { ends: '{"id":7}' }],
  ['204', status(204, null), { ends: 'nothing' }, { ends: '""' }, { ends: '""' }],
  ['an empty 200', status(200, ''), { ends: 'rejected: SyntaxError' }, { ends: '""' }, { ends: '""' }],
  [
    'a page in place of JSON',
    status(200, html),
    { ends: 'rejected: SyntaxError' },
    { ends: 'rejected: 200', event: 'zavlo_network_error_invalid_response' },
    { ends: HANDLED },
  ],
  [
    '401',
    status(401),
    { ends: HANDLED, says: [EXPIRED], event: 'zavlo_network_error_401', logouts: 1 },
    { ends: 'rejected: 401', says: [EXPIRED], event: 'zavlo_network_error_client_40x', logouts: 1 },
    { ends: HANDLED },
  ],
  [
    '403',
    status(403),
    { ends: 'rejected: 403', event: 'zavlo_network_error_client_40x' },
    { ends: 'rejected: 403', event: 'zavlo_network_error_client_40x' },
    { ends: 'rejected: 403' },
  ],
  [
    '404',
    status(404),
    { ends: 'rejected: 404', event: 'zavlo_network_error_client_40x' },
    { ends: 'rejected: 404', event: 'zavlo_network_error_client_40x' },
    { ends: 'rejected: 404' },
  ],
  [
    '408',
    status(408),
    { ends: HANDLED, says: [TIMEOUT], event: 'zavlo_network_error_408', reports: 1 },
    { ends: 'rejected: 408', event: 'zavlo_network_error_client_40x', reports: 1 },
    { ends: HANDLED },
  ],
  [
    '422',
    status(422),
    { ends: 'rejected: 422', event: 'zavlo_network_error_client_40x' },
    { ends: 'rejected: 422', event: 'zavlo_network_error_client_40x' },
    { ends: HANDLED },
  ],
  [
    '503 with a page',
    status(503, html),
    { ends: HANDLED, says: [OOPS], event: 'zavlo_network_error_server_50x', reports: 1 },
    { ends: HANDLED, says: [OOPS], event: 'zavlo_network_error_server_50x', reports: 1 },
    { ends: HANDLED },
  ],
  [
    '304',
    status(304, null),
    { ends: HANDLED, says: ['Network error / Please check network connection'], event: 'zavlo_network_error_unknown' },
    { ends: 'rejected: 304', event: 'zavlo_network_error_invalid_response' },
    { ends: HANDLED },
  ],
  [
    'no connection',
    failing(new TypeError('Failed to fetch')),
    { ends: HANDLED, says: [OFFLINE], event: 'zavlo_network_error_typeerror' },
    { ends: 'rejected: nothing', event: 'zavlo_network_error_invalid_response' },
    { ends: HANDLED },
  ],
  [
    'another failure on the way',
    failing(new Error('Too many redirects')),
    { ends: HANDLED, says: ['Network error / Please check network connection'], event: 'zavlo_network_error_unknown' },
    { ends: 'rejected: nothing', event: 'zavlo_network_error_invalid_response' },
    { ends: HANDLED },
  ],
];

describe.each(table)('%s', (_, answer, ...expected) => {
  const clients = {
    Request: () => Request.post({ path: 'orders', body: {} }),
    internalAPIResource: () => internalAPIResource().post('orders', {}),
    externalAPIResource: () => externalAPIResource().post('https://graph.example/me', {}),
  };
  test.each(Object.entries(clients))('%s', async (name, run) => {
    answerWith(answer);
    const { ends, says = [], event, reports = 0, logouts: times = 0 } = expected[Object.keys(clients).indexOf(name)]!;
    expect(await ending(run())).toBe(ends);
    expect(said()).toEqual(says);
    expect(events().map(([sentEvent]) => sentEvent)).toEqual(event ? [event] : []);
    expect(calls('sentry.captureException')).toHaveLength(reports);
    expect(logouts).toBe(times);
  });
});

test('a failed load shows nothing of a server error; a GET that does something does, and nothing general follows', async () => {
  answerWith(status(500));
  expect(await ending(Request.get({ path: 'orders' }))).toBe(HANDLED);
  expect(await ending(internalAPIResource().get('orders'))).toBe(HANDLED);
  expect(said()).toEqual([]);
  expect(events()).toHaveLength(2);
  await Request.get({ path: 'bootstrap/demo', tellsServerError: true }).catch(handleError);
  expect(said()).toEqual([OOPS]);
});

test('a request that is never answered ends like one without a connection; a picture has more time', async () => {
  jest.useFakeTimers();
  answerWith(() => new Promise(() => {}));
  const ended = jest.fn();
  void ending(Request.post({ path: 'orders', body: {} })).then(ended);
  void ending(internalAPIResource().post('orders', {})).then(ended);
  void ending(internalAPIResource().post('media/upload', { image: 'A'.repeat(1e6) })).then(ended);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(ended.mock.calls).toEqual([[HANDLED], ['rejected: nothing']]);
  expect(said()).toEqual([OFFLINE]);
  await jest.advanceTimersByTimeAsync(100_000);
  expect(ended).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test('a request that its caller gives up stays silent', async () => {
  const controller = new AbortController();
  sent.mockImplementation(
    (_url, init) =>
      new Promise((_resolve, reject) => {
        init?.signal?.addEventListener('abort', () => reject(new Error('fetch failed: canceled')));
      }),
  );
  const requests = [Request.get({ path: 'orders', signal: controller.signal }), internalAPIResource().get('orders', { signal: controller.signal })].map(ending);
  controller.abort();
  expect(await Promise.all(requests)).toEqual(['rejected: REQUEST_ABORT_ERROR_UNHANDLED', 'rejected: nothing']);
  expect(said()).toEqual([]);
});

describe('the session', () => {
  test('a request after its expiry is not sent and ends it', async () => {
    account = { ...account, expiresIn: new Date(Date.now() - 1000) };
    expect(await Request.get({ path: 'orders' })).toBe(false);
    expect(sent).not.toHaveBeenCalled();
    expect([said(), logouts]).toEqual([[EXPIRED], 1]);

    answerWith(status(200, '1'));
    expect(await Request.get({ path: 'auth/check-email', isAuthRequired: false })).toBe(1);
  });

  test.each([false, true])('ten refused requests end it once and say so once; walkthrough shown: %s', async (showsWalkthrough) => {
    jest.useFakeTimers();
    account = { ...account, showsWalkthrough };
    answerWith(status(401));
    for (let i = 0; i < 5; i += 1) {
      void ending(Request.get({ path: 'orders' }));
      void ending(internalAPIResource().get('orders'));
    }
    await jest.advanceTimersByTimeAsync(299);
    expect(logouts).toBe(showsWalkthrough ? 0 : 1);
    await jest.advanceTimersByTimeAsync(1);
    jest.useRealTimers();
    expect([said(), logouts]).toEqual([[EXPIRED], 1]);
  });

  test('the request that finds out is not presented as refused as well', async () => {
    answerWith(status(401, '{"message":"Unauthenticated."}'));
    await internalAPIResource().post('orders').catch(handleError);
    expect(said()).toEqual([EXPIRED]);
  });

  test('once it is over, nothing more is sent for it', async () => {
    account = { ...account, idToken: null, expiresIn: null };
    answerWith(status(200, '1'));
    const settled = jest.fn();
    internalAPIResource().get('orders/7').then(settled, settled);
    expect(await internalAPIResource().post('auth/check-email', {}, { isAuthRequired: false })).toBe(1);
    expect(sent).toHaveBeenCalledTimes(1);
    expect(settled).not.toHaveBeenCalled();
  });

  test('a wrong password is an ordinary refused request', async () => {
    account = { ...account, idToken: null, expiresIn: null };
    answerWith(status(401, '{"message":"These credentials do not match our records."}'));
    const failure = await Request.post({ path: 'auth/login', isAuthRequired: false }).catch((reason: unknown) => reason);
    expect(lastRequest().headers.Authorization).toBe('Bearer ');
    handleClientError(failure);
    expect(said()).toEqual(['Error occurred / These credentials do not match our records.']);
    expect(logouts).toBe(0);
  });

  test.each<[string, () => Response | Promise<Response>]>([
    ['a success', status(200, '{"account":"old"}')],
    ['a 401', status(401)],
    ['a 503', status(503)],
    ['a lost connection', failing(new Error('Network request failed'))],
  ])('%s that arrives after the next sign-in reaches nobody', async (_, late) => {
    let arrive = () => {};
    const arrival = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    answerWith(() => arrival.then(late));
    const settled = jest.fn();
    const requests = [Request.post({ path: 'orders' }), internalAPIResource().post('orders'), externalAPIResource().get('https://graph.example/me')];
    for (const request of requests) request.then(settled, settled);
    account = { ...account, idToken: 'token-2' };
    arrive();
    await new Promise(setImmediate);
    expect(sent).toHaveBeenCalledTimes(3);
    expect([settled.mock.calls, said(), events(), logouts]).toEqual([[], [], [], 0]);
  });

  test('Google access is withdrawn with it, even when Google refuses', async () => {
    account = { ...account, userOnGoogleSignin: true };
    outside.fail('googleSignIn.revokeAccess');
    answerWith(status(401));
    await ending(Request.get({ path: 'orders' }));
    await new Promise(setImmediate);
    expect(calls('googleSignIn.signOut')).toHaveLength(1);
  });
});

describe('what is sent', () => {
  beforeEach(() => {
    answerWith(status(200, '{}'));
  });

  test('addresses and headers', async () => {
    await Request.get({ path: 'orders', queryParams: { page: 2, q: 'a b' }, headers: { Accept: 'text/plain' } });
    expect(lastRequest()).toMatchObject({
      url: `${env.ENDPOINT_API}orders?page=2&q=a b`,
      headers: { Authorization: 'Bearer token-1', Accept: 'text/plain', 'Content-Type': 'application/json' },
    });
    await internalAPIResource().get('/v2/products?limit=10', { params: { search: 'a&b é', page: undefined } });
    expect(lastRequest().url).toBe(`${env.ENDPOINT_API}v2/products?limit=10&search=a%26b%20%C3%A9`);
  });

  test('a picture', async () => {
    const image = { uri: 'file:///cache/my.shop.logo.png', base64: 'iVBORw0KGgo=\n' };
    await Request.post({ path: 'settings/store/upload-logo', image, imageName: 'logo', body: { position: 1 } });
    const { headers, body } = lastRequest();
    expect([...(body as FormData).entries()]).toEqual([
      ['logo', '{"name":"logo.png","data":"iVBORw0KGgo="}'],
      ['type', 'create'],
      ['position', '1'],
    ]);
    expect(headers).toEqual({ Authorization: 'Bearer token-1', Accept: 'application/json' });
  });
});

test('reports and statistics learn neither tokens nor what was sent, and their failures change nothing', async () => {
  answerWith(status(500, '{"message":"Deadlock"}'));
  outside.fail('sentry.captureException');
  outside.fail('appsFlyer.logEvent');
  const path = `callback?code=4/0Adeu5&access_token=EAAB&email=ada%40example.com&page=${'9'.repeat(100)}`;
  expect(await ending(Request.post({ path, body: { password: 'hunter2' } }))).toBe(HANDLED);
  expect(JSON.stringify(outside.calls)).not.toMatch(/4\/0Adeu5|EAAB|hunter2|token-1|example\.com/);
  const [[, { url, response, status: code }]] = events() as [[string, { url: string; response: string; status: number }]];
  expect([url.length, response, code]).toEqual([100, '{"status":500}', 500]);
  expect(calls('sentry.captureException')[0]![1]).toMatchObject({ response_json: { message: 'Deadlock' }, response: { status: 500, method: 'POST' } });
});

test.each<[unknown, string | undefined, string, string | undefined]>([
  [
    { status: 422, data: { errors: { email: ['Taken', 'Wrong'], phone: ['Missing'] } } },
    undefined,
    'Validation Error / \nTaken,Wrong\nMissing',
    '\nTaken,Wrong\nMissing',
  ],
  [{ status: 422, data: { errors: { email: ['Taken'] } } }, 'Not saved', 'Not saved / \nTaken', '\nTaken'],
  [{ status: 400, data: { error: 'Out of stock', message: 'Other' } }, 'Not saved', 'Out of stock / ', undefined],
  [{ status: 400, data: { message: 'Out of stock' } }, 'Not saved', 'Out of stock / Not saved', 'Out of stock'],
  [{ status: 400, data: { error: { code: 7 }, message: ['a'] } }, 'Not saved', 'An error occurred / Not saved', ''],
  [{ status: 408, data: html }, 'Not saved', 'Request timed out. / Request timed out. Please try again later.', undefined],
  [undefined, undefined, 'An error occurred / ', ''],
])('handleError(%j, %j)', (error, message, shown, returned) => {
  expect(handleError(error, message)).toBe(returned);
  expect(said()).toEqual([shown]);
});

test.each([
  [
    { data: { errors: { subdomain: ['Taken.', 'Too short.'], store_name: 'Odd.', staff_number: null } } },
    { subdomain: 'Taken. Too short.', store_name: 'Odd.' },
  ],
  [{ data: { message: 'No' } }, {}],
  [undefined, {}],
  ['NETWORK_ERROR_HANDLED', {}],
])('of the refusal %j the fields get %j', (refusal, errors) => {
  expect(fieldErrors(refusal)).toEqual(errors);
});

test.each<[string, () => Response | Promise<Response>, string[]]>([
  ['a message', status(422, '{"message":"Taken"}'), ['Error occurred / Taken']],
  ['a text as data', status(422, '{"data":"Taken"}'), ['Error occurred / Taken']],
  ['a record as data', status(422, '{"data":{"email":["Taken"]}}'), ['Error occurred / An unknown error occurred']],
  ['null', status(422, 'null'), ['Error occurred / An unknown error occurred']],
  ['a page in place of JSON', status(404, html), ['Error occurred / An unknown error occurred']],
  ['what was handled', status(500), [OOPS]],
])('a refusal with %s is told once', async (_, answer, shown) => {
  answerWith(answer);
  await Request.post({ path: 'orders' }).catch(handleClientError);
  expect(said()).toEqual(shown);
});

test('a failure on the way of signing in reaches the screen as it is', async () => {
  answerWith(failing(new RangeError('Certificate expired')));
  expect(await ending(Request.post({ path: 'auth/login', isAuthRequired: false }))).toBe('rejected: RangeError');
  expect([said(), events()]).toEqual([[], []]);
});
