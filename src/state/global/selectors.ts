import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../rootState';

const selectGlobal = (state: RootState) => state.global;

export const getGlobalData = selectGlobal;
export const getGlobalDataSelector = selectGlobal;
export const getCurrentLocation = (state: RootState) => state.global.currentLocation;
export const getLocationsData = (state: RootState) => state.global.locations;
export const getAssignedLocations = (state: RootState) => state.global.assigned_locations;
export const getShowNotificationPopupModal = (state: RootState) => state.global.showNotificationPopupModal;
export const getRedirectKycTo = (state: RootState) => state.global.redirectKycTo;

const none: string[] = [];
const asOption = (name: string) => ({ value: name, label: name });
export const getStates = (state: RootState) => state.global.states ?? none;
export const getStatesForSelect = createSelector(getStates, (states) => states.map(asOption));
export const getCountriesFromStoreForSelect = createSelector(
  (state: RootState) => state.global.countries,
  (countries) => (countries ?? []).map(({ name }) => asOption(name)),
);
