import { hideSecrets } from '@/utils/secrets';

/** What was sent to the back end (passwords, bank accounts), and the tokens that came with it. */
const PRIVATE_FIELDS = /^(headers|cookies|body|authorization|query_string)$/i;
/** The reporter's own working data: never sent, and full of cycles. */
const INTERNAL = 'sdkProcessingMetadata';

function clean(value: unknown): unknown {
  if (typeof value === 'string') return hideSecrets(value);
  if (Array.isArray(value)) return value.map(clean);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !PRIVATE_FIELDS.test(name))
      .map(([name, field]) => [name, name === INTERNAL ? field : clean(field)]),
  );
}

/** A crash report or a measurement as it may leave the phone. By now it is plain data without cycles. */
export function withoutSecrets<Report extends { request?: { data?: unknown } }>(report: Report): Report {
  const { data: _sent, ...request } = report.request ?? {};
  return clean(report.request ? { ...report, request } : report) as Report;
}

/** A step that led to a crash, such as a request or a line of the log. Whatever objects it brings along stay here. */
export function stepWithoutSecrets<Step extends { message?: string; data?: object }>(step: Step): Step {
  const data = Object.entries(step.data ?? {}).filter(([name, value]) => typeof value !== 'object' && !PRIVATE_FIELDS.test(name));
  return { ...step, message: clean(step.message), data: clean(Object.fromEntries(data)) };
}
