/** What the statistics may learn of a failed request: the answer's status and body, never what was sent. */
export function reportOf(failure: unknown): string {
  try {
    const { status, data } = (failure ?? {}) as { status?: unknown; data?: unknown };
    return JSON.stringify({ status, data });
  } catch {
    // Whoever waits for the outcome is told of it all the same.
    return '';
  }
}
