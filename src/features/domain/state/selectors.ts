import type { RootState } from '@/state/rootState';
import { UI_STATE_FETCHING_DOMAINS } from '../constants';

/** After a payment, or a purchase whose answer was lost, they tell what is paid for already: nothing is sold until they have come. */
export const areDomainsLoading = ({ domain }: RootState) => domain.uiState === UI_STATE_FETCHING_DOMAINS;
