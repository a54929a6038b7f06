import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { object } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { SignupHeader } from '@/components/text/SignupHeader';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { showAlert, showToast } from '@/services/feedback';
import { handleClientError } from '@/services/rest';
import { sendRecoveryMail } from '../api/requests';
import { AuthForm } from '../layout/AuthForm';
import { AuthScreenLayout } from '../layout/AuthLayout';
import { emailRule } from '../logic/rules';
import { useWhileShown } from '../logic/useWhileShown';

const noValues = { email: '' };
const schema = object({ email: emailRule('Please enter an email address') });

/** Asks for the mail with which a forgotten password is replaced, outside the app. */
export default function ForgotPasswordScreen() {
  const navigation = useNavigation();
  const whileShown = useWhileShown();

  const sendPasswordResetLink = async ({ email }: typeof noValues) => {
    try {
      if (await sendRecoveryMail(email)) {
        void trackEvent(AnalyticsConstants.ZAVLO_PASSWORD_RESET);
        showAlert({
          title: 'Password Reset Link',
          desc: 'A link has been sent to your email address. Please click on the link and follow the steps to reset your password',
          // The answer may find the merchant back at the sign-in already.
          okPress: whileShown(() => navigation.goBack()),
        });
      } else {
        showToast(
          "An error occurred. Please confirm if you've entered the correct email, and then check that your network connection is working fine, and try again",
        );
      }
    } catch (failure) {
      void trackEvent(AnalyticsConstants.ZAVLO_PASSWORD_RESET_ERROR);
      handleClientError(failure);
    }
  };

  return (
    <AuthScreenLayout>
      <SignupHeader title="Reset Password" />
      <AuthForm initialValues={noValues} validationSchema={schema} onSubmit={sendPasswordResetLink}>
        {({ isSubmitting, submit }) => (
          <>
            <FormInput name="email" inputType="email" textInputProps={{ label: 'Email Address', disabled: isSubmitting }} onSubmitEditing={submit} />
            <PrimaryButton title="Send Reset Link" handlePress={submit} loading={isSubmitting} disabled={isSubmitting} containerStyle={styles.submit} />
          </>
        )}
      </AuthForm>
    </AuthScreenLayout>
  );
}

const styles = StyleSheet.create({ submit: { marginTop: 8 } });
