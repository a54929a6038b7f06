import { CustomRichEditor } from '@/components/forms/CustomRichEditor';
import { Colors } from '@/theme';

const toolbar = {
  actions: [
    { name: 'Bold', icon: 'bold', command: 'bold' },
    { name: 'Italic', icon: 'italic', command: 'italic' },
    { name: 'Underline', icon: 'underline', command: 'underline' },
    { name: 'Bulleted list', icon: 'list', command: 'insertUnorderedList' },
    { name: 'Redo', icon: 'redo', command: 'redo' },
    { name: 'Undo', icon: 'undo', command: 'undo' },
    { name: 'Align left', icon: 'align-left', command: 'justifyLeft' },
    { name: 'Align centre', icon: 'align-center', command: 'justifyCenter' },
    { name: 'Align right', icon: 'align-right', command: 'justifyRight' },
  ],
  iconSize: 13,
  color: Colors.greyDark,
  activeColor: Colors.green,
} as const;

interface InvoiceNoteEditorProps {
  /** The HTML to start with. */
  start: string;
  handleChange: (html: string) => void;
  disabled: boolean;
}

export const InvoiceNoteEditor = ({ start, handleChange, disabled }: InvoiceNoteEditorProps) => (
  <CustomRichEditor
    toolbar={toolbar}
    initialContentHTML={start}
    placeholder="Enter Shipping Description"
    disabled={disabled}
    setFieldValue={handleChange}
    // Drawn by the phone's graphics chip, the page can take the app down with it.
    androidLayerType="software"
  />
);
