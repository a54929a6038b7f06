import { sliceReducer } from '@/state/slice';
import type { NotificationState } from '../types';

export const initialState: NotificationState = {
  notifications: [],
};

export const NotificationReducer = sliceReducer()(initialState, {});
