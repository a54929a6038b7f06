import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import type { DomainState } from '../types';
import type * as actions from './actions';

export const initialState: DomainState = {
  uiState: UI_STATE_FETCHING_DOMAINS_DONE,
  domains: [],
  paymentHistory: [],
  isDomainLiveModalVisible: false,
  liveDomain: '',
};

export const DomainReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'domains/SET_DOMAINS': (state, { domains }) => ({ ...state, domains: [...state.domains, ...domains] }),
  'domains/REFRESH_DOMAIN': (state, { domains }) => ({ ...state, domains }),
  'domain/SET_DOMAIN_UI_STATE': (state, { uiState }) => ({ ...state, uiState }),
});
