/**
 * Stands in a browser for the outside services, which only phones have: it keeps what the app told them and lets a
 * developer or a test speak for them. In the console: `outside.calls`, `outside.emit('push.opened', {…})`.
 */
interface Call {
  service: string;
  call: string;
  args: unknown[];
}
type Listener = (data: never) => void;

const listeners = new Map<string, Set<Listener>>();
const failures = new Map<string, unknown>();
const answers = new Map<string, unknown>();

export const outside = {
  calls: [] as Call[],

  /** Keeps a call; throws what `fail` has set for it, else gives what `answer` has set. */
  record(service: string, call: string, ...args: unknown[]): unknown {
    outside.calls.push({ service, call, args });
    const name = `${service}.${call}`;
    if (failures.has(name)) throw failures.get(name);
    return answers.get(name);
  },
  fail(name: string, error: unknown = new Error(`${name} failed`)) {
    failures.set(name, error);
  },
  answer(name: string, value: unknown) {
    answers.set(name, value);
  },

  on<Data>(event: string, listener: (data: Data) => void): () => void {
    const group = listeners.get(event) ?? new Set();
    listeners.set(event, group.add(listener as Listener));
    return () => {
      group.delete(listener as Listener);
    };
  },
  emit(event: string, data?: unknown) {
    for (const listener of listeners.get(event) ?? []) listener(data as never);
  },

  /** Forgets what was told and set. Who listens goes on: the app listens for some events once for good. */
  reset() {
    outside.calls.length = 0;
    failures.clear();
    answers.clear();
  },
};

(globalThis as { outside?: typeof outside }).outside = outside;
