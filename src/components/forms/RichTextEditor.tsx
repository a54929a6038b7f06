import { bound } from './bound';
import { CustomRichEditor } from './CustomRichEditor';

/** The editor bound to the field `name` of its form. */
export const RichTextEditor = bound(CustomRichEditor);
