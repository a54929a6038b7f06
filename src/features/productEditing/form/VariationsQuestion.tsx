/*
 * Asks whether the product has variations and reports the chosen value through answer. It keeps no
 * state: the mark follows hasVariations, so a press shows only once the parent passes the new
 * value back. A note about prices and quantity appears under a yes.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { RadioMark } from '@/components/forms/RadioMark';
import { steady } from '@/components/forms/useSteadyProps';
import { Note } from '@/components/text/Note';
import { Text } from '@/components/text/Text';
import { Section } from './Section';

/**
 * Serves as the section's title and as the name of the radio group.
 */
const question = 'Does this product have variations, such as colors, sizes, etc.?';
/**
 * The labels double as React keys and must differ; one entry for each boolean keeps exactly one
 * radio checked.
 */
const answers = [
  { label: "No, it doesn't", value: false },
  { label: 'Yes, it does', value: true },
];

/** What was entered for the other answer stays. */
export const VariationsQuestion = steady(({ hasVariations, answer }: { hasVariations: boolean; answer: (hasVariations: boolean) => void }) => (
  <Section title={question}>
    <View role="radiogroup" aria-label={question} style={styles.row}>
      {answers.map(({ label, value }) => (
        <Pressable
          key={label}
          role="radio"
          aria-checked={value === hasVariations}
          onPress={() => answer(value)}
          style={({ pressed }) => [styles.answer, pressed && styles.pressed]}
        >
          <RadioMark isChosen={value === hasVariations} />
          <Text>{label}</Text>
        </Pressable>
      ))}
    </View>
    {hasVariations ? <Note>Prices and quantity will be added in the Product Options section</Note> : null}
  </Section>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  pressed: { opacity: 0.6 },
});
