/*
 * Opens the form for a tax type to edit record 1.
 */
import type { Samples } from './samples';

export const samples: Samples = { TAX_TYPE: { params: { action: 'tax/SCREEN_EDIT_TAX_TYPE', id: 1 } } };
