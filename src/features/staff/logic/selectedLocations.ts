/** The ids of the locations where somebody is to work, in the order in which they were chosen. */
type Selection = ReadonlySet<number>;

export const checkLocationSelectionState = (selected: Selection, id: number) => selected.has(id);

export function toggleLocationSelection(selected: Selection, id: number): Set<number> {
  const changed = new Set(selected);
  if (!changed.delete(id)) changed.add(id);
  return changed;
}
