/*
 * Turns the onboarding progress into the four entries of the launch checklist, in the order in
 * which they are shown. getCurrentStepToActivate decides what is done, and each of its flags picks
 * a subtitle and becomes isDone. Opening an entry navigates to its screen with a parameter that
 * marks the task. Nothing is stored or loaded, so the checklist can call this on each render.
 */
import { SCREEN_ADD_PRODUCT } from '@/features/products/constants';
import { SCREEN_ADD_SHIPPING_TYPE } from '@/features/shipping/constants';
import { navigateToRoute } from '@/navigation/core/navigate';
import { STEPS_TO_COMPLETE_ONBOARDING } from '../../constants';
import { getCurrentStepToActivate } from '../../logic/onboardingSteps';
import type { OnboardingProgress } from '../../types';

interface LaunchStep {
  /**
   * Serves as the React key of the card, so it has to differ from step to step.
   */
  id: number;
  title: string;
  subtitle: string;
  isDone: boolean;
  /** Each of the screens returns to the checklist once it has saved, and has the shop's record loaded again. */
  open: () => void;
}

/**
 * Goes along to all four screens, so a new step needs it as well to be opened in the same way.
 */
const task = { onboarding_completion_task: true };

/** What is left to do before the website can be launched, and what is done. The progress may be older than the bank account. */
export function launchSteps(progress: OnboardingProgress, hasBankAccount: boolean): LaunchStep[] {
  // The bank step needs more than an account: with { bank: true } alone it is still open and the
  // count stays at 0.
  const { hascompletedBankAndPaymentMethod, hasUpdatedStoreInfo, hasCompletedShipping, hasAddedProduct } = getCurrentStepToActivate(progress);
  return [
    {
      id: STEPS_TO_COMPLETE_ONBOARDING.ADD_BANK_DETAILS,
      title: 'Add bank details to receive payments',
      subtitle: hascompletedBankAndPaymentMethod
        ? 'You can update your payment method anytime from the More tab > Payment Methods'
        : 'This will allow you to start collecting payments on your website.',
      isDone: hascompletedBankAndPaymentMethod,
      // An account known from either source is enough. With a progress of {} and an account in the
      // state, the card leads to ENABLE_PAYMENT_METHOD, and the merchant is not asked for the
      // account twice.
      open: () => navigateToRoute(progress.bank || hasBankAccount ? 'ENABLE_PAYMENT_METHOD' : 'BANK_INFORMATION', task),
    },
    {
      id: STEPS_TO_COMPLETE_ONBOARDING.COMPLETE_STORE_INFORMATION,
      title: 'Complete store information',
      subtitle: hasUpdatedStoreInfo
        ? 'You can update your store information anytime from the More tab > Store Information'
        : 'Add your store currency, logo and other relevant things to your website',
      isDone: hasUpdatedStoreInfo,
      open: () => navigateToRoute('STORE_INFORMATION', task),
    },
    {
      id: STEPS_TO_COMPLETE_ONBOARDING.ADD_SHIPPING_PRICE,
      title: 'Add shipping prices on your website',
      subtitle: hasCompletedShipping
        ? 'You can add more shipping methods anytime from the More tab > Shipping'
        : 'Add shipping prices on your website for your customers to checkout',
      isDone: hasCompletedShipping,
      // The spread merges both into one object: the action and onboarding_completion_task: true.
      open: () => navigateToRoute('SHIPPING_TYPE', { action: SCREEN_ADD_SHIPPING_TYPE, ...task }),
    },
    {
      id: STEPS_TO_COMPLETE_ONBOARDING.ADD_PRODUCT_TO_STORE,
      title: 'Add products to your store',
      subtitle: hasAddedProduct
        ? 'You can always add more products anytime from the Products page'
        : 'Add your first product to your website. You can add more later',
      isDone: hasAddedProduct,
      open: () => navigateToRoute('PRODUCT', { action: SCREEN_ADD_PRODUCT, ...task }),
    },
  ];
}
