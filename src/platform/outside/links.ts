import * as Linking from 'expo-linking';

/** `isFirst`: it started the app. The system may hand that one over again at a later start. */
export type LinkListener = (link: string, isFirst: boolean) => void;

/** The links that the app is opened with: the one that started it and later ones. */
export function onLink(listener: LinkListener): () => void {
  void Linking.getInitialURL().then((link) => {
    if (link) listener(link, true);
  });
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url, false));
  return () => subscription.remove();
}
