import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme';
import { LastWords } from './LastWords';
import { Overlay } from './Overlay';
import { usePresence } from './usePresence';

interface FullPageProps {
  isVisible: boolean;
  /** Fades in where it is, instead of sliding up. */
  fades?: boolean;
  /** The back button; its owner then hides the page. */
  handleDismiss: () => void;
  /** What a screen reader calls it. */
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page over the whole app that belongs to no navigator. */
export function FullPage({ isVisible, fades = false, handleDismiss, label, style, children }: FullPageProps) {
  const { height } = useWindowDimensions();
  const { isPresent, progress } = usePresence(isVisible, fades ? 200 : 260);
  if (!isPresent) return null;
  const motion = fades ? { opacity: progress } : { transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] };
  return (
    <Overlay isOpen={isVisible} onBack={handleDismiss}>
      <Animated.View role="dialog" aria-modal aria-label={label} tabIndex={-1} style={[StyleSheet.absoluteFill, styles.page, motion, style]}>
        <LastWords isVisible={isVisible}>{children}</LastWords>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.white } });
