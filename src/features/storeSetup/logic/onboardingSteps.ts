import { STEPS_TO_COMPLETE_ONBOARDING } from '../constants';
import type { OnboardingProgress } from '../types';

export interface OnboardingStepStatus {
  /** How many are done, in any order: not a position in the list. */
  number_of_steps_completed: number;
  hascompletedBankAndPaymentMethod: boolean;
  hasUpdatedStoreInfo: boolean;
  hasCompletedShipping: boolean;
  hasAddedProduct: boolean;
  hasCompletedOnboarding: boolean;
  /** The first that is not done; null when all are. */
  current_step_to_activate: (typeof STEPS_TO_COMPLETE_ONBOARDING)[keyof typeof STEPS_TO_COMPLETE_ONBOARDING] | null;
}

/** Which steps towards the launch of its website a shop has done, and which one comes next. */
export function getCurrentStepToActivate(progress: OnboardingProgress): OnboardingStepStatus {
  const steps = STEPS_TO_COMPLETE_ONBOARDING;
  const hascompletedBankAndPaymentMethod = Boolean(progress.bank && progress.payment_method);
  const hasUpdatedStoreInfo = Boolean(progress.completed_store_info);
  const hasCompletedShipping = Boolean(progress.hasShipping);
  const hasAddedProduct = Boolean(progress.created_first_product);
  const open = [
    hascompletedBankAndPaymentMethod ? null : steps.ADD_BANK_DETAILS,
    hasUpdatedStoreInfo ? null : steps.COMPLETE_STORE_INFORMATION,
    hasCompletedShipping ? null : steps.ADD_SHIPPING_PRICE,
    hasAddedProduct ? null : steps.ADD_PRODUCT_TO_STORE,
  ].filter((step) => step !== null);
  return {
    number_of_steps_completed: Object.keys(steps).length - open.length,
    hascompletedBankAndPaymentMethod,
    hasUpdatedStoreInfo,
    hasCompletedShipping,
    hasAddedProduct,
    hasCompletedOnboarding: open.length === 0,
    current_step_to_activate: open[0] ?? null,
  };
}
