/*
 * Gathers the actions, constants, reducer and onboarding-step helpers of this area under a few
 * names for import.
 */
import { STEPS_TO_COMPLETE_ONBOARDING } from '../constants';
import { getCurrentStepToActivate } from '../logic/onboardingSteps';

export * as StoreSetupActions from './actions';
export * as StoreSetupConstants from '../constants';
export { StoreSetupReducer } from './reducer';
export const StoreSetupUtils = { getCurrentStepToActivate, STEPS_TO_COMPLETE_ONBOARDING };
