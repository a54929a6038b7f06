import { textOf } from '@/utils/answer';
import type { TaxType, TaxTypeRequest } from '../types';
import { readTaxType } from './readTaxType';

interface TaxTypeValues {
  name: string;
  percent: string;
  description: string;
  compound_tax: boolean;
}

export function taxTypeValues(record?: TaxType): TaxTypeValues {
  if (!record) return { name: '', percent: '7.5', description: '', compound_tax: true };
  const { name, description, isCompound } = readTaxType(record);
  return { name, percent: textOf(record.percent), description, compound_tax: isCompound };
}

/** The number at the start of the text; a comma is a decimal point. */
function percentOf(text: string): number | null {
  const percent = Number.parseFloat(text.replace(',', '.'));
  return Number.isNaN(percent) ? null : percent;
}

export const taxTypeRequest = ({ name, percent, description, compound_tax }: TaxTypeValues): TaxTypeRequest => ({
  name,
  percent: percentOf(percent),
  description,
  compound_tax: compound_tax ? 1 : 0,
});
