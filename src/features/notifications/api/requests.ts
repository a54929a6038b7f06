/*
 * Sends the notification requests: a GET for the list, which a caller can abort through its
 * signal, a PATCH to read one and a POST to read all.
 */
import { Request } from '@/services/rest';
import { GET_NOTIFICATIONS_URL, READ_ALL_NOTIFICATIONS_URL, READ_NOTIFICATION_URL } from '../constants';
import type { Notification } from '../types';

export const fetchNotifications = (signal?: AbortSignal) => Request.get<{ notifications?: Notification[] }>({ path: GET_NOTIFICATIONS_URL(), signal });
export const readNotificationRequest = (id: number | string) => Request.patch<unknown>({ path: READ_NOTIFICATION_URL(id) });
export const readAllNotificationsRequest = () => Request.post<unknown>({ path: READ_ALL_NOTIFICATIONS_URL() });
