/*
 * Renders the inputs for one address, from country to phone number. It holds no values: each input
 * gets a path made from `name`, so `addresses[0]` leads to `addresses[0].city`, and the same
 * component serves a billing and a shipping address.
 */
import { StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { getCountriesForSelect } from '@/utils/lookups';

/**
 * Read once, when the module loads, so both address sections share one list.
 */
const countries = getCountriesForSelect();

/** The inputs of an address; `name` is the address's own among the form's fields. */
export const AddressFields = ({ name }: { name: string }) => (
  <>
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
  </>
);

/**
 * Two halves in a row share its width equally, less the gap of 12.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
