/** The back end may answer with anything: a record is what has fields to read. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The items of a list; a gap in it is none. */
export const listOf = <Item>(value: Item[] | null | undefined): Item[] => (Array.isArray(value) ? value.filter((item) => item !== null) : []);

/** Whether a mark of a record is set: the back end writes it as a number, a text or a truth value. */
export const isOn = (mark: unknown): boolean => Number(mark) === 1;

/** Whether an answer that came through carries a refusal in its body: nothing of it is to be stored. */
export const isRefusal = (answer: unknown): boolean =>
  isRecord(answer) && typeof answer.status === 'number' && answer.status >= 400 && answer.status < 500;
