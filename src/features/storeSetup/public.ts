export { STEPS_TO_COMPLETE_ONBOARDING } from './constants';
export { getCurrentStepToActivate, type OnboardingStepStatus } from './logic/onboardingSteps';
