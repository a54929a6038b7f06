import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

interface PageDotsProps {
  /** What each page is called. */
  labels: readonly string[];
  current: number;
  changePage: (index: number) => void;
}

/** Each dot takes the taps of a whole finger; the outer two stand at the inner ends of their areas, so that they keep together. */
const sides = ['flex-end', 'center', 'flex-start'] as const;

/** Three dots below pages that lie side by side: a tap on one shows its page. */
export const PageDots = ({ labels, current, changePage }: PageDotsProps) => (
  <View role="tablist" style={styles.row}>
    {labels.map((label, index) => (
      <Pressable
        key={label}
        role="tab"
        aria-label={label}
        aria-selected={index === current}
        onPress={() => changePage(index)}
        style={[styles.area, { alignItems: sides[index] }]}
      >
        <View style={[styles.dot, index === current && styles.current]} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  area: { width: 44, height: 44, justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.primary, opacity: 0.2 },
  current: { opacity: 1 },
});
