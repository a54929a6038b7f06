import type { StoreMeta } from '@/state/settings/types';

/** How far the shop's set-up has come. Only the back end writes it. */
export type OnboardingProgress = NonNullable<StoreMeta['onBoard']>;

/** The business details, all of them texts. */
export interface BasicSetupData {
  store_name: string;
  /** In front of the storefront's domain. */
  subdomain: string;
  orders_per_week: string;
  staff_number: string;
  number_of_stores: string;
}

export interface BasicSetupRequest extends BasicSetupData {
  reason_for_starting_array: string[];
  /** The number of shops once more. */
  physical_store: string;
}

export interface StoreSetupState {
  /** The chosen goals as texts, in the order in which they were chosen. */
  reason: string[] | null;
  onboarding_basic_data: { basic_data: BasicSetupData } | null;
}

declare module '@/state/rootState' {
  interface RootState {
    storeSetup: StoreSetupState;
  }
}
