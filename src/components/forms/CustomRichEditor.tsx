import { lazy, Suspense } from 'react';
import type { EditorProps } from './richText/Editor';

// With its page and its font the editor weighs 100 KB: it loads when a screen first shows one.
const Editor = lazy(() => import('./richText/Editor'));

/**
 * The editor for formatted text; its value is HTML. It starts with the HTML that it is given and never loads the form's by itself.
 * Without its toolbar and disabled, it shows stored HTML.
 */
export const CustomRichEditor = (props: EditorProps) => (
  <Suspense>
    <Editor {...props} />
  </Suspense>
);
