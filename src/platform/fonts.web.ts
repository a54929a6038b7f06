import { Asset } from 'expo-asset';
import type { Fonts } from '@/theme/fonts';

/** The faces are those of Source Sans 3, which has the Naira sign. */
const fontsMap: Record<keyof typeof Fonts, number> = {
  Calibre: require('@expo-google-fonts/source-sans-3/400Regular/SourceSans3_400Regular.ttf'),
  CalibreItalic: require('@expo-google-fonts/source-sans-3/400Regular_Italic/SourceSans3_400Regular_Italic.ttf'),
  CalibreThin: require('@expo-google-fonts/source-sans-3/200ExtraLight/SourceSans3_200ExtraLight.ttf'),
  CalibreThinItalic: require('@expo-google-fonts/source-sans-3/200ExtraLight_Italic/SourceSans3_200ExtraLight_Italic.ttf'),
  CalibreLight: require('@expo-google-fonts/source-sans-3/300Light/SourceSans3_300Light.ttf'),
  CalibreLightItalic: require('@expo-google-fonts/source-sans-3/300Light_Italic/SourceSans3_300Light_Italic.ttf'),
  CalibreMedium: require('@expo-google-fonts/source-sans-3/500Medium/SourceSans3_500Medium.ttf'),
  CalibreMediumItalic: require('@expo-google-fonts/source-sans-3/500Medium_Italic/SourceSans3_500Medium_Italic.ttf'),
  CalibreSemiBold: require('@expo-google-fonts/source-sans-3/600SemiBold/SourceSans3_600SemiBold.ttf'),
  CalibreSemiBoldItalic: require('@expo-google-fonts/source-sans-3/600SemiBold_Italic/SourceSans3_600SemiBold_Italic.ttf'),
  CalibreBold: require('@expo-google-fonts/source-sans-3/700Bold/SourceSans3_700Bold.ttf'),
  CalibreBoldItalic: require('@expo-google-fonts/source-sans-3/700Bold_Italic/SourceSans3_700Bold_Italic.ttf'),
  CalibreBlack: require('@expo-google-fonts/source-sans-3/900Black/SourceSans3_900Black.ttf'),
  CalibreBlackItalic: require('@expo-google-fonts/source-sans-3/900Black_Italic/SourceSans3_900Black_Italic.ttf'),
};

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
  // Those of every first page: asked for only when it is drawn, they would come after it.
  for (const name of ['Calibre', 'CalibreSemiBold'] satisfies (keyof typeof Fonts)[]) document.fonts.load(`1em ${name}`).catch(() => {});
}

export const useFontsLoaded = () => true;
