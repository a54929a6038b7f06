/*
 * Keeps the last known provider status, null until one arrives; a new answer replaces it whole,
 * and null clears it.
 */
import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { KycState } from '../types';
import type * as actions from './actions';

const initialState: KycState = {
  providerDetails: null,
};

export const kycReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'kyc/SET_KYC_SERVICE_PROVIDERS_STATUS': (state, { providerDetails }) => ({ ...state, providerDetails }),
});
