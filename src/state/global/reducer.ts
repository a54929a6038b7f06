/*
 * Holds the state of the global area and says how it changes with each action type. A handler is
 * found by the action's type and gets the state and the payload; it returns a copy with the named
 * fields replaced. Fields that it doesn't touch keep their identity, on which the memoized
 * selectors of this area depend: a changed walkthrough flag doesn't make them read the locations
 * anew.
 */
import { ONBOARDING_STATUS_COMPLETE, STORE_SETUP_STATUS_COMPLETE } from '@/constants/values';
import { sliceReducer, type CreatorsOf } from '../slice';
import type * as actions from './actions';
import type { GlobalState } from './types';

/**
 * What holds before anything was fetched. Both onboarding statuses and the store setup start as
 * complete and the walkthrough as seen, so a screen that relies on them takes the user for a
 * finished one until another status is stored.
 */
const initialState: GlobalState = {
  stats: {},
  statsDay: '',
  isFirstLaunch: true,
  onboardingStatus: ONBOARDING_STATUS_COMPLETE,
  storeSetupStatus: STORE_SETUP_STATUS_COMPLETE,
  showTabbarWalkthrough: false,
  quickActionsWalkthrough: false,
  showMoreWalkthrough: false,
  userhasSeenWalkthrough: true,
  showUserReferralProgramme: false,
  showOnboardingTaskScreenOnsignin: false,
  customizationOnboardingStatus: ONBOARDING_STATUS_COMPLETE,
  countries: [],
  states: [],
  locations: [],
  currentLocation: null,
  assigned_locations: [],
  hasViewedLocationModal: false,
  showNotificationPopupModal: { visible: false, data: null },
  redirectKycTo: null,
  userOnGoogleSignin: false,
};

/**
 * The creators' type is written out in a call of its own, since TypeScript can't infer the other
 * type arguments of a call in which one is given. The keys below must match the creators' types to
 * the letter.
 */
export const GlobalReducer = sliceReducer<CreatorsOf<typeof actions>>()(
  initialState,
  {
    // Figures and their day change together, so the day tells the age of the figures that are
    // shown, even after later requests have failed.
    SET_STATS: (state, { stats, day }) => ({ ...state, stats, statsDay: day }),
    SET_ONBOARDING_STATUS: (state, { onboardingStatus }) => ({ ...state, onboardingStatus }),
    // Here, as with some of the walkthroughs, payload and state use different names for the same
    // value.
    SET_STORE_SETUP_STATUS: (state, { setupStatus }) => ({ ...state, storeSetupStatus: setupStatus }),
    SET_CUSTOMIZATION_ONBOARDING_STATUS: (state, { customizationOnboardingStatus }) => ({ ...state, customizationOnboardingStatus }),
    SET_SHOW_TABBAR_WALKTHROUGH: (state, { status }) => ({ ...state, showTabbarWalkthrough: status }),
    SET_QUICK_ACTION_WALKTHROUGH: (state, { data }) => ({ ...state, quickActionsWalkthrough: data }),
    SET_MORE_WALKTHROUGH: (state, { data }) => ({ ...state, showMoreWalkthrough: data }),
    'global/USER_HAS_SEEN_WALKTHROUGH': (state, { status }) => ({ ...state, userhasSeenWalkthrough: status }),
    'global/SHOW_USER_REFERRAL_PROGRAMME': (state, { status }) => ({ ...state, showUserReferralProgramme: status }),
    SET_SHOW_ONBOARDING_TASK_SCREEN_ON_SIGNIN: (state, { status }) => ({ ...state, showOnboardingTaskScreenOnsignin: status }),
    'global/SET_COUNTRIES': (state, { countries }) => ({ ...state, countries }),
    'global/SET_STATES': (state, { states }) => ({ ...state, states }),
    'global/SET_LOCATIONS': (state, { locations }) => ({ ...state, locations }),
    'global/SET_CURRENT_LOCATION': (state, { location }) => ({ ...state, currentLocation: location }),
    'global/SET_ASSIGNED_LOCATIONS': (state, { locations }) => ({ ...state, assigned_locations: locations }),
    'global/SET_HAS_VIEWED_LOCATION_MODAL': (state, { status }) => ({ ...state, hasViewedLocationModal: status }),
    'global/SET_SHOW_NOTIFICATION_POPUP_MODAL': (state, { data }) => ({ ...state, showNotificationPopupModal: data }),
    'global/SET_KYC_REDIRECT_TO': (state, { redirectKycTo }) => ({ ...state, redirectKycTo }),
    'global/SET_GOOGLE_SIGN_IN': (state, { status }) => ({ ...state, userOnGoogleSignin: status }),
  },
  { isFirstLaunch: false },
);
