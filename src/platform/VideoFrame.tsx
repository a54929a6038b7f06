import { useVideoPlayer, VideoView } from 'expo-video';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoFrameProps {
  uri: string;
  /** Only shows what the film begins with, and covers its room. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A film with the player's own controls; it begins at once. */
export function VideoFrame({ uri, isStill = false, style }: VideoFrameProps) {
  const player = useVideoPlayer(uri, (film) => {
    if (!isStill) film.play();
  });
  return <VideoView player={player} nativeControls={!isStill} contentFit={isStill ? 'cover' : 'contain'} style={style} />;
}
