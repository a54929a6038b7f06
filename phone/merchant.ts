/*
 * Starts simulated phones whose requests are answered by the sandbox on this machine. startPhone
 * takes what a signed-in merchant's phone remembers from memoryOf, which signs in through control
 * and askSandbox. Sign-ins, and the answers of askOnce, are kept for the life of the module and
 * shared by its phones. The sandbox has to be listening on SANDBOX_PORT beforehand.
 */
import { request } from 'node:http';
import { keptState } from '../e2e/signIn';
import type { Session } from '../sandbox/session';
import type { SignIn } from '../sandbox/shops';
import type { AccountInfo } from '@/state/settings/types';
import type { Answer, Sent } from './native/expoModules';
import { Phone, type PhoneSettings } from './phone';

const origin = 'http://phone.localhost';
const addresses = { EXPO_PUBLIC_API_URL: `${origin}/api/`, EXPO_PUBLIC_BUCKET_URL: `${origin}/bucket` };

/** Asks the sandbox; whatever lies elsewhere can't be reached. */
export const askSandbox = ({ method, url, headers, body }: Sent) =>
  new Promise<Answer>((resolve, reject) => {
    const { host, pathname, search } = new URL(url);
    // Thrown inside the promise's executor, this becomes a rejection, so the app meets it as a
    // failed request.
    if (!url.startsWith(origin)) throw new Error('fetch failed: no such host');
    const sent = request({ host: '127.0.0.1', port: process.env.SANDBOX_PORT, method, path: pathname + search, headers: { ...headers, host } }, (answer) => {
      const chunks: Buffer[] = [];
      answer.on('data', (chunk: Buffer) => chunks.push(chunk));
      // Any status resolves, a 404 or 500 too; only a broken connection rejects. The chunks are
      // joined before decoding, since a character of several bytes may be split between two.
      answer.on('end', () =>
        resolve({ status: answer.statusCode!, headers: Object.entries(answer.headers) as [string, string][], text: String(Buffer.concat(chunks)) }),
      );
    });
    sent.on('error', reject);
    sent.end(body);
  });

const known = new Map<string, Promise<Answer>>();
/** Asks the sandbox each question once. For whoever only looks: nothing that is sent changes later answers. */
export const askOnce = (sent: Sent): Promise<Answer> => {
  // The body is not part of the key: a second POST to the same address with the same authorization
  // gets the first one's answer.
  const question = `${sent.headers.authorization} ${sent.method} ${sent.url}`;
  const answer = known.get(question) ?? askSandbox(sent);
  // The promise is kept, not its result, so questions asked at the same moment share one request.
  // A failure is kept as well.
  known.set(question, answer);
  return answer;
};

async function control<Reply>(path: string, body: object): Promise<Reply> {
  const headers = { 'Content-Type': 'application/json' };
  const { text } = await askSandbox({ method: 'POST', url: `${origin}/sandbox/${path}`, headers, body: new TextEncoder().encode(JSON.stringify(body)) });
  return JSON.parse(text) as Reply;
}

async function signIn(shop: SignIn) {
  const session = await control<Session & { account: AccountInfo }>('sign-in', { shop });
  return { root: JSON.stringify({ version: 13, state: keptState(session) }), token: session.access_token };
}
/**
 * One sign-in for each shop also means one token for each, and askOnce finds its answers by the
 * authorization header.
 */
const signedIn = new Map<SignIn, ReturnType<typeof signIn>>();

/** What a phone keeps of a merchant who has signed in; nothing for nobody. */
export async function memoryOf(shop: SignIn | null) {
  // The maps are new at each call, so what one phone writes does not reach the next. A caller that
  // keeps them can read afterwards what the app stored.
  const kept = new Map<string, string>();
  const secrets = new Map<string, string>();
  if (shop) {
    if (!signedIn.has(shop)) signedIn.set(shop, signIn(shop));
    const { root, token } = (await signedIn.get(shop))!;
    kept.set('root', root);
    secrets.set('auth.idToken', token);
  }
  return { kept, secrets };
}

/** Starts the app with a merchant signed in, or with nobody. */
export async function startPhone(shop: SignIn | null, { env, ...settings }: Partial<PhoneSettings> = {}): Promise<Phone> {
  // The caller's settings come last and replace the defaults, memory included. Only env is merged:
  // passing servicesOn adds its keys and leaves both addresses in place.
  const phone = new Phone({ ask: askSandbox, env: { ...addresses, ...env }, ...(await memoryOf(shop)), ...settings });
  await phone.clock.pass(1000);
  return phone;
}

/** Every outside service is on. The keys open nothing. */
export const servicesOn = Object.fromEntries(
  [
    ['SENTRY_DSN', 'https://key@crashes.example/1'],
    ...[
      'MIXPANEL_PROJECT_KEY',
      'APPSFLYER_DEV_KEY',
      'CUSTOMER_IO_SITE_ID',
      'CUSTOMER_IO_APP_KEY',
      'UX_CAM',
      'FRESHCHAT_APP_ID',
      'FRESHCHAT_APP_KEY',
      'FRESHCHAT_DOMAIN',
      'GOOGLE_WEB_CLIENT_ID',
    ].map((name) => [name, 'key'] as const),
  ].map(([name, key]) => [`EXPO_PUBLIC_${name}`, key]),
);
