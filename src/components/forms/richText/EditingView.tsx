import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { WebFrame, type WebFrameProps, type WebFrameRef } from '@/platform/WebFrame';
import { openPage } from '@/services/openPage';
import { editorPage } from './editorPage';
import { linkAddress } from './linkAddress';
import type { EditorStyle, FromPage, PageSettings, ToPage } from './messages';

export interface EditingViewRef {
  /** Runs one of the system's editing commands, such as "bold", where the cursor is. */
  run: (command: string, value?: string) => void;
}

/** Settings that a caller of the editor may give too. */
export interface EditingViewSettings extends Pick<WebFrameProps, 'androidLayerType'> {
  /** Read once, when the editor starts. */
  initialContentHTML?: string;
  placeholder?: string;
  disabled?: boolean;
  /** Whether a text higher than its room can be scrolled there. */
  scrollEnabled?: boolean;
  editorStyle?: EditorStyle;
}

interface EditingViewProps extends EditingViewSettings {
  ref?: Ref<EditingViewRef>;
  /** Gets the whole HTML after each change; an empty text when nothing is left. */
  handleChange?: (html: string) => void;
  /** Gets the commands that hold where the cursor is. */
  handleActiveChange?: (commands: string[]) => void;
}

const source = { html: editorPage };

/** Shows HTML and lets it be edited, as high as the text. */
export function EditingView({
  ref,
  initialContentHTML = '',
  placeholder = '',
  disabled = false,
  scrollEnabled = true,
  editorStyle = {},
  androidLayerType,
  handleChange,
  handleActiveChange,
}: EditingViewProps) {
  const frame = useRef<WebFrameRef>(null);
  const html = useRef(initialContentHTML);
  // A page that the system threw away reloads, and goes on with what was typed.
  const [loads, setLoads] = useState(0);
  const [height, setHeight] = useState(100);
  const send = (message: ToPage) => frame.current?.send(JSON.stringify(message));
  useImperativeHandle(ref, () => ({ run: (command, value) => send({ type: 'run', command, value }) }), []);

  const settings = JSON.stringify({ disabled, placeholder, scrollEnabled, style: editorStyle });
  useEffect(() => {
    if (loads > 0) send({ type: 'settings', settings: JSON.parse(settings) as PageSettings });
  }, [loads, settings]);
  useEffect(() => {
    if (loads > 0) send({ type: 'start', html: html.current });
  }, [loads]);

  const receive = (text: string) => {
    const message = JSON.parse(text) as FromPage;
    switch (message.type) {
      case 'ready':
        setLoads((count) => count + 1);
        break;
      case 'change':
        html.current = message.html;
        handleChange?.(message.html);
        break;
      case 'active':
        handleActiveChange?.(message.commands);
        break;
      case 'link':
        void openPage(linkAddress(message.address));
        break;
      case 'height':
        setHeight(message.height);
        break;
    }
  };
  return (
    <WebFrame
      ref={frame}
      source={source}
      title={placeholder || 'Text'}
      androidLayerType={androidLayerType}
      onMessage={receive}
      style={{ height, flexGrow: 1, flexShrink: 1, flexBasis: 'auto' }}
    />
  );
}
