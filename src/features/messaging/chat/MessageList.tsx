import { FlashList } from '@shopify/flash-list';
import { memo, useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useCoveredList } from '@/components/lists/useCoveredList';
import { useIsOnScreen } from '@/components/overlays/useIsOnScreen';
import { besideKeyboard } from '@/platform/keyboard';
import { newestMessagesFirst } from '../logic/conversations';
import type { Conversation, InstagramMessage } from '../types';
import { MessageRow } from './rows/MessageRow';

const renderMessagesList = ({ item }: { item: InstagramMessage }) => <MessageRow message={item} />;
const keyOf = ({ message_id }: InstagramMessage) => String(message_id);
/** It opens at the newest message, and stays there as more come. */
const atTheEnd = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 };
const none: Conversation['messages'] = {};

/** The messages of a conversation, the newest at the bottom. */
export const MessageList = memo(({ messages = none }: { messages?: Conversation['messages'] }) => {
  const isOnScreen = useIsOnScreen();
  const { list, Cell, keepPlace } = useCoveredList<InstagramMessage>(isOnScreen);
  const rows = useMemo(() => newestMessagesFirst(Object.values(messages)).reverse(), [messages]);

  // What the merchant sends shows at once, however far up the list stands.
  const sending = rows.findLast(({ status }) => status === 0)?.message_id;
  useEffect(() => { if (sending) list.current?.scrollToEnd({ animated: false }); }, [sending, list]);
  return (
    <FlashList
      ref={list}
      data={rows}
      renderItem={renderMessagesList}
      keyExtractor={keyOf}
      CellRendererComponent={Cell}
      maintainVisibleContentPosition={atTheEnd}
      onScroll={({ nativeEvent }) => keepPlace(nativeEvent)}
      {...besideKeyboard}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingVertical: 8 } });
