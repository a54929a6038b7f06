/*
 * Reads the global slice for components and workers. What came from the back end or from storage
 * goes through the readers first, so malformed entries don't reach the callers. Lists are
 * memoized, because a reader builds a new array on each run, and a new array would make subscribed
 * components render again.
 */
import { createSelector } from 'reselect';
import { listOf, recordsOf, textOf } from '@/utils/answer';
import type { RootState } from '../rootState';
import { readLocation, readLocations, readStats } from './read';

export const getGlobalData = (state: RootState) => state.global;
export const getStats = (state: RootState) => readStats(state.global.stats);
/**
 * Null also when something is stored that has no id.
 */
export const getCurrentLocation = (state: RootState) => readLocation(state.global.currentLocation);
export const getLocationsData = createSelector((state: RootState) => state.global.locations, readLocations);
export const getAssignedLocations = createSelector((state: RootState) => state.global.assigned_locations, readLocations);
export const getShowNotificationPopupModal = (state: RootState) => state.global.showNotificationPopupModal;
export const getRedirectKycTo = (state: RootState) => state.global.redirectKycTo;

const asOption = (name: string) => ({ value: name, label: name });
/**
 * Entries that give no text are dropped, so an option never has an empty label.
 */
export const getStates = createSelector(
  (state: RootState) => state.global.states,
  (states) => listOf(states).map(textOf).filter(Boolean),
);
/**
 * Builds on `getStates`, so the options are made anew only when the stored list changes.
 */
export const getStatesForSelect = createSelector(getStates, (states) => states.map(asOption));
export const getCountriesFromStoreForSelect = createSelector(
  (state: RootState) => state.global.countries,
  (countries) =>
    recordsOf(countries)
      .map(({ name }) => textOf(name))
      .filter(Boolean)
      .map(asOption),
);
