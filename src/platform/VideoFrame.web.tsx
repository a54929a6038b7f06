import { View } from 'react-native';
import type { VideoFrameProps } from './VideoFrame';

/** The browser has a player of its own. */
export const VideoFrame = ({ uri, isStill = false, style }: VideoFrameProps) => (
  <View style={style}>
    <video
      src={uri}
      autoPlay={!isStill}
      controls={!isStill}
      preload="metadata"
      playsInline
      style={{ width: '100%', height: '100%', objectFit: isStill ? 'cover' : 'contain' }}
    />
  </View>
);
