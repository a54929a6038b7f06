import { Formik, useFormikContext } from 'formik';
import { StyleSheet } from 'react-native';
import { object, ref, string } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { PasswordStrength } from '@/components/forms/PasswordStrength';
import { SignupHeader } from '@/components/text/SignupHeader';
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
  onSubmit: (details: AccountDetails) => void;
  /** While the account is being created. */
  loading: boolean;
}

/** The fourth step. Only the passwords are in its form: whatever happens to the other details, what was typed stays. */
export const CreatePassword = ({ formValues, onSubmit, loading }: CreatePasswordProps) => (
  <Formik initialValues={noPasswords} validationSchema={schema} onSubmit={async (passwords) => onSubmit({ ...formValues, ...passwords })}>
    <PasswordForm loading={loading} />
  </Formik>
);

function PasswordForm({ loading }: Pick<CreatePasswordProps, 'loading'>) {
  const {
    values: { password },
    submitForm,
    isSubmitting,
    isValid,
  } = useFormikContext<Passwords>();
  const disabled = loading || isSubmitting;
  return (
    <StepPage>
      <SignupHeader title="Choose a Password" subTitle="You'll use this to log in" />
      <FormWrapper style={styles.fields}>
        <FormInput name="password" inputType="password" textInputProps={{ label: 'Password*', disabled }} />
        {password ? <PasswordStrength password={password} /> : null}
        <FormInput name="confirm_password" inputType="password" textInputProps={{ label: 'Confirm Password*', disabled }} onSubmitEditing={submitForm} />
      </FormWrapper>
      <PrimaryButton title="Continue" handlePress={submitForm} loading={loading} disabled={disabled || !isValid} containerStyle={styles.submit} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  submit: { marginTop: 24 },
});
