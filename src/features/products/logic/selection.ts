/** What is ticked in a list, by its ids. A change gives a new set. */
export const checkEntitySelectionState = (chosen: ReadonlySet<number>, id: number) => chosen.has(id);
export const addProductEntitySelection = (chosen: ReadonlySet<number>, ids: readonly number[]) => new Set([...chosen, ...ids]);
export const removeProductEntitySelection = (chosen: ReadonlySet<number>, ids: readonly number[]) => new Set([...chosen].filter((id) => !ids.includes(id)));
export const toggleProductEntitySelection = (chosen: ReadonlySet<number>, id: number) =>
  (chosen.has(id) ? removeProductEntitySelection : addProductEntitySelection)(chosen, [id]);
