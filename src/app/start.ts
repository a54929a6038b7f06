import { onlineManager } from '@tanstack/react-query';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { LogBox } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { loadFirstScreen } from '@/navigation/root/loadFirstScreen';
import { onConnection } from '@/platform/connection';
import { loadFonts } from '@/platform/fonts';
import { crashReports } from '@/platform/outside/sentry';
import { supportChat } from '@/platform/outside/supportChat';

/** What must have happened before the first render. Returns the way to the first screen's code. */
export function start() {
  crashReports.start();
  // Early: it comes while the rest starts.
  const firstScreen = loadFirstScreen();
  // It stays until the texts can be drawn in their own font.
  void preventAutoHideAsync();
  onlineManager.setEventListener(onConnection);
  loadFonts();
  // Covered screens are not drawn again until they are shown.
  enableFreeze();
  LogBox.ignoreAllLogs();
  supportChat.configureNotifications();
  return firstScreen;
}
