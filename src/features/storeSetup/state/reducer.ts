import { sliceReducer } from '@/state/slice';
import type { StoreSetupState } from '../types';

export const initialState: StoreSetupState = {
  reason: null,
  onboarding_basic_data: null,
};

export const StoreSetupReducer = sliceReducer()(initialState, {});
