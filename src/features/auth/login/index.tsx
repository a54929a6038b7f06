import { useDispatch } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { object } from 'yup';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { Divider } from '@/components/display/Divider';
import { FormInput } from '@/components/forms/FormInput';
import { AgreementComponent } from '@/components/text/AgreementComponent';
import { BlockTextLink } from '@/components/text/BlockTextLink';
import { ScreenTitle } from '@/components/text/ScreenTitle';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ROUTES } from '@/constants/routes';
import { navigateToRoute, replaceRoute } from '@/navigation/core/navigate';
import { useParams } from '@/navigation/core/useParams';
import { trackEvent } from '@/services/analytics';
import { handleError } from '@/services/rest';
import { Colors, Layout } from '@/theme';
import { useKeyboard } from '@/utils/hooks';
import { signIn } from '../api/requests';
import { GoogleLogo } from '../google/GoogleLogo';
import { UseGoogleSignIn } from '../google/UseGoogleSignIn';
import { AuthForm } from '../layout/AuthForm';
import { AuthScreenLayout } from '../layout/AuthLayout';
import { onLoginSuccess } from '../logic/onLoginSuccess';
import { emailRule, passwordRule } from '../logic/rules';
import { showFailure } from '../logic/showFailure';
import { useWhileShown } from '../logic/useWhileShown';
import { serverGoogleAuthCallback } from '../state/actions';
import type { SignInAnswer } from '../types';

const noValues = { username: '', password: '' };
const schema = object({ username: emailRule(), password: passwordRule });

export default function Login() {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  // Whoever has gone back, or on to register, is not to be signed in after all.
  const whileShown = useWhileShown();
  const [isTyping] = useKeyboard();
  const { isFirstLaunch } = useParams(ROUTES.LOGIN);
  const { registeringWithGoogle, registerWithGoogle, setRegisteringWithGoogle } = UseGoogleSignIn(onGoogleRegisterSuccess);

  function onGoogleRegisterSuccess({ serverAuthCode }: { serverAuthCode: string }) {
    dispatch(serverGoogleAuthCallback({ code: serverAuthCode }, whileShown((status, answer) => {
      setRegisteringWithGoogle(false);
      if (status === 'success') onLoginSuccess(dispatch, (answer || {}) as SignInAnswer, true);
      else handleError(answer);
    })));
  }

  const login = async (values: typeof noValues) => {
    try {
      const answer = await signIn(values);
      whileShown(onLoginSuccess)(dispatch, answer || {}, false);
    } catch (failure) {
      void trackEvent(AnalyticsConstants.ZAVLO_LOGIN_ERROR);
      await showFailure(failure);
    }
    void trackEvent(AnalyticsConstants.ZAVLO_LOGIN_SUBMITTED);
  };

  return (
    <View style={Layout.screen}>
      <AuthScreenLayout>
        <ScreenTitle title={isFirstLaunch === true ? 'Welcome' : 'Welcome back'} />
        <Text style={styles.subtitle}>Manage your business like a pro, track sales.</Text>
        <AuthForm initialValues={noValues} validationSchema={schema} onSubmit={login}>
          {({ isSubmitting, submit }) => (
            <>
              <FormInput name="username" inputType="email" textInputProps={{ label: 'Email Address', disabled: isSubmitting }} containerStyle={styles.field} />
              <FormInput name="password" inputType="password" textInputProps={{ label: 'Password', disabled: isSubmitting }} containerStyle={styles.field} />
              <BlockTextLink
                linkText="Forgot Password?"
                handleLinkPress={() => navigateToRoute(ROUTES.FORGOT_PASSWORD)}
                disabled={isSubmitting}
                containerStyle={styles.forgot}
              />
              <PrimaryButton title="Sign in " handlePress={submit} loading={isSubmitting} disabled={isSubmitting || registeringWithGoogle} containerStyle={styles.submit} />
              <View style={styles.or}>
                <Divider style={styles.line} />
                <Text style={styles.orText}>or</Text>
                <Divider style={styles.line} />
              </View>
              <PrimaryButton
                title="Sign in with Google "
                mode="outlined"
                handlePress={registerWithGoogle}
                loading={registeringWithGoogle}
                loadingIndicatorColor={Colors.primary}
                disabled={isSubmitting || registeringWithGoogle}
                ButtonIcon={<GoogleLogo />}
                titleStyle={styles.googleTitle}
                containerStyle={{ elevation: 0 }}
              />
              <PrimaryButtonLink
                text="Don't have an account?"
                linkText="Sign up"
                handleLinkPress={() => replaceRoute(ROUTES.REGISTER)}
                disabled={isSubmitting}
                containerStyle={styles.signUp}
              />
            </>
          )}
        </AuthForm>
      </AuthScreenLayout>
      {isTyping ? null : <View style={[styles.terms, { paddingBottom: bottom + 12 }]}><AgreementComponent /></View>}
    </View>
  );
}

const styles = StyleSheet.create({
  subtitle: { color: Colors.textGrey, textAlign: 'center', marginTop: 4, marginBottom: 20 },
  forgot: { justifyContent: 'flex-end' },
  field: { marginBottom: 16 },
  submit: { marginTop: 20 },
  or: { flexDirection: 'row', alignItems: 'center', marginVertical: 16 },
  line: { flex: 1 },
  orText: { color: Colors.textGrey, marginHorizontal: 12 },
  googleTitle: { marginRight: 8 },
  signUp: { marginTop: 16 },
  terms: { paddingHorizontal: 24, paddingTop: 8 },
});
