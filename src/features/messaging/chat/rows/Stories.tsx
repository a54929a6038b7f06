/*
 * Draws messages that belong to a story: a mention in one or a reply to one. Both begin with a
 * camera line worded by side, followed by the story's picture or film if there is an address and a
 * matching flag. A reply adds its text bubble below. The line turns grey when the story is over,
 * which the two kinds find out differently.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { getNumberOfDaysPassedSinceDate } from '@/utils/date';
import type { InstagramMessage } from '../../types';
import { looks, type Side } from './looks';
import { FilmFrame, ImageFrame, renderImageMessage, renderVideoMessage } from './Media';
import { TextBubble } from './TextBubble';

interface StoryProps {
  /**
   * Its flags story_is_img and story_is_vid choose the frame; the address alone doesn't tell. With
   * neither set, no frame is drawn.
   */
  message: InstagramMessage;
  /** A film may lie there, too. Empty once the story is gone. */
  storyImageUrl: string;
  /**
   * Mapped to start or end for the column, since the left and right looks would bring a bubble's
   * background with them.
   */
  orientation: Side;
  /** Of the customer. */
  name: string;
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

/**
 * A mention counts as over when its address is empty. The time comes along with the large picture
 * or film, so without one the line stands alone.
 */
export const renderStoryMentionMessage = ({ message: { story_is_img, story_is_vid, created_time }, storyImageUrl, orientation, name }: StoryProps) => (
  <View style={[styles.column, looks[orientation === 'left' ? 'start' : 'end']]}>
    <StoryLine text={orientation === 'left' ? 'Mentioned you in their story' : `You mentioned ${name} in your story`} isOver={storyImageUrl === ''} />
    {storyImageUrl && story_is_img ? renderImageMessage(storyImageUrl, created_time) : null}
    {storyImageUrl && story_is_vid ? renderVideoMessage(storyImageUrl, created_time) : null}
  </View>
);

/**
 * A reply goes by age instead: 23 hours after it was sent the line is still coloured, after 25
 * hours it is grey. The small frames are used without a time because the bubble below already
 * shows it.
 */
export const renderStoryReplyMessage = ({ message: { message, story_is_img, story_is_vid, created_time }, storyImageUrl, orientation, name }: StoryProps) => (
  <View style={[styles.column, looks[orientation === 'left' ? 'start' : 'end']]}>
    <StoryLine
      text={orientation === 'left' ? 'Replied to your story' : `You replied to ${name}'s story`}
      isOver={getNumberOfDaysPassedSinceDate(created_time) >= 1}
    />
    {storyImageUrl && story_is_img ? <ImageFrame uri={storyImageUrl} isSmall /> : null}
    {storyImageUrl && story_is_vid ? <FilmFrame uri={storyImageUrl} isSmall /> : null}
    <TextBubble text={message?.trim()} time={created_time} orientation={orientation} />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  about: { ...Typography.bodyMediumMedium, flexShrink: 1 },
});
