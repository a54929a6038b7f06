/*
 * Asks for the shop's name, website and line of business as the first step. The inputs get only a
 * name and find their value in the form that `GMBStep` sets up around them.
 */
import { FormInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { ZAVLO_BUSINESS_SECTORS } from '@/features/auth/constants';
import { GMBStep } from './GMBStep';

/**
 * The keys are the `name`s of the inputs below; a renamed one has to change in both places.
 */
const nothing = { store_name: '', store_website: '', business_category: '', business_sector: '' };

export default function GMBStoreInformation() {
  return (
    <GMBStep
      number={1}
      icon="store"
      title="Store Information"
      text="Tell people who search on Google what your business is called and what it does."
      initialValues={nothing}
      next="GMB_STORE_LOCATION"
    >
      <FormInput name="store_name" label="Store Name" autoCorrect={false} />
      <FormInput name="store_website" label="Store Website" autoCorrect={false} />
      <FormInput name="business_category" label="Business Category" autoCorrect={false} />
      <SelectInput name="business_sector" label="Business Category" options={ZAVLO_BUSINESS_SECTORS} />
    </GMBStep>
  );
}
