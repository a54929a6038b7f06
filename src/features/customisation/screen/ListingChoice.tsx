/*
 * Offers the entries of `listings` as a radio group and hands the value of a pressed row to
 * `choose`. The mark follows `chosen`, which the caller keeps. If that is undefined or none of the
 * listed values, no row is marked.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { RadioMark } from '@/components/forms/RadioMark';
import { Text } from '@/components/text/Text';
import { listings } from './sections';

/** The order in which the website shows the products. */
export const ListingChoice = ({ chosen, choose }: { chosen?: string; choose: (value: string) => void }) => (
  <View role="radiogroup" aria-label="Products Listing">
    {listings.map(({ label, value }) => (
      <Pressable
        key={value}
        role="radio"
        aria-checked={value === chosen}
        onPress={() => choose(value)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{label}</Text>
        <RadioMark isChosen={value === chosen} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.6 },
  label: { flex: 1 },
});
