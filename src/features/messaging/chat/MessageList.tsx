/*
 * Sorts a conversation's messages, which are stored by id, into rows for `LatestList`.
 */
import { memo, useMemo } from 'react';
import { LatestList } from '@/components/lists/LatestList';
import { messagesInOrder } from '../logic/conversations';
import type { Conversation, InstagramMessage } from '../types';
import { MessageRow } from './rows/MessageRow';

const renderMessagesList = (message: InstagramMessage) => <MessageRow message={message} />;
const keyOf = ({ message_id }: InstagramMessage) => String(message_id);
/**
 * One shared object, so that a missing `messages` does not defeat `useMemo` with a new one at each
 * render.
 */
const none: Conversation['messages'] = {};

/** The messages of a conversation, the newest at the bottom. What the merchant sends shows at once. */
export const MessageList = memo(({ messages = none }: { messages?: Conversation['messages'] }) => {
  const rows = useMemo(() => messagesInOrder(Object.values(messages)), [messages]);
  // The last row with status 0; without one, `wanted` is undefined.
  const sending = rows.findLast(({ status }) => status === 0);
  return <LatestList rows={rows} keyOf={keyOf} renderRow={renderMessagesList} wanted={sending && keyOf(sending)} />;
});
