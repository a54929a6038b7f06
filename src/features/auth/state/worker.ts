import { handleError, internalAPIResource } from '@/services/rest';
import { isRefusal } from '@/utils/answer';
import { ask, latest } from '@/state/effects';
import type { ActionCallback } from '@/state/slice';
import * as urls from '../constants';
import * as actions from './actions';

/** Whoever registers has no session yet. */
const post = (path: string, body: object) => ask(() => internalAPIResource().post<unknown>(path, body, { isAuthRequired: false }));

/** Sends a command. Its sender learns of a failure before the user does: only he can put the screen right. */
function* submit(path: string, body: object, callback: ActionCallback) {
  let answer: unknown;
  try {
    answer = yield* post(path, body);
  } catch (error) {
    callback('error', error);
    // Without any error no answer came at all.
    handleError(error, error ? undefined : 'Please check network connection');
    return;
  }
  callback('success', answer);
}

const register = ({ payload: { data }, callback }: ReturnType<typeof actions.registerUser>) => submit(urls.REGISTER_URL(data.queryString), data, callback);
const sendOTP = ({ payload, callback }: ReturnType<typeof actions.sendOTP>) => submit(urls.SEND_OTP_URL(), payload, callback);
const verifyOTP = ({ payload: { queryString, otp }, callback }: ReturnType<typeof actions.verifyOTP>) =>
  submit(urls.VERIFY_OTP_URL(queryString), { otp }, callback);
const SendtoServerGoogleAuthCallback = ({ payload, callback }: ReturnType<typeof actions.serverGoogleAuthCallback>) =>
  submit(urls.GOOGLE_AUTH_CALLBACK_URL(payload), {}, callback);

function* confirmEmailAvailability({ payload, callback }: ReturnType<typeof actions.checkEmailAvailability>) {
  let answer: unknown;
  try {
    answer = yield* post(urls.CHECK_EMAIL_AVAILABILITY_URL(), payload);
  } catch (error) {
    callback('error', error);
    return;
  }
  if ((answer as { status?: unknown } | null)?.status) callback('error', urls.EMAIL_TAKEN);
  else callback('success', answer);
}

/** A refusal belongs under the field that was checked; whatever else goes wrong must not keep anyone from registering. */
function* prevalivatefields({ payload, callback }: ReturnType<typeof actions.prevalidateSignupField>) {
  let answer: unknown;
  try {
    answer = yield* post(urls.PREVALIDATE_SIGNUP_FIELDS_URL(), { ...payload });
  } catch (error) {
    if (isRefusal(error)) callback('error', (error as { data?: { message?: string } }).data?.message);
    return;
  }
  if (answer) callback('success', answer);
}

/** Registers what this area does in the background. */
export function* authWorker() {
  yield latest(actions.REGISTER_USER, register);
  yield latest(actions.SERVER_GOOGLE_AUTH_CALLBACK, SendtoServerGoogleAuthCallback);
  yield latest(actions.SEND_OTP, sendOTP);
  yield latest(actions.VERIFY_OTP, verifyOTP);
  yield latest(actions.CHECK_EMAIL_AVAILABILITY, confirmEmailAvailability);
  yield latest(actions.PREVALIDATE_SIGNUP_FIELD, prevalivatefields);
}
