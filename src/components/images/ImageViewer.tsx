/*
 * Shows one picture in a zoomable full page and covers it with a spinner or a message until it is
 * seen. The picture reports when it has loaded or failed, and that report, kept with its address,
 * decides which of the two is drawn. That layer lets touches through, so zooming and swiping still
 * work beneath it.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icons/Icon';
import { FullPage } from '@/components/overlays/FullPage';
import { Text } from '@/components/text/Text';
import { ZoomView } from '@/platform/ZoomView';
import { Colors } from '@/theme';
import { RemotePicture } from './RemotePicture';

interface ImageViewerProps {
  isVisible: boolean;
  uri?: string;
  /**
   * Reached by the close button, the swipe down and the page's own dismissal; the parent must then
   * set `isVisible` to false.
   */
  handleClose: () => void;
}

/** One picture over the whole screen, to be zoomed into. A swipe down closes it. */
export const ImageViewer = ({ isVisible, ...view }: ImageViewerProps) => (
  <FullPage isVisible={isVisible} fades handleDismiss={view.handleClose} label="Image" style={styles.page}>
    <Zoomable {...view} />
  </FullPage>
);

function Zoomable({ uri, handleClose }: Omit<ImageViewerProps, 'isVisible'>) {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // The address is kept with the outcome so that an old report can't count for a new picture.
  const [settled, setSettled] = useState<{ uri?: string; isShown: boolean }>();
  // If "a.jpg" has settled and `uri` becomes "b.jpg", the two differ and the spinner is back
  // without a reset.
  const isLoading = Boolean(uri) && settled?.uri !== uri;
  // With no address from the start nothing is loading and nothing was shown, so the message
  // appears at once.
  const isMissing = !isLoading && !settled?.isShown;
  return (
    <>
      <ZoomView handleSwipeDown={handleClose}>
        <RemotePicture
          uri={uri}
          label="Image"
          contentFit="contain"
          handleSettled={(isShown) => setSettled({ uri, isShown })}
          style={[styles.picture, { width, height }]}
        />
      </ZoomView>
      {isLoading || isMissing ? (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.middle]}>
          {isLoading ? <ActivityIndicator size="large" color={Colors.primary} /> : <Text style={styles.missing}>This image could not be loaded</Text>}
        </View>
      ) : null}
      <Pressable role="button" aria-label="Close" onPress={handleClose} style={[styles.close, { top: top + 6 }]}>
        <Icon name="close-circle" size={40} color={Colors.grey} />
      </Pressable>
    </>
  );
}

/**
 * The message is centred over the same point as the icon that the picture draws when it fails; its
 * top margin of 80 moves it about 40 down, clear of that icon.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.ash },
  picture: { backgroundColor: 'transparent' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  missing: { color: Colors.white, marginTop: 80 },
  close: { position: 'absolute', right: 14, padding: 2, opacity: 0.7 },
});
