import type { RowTextsProps } from '@/components/lists/RowTexts';
import type { TaxType } from '../types';
import { readTaxType } from '../logic/readTaxType';

/** What a row tells of a tax. */
export function taxTypeTexts(taxType: TaxType): RowTextsProps {
  const { name, percentText, description } = readTaxType(taxType);
  return { title: name, value: percentText, text: description };
}
