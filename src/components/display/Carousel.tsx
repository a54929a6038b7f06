/*
 * Shows its items in a paging ScrollView with a row of dots below, and turns the pages on an
 * interval. Scroll events are the one source of the current page: a turn only tells the scroller
 * where to go, and the events that follow update the page and the dots. Each event also starts a
 * rest, in which the interval is off. The carousel's own turns scroll too, so with the defaults a
 * page stays for about 2000 + 6000 ms after the movement ends.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme';
import { useInterval } from '@/utils/hooks';
import { nextOffset, pageAt } from './carouselPages';

interface CarouselProps {
  items?: readonly ReactNode[];
  autoScroll?: boolean;
  /** In milliseconds. */
  autoScrollInterval?: number;
  /** Whether the user may swipe. */
  isHorizontalScrollEnabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  scrollViewContainerStyle?: StyleProp<ViewStyle>;
  /** Of each page. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  indicatorsContainerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
}

/** How long it rests after each scroll before the timer starts again. */
const REST_MS = 2000;

/** Pages side by side, one in sight, that turn by themselves. No screen uses it so far. */
export function Carousel({
  items = [],
  autoScroll = true,
  autoScrollInterval = 6000,
  isHorizontalScrollEnabled = true,
  containerStyle,
  scrollViewContainerStyle,
  contentContainerStyle,
  indicatorsContainerStyle,
  indicatorStyle,
}: CarouselProps) {
  const scroller = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Zero until the scroller is laid out; each page then gets exactly its width, which paging
  // relies on.
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  // Counts from 1, as pageAt does.
  const [page, setPage] = useState(1);
  const [isResting, setResting] = useState(false);
  const count = items.length;
  // The list may have become shorter since the last scroll.
  const current = Math.min(page, Math.max(count, 1));

  // Without this the timer could still fire after the carousel is gone.
  useEffect(() => () => clearTimeout(rest.current), []);
  // One page has nowhere to turn to, and before the content is measured no offset can be reckoned.
  const canTurn = autoScroll && !isResting && count > 1 && contentWidth > 0;
  // With three pages and a content width of 900, page 1 leads to offset 300 and page 3 back to 0.
  // A delay of null keeps the interval off.
  useInterval(() => scroller.current?.scrollTo({ x: nextOffset(current, count, contentWidth), animated: true }), canTurn ? autoScrollInterval : null, [
    contentWidth,
  ]);

  const handleScroll = ({ nativeEvent: { contentOffset, contentSize } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setContentWidth(contentSize.width);
    // An empty list or a content without width has no pages to reckon with, so the page stays as
    // it was.
    if (count > 0 && contentSize.width > 0) setPage(pageAt(contentOffset.x, count, contentSize.width));
    if (!autoScroll) return;
    setResting(true);
    // Each event puts the end of the rest off: after events at 0 and 200 ms it ends at 2200.
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setResting(false), REST_MS);
  };

  return (
    <View style={containerStyle}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        scrollEnabled={isHorizontalScrollEnabled}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={200}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        onScroll={handleScroll}
        style={scrollViewContainerStyle}
      >
        {items.map((item, index) => (
          <View key={index} style={[styles.page, { width }, contentContainerStyle]}>
            {item}
          </View>
        ))}
      </ScrollView>
      <View style={[styles.dots, indicatorsContainerStyle]} aria-hidden>
        {items.map((_, index) => (
          <View key={index} style={[styles.dot, index + 1 === current && styles.currentDot, indicatorStyle]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: 12 },
  dot: { width: 6, height: 6, borderRadius: 3, marginHorizontal: 2, backgroundColor: Colors.grey },
  currentDot: { width: 16, backgroundColor: Colors.white },
});
