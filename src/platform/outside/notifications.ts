import { requestPermissionsAsync } from 'expo-notifications';

/** Asks whether the app may post notifications. Nothing waits for the answer: a refusal only keeps pushes out of sight. */
export function askForNotifications(): void {
  requestPermissionsAsync().catch(() => {});
}
