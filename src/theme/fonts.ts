/**
 * The app's family, one registered name per weight and style: no text sets a weight of its own.
 * The faces are those of Source Sans 3, which has the Naira sign.
 */
export const fontsMap = {
  Calibre: require('@expo-google-fonts/source-sans-3/400Regular/SourceSans3_400Regular.ttf') as number,
  CalibreItalic: require('@expo-google-fonts/source-sans-3/400Regular_Italic/SourceSans3_400Regular_Italic.ttf') as number,
  CalibreThin: require('@expo-google-fonts/source-sans-3/200ExtraLight/SourceSans3_200ExtraLight.ttf') as number,
  CalibreThinItalic: require('@expo-google-fonts/source-sans-3/200ExtraLight_Italic/SourceSans3_200ExtraLight_Italic.ttf') as number,
  CalibreLight: require('@expo-google-fonts/source-sans-3/300Light/SourceSans3_300Light.ttf') as number,
  CalibreLightItalic: require('@expo-google-fonts/source-sans-3/300Light_Italic/SourceSans3_300Light_Italic.ttf') as number,
  CalibreMedium: require('@expo-google-fonts/source-sans-3/500Medium/SourceSans3_500Medium.ttf') as number,
  CalibreMediumItalic: require('@expo-google-fonts/source-sans-3/500Medium_Italic/SourceSans3_500Medium_Italic.ttf') as number,
  CalibreSemiBold: require('@expo-google-fonts/source-sans-3/600SemiBold/SourceSans3_600SemiBold.ttf') as number,
  CalibreSemiBoldItalic: require('@expo-google-fonts/source-sans-3/600SemiBold_Italic/SourceSans3_600SemiBold_Italic.ttf') as number,
  CalibreBold: require('@expo-google-fonts/source-sans-3/700Bold/SourceSans3_700Bold.ttf') as number,
  CalibreBoldItalic: require('@expo-google-fonts/source-sans-3/700Bold_Italic/SourceSans3_700Bold_Italic.ttf') as number,
  CalibreBlack: require('@expo-google-fonts/source-sans-3/900Black/SourceSans3_900Black.ttf') as number,
  CalibreBlackItalic: require('@expo-google-fonts/source-sans-3/900Black_Italic/SourceSans3_900Black_Italic.ttf') as number,
};

type Family = keyof typeof fontsMap;
export const Fonts = Object.fromEntries(Object.keys(fontsMap).map((name) => [name, name])) as { readonly [Name in Family]: Name };
