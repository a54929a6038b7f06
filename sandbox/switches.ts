import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { HttpBindings } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';
import { boolean, mixed, number, string } from 'yup';
import { perWorld, type Env } from './world';

/** Something that is to go wrong with the next requests to a path. */
export interface Switch {
  /** Any, when left out. */
  method?: string;
  /** Below /api/ or, for Instagram, /outside/graph/; without the query. A `*` stands for any text. */
  path: string;
  /** Only the first request that fits. */
  once?: boolean;
  /** In milliseconds. */
  delay?: number;
  /** The request waits until the test releases it. */
  hold?: boolean;
  /** With a status or a body the request never reaches its route: this is the answer. */
  status?: number;
  body?: 'malformed' | 'empty' | 'html' | 'dropped' | object;
}

/** `SANDBOX_DELAY=700` lets every answer take up to so many milliseconds: a slow line, on which answers overtake each other. */
const longestDelay = Number(process.env.SANDBOX_DELAY ?? 0);
const slowLine = () =>
  new Promise((resolve) => {
    setTimeout(resolve, Math.random() * longestDelay);
  });

const bodies = { malformed: '{"status": tru', empty: '', html: '<!doctype html><title>502 Bad Gateway</title>' };

export const switchShape = {
  method: string().oneOf(['GET', 'POST', 'PUT', 'PATCH', 'DELETE']),
  path: string().required(),
  once: boolean(),
  delay: number(),
  hold: boolean(),
  status: number(),
  body: mixed<NonNullable<Switch['body']>>().test(
    'known',
    'is no body that the sandbox knows',
    (value) => typeof value !== 'string' || value === 'dropped' || value in bodies,
  ),
};

export const switchesIn = perWorld(() => {
  const list: Switch[] = [];
  const held: (() => void)[] = [];
  return {
    list,
    held,
    release: () => {
      for (const go of held.splice(0)) go();
    },
  };
});

const fits = ({ method, path }: Switch, asked: { method: string; path: string }) =>
  (!method || method === asked.method) &&
  new RegExp(
    `^${path
      .split('*')
      .map((part) => part.replace(/\W/g, '\\$&'))
      .join('.*')}$`,
  ).test(asked.path.replace(/^\/(api|outside\/graph)\//, ''));

export const switches: MiddlewareHandler<Env> = async (context, next) => {
  const { list, held } = switchesIn(context.var.world);
  const found = list.find((one) => fits(one, context.req));
  if (found?.once) list.splice(list.indexOf(found), 1);
  if (longestDelay) await slowLine();
  if (!found) return next();
  const { body, delay = 0, hold, status = 200 } = found;
  if (delay)
    await new Promise((resolve) => {
      setTimeout(resolve, delay);
    });
  if (hold)
    await new Promise<void>((resolve) => {
      held.push(resolve);
    });
  if (body === 'dropped') {
    (context.env as HttpBindings).incoming.socket.destroy();
    return RESPONSE_ALREADY_SENT;
  }
  if (body === undefined && found.status === undefined) return next();
  const text = typeof body === 'string' ? bodies[body] : JSON.stringify(body ?? { message: `Switched to ${status}` });
  return new Response(status === 204 ? null : text, { status, headers: { 'Content-Type': body === 'html' ? 'text/html' : 'application/json' } });
};
