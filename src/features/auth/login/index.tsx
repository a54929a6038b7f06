/*
 * Shows the sign-in page, with a password form and a Google button that both end in
 * `onLoginSuccess`. The form checks the fields against the schema, sends them and hands on the
 * answer or the problem; the Google way brings its answer through `useGoogleAccount`. Nothing here
 * navigates after a success: storing the token is what makes the root swap the screens. While one
 * way is under way, the button of the other is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { object } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { Divider } from '@/components/display/Divider';
import { FormInput } from '@/components/forms/FormInput';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { AgreementComponent } from '@/components/text/AgreementComponent';
import { BlockTextLink } from '@/components/text/BlockTextLink';
import { SignupHeader } from '@/components/text/SignupHeader';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { navigateToRoute, replaceRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { Colors, Layout } from '@/theme';
import { useKeyboard } from '@/utils/hooks';
import { signIn } from '../api/requests';
import { GoogleButton } from '../google/GoogleButton';
import { useGoogleAccount } from '../google/useGoogleAccount';
import { AuthForm, noRecord } from '../layout/AuthForm';
import { AuthScreenLayout } from '../layout/AuthLayout';
import { onLoginSuccess } from '../logic/onLoginSuccess';
import { emailRule, passwordRule } from '../logic/rules';
import { tellRefusal } from '../logic/tellRefusal';
import { useWhileShown } from '../logic/useWhileShown';

const noValues = { username: '', password: '' };
/**
 * The password is held to the same minimum of 8 characters as at registration, so a shorter one is
 * turned down before anything is sent.
 */
const schema = object({ username: emailRule(), password: passwordRule });

export default function Login() {
  const { bottom } = useSafeAreaInsets();
  const whileShown = useWhileShown();
  // The agreement at the bottom is left out while the keyboard is up, which leaves the small
  // remaining room to the fields.
  const [isTyping] = useKeyboard();
  const { isFirstLaunch } = useParams('LOGIN');
  // No `whileShown` is needed around this callback, as `useGoogleAccount` already drops an answer
  // that comes after the page was left. The `true` picks the Google events and sets the Google
  // flag in the store.
  const { registeringWithGoogle, registerWithGoogle } = useGoogleAccount((answer) => onLoginSuccess(answer, true));

  const form = useRecordForm({
    ...noRecord,
    // The same constant each time, so the starting values don't change from one drawing to the
    // next.
    valuesOf: () => noValues,
    schema,
    send: (values) => signIn(schema.cast(values)),
    handleDone: (answer) => {
      // Whoever has gone back, or on to register, is not to be signed in after all.
      whileShown(onLoginSuccess)(answer || {}, false);
      // Stands outside the wrapped call, so it is logged even if the page was left meanwhile. A
      // problem logs the same event, which therefore marks the end of an attempt and not its
      // success.
      void trackEvent(AnalyticsConstants.ZAVLO_LOGIN_SUBMITTED);
    },
    // Unlike the answer, a problem is not wrapped in `whileShown` here.
    handleProblem: (problem) => {
      void trackEvent(AnalyticsConstants.ZAVLO_LOGIN_ERROR);
      tellRefusal(problem);
      void trackEvent(AnalyticsConstants.ZAVLO_LOGIN_SUBMITTED);
      return true;
    },
  });

  // Only a parameter that is exactly true greets with "Welcome"; without one it reads "Welcome
  // back".
  return (
    <AuthScreenLayout mainContainerContentStyle={styles.content}>
      <SignupHeader title={isFirstLaunch === true ? 'Welcome' : 'Welcome back'} subTitle="Manage your business like a pro, track sales." />
      <AuthForm form={form}>
        <FormInput name="username" inputType="email" label="Email Address" />
        <FormInput name="password" inputType="password" label="Password" onSubmitEditing={form.submit} />
        <BlockTextLink
          linkText="Forgot Password?"
          handleLinkPress={() => navigateToRoute('FORGOT_PASSWORD')}
          disabled={form.isLocked}
          containerStyle={styles.forgot}
        />
        <PrimaryButton title="Sign in " handlePress={form.submit} loading={form.isLocked} disabled={registeringWithGoogle} />
        <View style={Layout.row}>
          <Divider style={styles.line} />
          <Text style={styles.or}>or</Text>
          <Divider style={styles.line} />
        </View>
        <GoogleButton
          title="Sign in with Google "
          handlePress={registerWithGoogle}
          loading={registeringWithGoogle}
          disabled={form.isLocked || registeringWithGoogle}
        />
        <PrimaryButtonLink text="Don't have an account?" linkText="Sign up" handleLinkPress={() => replaceRoute('REGISTER')} disabled={form.isLocked} />
      </AuthForm>
      {isTyping ? null : (
        <View style={[styles.terms, { paddingBottom: bottom }]}>
          <AgreementComponent />
        </View>
      )}
    </AuthScreenLayout>
  );
}

/**
 * `flexGrow` makes the content at least as tall as the area that scrolls. Without it the automatic
 * margin above the terms would have no free room to take up, and they would follow straight after
 * the form.
 */
const styles = StyleSheet.create({
  forgot: { justifyContent: 'flex-end' },
  line: { flex: 1 },
  or: { color: Colors.textGrey, marginHorizontal: 12 },
  content: { flexGrow: 1 },
  // At the bottom of the screen, or below the form where that is longer.
  terms: { marginTop: 'auto', paddingHorizontal: 8, paddingTop: 24 },
});
