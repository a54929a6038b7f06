import * as Linking from 'expo-linking';
import { storage } from '@/platform/storage';

const LAST_LAUNCH = 'last-launch-link';

/**
 * The links that the app is opened with: the one that started it and later ones. Android hands the launching link over again
 * when the app is reopened from the list of recent apps; a link that has started the app once counts no more.
 */
export function onLink(listener: (link: string) => void): () => void {
  void Linking.getInitialURL().then((link) => {
    if (!link || link === storage.get(LAST_LAUNCH)) return;
    storage.set(LAST_LAUNCH, link);
    listener(link);
  });
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
