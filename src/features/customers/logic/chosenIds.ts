// Nothing uses these so far: rows are ticked by `useSelection`.

export const isSet = (value: unknown): value is Set<unknown> => value instanceof Set;

/** A new set without the id when it was in there, and with it when it was not: what a tap on a row of a checklist does. */
export function updateSetById<Id>(set: ReadonlySet<Id>, id: Id): Set<Id> {
  const changed = new Set(set);
  if (!changed.delete(id)) changed.add(id);
  return changed;
}
