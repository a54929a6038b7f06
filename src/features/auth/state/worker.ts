import { handleError } from '@/services/rest';
import { isRefusal } from '@/utils/answer';
import { ask, latest } from '@/state/effects';
import type { ActionCallback } from '@/state/slice';
import * as requests from '../api/requests';
import { EMAIL_TAKEN } from '../constants';
import * as actions from './actions';

/** Sends a command. Its sender learns of a failure before the user does: only he can put the screen right. */
function* submit(request: () => Promise<unknown>, callback: ActionCallback) {
  let answer: unknown;
  try {
    answer = yield* ask(request);
  } catch (error) {
    callback('error', error);
    // Without any error no answer came at all.
    handleError(error, error ? undefined : 'Please check network connection');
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

function* confirmEmailAvailability({ payload, callback }: ReturnType<typeof actions.checkEmailAvailability>) {
  let answer: unknown;
  try {
    answer = yield* ask(() => requests.checkEmail(payload));
  } catch (error) {
    callback('error', error);
    return;
  }
  if ((answer as { status?: unknown } | null)?.status) callback('error', EMAIL_TAKEN);
  else callback('success', answer);
}

/** A refusal belongs under the field that was checked; whatever else goes wrong must not keep anyone from registering. */
function* prevalivatefields({ payload, callback }: ReturnType<typeof actions.prevalidateSignupField>) {
  let answer: unknown;
  try {
    answer = yield* ask(() => requests.checkFields(payload));
  } catch (error) {
    if (isRefusal(error)) callback('error', (error as { data?: { message?: string } }).data?.message);
    return;
  }
  if (answer) callback('success', answer);
}

/** Registers what this area does in the background. */
export function* authSaga() {
  yield latest(actions.REGISTER_USER, register);
  yield latest(actions.SERVER_GOOGLE_AUTH_CALLBACK, SendtoServerGoogleAuthCallback);
  yield latest(actions.SEND_OTP, sendOTP);
  yield latest(actions.VERIFY_OTP, verifyOTP);
  yield latest(actions.CHECK_EMAIL_AVAILABILITY, confirmEmailAvailability);
  yield latest(actions.PREVALIDATE_SIGNUP_FIELD, prevalivatefields);
}
