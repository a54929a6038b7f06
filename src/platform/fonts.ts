/** A phone has the fonts built in: `app.config.ts` names them. */
export const loadFonts = () => {};

export const useFontsLoaded = () => true;
