import { sliceReducer, type CreatorsOf } from '@/state/slice';
import { UI_STATE_FETCHING_DOMAINS_DONE } from '../constants';
import type { DomainState } from '../types';
import type * as actions from './actions';

const initialState: DomainState = {
  uiState: UI_STATE_FETCHING_DOMAINS_DONE,
  domains: [],
  hasDomains: false,
  paymentHistory: [],
  isDomainLiveModalVisible: false,
  liveDomain: '',
};

export const DomainReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'domains/SET_DOMAINS': (state, { domains }) => {
    // A domain that moved on while the pages were fetched comes twice.
    const added = domains.filter(({ id }) => state.domains.every((held) => held.id !== id));
    // The very same list, if nothing came: one that changes at its end asks for the next page by itself, again and again.
    return added.length > 0 ? { ...state, domains: [...state.domains, ...added] } : state;
  },
  'domains/REFRESH_DOMAIN': (state, { domains }) => ({ ...state, domains, hasDomains: true }),
  'domain/SET_DOMAIN_UI_STATE': (state, { uiState }) => ({ ...state, uiState }),
  'domain/SET_DOMAIN_PAYMENT_HISTORY': (state, { paymentHistory }) => ({ ...state, paymentHistory }),
  'domain/SET_DOMAIN_LIVE_MODAL': (state, announced) => ({ ...state, ...announced }),
});
