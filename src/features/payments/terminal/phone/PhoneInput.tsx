import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { bound } from '@/components/forms/bound';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { OutlinedField, type FieldRef } from '@/components/forms/OutlinedField';
import type { Focusable, FormControlProps } from '@/components/forms/types';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors } from '@/theme';
import { noPhoneNumber, type PhoneNumber } from '../../logic/phoneNumber';
import { callingCodeOf, digitsBehindCode } from './callingCodes';
import { CountryMark } from './CountryMark';
import { CountryPicker } from './CountryPicker';

interface PhoneInputProps extends Omit<FormControlProps<PhoneNumber>, 'handleValueChange' | 'setFieldTouched'> {
  ref?: Ref<Focusable>;
  /** What a screen reader calls it. */
  label: string;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
}

/** Nigerian numbers have this many digits after their calling code. */
const NIGERIAN_LENGTH = 10;

/** Asks for a phone number of any country. */
export function PhoneInputComponent({
  ref,
  label,
  value = noPhoneNumber,
  setFieldValue,
  onBlur,
  onSubmitEditing,
  error,
  touched = false,
  disabled = false,
  containerStyle,
}: PhoneInputProps) {
  const field = useRef<FieldRef>(null);
  const [isChoosing, setChoosing] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);
  const { countryCode, number } = value;
  const prefix = `+${callingCodeOf(countryCode)}`;
  const digits = number.slice(prefix.length);
  const hasError = touched && Boolean(error);

  const report = (country: string, typed: string) => {
    const text = digitsBehindCode(country, typed).slice(0, country === 'NG' ? NIGERIAN_LENGTH : undefined);
    setFieldValue?.({ ...value, countryCode: country, number: text && `+${callingCodeOf(country)}${text}` });
  };
  const onChangeCountry = (country: string) => {
    setChoosing(false);
    report(country, digits);
  };
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <OutlinedField
          ref={field}
          aria-label={label}
          value={digits}
          onChangeText={(text) => report(countryCode, text)}
          onBlur={onBlur}
          onSubmitEditing={onSubmitEditing}
          placeholder="8012345678"
          keyboardType="phone-pad"
          autoComplete="tel-national"
          error={hasError}
          disabled={disabled}
          left={
            <Pressable
              role="button"
              aria-label={`Country of ${label}: ${countryCode}`}
              aria-disabled={disabled}
              disabled={disabled}
              onPress={() => setChoosing(true)}
              style={({ pressed }) => [styles.country, pressed && styles.pressed]}
            >
              <CountryMark countryCode={countryCode} />
              <Icon name="chevron-down" size={12} strokeWidth={3} color={Colors.grey7} />
              <Text>{prefix}</Text>
              <View style={styles.divider} />
            </Pressable>
          }
        />
      </View>
      <FieldMessage text={hasError ? error : undefined} />
      <CountryPicker isVisible={isChoosing} value={countryCode} onChangeCountry={onChangeCountry} close={() => setChoosing(false)} />
    </View>
  );
}

/** Others take it from `FormPhoneInput`, which first loads the countries. */
export const FormPhoneInputComponent = bound(PhoneInputComponent, { isText: true, isChained: true });

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  country: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 8, marginVertical: -1, marginRight: 10 },
  pressed: { opacity: 0.6 },
  divider: { width: 1, height: 24, marginLeft: 4, backgroundColor: Colors.grey },
});
