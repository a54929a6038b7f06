import { useDispatch } from 'react-redux';
import { StyleSheet, View } from 'react-native';
import { WelcomeSales } from '@/assets/pictures/WelcomeSales';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { Icon } from '@/components/icons/Icon';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { ROUTES } from '@/constants/routes';
import { replaceRoute } from '@/navigation/core/navigate';
import { handleError } from '@/services/rest';
import { Colors } from '@/theme';
import { UseGoogleSignIn } from '../google/UseGoogleSignIn';
import { SignupHeader } from '../layout/SignupHeader';
import { GoogleLogo } from '../google/GoogleLogo';
import { showUnknownFailure } from '../logic/showFailure';
import { serverGoogleAuthCallback } from '../state/actions';
import type { PendingRegistration, SignInAnswer } from '../types';
import { StepPage } from './StepPage';
import { useWhileShown } from '../logic/useWhileShown';

const PICTURE = scaleIfScreenSmall(220);

interface CreateAccountOptionsProps {
  oncontinueWithEmail: () => void;
  onContinueWithGoogle: (account: PendingRegistration) => void;
}

/** The first step: by e-mail, or with a Google account. */
export function CreateAccountOptions({ oncontinueWithEmail, onContinueWithGoogle }: CreateAccountOptionsProps) {
  const dispatch = useDispatch();
  const whileShown = useWhileShown();
  const { registeringWithGoogle, registerWithGoogle, setRegisteringWithGoogle } = UseGoogleSignIn(onGoogleRegisterSuccess);

  function onGoogleRegisterSuccess({ serverAuthCode }: { serverAuthCode: string }) {
    dispatch(serverGoogleAuthCallback({ code: serverAuthCode }, whileShown((status, answer) => {
      setRegisteringWithGoogle(false);
      if (status === 'success') readAnswer((answer || {}) as SignInAnswer);
      else handleError(answer);
    })));
  }
  const readAnswer = ({ 'register-link': register_link, access_token, email, first_name, surname }: SignInAnswer) => {
    if (register_link) onContinueWithGoogle({ email, first_name, surname, register_link });
    // Whoever has an account already is not signed in from here.
    if (access_token) handleError({}, 'This email has been taken. Please sign in');
    if (!register_link && !access_token) showUnknownFailure();
  };

  return (
    <StepPage>
      <View style={styles.picture}><WelcomeSales width={PICTURE} height={PICTURE} /></View>
      <SignupHeader title="Create a Zavlo Account" subTitle="Start your stress free business management journey here." />
      <View style={styles.ways}>
        <PrimaryButton
          title="Continue with Email"
          handlePress={oncontinueWithEmail}
          disabled={registeringWithGoogle}
          ButtonIcon={<Icon name="email" size={20} color={Colors.white} />}
        />
        <PrimaryButton
          title="Continue with Google "
          mode="outlined"
          handlePress={registerWithGoogle}
          loading={registeringWithGoogle}
          loadingIndicatorColor={Colors.primary}
          disabled={registeringWithGoogle}
          ButtonIcon={<GoogleLogo />}
          containerStyle={{ elevation: 0 }}
        />
      </View>
      <PrimaryButtonLink
        text="Already have an account?"
        linkText="Sign in"
        handleLinkPress={() => replaceRoute(ROUTES.LOGIN)}
        disabled={registeringWithGoogle}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: 16 },
  ways: { gap: 16, marginBottom: 24 },
});
