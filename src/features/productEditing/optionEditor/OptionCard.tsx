import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { FormInput } from '@/components/forms/FormInput';
import { Text } from '@/components/text/Text';
import type { ProductOption } from '@/features/products/types';
import { Colors, Typography } from '@/theme';
import { shouldDisableAddOptionValueButton } from '../logic/optionRules';

interface OptionCardProps {
  option: ProductOption;
  isLocked: boolean;
  isValueLocked: (place: number, value: string) => boolean;
  /** Whether a new value takes the keyboard. */
  isFocusing: boolean;
  updateTitle: (name: string) => void;
  /** Missing for an option that has to stay. */
  remove?: () => void;
  addValue: () => void;
  updateValue: (place: number, text: string) => void;
  removeValue: (place: number) => void;
}

const LONGEST = 32;

/** A field of the editor. What variations are named by already can only be read. */
function Entry({
  label,
  placeholder,
  value,
  isLocked,
  autoFocus = false,
  change,
  remove,
  removeLabel,
}: {
  label: string;
  placeholder: string;
  value: string;
  isLocked: boolean;
  autoFocus?: boolean;
  change: (text: string) => void;
  remove?: () => void;
  removeLabel: string;
}) {
  const mayRemove = remove !== undefined && !isLocked;
  return (
    <FormInput
      label={label}
      placeholder={placeholder}
      inputType="textCapWords"
      maxLength={LONGEST}
      value={value}
      handleValueChange={change}
      disabled={isLocked}
      autoFocus={autoFocus}
      hasCustomRightComponent={mayRemove}
      textInputStyle={mayRemove && styles.beside}
      rightComponent={mayRemove ? <IconButton icon="remove-circle" label={removeLabel} color={Colors.red} handlePress={remove} /> : undefined}
    />
  );
}

/** One option with its values, two in a row. */
export function OptionCard({ option, isLocked, isValueLocked, isFocusing, updateTitle, remove, addValue, updateValue, removeValue }: OptionCardProps) {
  const { name = '', values } = option;
  const isFull = shouldDisableAddOptionValueButton(option);
  return (
    <View role="group" aria-label={name || 'New option'} style={styles.card}>
      <Entry
        label="Option"
        placeholder="Option name e.g Colour, Size etc."
        value={name}
        isLocked={isLocked}
        change={updateTitle}
        remove={remove}
        removeLabel="Remove option"
      />
      <View style={styles.values}>
        {values.map((value, place) => (
          <View key={place} style={styles.half}>
            <Entry
              label="Value"
              placeholder="Option value"
              value={value}
              isLocked={isValueLocked(place, value)}
              autoFocus={isFocusing}
              change={(text) => updateValue(place, text)}
              remove={() => removeValue(place)}
              removeLabel={`Remove value ${value || place + 1}`}
            />
          </View>
        ))}
        <View style={values.length % 2 === 0 ? styles.whole : styles.half}>
          <Pressable
            role="button"
            aria-label="Add option value"
            aria-disabled={isFull}
            disabled={isFull}
            onPress={addValue}
            style={({ pressed }) => [styles.add, pressed && styles.pressed]}
          >
            <Text style={styles.hint}>Option value</Text>
            <Text style={[styles.action, isFull && styles.disabled]}>Add</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone the placeholder just fits beside the sign.
  beside: { ...Typography.bodyMedium, paddingRight: 0 },
  card: { gap: 8, padding: 12, borderWidth: 1, borderColor: Colors.grey8, borderRadius: 8 },
  values: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, marginHorizontal: -4 },
  half: { width: '50%', paddingHorizontal: 4 },
  whole: { width: '100%', paddingHorizontal: 4 },
  // In line with the fields, whose labels stand 6 above them.
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginTop: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.grey,
    borderRadius: 4,
  },
  pressed: { opacity: 0.6 },
  hint: { ...Typography.bodyMedium, color: Colors.textDeepGrey },
  action: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
  disabled: { color: Colors.grey1 },
});
