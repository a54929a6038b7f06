import { BackHandler } from 'react-native';

/** Calls `listener` when the user goes back by the phone's own button or gesture; `true` means that nothing else should follow. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
