export const parseVersion = (version: string): number[] => version.split('.').map((part) => (part.trim() === '' ? NaN : Number(part)));

/**
 * Negative when `a` is the lower one, 0 when all of its parts match; only the parts of `a` are compared. NaN where there is no
 * order: a part that `b` lacks or that is not a number.
 */
export function compareVersions(a: readonly number[], b: readonly number[]): number {
  for (const [position, part] of a.entries()) {
    const difference = part - (b[position] ?? NaN);
    if (difference !== 0) return difference;
  }
  return 0;
}

/** Both ends included. Nothing uses it so far. */
export const isVersionInRange = (version: string, min: string, max: string): boolean => {
  const parsed = parseVersion(version);
  return compareVersions(parsed, parseVersion(min)) >= 0 && compareVersions(parsed, parseVersion(max)) <= 0;
};
