import { FormikProvider } from 'formik';
import { StyleSheet } from 'react-native';
import { object, ref, string } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { PasswordStrength } from '@/components/forms/PasswordStrength';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { SignupHeader } from '@/components/text/SignupHeader';
import { noRecord } from '../layout/AuthForm';
import type { PendingRegistration } from '../types';
import type { AccountDetails, Passwords } from './request';
import { StepPage } from './StepPage';

const schema = object({
  password: string().required('Please enter a password').min(8, 'Password must be at least 8 characters long'),
  confirm_password: string()
    .required('Please confirm your password')
    .oneOf([ref('password')], 'Passwords must match'),
});
const noPasswords: Passwords = { password: '', confirm_password: '' };

interface CreatePasswordProps {
  formValues: PendingRegistration | null;
  /** Creates the account; gives whether that was done, and has told if it wasn't. */
  onSubmit: (details: AccountDetails) => Promise<boolean>;
  /** While the account is being created: it may be for a password that was typed before this step was opened again. */
  loading: boolean;
}

/** The fourth step. Only the passwords are in its form: whatever happens to the other details, what was typed stays. */
export function CreatePassword({ formValues, onSubmit, loading }: CreatePasswordProps) {
  const form = useRecordForm({
    ...noRecord,
    valuesOf: () => noPasswords,
    schema,
    send: (passwords) => onSubmit({ ...formValues, ...passwords }),
  });
  const { password } = form.values;
  return (
    <StepPage>
      <SignupHeader title="Choose a Password" subTitle="You'll use this to log in" />
      <FormikProvider value={form}>
        <FormWrapper style={styles.fields}>
          <FormInput name="password" inputType="password" label="Password*" />
          {password ? <PasswordStrength password={password} /> : null}
          <FormInput name="confirm_password" inputType="password" label="Confirm Password*" onSubmitEditing={form.submit} />
        </FormWrapper>
      </FormikProvider>
      <PrimaryButton title="Continue" handlePress={form.submit} loading={loading || form.isLocked} disabled={!form.isValid} containerStyle={styles.submit} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  submit: { marginTop: 24 },
});
