import { sliceReducer } from '@/state/slice';
import type { MessagingState } from '../types';

export const initialState: MessagingState = {
  conversations: {},
  paging: {},
  filters: {},
};

export const MessagingReducer = sliceReducer()(initialState, {});
