import type { FilterFieldSpec } from '@/components/forms/FeatureFilter';

const choices = [
  { value: 'incorrect_email', label: 'Incorrect Email Address', asks: { email_valid: 'false' } },
  { value: 'incorrect_phone', label: 'Incorrect Phone Number', asks: { sms_valid: 'false' } },
  { value: 'correct_email', label: 'Correct Email Address', asks: { email_valid: 'true' } },
  { value: 'correct_phone', label: 'Correct Phone Number', asks: { sms_valid: 'true' } },
];

export const filterFields: FilterFieldSpec[] = [{ name: 'validation', type: 'select', width: 'full', props: { label: 'Info Validation', options: choices } }];

/** What a choice of that filter asks the back end for. A phone's validity has another name there than in the records. */
export const validityAskedBy = (validation?: string) => choices.find(({ value }) => value === validation)?.asks;
