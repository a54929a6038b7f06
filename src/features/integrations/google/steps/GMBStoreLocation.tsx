/*
 * Asks for the shop's address as the second step, one input for each part of it. The inputs are
 * tied to the form of `GMBStep` by their names, which are the keys of `nothing`.
 */
import { FormInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { getCountriesForSelect } from '@/utils/lookups';
import { GMBStep } from './GMBStep';

const nothing = { street_address: '', local_govt: '', city: '', postal_code: '', state: '', country: '' };
/**
 * Made once, when the module loads, so each render hands the select the same list.
 */
const countries = getCountriesForSelect();

export default function GMBStoreLocation() {
  return (
    <GMBStep
      number={2}
      icon="location"
      title="Store Location"
      text="Where customers find you, as it will appear on the map."
      initialValues={nothing}
      next="GMB_CONTACT_INFORMATION"
    >
      <FormInput name="street_address" label="Enter street address" autoCorrect={false} />
      <FormInput name="local_govt" label="Enter local government area" autoCorrect={false} />
      <FormInput name="city" label="Enter city" autoCorrect={false} />
      <FormInput name="postal_code" label="Enter postal code" autoCorrect={false} />
      <SelectInput name="state" label="State" options={[]} />
      <SelectInput name="country" label="Country" options={countries} />
    </GMBStep>
  );
}
