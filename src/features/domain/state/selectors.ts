import type { RootState } from '@/state/rootState';
import { UI_STATE_FETCHING_DOMAINS } from '../constants';

export const areDomainsLoading = ({ domain }: RootState) => domain.uiState === UI_STATE_FETCHING_DOMAINS;
