/*
 * Shows one step of the registration at a time. The route's step gives the starting place; after
 * that usePlace holds the place, and useRegistration gets its moveTo to lead on when a step is
 * done. Steps are mounted only while they are shown, so what one has gathered passes to the next
 * through the pending registration in the store.
 */
import { KeyboardAvoidingView } from 'react-native';
import { ProgressBar } from '@/components/display/ProgressBar';
import { EntryPage } from '@/components/headers/EntryPage';
import { useParams } from '@/navigation/core/useParams';
import { useAppSelector } from '@/state/rootState';
import { Layout } from '@/theme';
import { getTempRegistrationData } from '../state/selectors';
import { AccountCreationSuccess } from './AccountCreationSuccess';
import { VerifyOTP } from './code/VerifyOTP';
import { CreateAccountOptions } from './CreateAccountOptions';
import { CreatePassword } from './CreatePassword';
import { CreateAccount } from './details/CreateAccount';
import { readStep } from './steps';
import { usePlace } from './usePlace';
import { useRegistration } from './useRegistration';

/** Makes a merchant of whoever comes: by e-mail in four steps, by a Google account in two. */
export default function RegisterV2() {
  const { step } = useParams('REGISTER');
  const { place, moveTo, goBack } = usePlace(readStep(step));
  const flow = useRegistration(moveTo);
  // Null as long as nothing was entered; the steps have to render with that too.
  const formValues = useAppSelector(getTempRegistrationData);
  // Returned before the frame is built: the success page has neither a back button nor progress,
  // and ProgressBar below needs a place that is a number.
  if (place === 'created') return <AccountCreationSuccess onContinue={flow.onSuccessContinuePress} />;
  // With Google the details are the last step, because CreateAccount then registers directly
  // instead of sending a code.
  return (
    <EntryPage goBack={goBack} progress={<ProgressBar currentStep={place} totalNumberOfSteps={flow.isGoogleSignIn ? 2 : 4} />}>
      <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
        {place === 1 ? <CreateAccountOptions oncontinueWithEmail={flow.oncontinueWithEmail} onContinueWithGoogle={flow.onContinueWithGoogleSubmit} /> : null}
        {place === 2 ? (
          <CreateAccount
            formValues={formValues}
            isGoogleSignIn={flow.isGoogleSignIn}
            onSubmit={flow.onCreateAccountSubmit}
            onRegister={flow.completeRegistration}
          />
        ) : null}
        {place === 3 ? <VerifyOTP formValues={formValues} next={() => moveTo(4)} /> : null}
        {place === 4 ? <CreatePassword formValues={formValues} onSubmit={flow.completeRegistration} loading={flow.loading} /> : null}
      </KeyboardAvoidingView>
    </EntryPage>
  );
}
