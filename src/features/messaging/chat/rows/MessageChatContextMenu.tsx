import { useRef, useState, type ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle, type View } from 'react-native';
import { Menu } from '@/components/overlays/Menu';
import { copyToClipboard } from '@/services/sharing';
import { textToCopy, type MessagePart } from '../../logic/analyzeMessage';

interface MessageChatContextMenuProps {
  /** The pieces of the message. */
  item: readonly MessagePart[];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What can be done with a message after a long press on it. It stays in sight meanwhile. */
export function MessageChatContextMenu({ item, style, children }: MessageChatContextMenuProps) {
  const bubble = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const copy = () => copyToClipboard(textToCopy(item), 'Message copied to clipboard');
  return (
    <>
      {/* Its links and cards are reached one by one. */}
      <Pressable ref={bubble} accessible={false} tabIndex={-1} onLongPress={() => setOpen(true)} style={style}>
        {children}
      </Pressable>
      <Menu isVisible={isOpen} anchor={bubble} items={[{ title: 'Copy text', action: copy }]} handleClose={() => setOpen(false)} />
    </>
  );
}
