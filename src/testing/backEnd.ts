import { env } from '@/platform/env';

class Status {
  constructor(
    readonly code: number,
    readonly body: unknown,
  ) {}
}
class InTurn {
  constructor(readonly answers: unknown[]) {}
}

/** An answer with this status. A text is sent as it stands, everything else as JSON. */
export const status = (code: number, body: unknown = {}) => new Status(code, body);
/** Another answer each time; the last one goes on. */
export const inTurn = (...answers: unknown[]) => new InTurn(answers);
/** No answer comes, as on a phone without a connection. Any other error fails the request too. */
export const noConnection = new TypeError('Network request failed');

/** An answer that comes when the test calls `give`; `wait` then shows what follows. */
export function later<Answer>() {
  let give!: (answer: Answer) => void;
  const answer = new Promise<Answer>((resolve) => {
    give = resolve;
  });
  return Object.assign(answer, { give });
}

let answers: Record<string, unknown> = {};
let requests: { call: string; body: unknown }[] = [];
let unexpected: string[] = [];

/**
 * Answers requests by "METHOD path", with the query or without. An answer is what the back end sends; or one of `status`, `inTurn`,
 * `later` and `noConnection`. `'*'` stands for all other requests. A further call adds to the table, or changes what stands in it.
 */
export function backEnd(table: Record<string, unknown>) {
  answers = { ...answers, ...table };
}

/** What was read, with its query, in order. */
export const asked = () => requests.filter(({ call }) => call.startsWith('GET ')).map(({ call }) => call.slice('GET '.length));
/** All other requests in order, each with its body. */
export const sent = () => requests.filter(({ call }) => !call.startsWith('GET ')).map(({ call, body }) => (body === undefined ? [call] : [call, body]));

function bodyOf(body: unknown) {
  if (typeof body === 'string') return JSON.parse(body) as unknown;
  return body instanceof FormData ? Object.fromEntries(body as unknown as Iterable<[string, unknown]>) : (body ?? undefined);
}

async function answerTo(call: string): Promise<Response> {
  const key = [call, call.replace(/\?.*/, ''), '*'].find((name) => name in answers);
  if (key === undefined) unexpected.push(call);
  const line = key === undefined ? noConnection : answers[key];
  const answer = await (line instanceof InTurn ? (line.answers.length > 1 ? line.answers.shift() : line.answers[0]) : line);
  if (answer instanceof Error) throw answer;
  const { code, body } = answer instanceof Status ? answer : status(200, answer);
  return new Response(code === 204 ? null : typeof body === 'string' ? body : JSON.stringify(body), { status: code });
}

/** As a phone does it: whoever gives a request up hears at once, and never of its answer. */
const givenUp = (signal: AbortSignal | null | undefined) =>
  new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => reject(Object.assign(new Error('Aborted'), { name: 'AbortError' })));
  });

globalThis.fetch = async (address, { method = 'GET', body, signal } = {}) => {
  const call = `${method} ${(address as string).replace(env.ENDPOINT_API, '')}`;
  requests.push({ call, body: bodyOf(body) });
  // Somebody asked for a record before its id was known.
  if (/\b(undefined|NaN)\b/.test(call)) unexpected.push(call);
  return Promise.race([answerTo(call), givenUp(signal)]);
};

beforeEach(() => {
  // The shop's figures are asked for after every change, whatever the test is about.
  answers = { 'GET stats/home': {} };
  requests = [];
  unexpected = [];
});

afterEach(() => {
  if (unexpected.length === 0) return;
  const known =
    Object.keys(answers)
      .map((call) => `  ${call}`)
      .join('\n') || '  nothing';
  throw new Error(`The app asked what the test has no answer for:\n  ${unexpected.join('\n  ')}\nIt answers:\n${known}`);
});
