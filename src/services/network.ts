import type { ReactNode } from 'react';
import { showZavloFeedback } from './feedback';

export const NETWORK_ERROR_MESSAGE_NOT_REACHABLE = 'There was a problem connecting to the internet. Please check your network connection and try again.';
export const NETWORK_ERROR_MESSAGE_NOT_CONNECTED =
  "You don't seem to be connected to the internet or have an active data subscription. Please check your network connection and try again\n";

/** Tells the user that the network failed, with a link to what can be done about it. */
export function handleNetworkError(message = NETWORK_ERROR_MESSAGE_NOT_CONNECTED, title?: string, icon?: ReactNode): void {
  void showZavloFeedback({ body: message, title, customIcon: icon, hasInfoScreen: true });
}
