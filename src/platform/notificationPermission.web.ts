/** In a browser the app posts no notifications. */
export function askForNotifications(): void {}
