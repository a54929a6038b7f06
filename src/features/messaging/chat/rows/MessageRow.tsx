/*
 * Turns one message into a row: its sender decides the side, its kind decides what is drawn there.
 * MessageRow compares the sender with the shop's igid from the chat context and adds the
 * customer's picture on the left. Content then passes the message to the story, media or text
 * renderers, with the address that belongs to its kind.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { attachedAddress, mentionAddress, replyAddress, sharedAddress } from '../../logic/mediaAddress';
import { isImageMessage, isShares, isStoryMention, isStoryReply, isVideoMessage } from '../../logic/messageKinds';
import type { InstagramMessage } from '../../types';
import { useChat } from '../context';
import type { Side } from './looks';
import { renderImageMessage, renderUnsupportedMedia, renderVideoMessage } from './Media';
import { renderStoryMentionMessage, renderStoryReplyMessage } from './Stories';
import { TextBubble } from './TextBubble';

/** The first that fits counts. */
function Content({ message, orientation }: { message: InstagramMessage; orientation: Side }) {
  const { name, openMediaHelp } = useChat();
  const time = message.created_time;
  // Stories are tested before plain media because a story reply can carry an image attachment too.
  // Tested later, it could lose its story line and its text.
  if (isStoryMention(message)) return renderStoryMentionMessage({ message, storyImageUrl: mentionAddress(message), orientation, name });
  if (isStoryReply(message)) return renderStoryReplyMessage({ message, storyImageUrl: replyAddress(message), orientation, name });
  if (isShares(message)) return renderImageMessage(sharedAddress(message), time);
  if (isVideoMessage(message)) return renderVideoMessage(attachedAddress(message), time);
  if (isImageMessage(message)) return renderImageMessage(attachedAddress(message), time);
  if (message.is_unsupported) return renderUnsupportedMedia(orientation, time, openMediaHelp);
  // Also takes what fits no other kind. Without a text the bubble holds just the time.
  return <TextBubble text={message.message} time={time} orientation={orientation} />;
}

/** A message: the customer's on the left with the picture, the shop's on the right. */
export const MessageRow = memo(({ message }: { message: InstagramMessage }) => {
  // The memo compares the message by reference, so a changed message has to be a new object to be
  // redrawn. A change of context redraws the row regardless.
  const { igid, picture } = useChat();
  // With igid '900', a message from '900' goes right and one from '501' left. While igid is empty,
  // messages go left, even if their sender is empty too.
  const orientation = igid && message.from === igid ? 'right' : 'left';
  return (
    <View style={[styles.row, styles[orientation]]}>
      {orientation === 'left' ? <Avatar uri={picture} size={28} /> : null}
      <View style={styles.content}>
        <Content message={message} orientation={orientation} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, maxWidth: '90%', marginVertical: 8 },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  content: { flexShrink: 1 },
});
