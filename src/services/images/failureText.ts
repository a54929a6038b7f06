/** A failure as the event log takes it. Written as JSON, errors and refused requests alone would say nothing. */
export function failureText(failure: unknown): string {
  if (!(failure instanceof Error || failure instanceof Response)) return JSON.stringify(failure) ?? '';
  const { code, message, status } = failure as { code?: string; message?: string; status?: number };
  return JSON.stringify({ code, message, status });
}
