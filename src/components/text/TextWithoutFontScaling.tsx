/** Every text of the app keeps its size, whatever font size the phone is set to; screens know the text by this name too. */
export { Text as TextWithoutFontScaling } from './Text';
