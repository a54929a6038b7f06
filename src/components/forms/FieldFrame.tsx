import { createContext, useContext, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useNativeDriver } from '@/components/overlays/usePresence';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

export interface FieldLook {
  label?: string;
  /** Puts a red mark after the label. */
  required?: boolean;
  disabled?: boolean;
  /** Of the outline; without one it is as high as a finger needs. */
  height?: number;
}

interface FieldFrameProps extends FieldLook {
  /** Whether the label leaves the field to its text and sits on the outline. */
  isRaised: boolean;
  isFocused?: boolean;
  /** How much a long label has to leave free at the right end, for what stands there. */
  end?: number;
  hasError: boolean;
  /** For a tap beside the input, on a text or an icon that belongs to the field. */
  handlePress?: () => void;
  children: ReactNode;
}

const { colors: look, roundness } = Typography.paperTheme;

/** The look of every field of a form: an outline that the label sits on. */
export function FieldFrame({
  label,
  required = false,
  disabled = false,
  height,
  isRaised,
  isFocused = false,
  end = 9,
  hasError,
  handlePress,
  children,
}: FieldFrameProps) {
  const color = hasError ? look.error : isFocused ? look.primary : look.placeholder;
  const labelColor = hasError || isFocused ? color : disabled ? Colors.grey5 : Colors.grey6;
  return (
    <View style={styles.frame}>
      <View
        onStartShouldSetResponder={() => handlePress !== undefined}
        onResponderRelease={handlePress}
        style={[styles.box, { height, borderColor: color }, isFocused && { boxShadow: `0 0 0 1px ${color}` }]}
      >
        {children}
      </View>
      {label ? <Label text={label} required={required} isRaised={isRaised} color={labelColor} right={end} /> : null}
    </View>
  );
}

const SmallestFit = createContext<{ fit: number; note: (fit: number) => void }>({ fit: 1, note: () => {} });

/** Draws the labels of the fields in it as small as the longest of them needs: "Order Date (From)" and "(To)" stand side by side. */
export function AlikeLabels({ children }: { children: ReactNode }) {
  const [fit, setFit] = useState(1);
  const shared = useMemo(() => ({ fit, note: (other: number) => setFit((smallest) => Math.min(smallest, other)) }), [fit]);
  return <SmallestFit value={shared}>{children}</SmallestFit>;
}

/** A label too long for its room is drawn smaller, and cut only if it is still too long. Most fit, and are drawn once. */
function useFit() {
  const [own, setOwn] = useState(1);
  const alike = useContext(SmallestFit);
  const sizes = useRef({ room: 0, width: 0 });
  const note =
    (part: 'room' | 'width') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      sizes.current[part] = nativeEvent.layout.width;
      const { room, width } = sizes.current;
      const fit = room > 0 && width > room ? Math.max(RAISED_SIZE, room / width) : 1;
      setOwn(fit);
      alike.note(fit);
    };
  return { fit: Math.min(own, alike.fit), note };
}

function Label({ text, required, isRaised, color, right }: { text: string; required: boolean; isRaised: boolean; color: string; right: number }) {
  const [height] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  const { fit, note } = useFit();
  const wasRaised = useRef(isRaised);
  useEffect(() => {
    // A form of twenty fields opens with none of them moving.
    if (wasRaised.current === isRaised) return undefined;
    wasRaised.current = isRaised;
    const motion = Animated.timing(height, { toValue: isRaised ? 1 : 0, duration: 150, easing: Easing.out(Easing.cubic), useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [isRaised, height]);
  const translateY = height.interpolate({ inputRange: [0, 1], outputRange: [0, RAISED_BY] });
  const scale = height.interpolate({ inputRange: [0, 1], outputRange: [fit, RAISED_SIZE] });
  return (
    // The control itself carries the name.
    <View aria-hidden onLayout={note('room')} style={[styles.labelRoom, { right }]}>
      <Animated.View onLayout={note('width')} style={[styles.label, { transform: [{ translateY }, { scale }] }]}>
        <Text numberOfLines={1} style={[styles.text, { color }]}>
          {text}
        </Text>
        {required ? <Text style={styles.mark}> * </Text> : null}
      </Animated.View>
    </View>
  );
}

/** What a field keeps free above its outline, for the upper half of the label on it. */
const ABOVE = 6;
const BOX = 44;
const LINE = Typography.bodyBig.lineHeight;
const RAISED_BY = -BOX / 2 + 0.5;
/** 12 points high. */
const RAISED_SIZE = 12 / Typography.bodyBig.fontSize;

const styles = StyleSheet.create({
  frame: { flex: 1, paddingTop: ABOVE },
  box: { flexDirection: 'row', minHeight: BOX, borderWidth: 1, borderRadius: roundness, backgroundColor: look.background },
  labelRoom: { position: 'absolute', top: ABOVE + (BOX - LINE) / 2, left: 9, flexDirection: 'row', pointerEvents: 'none' },
  label: {
    flexShrink: 0,
    maxWidth: `${100 / RAISED_SIZE}%`,
    flexDirection: 'row',
    paddingHorizontal: 4,
    backgroundColor: look.background,
    transformOrigin: 'left center',
  },
  text: { flexShrink: 1 },
  mark: { color: look.error, fontSize: 24 },
});
