/**
 * The back end may answer with anything, and the snapshot keeps it: a number as a text, null for a list. These give a safe value for an
 * odd one. Each area reads its records through one `reader` made of them; the records themselves stay as they came.
 */
type Json = Record<string, unknown>;

/** What has fields to read. */
export const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null && !Array.isArray(value);

/** The items of a list; a gap in it doesn't count. */
export const listOf = <Item>(value: Item[] | null | undefined): Item[] => (Array.isArray(value) ? value.filter((item) => item !== null) : []);

/** The records of a list; nothing else among them counts. */
export const recordsOf = (value: unknown): Json[] => (Array.isArray(value) ? value.filter(isRecord) : []);

/** Each record once, in its first place: a list that holds two rows with one id leaves a gap. */
export function onceEach<Row extends { id?: unknown }>(rows: readonly Row[]): Row[] {
  const first = new Map<unknown, Row>();
  for (const row of rows) if (!first.has(row.id)) first.set(row.id, row);
  return [...first.values()];
}

const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';
/** Only texts and numbers can be shown: drawing a record would end the app. */
export const textOf = (value: unknown): string => (isText(value) ? String(value) : '');

/** Whether there is a value, or a field was filled in; 0 and false are values. */
export const isGiven = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

/** A yes or no, which comes as a flag, as 1 and 0 or as a text of these. */
export const flagOf = (value: unknown): boolean => Boolean(value) && value !== '0' && value !== 'false';

/** Ids are compared by their type: one that came as a text becomes the number that the app keeps. */
export const idOf = (value: unknown): number | undefined => {
  const id = typeof value === 'string' && value !== '' ? Number(value) : value;
  return typeof id === 'number' && Number.isInteger(id) ? id : undefined;
};

const fieldsOf = <Name extends string, Value>(record: unknown, names: readonly Name[], read: (value: unknown) => Value) =>
  Object.fromEntries(names.map((name) => [name, read(isRecord(record) ? record[name] : undefined)])) as Record<Name, Value>;

/** Those fields of a record that hold texts, for a view that has all fields; one without a text is missing. */
export const textsOf = <Name extends string>(record: unknown, names: readonly Name[]) =>
  fieldsOf(record, names, (value) => (isText(value) ? String(value) : undefined));
/** The same for each yes or no. */
export const flagsOf = <Name extends string>(record: unknown, names: readonly Name[]) =>
  fieldsOf(record, names, (value) => (value === undefined || value === null ? undefined : flagOf(value)));

/**
 * An area's one way to read its records: `const readOrder = reader((order) => ({ items: recordsOf(order.items), … }))`. The same record
 * always gives the same result, so that a row which takes it is not drawn again.
 */
export function reader<View extends object>(read: (record: Json) => View) {
  const known = new WeakMap<object, View>();
  const nothing = read({});
  return (record: unknown): View => {
    if (!isRecord(record)) return nothing;
    const view = known.get(record) ?? read(record);
    known.set(record, view);
    return view;
  };
}

/** Whether an answer that came through carries a refusal in its body: nothing of it is to be stored. */
export const isRefusal = (answer: unknown): boolean => isRecord(answer) && typeof answer.status === 'number' && answer.status >= 400 && answer.status < 500;

/** Whether an answer that came through says that nothing was done. The back end has more than one way to say so, and misspells one. */
export const saysNo = (answer: unknown): boolean =>
  isRecord(answer) && (answer.success === false || answer.status === false || answer.status === 'error' || answer.status === 'erorr');

/** Whether it says that what was asked for was done. Most answers show it by the record that they bring. */
export const saysYes = (answer: unknown): boolean => isRecord(answer) && (answer.success === true || answer.status === true || answer.status === 'success');

/** An answer that something is to be built on; one that holds a refusal, or nothing, fails as a refused request does. */
export function acceptedAnswer<Answer>(answer: Answer | undefined | false): Answer {
  if (!isRecord(answer) || Object.keys(answer).length === 0 || isRefusal(answer)) throw new Error('The answer holds nothing to keep');
  return answer;
}

/** An answer that is to bring one record. Without it that is a failure, not a record of which nothing is known. */
export function holding<Name extends string, Value extends object>(
  name: Name,
  answer: { [Key in Name]?: Value | null } | null | undefined,
): Record<Name, Value> {
  if (!isRecord(answer?.[name])) throw new Error(`The answer holds no ${name}`);
  return answer as Record<Name, Value>;
}

/** For requests that mark by `success` that they did what they were asked. */
export const hasSucceeded = (answer: unknown): boolean => isRecord(answer) && answer.success === true;
