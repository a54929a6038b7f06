import { createSelector } from 'reselect';
import type { RootState } from '@/state/rootState';
import { listOf } from '@/utils/answer';
import { readNotification } from '../logic/readNotification';

const getNotification = (state: RootState) => state.notification;
export const getAllNotifications = createSelector(getNotification, ({ notifications }) => listOf(notifications));
export const getUnreadCount = createSelector(getAllNotifications, (notifications) => notifications.filter((one) => !readNotification(one).isRead).length);
