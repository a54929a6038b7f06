import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { MessagingState } from '../types';
import type * as actions from './actions';

export const initialState: MessagingState = {
  conversations: {},
  paging: {},
  filters: {},
};

export const MessagingReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'messaging/SET_CUSTOMER_FILTERS': (state, { filters }) => ({ ...state, filters }),
  'messaging/RESET_CONVERSATIONS': () => initialState,
});
