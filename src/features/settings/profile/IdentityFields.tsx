import { DateTimeInput } from '@/components/forms/DateTimeInput';
import { FormInput } from '@/components/forms/FormInput';

interface IdentityFieldsProps {
  disabled?: boolean;
  /** What is wrong with the date besides the form's own rules. */
  dateError?: string;
}

/** The name and the birthday that have to match what the authorities know. */
export const IdentityFields = ({ disabled, dateError }: IdentityFieldsProps) => (
  <>
    <FormInput name="first_name" label="First Name" inputType="textName" maxLength={255} disabled={disabled} />
    <FormInput name="middle_name" label="Middle Name" inputType="textName" maxLength={255} disabled={disabled} />
    <FormInput name="last_name" label="Last Name" inputType="textName" maxLength={255} disabled={disabled} />
    <DateTimeInput name="date_of_birth" label="Date of Birth" disabled={disabled} error={dateError} touched={dateError ? true : undefined} />
  </>
);
