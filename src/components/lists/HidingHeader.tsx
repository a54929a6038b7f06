import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type NativeScrollEvent } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Colors } from '@/theme';

/** A finger that rests on the screen trembles by less than this. */
const TREMBLE = 6;

/** Tells from a list's scrolling whether the header above it is out of the way. */
export function useHidingHeader() {
  const [height, setHeight] = useState(0);
  const [isShown, setShown] = useState(true);
  const last = useRef(0);
  const follow = ({ contentOffset: { y } }: NativeScrollEvent) => {
    if (y > 0 && Math.abs(y - last.current) < TREMBLE) return;
    setShown(y <= height || y < last.current);
    last.current = y;
  };
  const show = () => setShown(true);
  return { height, setHeight, isShown, show, follow };
}

interface HidingHeaderProps {
  isShown: boolean;
  height: number;
  handleHeight: (height: number) => void;
  /** The keyboard has reached one of its controls. */
  handleFocus: () => void;
  children: ReactNode;
}

/** Lies over the top of a list, which leaves it as much room. */
export function HidingHeader({ isShown, height, handleHeight, handleFocus, children }: HidingHeaderProps) {
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.timing(shift, { toValue: isShown ? 0 : 1, duration: 160, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [isShown, shift]);
  const translateY = shift.interpolate({ inputRange: [0, 1], outputRange: [0, -height] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => handleHeight(nativeEvent.layout.height)}
      onFocus={handleFocus}
      style={[styles.bar, { transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.white } });
