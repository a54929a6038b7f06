import type { Problem } from '@/services/rest';

/** The longest text that an event takes. */
const LENGTH = 100;

/** What went wrong with a request, for the statistics. */
export const problemText = ({ kind, status, text }: Problem) => JSON.stringify({ kind, status, text }).slice(0, LENGTH);
