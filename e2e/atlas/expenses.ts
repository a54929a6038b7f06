/*
 * Opens both expense forms for editing, with an action and an id.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  EXPENSE: { params: { action: 'expenses/SCREEN_EDIT_EXPENSE', id: 45 } },
  EXPENSE_CATEGORY: { params: { action: 'expenses/SCREEN_EDIT_EXPENSE_CATEGORY', id: 1 } },
};
