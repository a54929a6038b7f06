/*
 * Makes the actions that ask for the notifications and that put them in the store; whoever asks
 * may pass a callback to hear the outcome.
 */
import type { ActionCallback } from '@/state/slice';
import type { Notification } from '../types';

export const GET_NOTIFICATIONS = 'notifications/GET_NOTIFICATIONS';

export const getNotifications = (callback: ActionCallback | null = null) => ({ type: GET_NOTIFICATIONS, callback }) as const;
export const setNotifications = (notifications: Notification[] | undefined) =>
  ({ type: 'notifications/SET_NOTIFICATIONS', payload: { notifications } }) as const;
