import { useImperativeHandle, useMemo, useState, type ReactNode, type Ref } from 'react';
import { Animated, KeyboardAvoidingView, PanResponder, Pressable, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/theme';
import { Overlay } from './Overlay';
import { useNativeDriver, usePresence } from './usePresence';

export interface SheetRef {
  open: () => void;
  close: () => void;
}

export interface SheetProps {
  ref?: Ref<SheetRef>;
  /** What a screen reader calls the sheet. */
  label?: string;
  /** In points; without one the sheet is as high as its content, up to the top of the screen. */
  height?: number;
  withHandle?: boolean;
  closeOnOverlayTap?: boolean;
  handleModalOpen?: () => void;
  /** However it was closed. */
  handleModalClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far the panel must be dragged down, or how fast, to close. */
const DRAG_DISTANCE = 90;
const DRAG_SPEED = 0.8;

/** The base of every bottom sheet: a panel that slides up over the dimmed app. Its owner opens and closes it by reference. */
export function Sheet({
  ref, label, height, withHandle = true, closeOnOverlayTap = true, handleModalOpen, handleModalClose, style, children,
}: SheetProps) {
  const [isOpen, setOpen] = useState(false);
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [drag] = useState(() => new Animated.Value(0));
  const { isPresent, progress } = usePresence(isOpen, 240, (isVisible) => (isVisible ? handleModalOpen : handleModalClose)?.());
  const close = () => setOpen(false);

  useImperativeHandle(ref, () => ({
    open: () => {
      drag.setValue(0);
      setOpen(true);
    },
    close: () => setOpen(false),
  }), [drag]);

  const pan = useMemo(() => PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 6 && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > DRAG_DISTANCE || vy > DRAG_SPEED) setOpen(false);
      else Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver }).start();
    },
  }), [drag]);

  if (!isPresent) return null;
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [window.height, 0] });
  const highest = window.height - insets.top;
  return (
    <Overlay onBack={close}>
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <Pressable style={styles.fill} onPress={closeOnOverlayTap ? close : undefined} accessibilityLabel="Close" tabIndex={-1} aria-hidden />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={styles.end} pointerEvents="box-none">
        <Animated.View style={{ transform: [{ translateY: Animated.add(slide, drag) }] }}>
          <View
            role="dialog"
            aria-label={label}
            style={[styles.panel, { maxHeight: highest }, height !== undefined && { height: Math.min(height, highest) }, style]}
          >
            {withHandle ? <View style={styles.handleArea} {...pan.panHandlers}><View style={styles.handle} /></View> : null}
            {children}
          </View>
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  end: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill as object, backgroundColor: Colors.ash },
  panel: {
    backgroundColor: Colors.white,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    boxShadow: '0 10px 12px rgba(0, 0, 0, 0.1)',
    overflow: 'hidden',
  },
  handleArea: { position: 'absolute', top: 0, left: 0, right: 0, height: 28, alignItems: 'center', paddingTop: 10, zIndex: 1 },
  handle: { width: 44, height: 5, borderRadius: 3, backgroundColor: Colors.grey9 },
});
