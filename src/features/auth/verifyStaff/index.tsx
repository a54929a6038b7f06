import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { object, ref, string } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { FormInput } from '@/components/forms/FormInput';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { SignupHeader } from '@/components/text/SignupHeader';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { LeaveInvitation } from '@/navigation/core/LeaveInvitation';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { showAlert, showToast } from '@/services/feedback';
import { reasonOf } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { setAssignedLocations, setCurrentLocation } from '@/state/global/actions';
import { AuthForm, noRecord } from '../layout/AuthForm';
import { AuthScreenLayout } from '../layout/AuthLayout';
import { expiryAfter } from '../logic/expiryAfter';
import { emailRule, passwordRule } from '../logic/rules';
import { saveIdToken } from '../state/actions';
import { useAcceptance } from './useAcceptance';

const schema = object({
  email: emailRule(),
  password: passwordRule,
  password_confirmation: string()
    .required('Please confirm your password')
    .oneOf([ref('password')], 'Passwords must match'),
});

/** Where the link in an invitation leads: the invited person chooses a password and is signed in as a member of staff. */
export default function VerifyStaffScreen() {
  const { email = '', store, token = '' } = useParams('VERIFY_STAFF');

  const accept = useAcceptance(token);
  const leave = useContext(LeaveInvitation);

  const form = useRecordForm({
    ...noRecord,
    valuesOf: () => ({ email, password: '', password_confirmation: '' }),
    schema,
    send: (values) => accept(schema.cast(values)),
    isDone: (answer) => Boolean(answer && answer.access_token),
    handleDone: (answer) => {
      const { access_token = '', expires_in, permissions, assigned_locations: locations } = answer || {};
      void trackEvent(AnalyticsConstants.ZAVLO_STAFF_ACCOUNT_VERIFY_STAFF_SUCCESS);
      dispatch(saveIdToken(access_token, expiryAfter(expires_in), permissions));
      if (!locations) return;
      dispatch(setAssignedLocations(locations));
      dispatch(setCurrentLocation(locations[0] ?? null));
    },
    handleProblem: (problem) => {
      const { kind } = problem;
      if (kind === 'undone') {
        showToast('An error occurred. Please check that your email and password are correct, and confirm if your network connection is working, and try again');
      } else if (kind !== 'aborted') {
        void trackEvent(AnalyticsConstants.ZAVLO_STAFF_ACCOUNT_VERIFY_STAFF_FAILURE);
        if (kind !== 'told') showAlert({ title: 'Verification Failed', desc: reasonOf(problem, 'An error occurred while logging you in. Please try again') });
      }
      return true;
    },
  });

  return (
    <AuthScreenLayout>
      <SignupHeader title="Accept Invitation" subTitle={store ? `Join ${store} workforce.` : 'Join workforce.'} />
      <AuthForm form={form}>
        <FormInput name="email" inputType="email" label="Email Address" disabled />
        <FormInput name="password" inputType="password" label="Create Password" />
        <FormInput name="password_confirmation" inputType="password" label="Confirm Password" onSubmitEditing={form.submit} />
        <PrimaryButton title="Submit" handlePress={form.submit} loading={form.isLocked} containerStyle={styles.submit} />
        {/* A link that was opened by mistake, lacks its address or was used already must not keep anybody out. */}
        <PrimaryButtonLink text="Already have an account?" linkText="Sign in" handleLinkPress={leave} />
      </AuthForm>
    </AuthScreenLayout>
  );
}

const styles = StyleSheet.create({ submit: { marginTop: 8 } });
