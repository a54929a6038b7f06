import { ask, latest } from '@/state/effects';
import type { ActionCallback } from '@/state/slice';
import { isRefusal } from '@/utils/answer';
import * as requests from '../api/requests';
import { EMAIL_TAKEN } from '../constants';
import * as actions from './actions';

/** Sends a command. Its sender alone can put the screen right after a failure, and so tells of it too. */
function* submit(request: () => Promise<unknown>, callback: ActionCallback) {
  let answer: unknown;
  try {
    answer = yield* ask(request);
  } catch (error) {
    callback('error', error);
    return;
  }
  callback('success', answer);
}

const register = ({ payload: { data }, callback }: ReturnType<typeof actions.registerUser>) => submit(() => requests.register(data), callback);
const sendOTP = ({ payload, callback }: ReturnType<typeof actions.sendOTP>) => submit(() => requests.requestCode(payload), callback);
const verifyOTP = ({ payload: { queryString, otp }, callback }: ReturnType<typeof actions.verifyOTP>) =>
  submit(() => requests.checkCode(queryString, otp), callback);
const SendtoServerGoogleAuthCallback = ({ payload, callback }: ReturnType<typeof actions.serverGoogleAuthCallback>) =>
  submit(() => requests.sendGoogleCode(payload), callback);

const confirmEmailAvailability = ({ payload, callback }: ReturnType<typeof actions.checkEmailAvailability>) =>
  submit(
    () => requests.checkEmail(payload),
    (status, answer) => {
      if (status === 'success' && (answer as { status?: unknown } | null)?.status) callback('error', EMAIL_TAKEN);
      else callback(status, answer);
    },
  );

/** A refusal belongs under the field that was checked; whatever else goes wrong must not keep anyone from registering. */
const prevalivatefields = ({ payload, callback }: ReturnType<typeof actions.prevalidateSignupField>) =>
  submit(
    () => requests.checkFields(payload),
    (status, answer) => {
      if (status === 'success' && answer) callback('success', answer);
      if (status === 'error' && isRefusal(answer)) callback('error', (answer as { data?: { message?: string } }).data?.message);
    },
  );

/** Registers what this area does in the background. */
export function* authSaga() {
  yield latest(actions.REGISTER_USER, register);
  yield latest(actions.SERVER_GOOGLE_AUTH_CALLBACK, SendtoServerGoogleAuthCallback);
  yield latest(actions.SEND_OTP, sendOTP);
  yield latest(actions.VERIFY_OTP, verifyOTP);
  yield latest(actions.CHECK_EMAIL_AVAILABILITY, confirmEmailAvailability);
  yield latest(actions.PREVALIDATE_SIGNUP_FIELD, prevalivatefields);
}
