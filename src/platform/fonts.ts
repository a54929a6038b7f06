import { useFonts } from 'expo-font';
import { fontsMap } from '@/theme/fonts';

export const loadFonts = () => {};

/** Whether every text can be drawn as meant. A font that can't be loaded must not hold the app back: the system's takes its place. */
export function useFontsLoaded(): boolean {
  const [isLoaded, error] = useFonts(fontsMap);
  return isLoaded || error !== null;
}
