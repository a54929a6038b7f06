/*
 * Offers the ways to start a registration: by e-mail, with Google, or over to signing in for those
 * who have an account. E-mail just calls the parent, while Google first fetches an answer that
 * `readAnswer` sorts into a new account, a known one or a problem. This step stores nothing
 * itself; the details of a new account go up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { WelcomeSales } from '@/assets/pictures/WelcomeSales';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryButtonLink } from '@/components/buttons/PrimaryButtonLink';
import { Icon } from '@/components/icons/Icon';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { SignupHeader } from '@/components/text/SignupHeader';
import { replaceRoute } from '@/navigation/core/navigate';
import { problemOf, tellProblem } from '@/services/rest';
import { Colors } from '@/theme';
import { textOf } from '@/utils/answer';
import { GoogleButton } from '../google/GoogleButton';
import { useGoogleAccount } from '../google/useGoogleAccount';
import { tellReason } from '../logic/tellRefusal';
import type { PendingRegistration, SignInAnswer } from '../types';
import { StepPage } from './StepPage';

const PICTURE = scaleIfScreenSmall(220);
/**
 * Needs nothing from the component, so it stands outside and stays the same function from one
 * drawing to the next.
 */
const openSignInScreen = () => replaceRoute('LOGIN');

/**
 * The e-mail way hands over nothing, as nothing is known yet; the Google way brings the address,
 * the names and the link to register with.
 */
interface CreateAccountOptionsProps {
  oncontinueWithEmail: () => void;
  onContinueWithGoogle: (account: PendingRegistration) => void;
}

/** The first step: by e-mail, or with a Google account. */
export function CreateAccountOptions({ oncontinueWithEmail, onContinueWithGoogle }: CreateAccountOptionsProps) {
  // The link means that the back end knows no user for this Google account, the token that it
  // does. The token is only looked at to tell the two apart, and is not kept.
  const readAnswer = (answer: SignInAnswer) => {
    const { 'register-link': register_link, access_token, email, first_name, surname } = answer;
    // A Google account may have one name only.
    if (register_link) onContinueWithGoogle({ email: textOf(email), first_name: textOf(first_name), surname: textOf(surname), register_link });
    // Whoever has an account already is not signed in from here.
    if (access_token) tellReason('This email has been taken. Please sign in');
    // Neither a link nor a token. An empty answer ends here as well, since `useGoogleAccount`
    // passes on an empty object in its place, so the user is still told something.
    if (!register_link && !access_token) tellProblem(problemOf(answer));
  };
  // The flag stays set until the code has been sent and answered, not just until an account is
  // chosen. All the ways on this page are disabled for that long, so no second one can be started.
  const { registeringWithGoogle, registerWithGoogle } = useGoogleAccount(readAnswer);

  return (
    <StepPage>
      <SignupHeader title="Create a Zavlo Account" subTitle="Start your stress free business management journey here." />
      <View style={styles.picture}>
        <WelcomeSales width={PICTURE} height={PICTURE} />
      </View>
      <View style={styles.ways}>
        <PrimaryButton
          title="Continue with Email"
          handlePress={oncontinueWithEmail}
          disabled={registeringWithGoogle}
          ButtonIcon={<Icon name="email" size={20} color={Colors.white} />}
          titleStyle={{ marginRight: 8 }}
        />
        <GoogleButton title="Continue with Google " handlePress={registerWithGoogle} loading={registeringWithGoogle} disabled={registeringWithGoogle} />
        <PrimaryButtonLink text="Already have an account?" linkText="Sign in" handleLinkPress={openSignInScreen} disabled={registeringWithGoogle} />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: 24 },
  ways: { gap: 16 },
});
