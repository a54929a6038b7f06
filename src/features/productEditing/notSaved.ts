import { showAlert } from '@/services/feedback';
import type { Problem } from '@/services/rest';

export const addFailed = 'Adding product failed';
export const updateFailed = 'Updating product failed';

/**
 * For the `handleProblem` of a save: tells of an answer without the product, which then was not saved. Whatever else went wrong is told as
 * everywhere.
 */
export const tellNotSaved =
  (failed: string) =>
  ({ kind, text }: Problem): boolean => {
    if (kind !== 'undone') return false;
    showAlert({ title: 'Action Failed', desc: [`${failed}. Please try again`, text].filter(Boolean).join('\n') });
    return true;
  };
