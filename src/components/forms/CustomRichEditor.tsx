import { lazy, Suspense } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme';
import type { EditorProps } from './richText/Editor';

// With its page and its font the editor weighs 100 KB: it loads when a screen first shows one.
const Editor = lazy(() => import('./richText/Editor'));

/**
 * The editor for formatted text; its value is HTML. It starts with the HTML that it is given and never loads the form's by itself.
 * Without its toolbar and disabled, it shows stored HTML.
 */
export const CustomRichEditor = ({ containerStyle, ...props }: EditorProps & { containerStyle?: StyleProp<ViewStyle> }) => (
  // There from the start: what lies below it keeps its place.
  <View style={[styles.box, containerStyle]}>
    <Suspense>
      <Editor {...props} />
    </Suspense>
  </View>
);

const styles = StyleSheet.create({ box: { minHeight: 200, borderWidth: 1, borderColor: Colors.borderGrey, borderRadius: 3 } });
