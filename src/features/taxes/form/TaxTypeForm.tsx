import { FormInput, MoneyInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SwitchField } from '@/components/forms/SwitchField';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { alertProblem } from '@/services/rest';
import { findMadeTaxType } from '../api/findMade';
import { forgetDeletedTaxType, refreshTaxTypes } from '../api/kept';
import { newestTaxType, performAddtaxType, performUpdatetaxType } from '../api/requests';
import { readTaxType } from '../logic/readTaxType';
import { taxTypeRequest, taxTypeValues } from '../logic/taxTypeForm';
import type { TaxType } from '../types';

/** Without a tax type it adds one. */
export function TaxTypeForm({ taxType }: { taxType?: TaxType }) {
  const id = taxType?.id;
  const form = useRecordForm({
    record: taxType,
    subject: taxType && { key: `tax type ${taxType.id}`, name: readTaxType(taxType).name || 'Tax' },
    nameOf: ({ name }) => name || 'Tax',
    valuesOf: taxTypeValues,
    loadNewest: taxType && (() => newestTaxType(taxType)),
    send: (values) => (id === undefined ? performAddtaxType(taxTypeRequest(values)) : performUpdatetaxType(id, taxTypeRequest(values))),
    findMade: taxType ? undefined : (values) => findMadeTaxType(taxTypeRequest(values)),
    isDone: (answer) => Boolean(answer && answer.taxType),
    handleDone: (answer) => refreshTaxTypes(answer ? answer.taxType : undefined, id === undefined),
    failed: `${id === undefined ? 'Adding' : 'Updating'} tax failed`,
    handleProblem: (problem) => alertProblem(problem, undefined, id === undefined ? undefined : () => forgetDeletedTaxType(id)),
    reload: refreshTaxTypes,
  });
  return (
    <FormScreen title={`${id === undefined ? 'Add' : 'Edit'} Tax`} form={form}>
      <FormInput name="name" label="Tax Name" inputType="textCapWords" maxLength={255} />
      <MoneyInput name="percent" label="Tax Percentage" inputType="percentage" maxLength={12} />
      <FormInput name="description" label="Description" multiline maxLength={255} />
      <SwitchField name="compound_tax" label="Compound Tax" />
    </FormScreen>
  );
}
