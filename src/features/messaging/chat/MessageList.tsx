import { FlashList } from '@shopify/flash-list';
import { memo, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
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
/** As far from the end as a finger leaves it. */
const NEAR = 60;
const none: Conversation['messages'] = {};

/** The messages of a conversation, the newest at the bottom. */
export const MessageList = memo(({ messages = none }: { messages?: Conversation['messages'] }) => {
  const isOnScreen = useIsOnScreen();
  const { list, Cell, keepPlace } = useCoveredList<InstagramMessage>(isOnScreen);
  const rows = useMemo(() => newestMessagesFirst(Object.values(messages)).reverse(), [messages]);

  // What the merchant sends shows at once, however far up the list stands.
  const sending = rows.findLast(({ status }) => status === 0)?.message_id;
  useEffect(() => { if (sending) list.current?.scrollToEnd({ animated: false }); }, [sending, list]);
  // The keyboard, or a text of several lines, takes from its room.
  const isAtEnd = useRef(true);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
    keepPlace(nativeEvent);
  };
  const keepEnd = () => { if (isAtEnd.current) list.current?.scrollToEnd({ animated: false }); };
  return (
    <View onLayout={keepEnd} style={styles.list}>
      <FlashList
        ref={list}
        data={rows}
        renderItem={renderMessagesList}
        keyExtractor={keyOf}
        CellRendererComponent={Cell}
        maintainVisibleContentPosition={atTheEnd}
        onScroll={follow}
        {...besideKeyboard}
        contentContainerStyle={styles.content}
      />
    </View>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 }, content: { paddingHorizontal: 16, paddingVertical: 8 } });
