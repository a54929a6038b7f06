import { StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { SwitchInput } from '@/components/forms/SwitchInput';
import { Text } from '@/components/text/Text';
import { Layout, Typography } from '@/theme';
import { getCountriesForSelect } from '@/utils/lookups';

interface AddressSectionProps {
  title: string;
  /** Of the address among the form's fields. */
  name: string;
  /** Offers to send to this address too. */
  hasShippingSwitch?: boolean;
}

const countries = getCountriesForSelect();

/** The inputs of one address. */
export function AddressSection({ title, name, hasShippingSwitch = false }: AddressSectionProps) {
  return (
    <View role="group" aria-label={title} style={styles.section}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>{title}</Text>
        {hasShippingSwitch ? (
          <View style={styles.switch}>
            <Text style={styles.switchText}>Use as shipping address</Text>
            <SwitchInput name="isShippingSame" aria-label="Use as shipping address" />
          </View>
        ) : null}
      </View>
      <SelectInput name={`${name}.country`} label="Select Country" options={countries} />
      <View style={styles.pair}>
        <FormInput name={`${name}.first_name`} label="First Name" inputType="textName" maxLength={255} containerStyle={styles.half} />
        <FormInput name={`${name}.last_name`} label="Last Name" inputType="textName" maxLength={255} containerStyle={styles.half} />
      </View>
      <FormInput name={`${name}.street`} label="Address" inputType="textAddress" multiline maxLength={255} />
      <View style={styles.pair}>
        <FormInput name={`${name}.city`} label="City" inputType="textCapWords" maxLength={255} containerStyle={styles.half} />
        <FormInput name={`${name}.state`} label="State" inputType="textCapWords" maxLength={255} containerStyle={styles.half} />
      </View>
      <FormInput name={`${name}.zip`} label="Zip Code (optional)" inputType="zip" maxLength={6} />
      <FormInput name={`${name}.phone`} label="Phone Number" inputType="phone" maxLength={255} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  head: { ...Layout.rowSpacedNoFlex, minHeight: 44 },
  title: { ...Typography.bodyBigSemiBold, flexShrink: 1 },
  switch: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  switchText: { ...Typography.bodySmall, flexShrink: 1, textAlign: 'right' },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
