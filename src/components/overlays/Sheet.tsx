import { useImperativeHandle, useMemo, useState, type ReactNode, type Ref } from 'react';
import { Animated, KeyboardAvoidingView, PanResponder, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/theme';
import { Backdrop } from './Backdrop';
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
  /** In points, and never higher than the screen has room; without one the sheet is as high as its content. */
  height?: number;
  withHandle?: boolean;
  closeOnOverlayTap?: boolean;
  handleModalOpen?: () => void;
  /** However it was closed. */
  handleModalClose?: () => void;
  /** Stands above the children; the sheet can be pulled down by it as by the handle. It is given the way to close the sheet. */
  header?: (close: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far the panel must be dragged down, or how fast, to close. */
const DRAG_DISTANCE = 90;
const DRAG_SPEED = 0.8;

/** The base of every bottom sheet: a panel that slides up over the dimmed app. Its owner opens and closes it by reference. */
export function Sheet({
  ref, label, height, withHandle = true, closeOnOverlayTap = true, handleModalOpen, handleModalClose, header, style, children,
}: SheetProps) {
  const [isOpen, setOpen] = useState(false);
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [panelHeight, setPanelHeight] = useState(window.height / 2);
  const [drag] = useState(() => new Animated.Value(0));
  const { isPresent, progress } = usePresence(isOpen, 240, (isThere) => (isThere ? handleModalOpen : handleModalClose)?.());
  const close = () => setOpen(false);

  useImperativeHandle(ref, () => ({
    open: () => {
      drag.setValue(0);
      setOpen(true);
    },
    close: () => setOpen(false),
  }), [drag]);

  const pan = useMemo(() => {
    const goBack = () => Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 6 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => (dy > DRAG_DISTANCE || vy > DRAG_SPEED ? setOpen(false) : goBack()),
      onPanResponderTerminate: goBack,
    });
  }, [drag]);

  if (!isPresent) return null;
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [panelHeight, 0] });
  return (
    <Overlay isOpen={isOpen} onBack={close}>
      <Backdrop progress={progress} handlePress={closeOnOverlayTap ? close : undefined} />
      <KeyboardAvoidingView behavior="padding" style={[styles.room, { paddingTop: insets.top }]} pointerEvents="box-none">
        <Animated.View
          role="dialog"
          aria-modal
          aria-label={label}
          tabIndex={-1}
          onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
          style={[styles.panel, { height, transform: [{ translateY: Animated.add(slide, drag) }] }, style]}
        >
          <View {...pan.panHandlers} style={styles.grip}>
            {withHandle ? <View style={[styles.handleArea, header ? styles.overHeader : null]}><View style={styles.handle} /></View> : null}
            {header?.(close)}
          </View>
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end' },
  panel: {
    flexShrink: 1,
    backgroundColor: Colors.white,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    boxShadow: '0 10px 12px rgba(0, 0, 0, 0.1)',
    overflow: 'hidden',
  },
  // In a browser, pulling would mark the title's text.
  grip: { userSelect: 'none' } as object,
  handleArea: { height: 24, alignItems: 'center', paddingTop: 10 },
  // A header keeps that room free itself.
  overHeader: { position: 'absolute', top: 0, left: 0, right: 0 },
  handle: { width: 44, height: 5, borderRadius: 3, backgroundColor: Colors.grey9 },
});
