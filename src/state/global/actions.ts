/*
 * Makes the plain actions through which the rest of the app changes the global slice or sets its
 * workers going. Types held in constants of this module are listened for by `globalSaga`, which
 * fetches and then sends a `set…` action with the result; the reducer stores that under the key
 * equal to its type. `as const` keeps each type a literal, so that the reducer, typed by this
 * module's creators, can tell which payload belongs to which key.
 */
import { getApiDateFormat } from '@/utils/date';
import { INIT_STATE, LOGOUT } from '../actionTypes';
import type { ActionCallback } from '../slice';
import type { HomeStats, Location, NotificationPopupState } from './types';

/**
 * Used both to listen and, through `latest`, as the name of the run, so creator and worker must
 * share the one constant.
 */
export const RESOLVE_STATS = 'RESOLVE_STATS';
export const SET_PUSH_NOTIFICATION_TOKEN = 'SET_PUSH_NOTIFICATION_TOKEN';
export const GET_COUNTRIES = 'global/GET_COUNTRIES';
export const GET_STATES = 'global/GET_STATES';
export const GET_LOCATIONS = 'global/GET_LOCATIONS';

/**
 * Ends the guarded worker runs in progress, wherever they stand: each of them races its handler
 * against this type.
 */
export const logout = () => ({ type: LOGOUT }) as const;
export const initState = () => ({ type: INIT_STATE }) as const;
/**
 * Does nothing while no location is in use. Of two sent in quick succession only the later can
 * store figures.
 */
export const resolveStats = () => ({ type: RESOLVE_STATS }) as const;
/** Figures are those of the moment in which they come. */
export const setStats = (stats: HomeStats) => ({ type: 'SET_STATS', payload: { stats, day: getApiDateFormat(new Date(), 1) } }) as const;
/**
 * Handled with `every`: a second token doesn't end the registration of the first.
 */
export const setPushNotificationToken = (token: string) => ({ type: SET_PUSH_NOTIFICATION_TOKEN, payload: { token } }) as const;
export const setOnboardingStatus = (onboardingStatus: number) => ({ type: 'SET_ONBOARDING_STATUS', payload: { onboardingStatus } }) as const;
export const setStoreSetupStatus = (setupStatus: number) => ({ type: 'SET_STORE_SETUP_STATUS', payload: { setupStatus } }) as const;
export const setCustomizationOnboardingStatus = (customizationOnboardingStatus: number) =>
  ({ type: 'SET_CUSTOMIZATION_ONBOARDING_STATUS', payload: { customizationOnboardingStatus } }) as const;

export const setShowTabbarWalkthrough = (status: boolean) => ({ type: 'SET_SHOW_TABBAR_WALKTHROUGH', payload: { status } }) as const;
export const setQuickActionWalkthrough = (data: boolean) => ({ type: 'SET_QUICK_ACTION_WALKTHROUGH', payload: { data } }) as const;
export const setMoreWalkthrough = (data: boolean) => ({ type: 'SET_MORE_WALKTHROUGH', payload: { data } }) as const;
export const userHasSeenWalkthroughs = (status: boolean) => ({ type: 'global/USER_HAS_SEEN_WALKTHROUGH', payload: { status } }) as const;
export const ShowUserReferralProgramme = (status: boolean) => ({ type: 'global/SHOW_USER_REFERRAL_PROGRAMME', payload: { status } }) as const;
export const showOnboardingTasksScreenOnSignIn = (status: boolean) => ({ type: 'SET_SHOW_ONBOARDING_TASK_SCREEN_ON_SIGNIN', payload: { status } }) as const;

/**
 * The callback gets 'success' with the answer as it came, or 'error' with the failure. It isn't
 * called when sign-out or a newer request of the same type ends the run.
 */
export const getCountries = (callback: ActionCallback | null = null) => ({ type: GET_COUNTRIES, callback }) as const;
/**
 * Runs are told apart by type, not by country: asking for Chad while Ghana is on its way gives up
 * Ghana, and its callback stays silent.
 */
export const getStates = (country: string, callback: ActionCallback | null = null) => ({ type: GET_STATES, payload: { country }, callback }) as const;
export const setCountries = (countries: { name: string }[]) => ({ type: 'global/SET_COUNTRIES', payload: { countries } }) as const;
export const setStates = (states: string[]) => ({ type: 'global/SET_STATES', payload: { states } }) as const;

export const getLocations = () => ({ type: GET_LOCATIONS }) as const;
export const setLocations = (locations: Location[]) => ({ type: 'global/SET_LOCATIONS', payload: { locations } }) as const;
/**
 * Null means that none is in use; figures are then not fetched.
 */
export const setCurrentLocation = (location: Location | null) => ({ type: 'global/SET_CURRENT_LOCATION', payload: { location } }) as const;
export const setAssignedLocations = (locations: Location[]) => ({ type: 'global/SET_ASSIGNED_LOCATIONS', payload: { locations } }) as const;
export const setHasViewedLocationModal = (status: boolean) => ({ type: 'global/SET_HAS_VIEWED_LOCATION_MODAL', payload: { status } }) as const;

/**
 * Replaces the whole popup state, so hiding it takes both fields: `{ visible: false, data: null
 * }`.
 */
export const setShowNotificationPopupModal = (data: NotificationPopupState) =>
  ({ type: 'global/SET_SHOW_NOTIFICATION_POPUP_MODAL', payload: { data } }) as const;
export const SetRedirectKycTo = (redirectKycTo: string | null) => ({ type: 'global/SET_KYC_REDIRECT_TO', payload: { redirectKycTo } }) as const;
export const userOnGoogleSignin = (status: boolean) => ({ type: 'global/SET_GOOGLE_SIGN_IN', payload: { status } }) as const;

// Nothing sends or keeps these three so far.
export const setShowHomeScreenWalkthrough = (data: boolean) => ({ type: 'SET_SHOW_HOME_WALKTHROUGH', payload: { data } }) as const;
export const setShowHomeScreeTodoListReminder = (data: boolean) => ({ type: 'SET_SHOW_HOME_TODO_REMINDER', payload: { data } }) as const;
export const setFirebaseEnabledStatus = (status: boolean) => ({ type: 'SET_FIREBASE_ENABLED_STATUS', status }) as const;
