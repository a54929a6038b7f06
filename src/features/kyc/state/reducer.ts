import { sliceReducer } from '@/state/slice';
import type { KycState } from '../types';

export const initialState: KycState = {
  providerDetails: null,
};

export const kycReducer = sliceReducer()(initialState, {});
