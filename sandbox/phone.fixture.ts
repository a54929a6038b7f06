/*
 * Sends requests to the sandbox within the test's own process, without a server. `signIn` keeps
 * the token that later calls of `ask` send, so it goes before whatever needs a shop. All phones
 * share one sandbox, and the host name tells their worlds apart.
 */
import type { Hono } from 'hono';
import { createSandbox } from './app';
import type { Session } from './session';
import type { SignIn } from './shops';
import type { Env } from './world';

/**
 * Holds the promise, not the app, so phones that ask at the same moment still wait for one
 * sandbox.
 */
let sandbox: Promise<Hono<Env>> | undefined;

export type Json = Record<string, unknown>;

/** The phone of one world: it asks as the app does and remembers whom it signed in. */
export function phone(world: string) {
  let token = '';
  const ask = async (request: string, body?: object) => {
    const [method, path] = request.split(' ') as [string, string];
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
    const app = await (sandbox ??= createSandbox());
    const answer = await app.request(`http://${world}.localhost${path}`, { method, headers, body: body && JSON.stringify(body) });
    const text = await answer.text();
    return {
      status: answer.status,
      text,
      // Parsed only when read, so an answer without a body, such as a 204, does no harm.
      get json() {
        return JSON.parse(text) as Json;
      },
    };
  };
  const signIn = async (shop: SignIn) => {
    const session = (await ask('POST /sandbox/sign-in', { shop })).json as unknown as Session;
    token = session.access_token;
    return session;
  };
  return {
    ask,
    signIn,
    faults: async () => (await ask('GET /sandbox/faults')).json,
    useToken: (text: string) => {
      token = text;
    },
  };
}
