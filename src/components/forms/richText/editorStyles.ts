import { StyleSheet } from 'react-native';
import { Colors } from '@/theme';
import { calibreFontFaceCss } from './calibreFontFaceCss';
import type { EditorStyle } from './messages';

/** How the text of every editor looks. */
export const contentStyle: EditorStyle = {
  color: Colors.black,
  caretColor: Colors.accentDark,
  placeholderColor: Colors.grey,
  initialCSSText: `${calibreFontFaceCss} a { color: ${Colors.primary}; }`,
  contentCSSText: 'font-size: 17px; min-height: 100px; font-family: Calibre;',
};

/** The toolbar and its buttons. */
export const editorStyles = StyleSheet.create({
  toolbar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.grey8 },
  // Each as large as a finger needs, or as nine of them fit side by side on a narrow phone.
  place: { flex: 1, maxWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Colors.grey8,
  },
});
