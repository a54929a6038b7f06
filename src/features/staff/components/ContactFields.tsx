/*
 * Lays out an email and a phone input in one row of equal halves, for whichever form names the two
 * fields.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';

type FieldProps = ComponentProps<typeof FormInput>;
interface ContactFieldsProps {
  /** What the form calls the address and the number. */
  names: [email: string, phone: string];
  /**
   * These are spread after the preset props, so a `label` or `containerStyle` given here replaces
   * the preset one instead of adding to it.
   */
  emailProps?: FieldProps;
  phoneProps?: FieldProps;
}

/** How somebody is reached, side by side. */
export const ContactFields = ({ names: [email, phone], emailProps, phoneProps }: ContactFieldsProps) => (
  <View style={styles.row}>
    <FormInput name={email} label="Email Address" inputType="email" containerStyle={styles.half} {...emailProps} />
    <FormInput name={phone} label="Phone Number" inputType="phone" containerStyle={styles.half} {...phoneProps} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, half: { flex: 1 } });
