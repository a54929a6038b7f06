import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { object, ref, string } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { FormInput } from '@/components/forms/FormInput';
import { SignupHeader } from '@/components/text/SignupHeader';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { LeaveInvitation } from '@/navigation/core/LeaveInvitation';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { showAlert, showToast } from '@/services/feedback';
import { problemOf, reasonOf } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { setAssignedLocations, setCurrentLocation } from '@/state/global/actions';
import { AuthForm } from '../layout/AuthForm';
import { AuthScreenLayout } from '../layout/AuthLayout';
import { expiryAfter } from '../logic/expiryAfter';
import { emailRule, passwordRule } from '../logic/rules';
import { saveIdToken } from '../state/actions';
import { useAcceptance, type NewPassword } from './useAcceptance';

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
  const [isTried, setTried] = useState(false);

  const verifyStaff = async (values: NewPassword) => {
    setTried(true);
    try {
      const answer = await accept(values);
      if (!answer || !answer.access_token) {
        showToast('An error occurred. Please check that your email and password are correct, and confirm if your network connection is working, and try again');
        return;
      }
      void trackEvent(AnalyticsConstants.ZAVLO_STAFF_ACCOUNT_VERIFY_STAFF_SUCCESS);
      dispatch(saveIdToken(answer.access_token, expiryAfter(answer.expires_in), answer.permissions));
      const { assigned_locations: locations } = answer;
      if (locations) {
        dispatch(setAssignedLocations(locations));
        dispatch(setCurrentLocation(locations[0] ?? null));
      }
    } catch (failure) {
      const problem = problemOf(failure);
      if (problem.kind === 'aborted') return;
      void trackEvent(AnalyticsConstants.ZAVLO_STAFF_ACCOUNT_VERIFY_STAFF_FAILURE);
      if (problem.kind !== 'told') {
        showAlert({ title: 'Verification Failed', desc: reasonOf(problem, 'An error occurred while logging you in. Please try again') });
      }
    }
  };

  return (
    <AuthScreenLayout>
      <SignupHeader title="Accept Invitation" subTitle={store ? `Join ${store} workforce.` : 'Join workforce.'} />
      <AuthForm initialValues={{ email, password: '', password_confirmation: '' }} validationSchema={schema} onSubmit={verifyStaff}>
        {({ isSubmitting, submit }) => (
          <>
            <FormInput name="email" inputType="email" textInputProps={{ label: 'Email Address', disabled: true }} />
            <FormInput name="password" inputType="password" textInputProps={{ label: 'Create Password', disabled: isSubmitting }} />
            <FormInput
              name="password_confirmation"
              inputType="password"
              textInputProps={{ label: 'Confirm Password', disabled: isSubmitting }}
              onSubmitEditing={submit}
            />
            <PrimaryButton title="Submit" handlePress={submit} loading={isSubmitting} disabled={isSubmitting} containerStyle={styles.submit} />
            {/* An invitation that gets no answer, or was used already, must not keep anybody out. */}
            {isTried ? <PrimaryButtonLink text="Already have an account?" linkText="Sign in" handleLinkPress={leave} /> : null}
          </>
        )}
      </AuthForm>
    </AuthScreenLayout>
  );
}

const styles = StyleSheet.create({ submit: { marginTop: 8 } });
