/*
 * Formats API dates for display, with a fallback.
 */
import { parseApiDateToDescriptiveFormat, parseApiDateToLocalFormat, readDate } from '@/utils/date';

/**
 * An empty or unreadable date gives "N/A" and never reaches the formatter.
 */
const known = (format: (date: string) => string) => (date: string) => (date && readDate(date).isValid() ? format(date) : 'N/A');

/** "Friday 1st March, 2024". */
export const descriptiveDate = known(parseApiDateToDescriptiveFormat);
/** "01/03/24". */
export const localDate = known(parseApiDateToLocalFormat);
