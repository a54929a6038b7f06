import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { Text } from '@/components/text/Text';
import { Layout, Typography } from '@/theme';
import { getCountriesForSelect } from '@/utils/lookups';
import type { Addressee } from '../logic/addressees';

interface AddressSectionProps {
  title: string;
  /** Of the address in the form's list. */
  index: number;
  addressee: Addressee;
  handleAddresseeChange: (index: number, change: Partial<Addressee>) => void;
  disabled: boolean;
  /** Stands beside the title. */
  children?: ReactNode;
}

const countries = getCountriesForSelect();

/** The inputs of one address. Whom it is for is no part of the form's values. */
export function AddressSection({ title, index, addressee, handleAddresseeChange, disabled, children }: AddressSectionProps) {
  const field = (name: string) => ({ name: `addresses[${index}].${name}`, disabled });
  const addresseeField = (name: keyof Addressee) => ({
    value: addressee[name], handleValueChange: (text: string) => handleAddresseeChange(index, { [name]: text }), disabled,
  });
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>{title}</Text>
        {children}
      </View>
      <SelectInput {...field('country')} label="Select Country" options={countries} />
      <View style={styles.pair}>
        <FormInput {...addresseeField('first_name')} label="First Name" inputType="textName" maxLength={255} containerStyle={styles.half} />
        <FormInput {...addresseeField('last_name')} label="Last Name" inputType="textName" maxLength={255} containerStyle={styles.half} />
      </View>
      <FormInput {...field('street')} label="Address" inputType="textAddress" multiline maxLength={255} />
      <View style={styles.pair}>
        <FormInput {...field('city')} label="City" inputType="textCapWords" maxLength={255} containerStyle={styles.half} />
        <FormInput {...field('state')} label="State" inputType="textCapWords" maxLength={255} containerStyle={styles.half} />
      </View>
      <FormInput {...field('zip')} label="Zip Code (optional)" inputType="zip" maxLength={6} />
      <FormInput {...addresseeField('phone')} label="Phone Number" inputType="phone" maxLength={255} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  head: { ...Layout.rowSpacedNoFlex, minHeight: 44 },
  title: { ...Typography.bodyBigSemiBold, flexShrink: 1 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
