import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors } from '@/theme';
import { listings } from './sections';

/** The order in which the website shows the products. */
export const ListingChoice = ({ chosen, choose }: { chosen?: string; choose: (value: string) => void }) => (
  <View role="radiogroup" aria-label="Products Listing">
    {listings.map(({ label, value }) => (
      <Pressable key={value} role="radio" aria-checked={value === chosen} onPress={() => choose(value)} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
        <Text style={styles.label}>{label}</Text>
        <View style={[styles.ring, value === chosen && styles.on]}>{value === chosen ? <View style={styles.dot} /> : null}</View>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  label: { flex: 1 },
  ring: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderColor: Colors.grey },
  on: { borderColor: Colors.primary },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.primary },
});
