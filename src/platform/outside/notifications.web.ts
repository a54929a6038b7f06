/*
 * Records that the permission was asked for; no prompt appears.
 */
import { outside } from './standIn';

export function askForNotifications(): void {
  outside.record('notifications', 'askPermission');
}
