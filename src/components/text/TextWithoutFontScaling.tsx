/** Another name of `Text`, which keeps its size whatever font size the phone is set to. No screen uses it so far. */
export { Text as TextWithoutFontScaling } from './Text';
