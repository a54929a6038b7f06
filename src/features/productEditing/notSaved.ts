import { showAlert } from '@/services/feedback';
import type { Problem } from '@/services/rest';

export const updateFailed = 'Updating product failed';

/** Tells of an answer without the product, which then was not saved. Whatever else went wrong is told as everywhere. */
export function tellNotSaved({ kind, text }: Problem): boolean {
  if (kind !== 'undone') return false;
  showAlert({ title: 'Action Failed', desc: [`${updateFailed}. Please try again`, text].filter(Boolean).join('\n') });
  return true;
}
