/*
 * Joins the editing view, its toolbar and the link dialog into one editor. A pressed button goes
 * through `act`, which runs the command in the view at once, or first gets the picture or address
 * that it needs. Changed HTML comes back through `report`, and the commands that hold at the
 * cursor come back as `active`, which marks the buttons.
 */
import { useRef, useState } from 'react';
import { launchImagePicker } from '@/services/images/ImageUtils';
import { EditingView, type EditingViewRef, type EditingViewSettings } from './EditingView';
import { contentStyle } from './editorStyles';
import { EditorToolbar, type EditorAction, type ToolbarSettings } from './EditorToolbar';
import { LinkDialog } from './LinkDialog';

/**
 * `insertImage` and `createLink` need a value, so `act` treats them apart; the other commands go
 * to the page as they stand.
 */
const actions: EditorAction[] = [
  { name: 'Insert picture', icon: 'image', command: 'insertImage' },
  { name: 'Bold', icon: 'bold', command: 'bold' },
  { name: 'Italic', icon: 'italic', command: 'italic' },
  { name: 'Bulleted list', icon: 'list', command: 'insertUnorderedList' },
  { name: 'Numbered list', icon: 'list-numbered', command: 'insertOrderedList' },
  { name: 'Insert link', icon: 'link', command: 'createLink' },
  { name: 'Strike through', icon: 'strike-through', command: 'strikeThrough' },
  { name: 'Underline', icon: 'underline', command: 'underline' },
];

export interface EditorProps extends EditingViewSettings {
  textInputProps?: {
    disabled?: boolean;
    placeholder?: string;
    /** The HTML to start with. */
    value?: string;
    onChange?: (html: string) => void;
  };
  setFieldValue?: (html: string) => void;
  showToolbox?: boolean;
  /** Other buttons, or another look of them. */
  toolbar?: ToolbarSettings;
}

/** A small picture whose data stands in the text itself. Whoever backs out, or has no access, sees the text unchanged. */
async function pickPicture(): Promise<string | undefined> {
  try {
    const picture = await launchImagePicker({ width: 200, height: 200 });
    // A picture without data counts as none. With data, the result looks like
    // "data:image/jpeg;base64,QUJD".
    return picture?.base64 ? `data:${picture.mime};base64,${picture.base64}` : undefined;
  } catch {
    return undefined;
  }
}

/**
 * `settings` is spread after the values from `textInputProps` and so wins over them, while `ref`,
 * `disabled` and the handlers come later and can't be replaced. In the same way `toolbar` may
 * bring its own `actions`, but not `active`.
 */
export default function Editor({ textInputProps = {}, setFieldValue, showToolbox = true, toolbar, ...settings }: EditorProps) {
  const view = useRef<EditingViewRef>(null);
  const [active, setActive] = useState<string[]>([]);
  const [isLinking, setLinking] = useState(false);
  // An explicit false in `settings` wins over true in `textInputProps`, as `??` passes over only
  // null and undefined.
  const disabled = settings.disabled ?? textInputProps.disabled;
  const report = (html: string) => {
    // The screen hears of a change before the form does.
    textInputProps.onChange?.(html);
    setFieldValue?.(html);
  };
  const act = async ({ command }: EditorAction) => {
    if (command === 'createLink') return setLinking(true);
    if (command !== 'insertImage') return view.current?.run(command);
    const picture = await pickPicture();
    // Picking takes time, and the view may be gone by then, hence the `?.` after the wait.
    if (picture) view.current?.run(command, picture);
  };
  return (
    <>
      <EditingView
        placeholder={textInputProps.placeholder}
        initialContentHTML={textInputProps.value}
        editorStyle={contentStyle}
        {...settings}
        ref={view}
        disabled={disabled}
        handleChange={report}
        handleActiveChange={setActive}
      />
      {showToolbox ? <EditorToolbar actions={actions} {...toolbar} active={active} disabled={disabled} handleAction={(action) => void act(action)} /> : null}
      <LinkDialog
        isVisible={isLinking}
        handleInsert={(address) => {
          setLinking(false);
          view.current?.run('createLink', address);
        }}
        handleDismiss={() => setLinking(false)}
      />
    </>
  );
}
