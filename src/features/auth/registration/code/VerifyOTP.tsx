/*
 * Checks the code from the e-mail and moves on to the password. OTPInput reports the code after
 * each change, and both its action key and the button end in verifyCode. That sends the code with
 * the query of the challenge in the store; the answer brings the link for the registration, which
 * is stored before the next step opens. ResendRow can replace the challenge meanwhile.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SignupHeader } from '@/components/text/SignupHeader';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { isRecord } from '@/utils/answer';
import { useAppSelector, type RootState } from '@/state/rootState';
import { Typography } from '@/theme';
import { answerTo } from '../../logic/answerTo';
import { useWhileShown } from '../../logic/useWhileShown';
import { addRegistrationLink, verifyOTP } from '../../state/actions';
import { getOtPData } from '../../state/selectors';
import type { PendingRegistration } from '../../types';
import { hasChallenge, queryOf } from '../request';
import { StepPage } from '../StepPage';
import { OTPInput } from './OTPInput';
import { ResendRow } from './ResendRow';

const CODE_LENGTH = 6;
const SMALL_HEIGHT = 700;

/**
 * Gives undefined for a code of full length. Whether it is the right one is for the back end to
 * tell.
 */
function codeError(code: string) {
  if (!code) return 'Please enter the code';
  return code.length < CODE_LENGTH ? 'Please enter a valid otp' : undefined;
}

/** The third step: whether the e-mail address is the merchant's own. */
export function VerifyOTP({ formValues, next }: { formValues: PendingRegistration | null; next: () => void }) {
  // Without pending details the step still renders, with an empty address.
  const { email = '', first_name = '' } = formValues ?? {};
  // The store itself, because send needs the challenge of the moment it runs, not the one of the
  // last render.
  const store = useStore<RootState>();
  const whileShown = useWhileShown();
  const { height } = useWindowDimensions();
  const isAsked = hasChallenge(useAppSelector(getOtPData));
  // Nothing to say of a code that nobody has begun to type.
  const [code, setCode] = useState<string>();
  const error = code === undefined ? undefined : codeError(code);

  const onVerifyCodeComplete = (answer: { 'register-link': string }) => {
    // Stored before next(), so that the following step finds the link. The tracking in between
    // isn't awaited and can't hold the merchant up.
    dispatch(addRegistrationLink(answer['register-link']));
    void trackEvent(AnalyticsConstants.ZAVLO_VERIFIED_EMAIL, { email }, 'mixpanel');
    next();
  };
  const { run, isBusy: loading } = useChange({
    send: (otp: string) => {
      // A code sent again has brought a challenge of its own.
      const queryString = queryOf(getOtPData(store.getState())?.['submit-otp']);
      return answerTo<{ 'register-link': string }>((callback) => verifyOTP({ queryString, otp }, callback));
    },
    // An answer such as {} is no success: without the link there is nothing to send the
    // registration to.
    isDone: (answer) => isRecord(answer) && typeof answer['register-link'] === 'string',
    handleDone: whileShown(onVerifyCodeComplete),
  });
  // Checked in verifyCode as well as on the button, because the keyboard's action key calls
  // verifyCode directly, even while the button is disabled.
  const isReady = code !== undefined && !error && isAsked && !loading;
  const verifyCode = () => (isReady ? run(code) : undefined);

  // Shrinks in proportion below 700: at a height of 560, the width of 51 becomes 40.8 and the
  // height of 61 becomes 48.8. From 700 up, sizes stay as given.
  const scaleIfScreenSmall = (size: number) => (height < SMALL_HEIGHT ? (size * height) / SMALL_HEIGHT : size);
  return (
    <StepPage>
      <SignupHeader
        title="Verify Email Address"
        subTitle={
          <>
            Enter the code sent to your <Text style={Typography.bodyBigMedium}>{email}</Text>
          </>
        }
      />
      <OTPInput
        inputCount={CODE_LENGTH}
        inputStyle={{ width: scaleIfScreenSmall(51), height: scaleIfScreenSmall(61) }}
        handleTextChange={setCode}
        handleSubmit={verifyCode}
        error={error}
        autoFocus
      />
      <PrimaryButton title="Continue" handlePress={verifyCode} loading={loading} disabled={!isReady} containerStyle={styles.submit} />
      <ResendRow email={email} first_name={first_name} />
    </StepPage>
  );
}

const styles = StyleSheet.create({ submit: { marginVertical: 24 } });
