/*
 * Draws the pictures and films of a conversation, and a notice for media that can't be displayed.
 * The frames are pressable: a picture goes to the chat context's openImage, a film to a viewer
 * route. The render functions stack a frame or the notice above the time in one column, while the
 * story rows also use the frames directly in their small size.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { PictureFrame } from '@/components/images/PictureFrame';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { VideoFrame } from '@/platform/VideoFrame';
import { Colors, Typography } from '@/theme';
import { useChat } from '../context';
import { looks, type Side } from './looks';
import { Time } from './Time';

/**
 * For times that stand on the page below a frame instead of inside a coloured bubble.
 */
const ON_PAGE = Colors.textGrey;

interface FrameProps {
  uri: string;
  /**
   * Left out, it means the large size.
   */
  isSmall?: boolean;
}

/**
 * Both sizes keep the ratio 3:4, and the small one is 0.7 of the large: 210 × 0.7 = 147 and 280 ×
 * 0.7 = 196.
 */
const sizeOf = (isSmall: boolean) => (isSmall ? styles.small : styles.large);

/**
 * Reads the context, so it has to be drawn as a component below ChatContext.
 */
export function ImageFrame({ uri, isSmall = false }: FrameProps) {
  const { openImage } = useChat();
  return <PictureFrame uri={uri} label="Open picture" handlePress={() => openImage(uri)} style={[styles.frame, sizeOf(isSmall)]} />;
}

const onPressVideoItem = (uri: string) => navigateToRoute('MESSAGE_VIDEO_VIEWER', { uri });

/**
 * An empty address leaves the grey frame and the play sign without mounting a VideoFrame.
 */
export const FilmFrame = ({ uri, isSmall = false }: FrameProps) => (
  <Pressable role="button" aria-label="Play video" onPress={() => onPressVideoItem(uri)} style={[styles.frame, sizeOf(isSmall)]}>
    {uri ? <VideoFrame uri={uri} isStill style={StyleSheet.absoluteFill} /> : null}
    <View style={styles.play}>
      <Icon name="play" size={22} color={Colors.white} />
    </View>
  </Pressable>
);

/**
 * Called as a plain function, so it must not use hooks itself; the one it needs sits inside
 * ImageFrame.
 */
export const renderImageMessage = (uri: string, created_time: string | undefined) => (
  <View style={styles.column}>
    <ImageFrame uri={uri} />
    <Time of={created_time} color={ON_PAGE} />
  </View>
);
export const renderVideoMessage = (uri: string, created_time: string | undefined) => (
  <View style={styles.column}>
    <FilmFrame uri={uri} />
    <Time of={created_time} color={ON_PAGE} />
  </View>
);

/**
 * The help handler comes in as an argument because this is no component and can't read the
 * context. On the right side the row is reversed, which puts the help button before the texts.
 */
export const renderUnsupportedMedia = (orientation: Side, created_time: string | undefined, openMediaHelp: () => void) => (
  <View style={styles.column}>
    <View style={[looks.bubble, looks[orientation], styles.unsupported, orientation === 'right' && styles.reversed]}>
      <View style={styles.texts}>
        <Text style={Typography.bodyMediumSemiBold}>Media not supported.</Text>
        <Text style={styles.about}>This message cannot be displayed.</Text>
      </View>
      <Pressable role="button" aria-label="Media help" onPress={openMediaHelp} style={styles.help}>
        <Icon name="info" size={20} color={Colors.primary} />
      </Pressable>
    </View>
    <Time of={created_time} color={ON_PAGE} />
  </View>
);

/**
 * The help button is 44 wide to be easy to hit, yet its margins of -12 let it take up 44 - 24 = 20
 * in the row, the width of its icon.
 */
const styles = StyleSheet.create({
  column: { gap: 4 },
  frame: {
    borderWidth: 1,
    borderColor: Colors.borderGrey,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.borderGrey,
  },
  large: { width: 210, height: 280 },
  small: { width: 147, height: 196 },
  play: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  unsupported: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 4, backgroundColor: Colors.lighterGreen },
  reversed: { flexDirection: 'row-reverse' },
  texts: { flexShrink: 1, paddingVertical: 6 },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
  help: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginHorizontal: -12 },
});
