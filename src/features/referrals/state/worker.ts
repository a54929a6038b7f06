/*
 * Carries out the join when its action is dispatched, and hands the outcome to the callback that
 * the action brings along.
 */
import { ask, latest } from '@/state/effects';
import { isRefusal, saysNo } from '@/utils/answer';
import { joinProgramme } from '../api/requests';
import { ACTIVATE_REFERRAL_PROGRAMME, type activateRefferalProgramme } from './actions';

function* join({ payload, callback }: ReturnType<typeof activateRefferalProgramme>) {
  try {
    const answer = yield* ask(() => joinProgramme(payload));
    // An answer may arrive and still refuse, so its content is checked before it counts as
    // success.
    callback(isRefusal(answer) || saysNo(answer) ? 'error' : 'success', answer);
  } catch (failure) {
    // A request that throws is told as an error too, so the caller isn't left waiting.
    callback('error', failure);
  }
}

/** Registers what this area does in the background. */
export function* referralSaga() {
  yield latest(ACTIVATE_REFERRAL_PROGRAMME, join);
}
