/*
 * Wraps scrollable content in a box that measures a downward pull by touch. The touch start notes
 * where the finger is if the content stands at its top, each move turns the distance into state
 * that places and fades the sign, and the end of the touch decides whether to refresh. The button
 * calls `onRefresh` directly, without that state.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type GestureResponderEvent, type RefreshControlProps } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Colors, Shadows } from '@/theme';

/** A pull this long is no accident. */
const FAR = 70;

const touchOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

/** Browsers draw nothing for it. Here a finger pulls as on a phone, and whoever works by keyboard finds a button. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const box = useRef<View>(null);
  // Undefined means that the touch began further down in the content; its moves then pull nothing,
  // even if the top is reached on the way.
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  // Reads the first element inside the box, so the scrolling content has to stay the first child,
  // ahead of the button. Without such an element the answer is yes.
  const isAtTop = () => ((box.current as unknown as HTMLElement | null)?.firstElementChild?.scrollTop ?? 0) <= 0;
  const end = () => {
    // From 200 down to 270 is a pull of 70, which is just enough; 269 is not.
    if (pulled >= FAR && !refreshing) onRefresh?.();
    start.current = undefined;
    setPulled(0);
  };
  // The sign moves half as far as the finger and halts at a pull of 91: a pull of 70 gives 35, a
  // pull of 200 gives 45.5.
  const top = refreshing ? 20 : Math.min(pulled, FAR * 1.3) / 2;
  return (
    <View
      ref={box}
      style={[styles.box, style]}
      onTouchStart={(event) => {
        start.current = isAtTop() ? touchOf(event) : undefined;
      }}
      onTouchMove={(event) => {
        // Scrolling away from the top or pushing upwards sets the pull back to 0, so letting go
        // then refreshes nothing.
        if (start.current !== undefined) setPulled(isAtTop() ? Math.max(0, touchOf(event) - start.current) : 0);
      }}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {children}
      <Pressable
        role="button"
        aria-label="Refresh"
        onPress={() => onRefresh?.()}
        style={(state) => [styles.sign, styles.button, !('focused' in state && state.focused) && styles.hidden]}
      >
        <Icon name="refresh" size={20} color={Colors.primary} />
      </Pressable>
      {top > 0 ? (
        <View pointerEvents="none" style={[styles.sign, { top: top - 12, opacity: refreshing ? 1 : Math.min(1, pulled / FAR) }]}>
          {refreshing ? <ActivityIndicator size="small" color={Colors.primary} /> : <Icon name="refresh" size={20} color={Colors.primary} />}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  sign: {
    position: 'absolute',
    alignSelf: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: Shadows.low,
  },
  button: { top: 8 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
