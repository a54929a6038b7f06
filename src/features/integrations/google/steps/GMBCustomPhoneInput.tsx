/*
 * Keeps a list of phone numbers and reports it to the parent whenever it changes. Typing, adding
 * and removing each set a new array; the effect notices that and calls `onChange`. The parent
 * can't hand numbers in, so each mount begins with one empty number.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { GMBCustomInput } from './GMBCustomInput';

interface GMBCustomPhoneInputProps {
  /** Gets one number as a text, and several as a list. */
  onChange: (numbers: string | string[]) => void;
  /** Offers further numbers; they can be added while it is `active`. */
  addMore?: boolean;
  active?: boolean;
  placeholder?: string;
}

/** One phone number or more. */
export function GMBCustomPhoneInput({ onChange, addMore = false, active = false, placeholder = 'Enter Phone Number' }: GMBCustomPhoneInputProps) {
  // Never becomes empty, as the first row has no delete button. Rows are keyed by place, which
  // works because the texts live here: removing the second of a, b, c moves c up into its row.
  const [numbers, setNumbers] = useState(['']);
  // Calls the newest `onChange` without making it a dependency. Parents may pass a new function at
  // each render, and as a dependency it would set off a report after each of them.
  const report = useEffectEvent(() => onChange(numbers.length === 1 ? numbers[0]! : numbers));
  // Runs after mounting too, so the parent gets '' before anything is typed.
  useEffect(() => report(), [numbers]);
  const color = active ? Colors.primary : Colors.grey1;
  return (
    <>
      {numbers.map((number, place) => (
        <GMBCustomInput
          key={place}
          left={<Icon name="phone" size={18} color={Colors.grey6} />}
          right={
            place > 0 ? (
              <IconButton
                icon="delete"
                label="Remove phone number"
                color={Colors.red}
                handlePress={() => setNumbers(numbers.filter((_, at) => at !== place))}
              />
            ) : undefined
          }
          value={number}
          onChangeText={(text) => setNumbers(numbers.map((other, at) => (at === place ? text : other)))}
          placeholder={placeholder}
        />
      ))}
      {addMore ? (
        <Pressable
          role="button"
          aria-disabled={!active}
          disabled={!active}
          onPress={() => setNumbers([...numbers, ''])}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <Icon name={active ? 'plus-circle' : 'plus'} size={18} color={color} />
          <Text style={[styles.moreText, { color }]}>Add phone number</Text>
        </Pressable>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  more: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  pressed: { opacity: 0.6 },
  moreText: Typography.bodyMediumMedium,
});
