/*
 * Fills a black page with the film whose address comes in the route's parameters.
 */
import { StyleSheet, View } from 'react-native';
import { VideoFrame } from '@/platform/VideoFrame';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { useParams } from '@/navigation/core/useParams';
import { textOf } from '@/utils/answer';

/** Plays a film of a conversation over the whole screen. */
export default function VideoViewer() {
  const uri = textOf(useParams('MESSAGE_VIDEO_VIEWER').uri);
  // Without an address the page still renders, so the frame is left out below as well.
  useLeaveWhen(!uri);
  return <View style={styles.page}>{uri ? <VideoFrame uri={uri} style={styles.film} /> : null}</View>;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'black' }, film: { flex: 1 } });
