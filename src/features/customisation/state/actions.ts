export const SYNC_CUSTOMIZATION_ONBOARDING_STATUS = 'customization/SYNC_CUSTOMIZATION_ONBOARDING_STATUS';
export const POST_CUSTOMIZATION_ONBOARDING_COMPLETED_STATUS = 'customization/POST_CUSTOMIZATION_ONBOARDING_COMPLETED_STATUS';

/** Compares what the phone knows of the introduction with the account's own flag. */
export const syncCustomizationOnboardingStatus = (onboardingStatus: number) =>
  ({ type: SYNC_CUSTOMIZATION_ONBOARDING_STATUS, payload: { onboardingStatus } }) as const;
/** For when the merchant has seen the introduction. */
export const postCustomizationOnboardingCompletedStatus = () => ({ type: POST_CUSTOMIZATION_ONBOARDING_COMPLETED_STATUS }) as const;
