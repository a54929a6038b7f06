import { DOUBLE_PRESS_MS } from '@/constants/values';
import { saveIdToken } from '@/features/auth/state/actions';
import { store } from './store';

/** Without a session next to nothing is sent. */
export const signIn = () => store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));

/** Answers the store back end's requests by their paths, each time with what is next in line; the last one goes on. A `Response` is a refusal. */
export function backEnd(answers: Record<string, unknown[]>) {
  const requests: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const path = (address as string).replace(/^.*?\/api\//, '');
    requests.push(path);
    const line = answers[path];
    if (!line) throw new TypeError(`Network request failed: ${path}`);
    const answer = await (line.length > 1 ? line.shift() : line[0]);
    if (answer instanceof Response) return answer.clone();
    return typeof answer === 'string' ? new Response(answer) : Response.json(answer);
  });
  return requests;
}

export type Answer = [status: number, body?: unknown];
/** Answers the requests by method and path; what has no answer finds no connection. Gives the bodies of all that was sent. */
export function backEndByCall(answers: Record<string, Answer | Promise<Answer>>) {
  const sent: { call: string; body: unknown }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, { method, body } = {}) => {
    const call = `${method} ${(address as string).replace(/^.*?\/api\//, '')}`;
    if (method !== 'GET') sent.push({ call, body: JSON.parse(body as string) });
    const answer = await answers[call];
    if (!answer) throw new TypeError(`Network request failed: ${call}`);
    return new Response(answer[0] === 204 ? null : JSON.stringify(answer[1]), { status: answer[0] });
  });
  return sent;
}

/** Until everything that waits only for answers at hand is done. Counted in turns, not in time: a busy machine takes longer for each. */
export async function settled() {
  for (let turn = 0; turn < 50; turn += 1) await new Promise(setImmediate);
}

/** An answer that comes when the test says so. */
export function later<Answer>() {
  let give!: (answer: Answer) => void;
  const answer = new Promise<Answer>((resolve) => { give = resolve; });
  return { answer, give };
}

/** Longer than a double tap: what is pressed after it counts as a press of its own. */
export const afterDoublePress = () => new Promise((resolve) => { setTimeout(resolve, DOUBLE_PRESS_MS + 20); });
