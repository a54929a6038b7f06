import { createSelector } from 'reselect';
import type { RootState } from '@/state/rootState';
import { listOf } from '@/utils/answer';
import { readNotification } from '../logic/readNotification';

export const getAllNotifications = createSelector((state: RootState) => state.notification.notifications, listOf);
export const getUnreadCount = createSelector(getAllNotifications, (notifications) => notifications.filter((one) => !readNotification(one).isRead).length);
