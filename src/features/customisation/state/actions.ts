import type { CustomizationConfig, ThemeColor } from '../types';

export const SYNC_CUSTOMIZATION_ONBOARDING_STATUS = 'customization/SYNC_CUSTOMIZATION_ONBOARDING_STATUS';
export const POST_CUSTOMIZATION_ONBOARDING_COMPLETED_STATUS = 'customization/POST_CUSTOMIZATION_ONBOARDING_COMPLETED_STATUS';

/** Compares what the phone knows of the introduction with the account's own flag. */
export const syncCustomizationOnboardingStatus = (onboardingStatus: number) =>
  ({ type: SYNC_CUSTOMIZATION_ONBOARDING_STATUS, payload: { onboardingStatus } }) as const;
/** For when the merchant has seen the introduction. */
export const postCustomizationOnboardingCompletedStatus = () => ({ type: POST_CUSTOMIZATION_ONBOARDING_COMPLETED_STATUS }) as const;

// Nothing sends these so far: the website's screen loads and keeps what it edits itself.

export const FETCH_ALL_THEME_COLORS = 'customization/FETCH_ALL_THEME_COLORS';
export const FETCH_CUSTOMIZATION_CONFIG = 'customization/FETCH_CUSTOMIZATION_CONFIG';

export const fetchAllThemeColors = () => ({ type: FETCH_ALL_THEME_COLORS }) as const;
export const setThemeColors = (themeColors: ThemeColor[]) => ({ type: 'customization/SET_THEME_COLORS', payload: { themeColors } }) as const;
export const fetchCustomizationConfig = () => ({ type: FETCH_CUSTOMIZATION_CONFIG }) as const;
export const setCustomizationConfig = (config: CustomizationConfig) => ({ type: 'customization/SET_CUSTOMIZATION_CONFIG', payload: { config } }) as const;
