import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { getNumberOfDaysPassedSinceDate } from '@/utils/date';
import type { InstagramMessage } from '../../types';
import { useChat } from '../context';
import { looks, type Side } from './looks';
import { FilmFrame, ImageFrame, ImageMessage, VideoMessage } from './Media';
import { TextBubble } from './TextBubble';

interface StoryProps {
  message: InstagramMessage;
  uri: string;
  side: Side;
}

/** `isOver`: there is nothing left of the story to see. */
const StoryLine = ({ text, isOver }: { text: string; isOver: boolean }) => {
  const color = isOver ? Colors.arrowGrey : Colors.primary;
  return (
    <View style={styles.line}>
      <Icon name="camera" size={16} color={color} />
      <Text numberOfLines={1} style={[styles.about, { color }]}>
        {text}
      </Text>
    </View>
  );
};

export function StoryMention({ message: { story_is_img, story_is_vid, created_time }, uri, side }: StoryProps) {
  const { name } = useChat();
  return (
    <View style={[styles.column, looks[side === 'left' ? 'start' : 'end']]}>
      <StoryLine text={side === 'left' ? 'Mentioned you in their story' : `You mentioned ${name} in your story`} isOver={uri === ''} />
      {uri && story_is_img ? <ImageMessage uri={uri} time={created_time} /> : null}
      {uri && story_is_vid ? <VideoMessage uri={uri} time={created_time} /> : null}
    </View>
  );
}

export function StoryReply({ message: { message, story_is_img, story_is_vid, created_time }, uri, side }: StoryProps) {
  const { name } = useChat();
  return (
    <View style={[styles.column, looks[side === 'left' ? 'start' : 'end']]}>
      <StoryLine
        text={side === 'left' ? 'Replied to your story' : `You replied to ${name}'s story`}
        isOver={getNumberOfDaysPassedSinceDate(created_time) >= 1}
      />
      {uri && story_is_img ? <ImageFrame uri={uri} isSmall /> : null}
      {uri && story_is_vid ? <FilmFrame uri={uri} isSmall /> : null}
      <TextBubble text={message?.trim()} time={created_time} side={side} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  about: { ...Typography.bodyMediumMedium, flexShrink: 1 },
});
