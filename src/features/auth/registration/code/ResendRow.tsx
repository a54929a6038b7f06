/*
 * Lets the merchant ask for a new code after a wait that starts when the row appears. It shows the
 * countdown, then the link, then a spinner while the request runs. A new challenge goes into the
 * store and starts the countdown again, which hides the link.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { ShowFlashMessage } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { Colors, Typography } from '@/theme';
import { sendOTP, setOTPData } from '../../state/actions';
import type { OtpChallenge } from '../../types';
import { answerTo } from '../../logic/answerTo';
import { useWhileShown } from '../../logic/useWhileShown';
import { hasChallenge } from '../request';
import { useCountdown } from './useCountdown';

const WAIT_SECONDS = 120;

/** Offers another code once the last one has had its time to arrive. */
export function ResendRow({ email, first_name }: { email: string; first_name: string }) {
  // Wraps the handler of the answer, so that a challenge arriving after this step was left is
  // neither stored nor announced.
  const whileShown = useWhileShown();
  const wait = useCountdown(WAIT_SECONDS);
  const resendOTPComplete = (challenge: OtpChallenge) => {
    // VerifyOTP reads the challenge from the store when it submits, so from here on a typed code
    // is checked against the new one.
    dispatch(setOTPData(challenge));
    ShowFlashMessage({ message: 'We have sent another OTP to your email.', backgroundColor: Colors.primary });
    // The countdown begins again here alone: as long as no new challenge has come, it stays at 0
    // and the link can return.
    wait.restart();
  };
  const { run: resendCode, isBusy: isResending } = useChange({
    send: () => answerTo<OtpChallenge>((callback) => sendOTP({ email, first_name }, callback)),
    isDone: hasChallenge,
    handleDone: whileShown(resendOTPComplete),
  });

  return (
    <View style={styles.row}>
      <Text style={styles.text}>{"Didn't receive the code?"}</Text>
      {wait.isOver && !isResending ? <TextLink linkText="Resend Code" handleLinkPress={() => resendCode()} /> : null}
      {isResending ? <ActivityIndicator size="small" color={Colors.primary} aria-label="Sending a new code" /> : null}
      {wait.isOver ? null : (
        <Text style={styles.text}>
          {'Resend Code in '}
          <Text style={styles.time}>{wait.text}</Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 4, minHeight: 25 },
  text: { color: Colors.textGrey },
  time: { ...Typography.bodyBigMedium, color: Colors.primary },
});
