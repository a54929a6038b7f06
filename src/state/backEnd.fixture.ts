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
