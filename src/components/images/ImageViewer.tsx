import { useState } from 'react';
import { ActivityIndicator, Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icons/Icon';
import { Overlay } from '@/components/overlays/Overlay';
import { usePresence } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { ZoomView } from '@/platform/ZoomView';
import { Colors } from '@/theme';
import { RemotePicture } from './RemotePicture';

interface ImageViewerProps {
  isVisible: boolean;
  uri?: string;
  handleClose: () => void;
}

/** One picture over the whole screen, to be zoomed into. A swipe down closes it. */
export function ImageViewer({ isVisible, uri, handleClose }: ImageViewerProps) {
  const { isPresent, progress } = usePresence(isVisible);
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [settled, setSettled] = useState<{ uri?: string; isShown: boolean }>();
  if (!isPresent) return null;
  const isLoading = Boolean(uri) && settled?.uri !== uri;
  const isMissing = !isLoading && !settled?.isShown;
  return (
    <Overlay isOpen={isVisible} onBack={handleClose}>
      <Animated.View role="dialog" aria-modal tabIndex={-1} aria-label="Image" style={[StyleSheet.absoluteFill, styles.page, { opacity: progress }]}>
        <ZoomView handleSwipeDown={handleClose}>
          <RemotePicture uri={uri} label="Image" contentFit="contain" handleSettled={(isShown) => setSettled({ uri, isShown })} style={[styles.picture, { width, height }]} />
        </ZoomView>
        {isLoading || isMissing ? (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.middle]}>
            {isLoading ? <ActivityIndicator size="large" color={Colors.primary} /> : <Text style={styles.missing}>This image could not be loaded</Text>}
          </View>
        ) : null}
        <Pressable role="button" aria-label="Close" onPress={handleClose} style={[styles.close, { top: top + 6 }]}>
          <Icon name="close-circle" size={40} color={Colors.grey} />
        </Pressable>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.ash, outlineStyle: 'solid', outlineWidth: 0 },
  picture: { backgroundColor: 'transparent' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  missing: { color: Colors.white, marginTop: 80 },
  close: { position: 'absolute', right: 14, padding: 2, opacity: 0.7 },
});
