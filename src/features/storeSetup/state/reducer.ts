/*
 * Holds the chosen goals and the business details in the store. Each setter replaces its own field
 * and keeps the other; a reset brings back `initialState`, with both null.
 */
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { StoreSetupState } from '../types';
import type * as actions from './actions';

const initialState: StoreSetupState = {
  reason: null,
  onboarding_basic_data: null,
};

export const StoreSetupReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'store-setup/SET_REASON_FOR_STARTING': (state, { reason }) => ({ ...state, reason }),
  'store-setup/ONBOARDING_BASIC_SETUP_DATA': (state, data) => ({ ...state, onboarding_basic_data: data }),
  'store-setup/RESET_STORE_SETUP_DATA': () => initialState,
});
