/*
 * Builds the actions of the store set-up. Those with a `callback` are commands, which the sagas in
 * worker.ts pick up by the exported type names and answer with 'success' or 'error' and a value.
 * The others only carry data to the reducer, which matches their types as literals, so a type
 * changed here must be changed there too.
 */
import type { ActionCallback } from '@/state/slice';
import type { BasicSetupData, BasicSetupRequest } from '../types';

export const PREVALIDATE_STORE_SETUP_DATA = 'store-setup/PREVALIDATE_STORE_SETUP_DATA';
export const BASIC_SETUP_UPDATE = 'store-setup/BASIC_SETUP_UPDATE';
export const SET_SETUP_STORE = 'store-setup/SET_SETUP_STORE';
export const SET_UPDATE_STORE_SETUP = 'store-setup/SET_UPDATE_STORE_SETUP';

export const setReasonForStarting = (reason: string[]) => ({ type: 'store-setup/SET_REASON_FOR_STARTING', payload: { reason } }) as const;
/**
 * The reducer keeps this payload whole, so what is read back is `{ basic_data }`.
 */
export const onboardingBasicSetupData = (basic_data: BasicSetupData) => ({ type: 'store-setup/ONBOARDING_BASIC_SETUP_DATA', payload: { basic_data } }) as const;
export const resetStoreSetupData = () => ({ type: 'store-setup/RESET_STORE_SETUP_DATA' }) as const;

/** Asks whether the business details could be saved. A refusal names the fields. */
export const prevalidateStoreSetupData = (payload: BasicSetupData, callback: ActionCallback) =>
  ({ type: PREVALIDATE_STORE_SETUP_DATA, payload, callback }) as const;
/**
 * A failure reaches the callback alone; the saga shows no message for it.
 */
export const basicSetupUpdate = (payload: BasicSetupRequest, callback: ActionCallback) => ({ type: BASIC_SETUP_UPDATE, payload, callback }) as const;
export const setSetupStore = (data: object, callback: ActionCallback) => ({ type: SET_SETUP_STORE, payload: { data }, callback }) as const;
/** The present shop's id goes with the fields. */
export const setUpdateStoreSetup = (data: object, callback: ActionCallback) => ({ type: SET_UPDATE_STORE_SETUP, payload: { data }, callback }) as const;
