/*
 * Builds the app's text styles and the theme for form controls out of the shared colours and
 * fonts. One small maker gives a style its family, size, line height and black colour, the other
 * gives a theme font its family and weight. The form theme is exported by itself and again inside
 * the text styles, and both names lead to the same object, so a change through one shows through
 * the other.
 */
import { Colors } from './colors';
import { Fonts } from './fonts';

/**
 * Each call makes a new object, so no two styles share one. The cast widens the colour's type to
 * any string.
 */
const text = (fontFamily: string, fontSize: number, lineHeight: number) => ({ fontFamily, fontSize, lineHeight, color: Colors.black as string });
/**
 * The thickness comes from the family alone, so the weight is the same for all four faces; `as
 * const` keeps its type the literal and not any string.
 */
const face = (fontFamily: string) => ({ fontFamily, fontWeight: 'normal' as const });

/** For the controls of forms. */
export const paperTheme = {
  version: 2 as const,
  dark: false,
  roundness: 4,
  animation: { scale: 1 },
  colors: {
    primary: Colors.primary,
    text: Colors.black,
    error: Colors.red,
    background: Colors.white,
    placeholder: Colors.grey,
    disabled: Colors.grey,
  },
  fonts: {
    regular: face(Fonts.Calibre),
    medium: face(Fonts.CalibreMedium),
    light: face(Fonts.CalibreLight),
    thin: face(Fonts.CalibreThin),
  },
};

/**
 * Stands apart because an object literal can't read its own members while it is being built, and
 * `textInput` below copies these fields.
 */
const bodyBig = text(Fonts.Calibre, 17, 25);

export const Typography = {
  headerExtraLarge: text(Fonts.CalibreBold, 36, 40),
  headerLarge: text(Fonts.CalibreSemiBold, 30, 40),
  header: text(Fonts.CalibreSemiBold, 28, 32),
  header1: text(Fonts.CalibreSemiBold, 24, 28.8),
  header2: text(Fonts.CalibreSemiBold, 18, 26),
  body: text(Fonts.Calibre, 24, 20),
  bodyLarge: text(Fonts.Calibre, 21, 29),
  bodyLargeMedium: text(Fonts.CalibreMedium, 21, 29),
  bodyLargeMediumItalic: text(Fonts.CalibreMediumItalic, 21, 29),
  bodyLargeSemiBold: text(Fonts.CalibreSemiBold, 21, 29),
  bodyLargeBold: text(Fonts.CalibreBold, 21, 29),
  bodyBigger: text(Fonts.Calibre, 19, 27),
  bodyBiggerMedium: text(Fonts.CalibreMedium, 19, 27),
  bodyBiggerSemiBold: text(Fonts.CalibreSemiBold, 19, 27),
  bodyBig,
  bodyBigMedium: text(Fonts.CalibreMedium, 17, 25),
  bodyBigSemiBold: text(Fonts.CalibreSemiBold, 17, 25),
  bodyMedium: text(Fonts.Calibre, 15, 22),
  bodyMediumMedium: text(Fonts.CalibreMedium, 15, 22),
  bodyMediumSemiBold: text(Fonts.CalibreSemiBold, 15, 22),
  bodyMediumBold: text(Fonts.CalibreBold, 15, 22),
  bodySmall: text(Fonts.Calibre, 13, 21),
  bodySmallMedium: text(Fonts.CalibreMedium, 13, 21),
  bodySmallItalic: text(Fonts.CalibreItalic, 13, 21),
  bodySmallSemiBold: text(Fonts.CalibreSemiBold, 13, 21),
  bodyExtraSmall: text(Fonts.Calibre, 11, 21),
  bodyExtraSmallMedium: text(Fonts.CalibreMedium, 11, 21),
  bodyExtraSmallSemiBold: text(Fonts.CalibreSemiBold, 11, 21),
  /** Outlined fields that only show a choice and open a picker. */
  textInput: { ...bodyBig, alignContent: 'center' as const },
  paperTheme,
};
