import type { Answer } from './native/expoModules';

/** Makes a wrong answer of the right one. */
export type Wrong = (right: Answer) => Answer;

const json: [string, string][] = [['content-type', 'application/json']];

/** What a back end, or something on the way to it, may answer to any request. */
export const wrongAnswers: Record<string, Wrong> = {
  'status 404': () => ({ status: 404, headers: json, text: '{"message":"Not found"}' }),
  'status 500': () => ({ status: 500, headers: json, text: '{"message":"Server Error"}' }),
  'a page of HTML': () => ({ status: 200, headers: [['content-type', 'text/html']], text: '<!doctype html><title>Sign in to this network</title>' }),
  'an empty body': () => ({ status: 200, headers: json, text: '' }),
  '{}': () => ({ status: 200, headers: json, text: '{}' }),
  null: () => ({ status: 200, headers: json, text: 'null' }),
  'a lost connection': () => {
    throw new Error('fetch failed: connection lost');
  },
};

type Json = unknown;
const isRecord = (value: Json): value is Record<string, Json> => typeof value === 'object' && value !== null && !Array.isArray(value);

function parsed({ text }: Answer): Json {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
const changed =
  (change: (right: Json) => Json): Wrong =>
  (right) => ({ ...right, text: JSON.stringify(change(parsed(right))) ?? right.text });

const emptied = (value: Json): Json => {
  if (Array.isArray(value)) return [];
  return isRecord(value) ? Object.fromEntries(Object.entries(value).map(([name, field]) => [name, emptied(field)])) : value;
};
/** The right answer with every list in it empty. */
export const nothingThere = changed(emptied);

/** A field of an answer: the names that lead to it. One `[]` stands for all items of a list. */
export type Field = string[];

/** Every field of an answer, the outermost first. */
export function fieldsOf(right: Answer): Field[] {
  const found = new Map<string, Field>();
  const collect = (value: Json, path: Field) => {
    if (path.length > 0) found.set(path.join('.'), path);
    if (Array.isArray(value)) for (const item of value) collect(item, [...path, '[]']);
    else if (isRecord(value)) for (const [name, field] of Object.entries(value)) collect(field, [...path, name]);
  };
  collect(parsed(right), []);
  return [...found.values()];
}

function withField(value: Json, [name, ...rest]: Field, wrong: (field: Json) => Json): Json {
  if (name === undefined) return wrong(value);
  if (name === '[]') return Array.isArray(value) ? value.map((item) => withField(item, rest, wrong)) : value;
  return isRecord(value) && name in value ? { ...value, [name]: withField(value[name], rest, wrong) } : value;
}

/** What a field may hold in place of what belongs there. */
export const wrongTypes: Record<string, (right: Json) => Json> = {
  null: () => null,
  'another type': (right) => (typeof right === 'object' ? 'text' : { a: 'record' }),
};
export const wrongFields = (fields: Field[], wrong: (right: Json) => Json): Wrong =>
  changed((right) => fields.reduce((value, field) => withField(value, field, wrong), right));
