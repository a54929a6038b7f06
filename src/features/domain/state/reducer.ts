import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import type { DomainState } from '../types';
import type * as actions from './actions';

export const initialState: DomainState = {
  uiState: UI_STATE_FETCHING_DOMAINS_DONE,
  domains: [],
  hasDomains: false,
  paymentHistory: [],
  isDomainLiveModalVisible: false,
  liveDomain: '',
};

export const DomainReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  // A domain that moved on while the pages were fetched comes twice.
  'domains/SET_DOMAINS': (state, { domains }) =>
    ({ ...state, domains: [...state.domains, ...domains.filter(({ id }) => state.domains.every((held) => held.id !== id))] }),
  'domains/REFRESH_DOMAIN': (state, { domains }) => ({ ...state, domains, hasDomains: true }),
  'domain/SET_DOMAIN_UI_STATE': (state, { uiState }) => ({ ...state, uiState }),
  'domain/SET_DOMAIN_LIVE_MODAL': (state, announced) => ({ ...state, ...announced }),
});
