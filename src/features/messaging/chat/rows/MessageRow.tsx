import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/account/Avatar';
import { attachedAddress, mentionAddress, replyAddress, sharedAddress } from '../../logic/mediaAddress';
import { isImageMessage, isShares, isStoryMention, isStoryReply, isVideoMessage } from '../../logic/messageKinds';
import type { InstagramMessage } from '../../types';
import { useChat } from '../context';
import type { Side } from './looks';
import { ImageMessage, UnsupportedMedia, VideoMessage } from './Media';
import { StoryMention, StoryReply } from './Stories';
import { TextBubble } from './TextBubble';

/** The first that fits counts. */
function Content({ message, side }: { message: InstagramMessage; side: Side }) {
  const time = message.created_time;
  if (isStoryMention(message)) return <StoryMention message={message} uri={mentionAddress(message)} side={side} />;
  if (isStoryReply(message)) return <StoryReply message={message} uri={replyAddress(message)} side={side} />;
  if (isShares(message)) return <ImageMessage uri={sharedAddress(message)} time={time} />;
  if (isVideoMessage(message)) return <VideoMessage uri={attachedAddress(message)} time={time} />;
  if (isImageMessage(message)) return <ImageMessage uri={attachedAddress(message)} time={time} />;
  return message.is_unsupported ? <UnsupportedMedia time={time} side={side} /> : <TextBubble text={message.message} time={time} side={side} />;
}

/** A message: the customer's on the left with the picture, the shop's on the right. */
export const MessageRow = memo(({ message }: { message: InstagramMessage }) => {
  const { igid, picture } = useChat();
  const side = igid && message.from === igid ? 'right' : 'left';
  return (
    <View style={[styles.row, styles[side]]}>
      {side === 'left' ? <Avatar uri={picture} size={28} /> : null}
      <View style={styles.content}>
        <Content message={message} side={side} />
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
