import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { NotificationState } from '../types';
import type * as actions from './actions';

const initialState: NotificationState = {
  notifications: [],
};

export const NotificationReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'notifications/SET_NOTIFICATIONS': (state, { notifications }) => ({ ...state, notifications }),
});
