import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, PanResponder, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/theme';
import { Backdrop } from './Backdrop';
import { Overlay } from './Overlay';
import { useNativeDriver, usePresence } from './usePresence';

export interface BottomPanelSettings {
  /** What a screen reader calls the panel. */
  label?: string;
  /** In points, and never higher than the screen has room; without one the panel is as high as its content. */
  height?: number;
  withHandle?: boolean;
  closeOnOverlayTap?: boolean;
  /** Stands above the children; the panel can be pulled down by it as by the handle. It is given the way to close the panel. */
  header?: (close: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface BottomPanelProps extends BottomPanelSettings {
  isVisible: boolean;
  /** For a pull downwards, the back button and a tap outside. The owner hides the panel, or gives false: then it goes back up. */
  handleDismiss: () => unknown;
  /** Once it has come to rest, there or gone. */
  handleSettled?: (isThere: boolean) => void;
}

/** How far the panel must be dragged down, or how fast, to close. */
const DRAG_DISTANCE = 90;
const DRAG_SPEED = 0.8;

/** The base of all that slides up from the bottom over the dimmed app. */
export function BottomPanel({ isVisible, handleDismiss, handleSettled, closeOnOverlayTap = true, ...panel }: BottomPanelProps) {
  const { isPresent, progress } = usePresence(isVisible, 240, handleSettled);
  const { top } = useSafeAreaInsets();
  if (!isPresent) return null;
  return (
    <Overlay isOpen={isVisible} onBack={handleDismiss}>
      <Backdrop progress={progress} handlePress={closeOnOverlayTap ? handleDismiss : undefined} />
      <KeyboardAvoidingView behavior="padding" style={[styles.room, { paddingTop: top }]} pointerEvents="box-none">
        <Panel {...panel} isVisible={isVisible} progress={progress} close={handleDismiss} />
      </KeyboardAvoidingView>
    </Overlay>
  );
}

interface PanelProps extends BottomPanelSettings {
  isVisible: boolean;
  progress: Animated.Value;
  close: () => unknown;
}

function Panel({ isVisible, progress, close, label, height, withHandle = true, header, style, children }: PanelProps) {
  // Out of sight until its own height is known.
  const [panelHeight, setPanelHeight] = useState(useWindowDimensions().height);
  const { drag, handlers } = usePull(isVisible, close);
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [panelHeight, 0] });
  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
      style={[styles.panel, { height, transform: [{ translateY: Animated.add(slide, drag) }] }, style]}
    >
      <View {...handlers} style={styles.grip}>
        {withHandle ? (
          <View style={[styles.handleArea, header ? styles.overHeader : null]}>
            <View style={styles.handle} />
          </View>
        ) : null}
        {header?.(close)}
      </View>
      {children}
    </Animated.View>
  );
}

/** Lets the panel be pulled down by its top. Let go of too early, it goes back up. */
function usePull(isVisible: boolean, close: () => unknown) {
  const [drag] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isVisible) drag.setValue(0);
  }, [isVisible, drag]);
  const { panHandlers } = useMemo(() => {
    const goBack = () => Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 6 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        if ((dy <= DRAG_DISTANCE && vy <= DRAG_SPEED) || close() === false) goBack();
      },
      onPanResponderTerminate: goBack,
    });
  }, [drag, close]);
  return { drag, handlers: panHandlers };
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
  // Above content that begins beside its cross. In a browser, pulling would mark the title's text.
  grip: { zIndex: 1, userSelect: 'none' } as object,
  handleArea: { height: 24, alignItems: 'center', paddingTop: 10 },
  // A header keeps that room free itself.
  overHeader: { position: 'absolute', top: 0, left: 0, right: 0 },
  handle: { width: 44, height: 5, borderRadius: 3, backgroundColor: Colors.grey9 },
});
