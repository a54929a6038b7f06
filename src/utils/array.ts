// Nothing uses these so far.

export function shuffleArray<Item>(list: readonly Item[]): Item[] {
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last--) {
    // `last + 1` lets an item stay where it is, which a fair shuffle needs.
    const chosen = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[chosen]] = [shuffled[chosen]!, shuffled[last]!];
  }
  return shuffled;
}

/**
 * An empty list gives -Infinity.
 */
export const getMaxValueInNumberArray = (list: readonly number[]) => Math.max(...list);
