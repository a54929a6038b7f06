import { idOf } from '@/utils/answer';

const asKept = ([name, value]: [string, unknown]) => [name, /^id$|_id$/.test(name) ? (idOf(value) ?? value) : value] as const;

/**
 * A key of the server-state cache: what is asked for, and all that narrows it down. Each area keeps its keys in functions beside its
 * queries: `const taxKey = (id: Id) => queryKey(QUERY_KEYS.ZAVLO_TAX_BY_ID, { id })`. A link brings an id as text: 7 and "7" are one entry.
 */
export const queryKey = (name: string, narrowed: object = {}) => [name, Object.fromEntries(Object.entries(narrowed).map(asKept))] as const;
