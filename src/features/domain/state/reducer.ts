import { sliceReducer } from '@/state/slice';
import { UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import type { DomainState } from '../types';

export const initialState: DomainState = {
  uiState: UI_STATE_FETCHING_DOMAINS_DONE,
  domains: [],
  paymentHistory: [],
  isDomainLiveModalVisible: false,
  liveDomain: '',
};

export const DomainReducer = sliceReducer()(initialState, {});
