import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme';

interface DotsProps {
  labels: string[];
  current: number;
  changeSlide: (index: number) => void;
}

/** Each dot takes the taps of a whole finger; the outer two stand at the inner ends of their areas, so that they keep together. */
const sides = ['flex-end', 'center', 'flex-start'] as const;

export const Dots = ({ labels, current, changeSlide }: DotsProps) => (
  <View role="tablist" style={styles.row}>
    {labels.map((label, index) => (
      <Pressable key={label} role="tab" aria-label={label} aria-selected={index === current} onPress={() => changeSlide(index)} style={[styles.area, { alignItems: sides[index] }]}>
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
