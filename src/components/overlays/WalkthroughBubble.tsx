import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { Animated, Pressable, StyleSheet, View, type LayoutChangeEvent, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { placeBubble, type Box } from './placeBubble';
import { Spotlight } from './Spotlight';
import { useBoxOnStage } from './useBoxOnStage';

export interface BubbleContent {
  contentTitle?: string;
  contentDesc?: string;
  nextBtnText?: string;
  onNext?: () => void;
  onPrevious?: () => void;
  hidePrevious?: boolean;
  /** Draws something above the title, as wide as the bubble. */
  renderHeader?: () => ReactNode;
  modalContentContainer?: StyleProp<ViewStyle>;
  contentTitleTextStyle?: StyleProp<TextStyle>;
  contentDescTextStyle?: StyleProp<TextStyle>;
  nextBtnTextStyle?: StyleProp<TextStyle>;
}

export interface TooltipSettings {
  /** For a tap outside the bubble and the back button. The tooltip stays open until its owner closes it. */
  onClose?: () => void;
  placement?: 'top' | 'bottom';
  /** Between the lit frame and the bubble; the arrow needs a little in any case. */
  spacing?: number;
  /** Added to the frame round the child. */
  frame?: Partial<Box>;
  /** Of the bubble with its arrow: a margin moves both. */
  tooltipStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

interface WalkthroughBubbleProps extends BubbleContent, TooltipSettings {
  target: RefObject<View | null>;
  targetRadius: number;
  progress: Animated.Value;
  /** False on its way out. */
  isOpen: boolean;
}

/** The dimmed app with one lit place, and the bubble that explains it. */
export function WalkthroughBubble({
  target,
  targetRadius,
  progress,
  isOpen,
  placement = 'bottom',
  spacing = 0,
  onClose,
  tooltipStyle,
  contentStyle,
  ...content
}: WalkthroughBubbleProps) {
  const stage = useRef<View>(null);
  const found = useBoxOnStage(target, stage);
  const [size, setSize] = useState<{ width: number; height: number }>();
  const insets = useSafeAreaInsets();

  const area = found && {
    left: insets.left + MARGIN,
    top: insets.top + MARGIN,
    width: found.stage.width - insets.left - insets.right - 2 * MARGIN,
    height: found.stage.height - insets.top - insets.bottom - 2 * MARGIN,
  };
  const place = size && area && placeBubble(found.target, size, area, placement, Math.max(spacing, ARROW));
  const keepSize = ({
    nativeEvent: {
      layout: { width, height },
    },
  }: LayoutChangeEvent) => setSize({ width, height });
  return (
    <Animated.View ref={stage} collapsable={false} aria-hidden={!isOpen} style={[StyleSheet.absoluteFill, { opacity: progress }]}>
      {found ? <Spotlight stage={found.stage} lit={found.target} radius={targetRadius} /> : null}
      <Pressable testID="outside" style={StyleSheet.absoluteFill} onPress={() => onClose?.()} tabIndex={-1} aria-hidden />
      <View
        role="dialog"
        tabIndex={-1}
        aria-label={content.contentTitle ?? content.contentDesc}
        onLayout={keepSize}
        style={[styles.bubble, area && { maxWidth: area.width }, place ? { left: place.left, top: place.top } : styles.unplaced, tooltipStyle]}
      >
        {place?.arrowSide ? <View style={[styles.arrow, { left: place.arrowAt - ARROW }, { [place.arrowSide]: -ARROW * 0.7 }]} /> : null}
        <View style={[styles.body, contentStyle]}>
          <Content {...content} />
        </View>
      </View>
    </Animated.View>
  );
}

function Content({
  contentTitle,
  contentDesc,
  nextBtnText = 'Next',
  onNext,
  onPrevious,
  hidePrevious = false,
  renderHeader,
  modalContentContainer,
  contentTitleTextStyle,
  contentDescTextStyle,
  nextBtnTextStyle,
}: BubbleContent) {
  return (
    <>
      {renderHeader?.()}
      <View style={[styles.content, modalContentContainer]}>
        {contentTitle ? (
          <Text role="heading" style={[styles.title, contentTitleTextStyle]}>
            {contentTitle}
          </Text>
        ) : null}
        <Text style={[styles.description, contentDescTextStyle]}>{contentDesc}</Text>
        <View style={[styles.buttons, hidePrevious && styles.onlyNext]}>
          {hidePrevious ? null : (
            <Pressable role="button" onPress={() => onPrevious?.()} style={styles.button}>
              <Text style={styles.previous}>Previous</Text>
            </Pressable>
          )}
          <Pressable role="button" onPress={() => onNext?.()} style={styles.button}>
            <Text style={[styles.next, nextBtnTextStyle]}>{nextBtnText}</Text>
          </Pressable>
        </View>
      </View>
    </>
  );
}

/** Half the width of the arrow, and the room that it needs. */
const ARROW = 10;
/** The bubble keeps this far from the edges of the screen. */
const MARGIN = 12;

const styles = StyleSheet.create({
  bubble: { position: 'absolute', width: 320 },
  // Only to be measured: it must not take the taps meant for what lies beneath it.
  unplaced: { opacity: 0, left: -1000 },
  arrow: { position: 'absolute', width: 2 * ARROW, height: 2 * ARROW, borderRadius: 3, backgroundColor: Colors.white, transform: [{ rotate: '45deg' }] },
  body: { borderRadius: 12, backgroundColor: Colors.white, overflow: 'hidden' },
  content: { padding: 16, paddingBottom: 6 },
  title: { ...Typography.bodyBigSemiBold, marginBottom: 4 },
  description: { ...Typography.bodyMedium, color: Colors.textGrey },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4, marginHorizontal: -8 },
  onlyNext: { justifyContent: 'flex-end' },
  button: { minWidth: 44, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 10 },
  previous: { ...Typography.bodyBigMedium, color: Colors.textGrey },
  next: { ...Typography.bodyBigSemiBold, color: Colors.primary },
});
