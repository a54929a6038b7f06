/*
 * Asks a question that is answered by tapping one of a row of chips, and reports the answer as
 * text to `onChange` and to the form around it. Which chip is lit is kept here, apart from the
 * form's value: a tap writes to the form, but the highlight is never read back from it. Given a
 * `name`, the wrapper made by `bound` supplies `setFieldValue`, `error` and `touched`.
 */
import { useState } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { bound } from './bound';
import { FieldMessage } from './FieldMessage';
import type { FormControlProps } from './types';

interface RangeSelectorProps extends Pick<FormControlProps<string>, 'error' | 'touched' | 'setFieldValue' | 'containerStyle'> {
  title: string;
  /**
   * Each text is the key, the wording and the compared value of its chip, so no two may be alike.
   */
  ranges: readonly string[];
  /**
   * Gets the same converted answer as the form, and gets it first.
   */
  onChange?: (range: string) => void;
}

/** A question with a row of answers. An answer that the form holds from the start is not shown as chosen. */
function RangeChips({ title, ranges, onChange, setFieldValue, error, touched = false, containerStyle }: RangeSelectorProps) {
  // Holds the text of the chip, not the answer. After a tap on "None" the form has "0", and
  // comparing "None" with that would leave the chip unlit.
  const [chosen, setChosen] = useState<string>();
  const choose = (range: string) => {
    setChosen(range);
    const answer = range === 'None' ? '0' : range;
    onChange?.(answer);
    setFieldValue?.(answer);
  };
  return (
    <View style={[styles.box, containerStyle]}>
      <Text style={error ? styles.titleWithError : undefined}>{title}</Text>
      <View role="radiogroup" aria-label={title} style={styles.chips}>
        {ranges.map((range) => (
          <Pressable
            key={range}
            role="radio"
            aria-checked={range === chosen}
            onPress={() => choose(range)}
            style={[styles.chip, range === chosen && styles.chosen]}
          >
            <Text style={range === chosen && styles.chosenText}>{range}</Text>
          </Pressable>
        ))}
      </View>
      <FieldMessage text={touched ? error : undefined} style={styles.message} />
    </View>
  );
}

/** Exists only as a field of a form, by its `name`. */
export const RangeSelector = bound(RangeChips);

/** Four of them fill a row between the margins of a screen. */
const CHIP_WIDTH = (Dimensions.get('window').width - 56) / 4;
const styles = StyleSheet.create({
  box: { marginBottom: 20 },
  titleWithError: { color: Colors.red },
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, marginTop: 6 },
  chip: {
    minWidth: CHIP_WIDTH,
    minHeight: 44,
    marginHorizontal: 3,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.borderGrey,
  },
  chosen: { backgroundColor: Colors.green },
  chosenText: { color: Colors.white },
  message: { ...Typography.bodyMedium, fontSize: 14, color: Colors.red },
});
