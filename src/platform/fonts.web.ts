/// <reference types="expo/types/metro-require" />

const weights = { Thin: 200, Light: 300, '': 400, Medium: 500, SemiBold: 600, Bold: 700, Black: 900 };

/** Which characters are in which of a face's files: Yoruba writes with some of the last one, and the Naira sign is in the second. */
const scripts = {
  latin: 'U+0-FF, U+131, U+152-153, U+2BB-2BC, U+2C6, U+2DA, U+2DC, U+2000-206F, U+2122, U+2191, U+2193, U+2212, U+2215',
  'latin-ext': 'U+100-2BA, U+2BD-2FF, U+1E00-1E9F, U+20A0-20C4, U+2C60-2C7F',
  vietnamese: 'U+300-301, U+303-304, U+308-309, U+323, U+329, U+1EA0-1EF9',
};

const addressOf: (file: string) => string = require.context(
  '../../node_modules/@fontsource/source-sans-3/files',
  false,
  /-(latin|latin-ext|vietnamese)-[2-7,9]00-(normal|italic)\.woff2$/,
);

/**
 * Names the fonts to the browser, which fetches each file when a text first needs it. Waiting for all of them, as a phone
 * does with the files that it has, would hold the app back.
 */
export function loadFonts() {
  const style = document.createElement('style');
  for (const [weight, number] of Object.entries(weights))
    for (const [suffix, slant] of [
      ['', 'normal'],
      ['Italic', 'italic'],
    ])
      for (const [script, characters] of Object.entries(scripts)) {
        const address = addressOf(`./source-sans-3-${script}-${number}-${slant}.woff2`);
        style.append(`@font-face { font-family: Calibre${weight}${suffix}; src: url(${address}); unicode-range: ${characters}; font-display: swap; }\n`);
      }
  document.head.append(style);
  // Those of every first page: asked for only when it is drawn, they would come after it.
  for (const weight of ['', 'SemiBold'] as const)
    for (const script of ['latin', 'latin-ext']) {
      const href = addressOf(`./source-sans-3-${script}-${weights[weight]}-normal.woff2`);
      document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'font', type: 'font/woff2', crossOrigin: '', href }));
    }
}

export const useFontsLoaded = () => true;
