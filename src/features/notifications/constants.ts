/**
 * Builds the notification paths; the list's path carries a limit of 300.
 */
export const GET_NOTIFICATIONS_URL = () => 'notifications?limit=300';
export const READ_NOTIFICATION_URL = (id: number | string) => `notifications/${id}/read`;
export const READ_ALL_NOTIFICATIONS_URL = () => 'notifications/mark-all-read';
