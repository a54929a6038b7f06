/** A business location. Its id goes to every request whose answer depends on the location. */
export interface Location {
  id: number;
  name: string;
  address?: string;
}

type Period = 'today' | 'week' | 'month';
type Figure = 'total_sales' | 'orders' | 'product_sold' | 'new_customers' | 'website_visit';
export type HomeStats = Partial<Record<Figure, Partial<Record<Period, number>>>>;

export interface NotificationPopupState {
  visible: boolean;
  data: object | null;
}

export interface GlobalState {
  stats: HomeStats;
  /** On which the figures came, as "2026-05-16". */
  statsDay: string;
  isFirstLaunch: boolean;
  onboardingStatus: number;
  storeSetupStatus: number;
  showTabbarWalkthrough: boolean;
  quickActionsWalkthrough: boolean;
  /** The More tab's hint is to open again: a step back from the quick actions. */
  showMoreWalkthrough: boolean;
  userhasSeenWalkthrough: boolean;
  showUserReferralProgramme: boolean;
  showOnboardingTaskScreenOnsignin: boolean;
  customizationOnboardingStatus: number;
  countries: { name: string }[];
  states: string[];
  locations: Location[];
  currentLocation: Location | null;
  assigned_locations: Location[];
  hasViewedLocationModal: boolean;
  showNotificationPopupModal: NotificationPopupState;
  /** Where identity verification returns to when it ends. */
  redirectKycTo: string | null;
  userOnGoogleSignin: boolean;
}

declare module '@/state/rootState' {
  interface RootState {
    global: GlobalState;
  }
}
