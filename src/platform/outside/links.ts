import * as Linking from 'expo-linking';

/**
 * The links that the app is opened with: the one that started it and later ones. Android hands the first over again when the app
 * is reopened from the list of recent apps.
 */
export function onLink(listener: (link: string) => void): () => void {
  void Linking.getInitialURL().then((link) => {
    if (link) listener(link);
  });
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
