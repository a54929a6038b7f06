/** The app's family, one registered name per weight and style: no text sets a weight of its own. */
const names = [
  'Calibre',
  'CalibreItalic',
  'CalibreThin',
  'CalibreThinItalic',
  'CalibreLight',
  'CalibreLightItalic',
  'CalibreMedium',
  'CalibreMediumItalic',
  'CalibreSemiBold',
  'CalibreSemiBoldItalic',
  'CalibreBold',
  'CalibreBoldItalic',
  'CalibreBlack',
  'CalibreBlackItalic',
] as const;

export const Fonts = Object.fromEntries(names.map((name) => [name, name])) as { readonly [Name in (typeof names)[number]]: Name };
