import { ONBOARDING_STATUS_COMPLETE, ONBOARDING_STATUS_COMPLETE_LOCAL, ONBOARDING_STATUS_INCOMPLETE } from '@/constants/values';
import { ask, latest, read, send } from '@/state/effects';
import { setCustomizationOnboardingStatus } from '@/state/global/actions';
import { saveIntroductionSeen } from '../api/requests';
import * as actions from './actions';

function* syncStatus({ payload: { onboardingStatus } }: ReturnType<typeof actions.syncCustomizationOnboardingStatus>) {
  if (Number(onboardingStatus) !== ONBOARDING_STATUS_INCOMPLETE) return;
  const known = yield* read((state) => state.global.customizationOnboardingStatus);
  // The back end never heard of it: it is told again.
  if (known === ONBOARDING_STATUS_COMPLETE_LOCAL) yield* send(actions.postCustomizationOnboardingCompletedStatus());
  if (known === ONBOARDING_STATUS_COMPLETE) yield* send(setCustomizationOnboardingStatus(ONBOARDING_STATUS_INCOMPLETE));
}

function* saveCompletion() {
  yield* send(setCustomizationOnboardingStatus(ONBOARDING_STATUS_COMPLETE_LOCAL));
  try {
    const answer = yield* ask(saveIntroductionSeen);
    if (answer && answer.status) yield* send(setCustomizationOnboardingStatus(ONBOARDING_STATUS_COMPLETE));
  } catch {
    // The phone remembers that the back end has still to be told.
  }
}

/** Registers what this area does in the background. */
export function* customizationSaga() {
  yield latest(actions.SYNC_CUSTOMIZATION_ONBOARDING_STATUS, syncStatus);
  yield latest(actions.POST_CUSTOMIZATION_ONBOARDING_COMPLETED_STATUS, saveCompletion);
}
