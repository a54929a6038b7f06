import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

interface PageDotsProps {
  /** What each page is called. */
  labels: readonly string[];
  current: number;
  changePage: (index: number) => void;
  /** They begin at the page's margin, which lies in the first one's area. */
  isAtMargin?: boolean;
}

/** Each dot takes the taps of a whole finger. How far they stand from the left ends of their areas, to keep together. */
const places = [36, 18, 0];
const placesAtMargin = [16, 8, 0];

/** Three dots below pages that lie side by side: a tap on one shows its page. */
export const PageDots = ({ labels, current, changePage, isAtMargin = false }: PageDotsProps) => (
  <View role="tablist" style={[styles.row, isAtMargin && styles.atMargin]}>
    {labels.map((label, index) => (
      <Pressable
        key={label}
        role="tab"
        aria-label={label}
        aria-selected={index === current}
        onPress={() => changePage(index)}
        style={[styles.area, { paddingLeft: (isAtMargin ? placesAtMargin : places)[index] }]}
      >
        <View style={[styles.dot, index === current && styles.current]} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  atMargin: { marginLeft: -16 },
  area: { width: 44, height: 44, justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.primary, opacity: 0.2 },
  current: { opacity: 1 },
});
