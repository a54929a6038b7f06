import { Asset } from 'expo-asset';
import { fontsMap } from '@/theme/fonts';

/**
 * Names the fonts to the browser, which fetches each one when a text first needs it. Waiting for all fourteen, as a phone
 * does with the files that it has, would hold the app back for 4 MB.
 */
export function loadFonts() {
  const style = document.createElement('style');
  style.textContent = Object.entries(fontsMap)
    .map(([name, file]) => `@font-face { font-family: ${name}; src: url(${Asset.fromModule(file).uri}); font-display: swap; }`)
    .join('\n');
  document.head.append(style);
}

export const useFontsLoaded = () => true;
