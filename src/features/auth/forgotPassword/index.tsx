/*
 * Takes an e-mail address and asks the back end to send a reset link to it. `form.submit` checks
 * the address against the schema, `send` posts it, and the outcome goes to `handleDone` or
 * `handleProblem`. Success ends in an alert whose button leads back; a failure leaves the merchant
 * on the form.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { object } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { SignupHeader } from '@/components/text/SignupHeader';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { showAlert, showToast } from '@/services/feedback';
import { sendPasswordResetLink } from '../api/requests';
import { AuthForm, noRecord } from '../layout/AuthForm';
import { AuthScreenLayout } from '../layout/AuthLayout';
import { emailRule } from '../logic/rules';
import { tellRefusal } from '../logic/tellRefusal';
import { useWhileShown } from '../logic/useWhileShown';

const noValues = { email: '' };
/**
 * The text passed to `emailRule` is this screen's own; the form for changing the address calls it
 * without one.
 */
const schema = object({ email: emailRule('Please enter an email address') });

/** Asks for the mail with which a forgotten password is replaced, outside the app. */
export default function ForgotPasswordScreen() {
  const navigation = useNavigation();
  const whileShown = useWhileShown();

  const form = useRecordForm({
    ...noRecord,
    valuesOf: () => noValues,
    schema,
    // `cast` applies the schema's transforms, so the address goes out as the schema yields it and
    // not as typed. An answer without a readable body comes back as undefined, which `isDone:
    // Boolean` takes for not done, while even an empty object counts as done.
    send: (values) => sendPasswordResetLink(schema.cast(values).email),
    isDone: Boolean,
    handleDone: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_PASSWORD_RESET);
      showAlert({
        title: 'Password Reset Link',
        desc: 'A link has been sent to your email address. Please click on the link and follow the steps to reset your password',
        // The answer may find the merchant back at the sign-in already.
        okPress: whileShown(() => navigation.goBack()),
      });
    },
    handleProblem: (problem) => {
      // This branch returns early, so such an outcome gets a toast but no error event; other
      // problems are tracked and passed to `tellRefusal`.
      if (problem.kind === 'undone') {
        showToast(
          "An error occurred. Please confirm if you've entered the correct email, and then check that your network connection is working fine, and try again",
        );
        return true;
      }
      void trackEvent(AnalyticsConstants.ZAVLO_PASSWORD_RESET_ERROR);
      tellRefusal(problem);
      return true;
    },
  });

  return (
    <AuthScreenLayout>
      <SignupHeader title="Reset Password" />
      <AuthForm form={form}>
        <FormInput name="email" inputType="email" label="Email Address" onSubmitEditing={form.submit} />
        <PrimaryButton title="Send Reset Link" handlePress={form.submit} loading={form.isLocked} containerStyle={styles.submit} />
      </AuthForm>
    </AuthScreenLayout>
  );
}

const styles = StyleSheet.create({ submit: { marginTop: 8 } });
