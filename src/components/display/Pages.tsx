import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

interface PagesProps {
  current: number;
  /** For a swipe. */
  changePage: (index: number) => void;
  /** Each is as wide as the window. */
  pages: readonly ReactNode[];
}

/** Pages side by side in all the room that is left, one in sight: they are swiped, or follow `current`. */
export function Pages({ current, changePage, pages }: PagesProps) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const seen = useRef(0);
  useEffect(() => {
    if (seen.current === current) return;
    seen.current = current;
    scroller.current?.scrollTo({ x: current * width, animated: false });
  }, [current, width]);
  const follow = (x: number) => {
    seen.current = Math.round(x / width);
    changePage(seen.current);
  };
  return (
    <View style={styles.room}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        // Its height is the room that is left, never that of the highest page.
        style={StyleSheet.absoluteFill}
        contentContainerStyle={styles.whole}
      >
        {pages.map((page, index) => (
          <View key={index} style={[styles.whole, { width }]}>
            {page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 }, whole: { height: '100%' } });
