import type { ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, Shadows } from '@/theme';
import { Backdrop } from './Backdrop';
import { CloseButton } from './CloseButton';
import { LastWords } from './LastWords';
import { Overlay } from './Overlay';
import { usePresence } from './usePresence';

interface DialogCardProps {
  isVisible: boolean;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** Asks the owner to hide the dialog; it never hides itself. */
  handleDismiss?: () => void;
  /** Whether a tap outside and the back button ask too. */
  dismissable?: boolean;
  hasCloseButton?: boolean;
  /** Free at the left and the right of the card. */
  margin: number;
  /** What lies over the app behind it. */
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The base of the centred dialogs: a card over the dimmed app. */
export function DialogCard({
  isVisible,
  label,
  handleDismiss,
  dismissable = true,
  hasCloseButton = true,
  margin,
  backdropColor,
  style,
  children,
}: DialogCardProps) {
  const insets = useSafeAreaInsets();
  const { isPresent, progress } = usePresence(isVisible, 180);
  if (!isPresent) return null;
  const leave = dismissable ? handleDismiss : undefined;
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.95, 1] });
  return (
    <Overlay isOpen={isVisible} onBack={leave}>
      <Backdrop progress={progress} color={backdropColor} handlePress={leave} />
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        style={[styles.room, { paddingHorizontal: margin, paddingTop: 16 + insets.top, paddingBottom: 16 + insets.bottom }]}
      >
        <Animated.View role="dialog" aria-modal aria-label={label} tabIndex={-1} style={[styles.card, { opacity: progress, transform: [{ scale }] }, style]}>
          <LastWords isVisible={isVisible}>{children}</LastWords>
          {hasCloseButton ? <CloseButton handlePress={handleDismiss} style={styles.close} /> : null}
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

/** Of every dialog in the middle of the screen. */
export const dialogLook = { flexShrink: 1, borderRadius: 4, backgroundColor: Colors.white, boxShadow: Shadows.dialog };

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  card: dialogLook,
  close: { position: 'absolute', top: 15, right: 15, zIndex: 1 },
});
