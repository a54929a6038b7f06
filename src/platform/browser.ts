import { Linking } from 'react-native';
import { openBrowserAsync } from 'expo-web-browser';
import { Colors } from '@/theme';

/**
 * Shows a page in a browser inside the app; `false` when it couldn't be opened. It ends when the user comes back, on Android as
 * soon as the page shows: the system doesn't tell more.
 */
export async function openInApp(url: string): Promise<boolean> {
  try {
    await openBrowserAsync(url, {
      enableBarCollapsing: true,
      showTitle: false,
      controlsColor: Colors.primary,
      toolbarColor: Colors.black,
      enableDefaultShareMenuItem: false,
    });
    return true;
  } catch {
    return false;
  }
}

/** Whether some app on the phone opens such addresses. */
export const canOpen = (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false);

/** Hands an address to the app that opens it (browser, mail, phone, chat); `false` when none did. */
export const openExternally = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
