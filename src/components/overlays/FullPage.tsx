import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Colors } from '@/theme';
import { Overlay } from './Overlay';
import { usePresence } from './usePresence';

interface FullPageProps {
  isVisible: boolean;
  /** The back button; its owner then hides the page. */
  handleDismiss: () => void;
  /** What a screen reader calls it. */
  label: string;
  children: ReactNode;
}

/** A page that slides up over the whole app and belongs to no navigator. */
export function FullPage({ isVisible, handleDismiss, label, children }: FullPageProps) {
  const { height } = useWindowDimensions();
  const { isPresent, progress } = usePresence(isVisible, 260);
  if (!isPresent) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Overlay isOpen={isVisible} onBack={handleDismiss}>
      <Animated.View role="dialog" aria-modal aria-label={label} tabIndex={-1} style={[StyleSheet.absoluteFill, styles.page, { transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.white } });
