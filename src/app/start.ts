import { onlineManager } from '@tanstack/react-query';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { LogBox } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { loadFirstScreen } from '@/navigation/root/loadFirstScreen';
import { onConnection } from '@/platform/connection';
import { loadFonts } from '@/platform/fonts';
import { crashReports } from '@/platform/outside/sentry';
import { supportChat } from '@/platform/outside/supportChat';

/** What must have happened before the first render. */
export function start() {
  crashReports.start();
  // It stays until the texts can be drawn in their own font.
  void preventAutoHideAsync();
  onlineManager.setEventListener(onConnection);
  loadFonts();
  // Covered screens are not drawn again until they are shown.
  enableFreeze();
  loadFirstScreen();
  LogBox.ignoreAllLogs();
  supportChat.configureNotifications();
}
