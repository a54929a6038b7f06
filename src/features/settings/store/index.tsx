import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencySelectInput } from '@/components/forms/CurrencySelectInput';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SelectInput } from '@/components/forms/SelectInput';
import { AttachmentReceipt } from '@/components/images/AttachmentReceipt';
import { RetryLine } from '@/components/lists/RetryLine';
import { SignupHeader } from '@/components/text/SignupHeader';
import { ZAVLO_BUSINESS_SECTORS } from '@/features/auth/constants';
import { getReachedTier } from '@/features/kyc/public';
import { useParams } from '@/navigation/core/useParams';
import { dispatch } from '@/state/dispatch';
import { getCountries } from '@/state/global/actions';
import { getCountriesFromStoreForSelect } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { flagOf } from '@/utils/answer';
import { logoAddressOf } from '../logic/storeForm';
import { LoadedRecord } from '../record/LoadedRecord';
import { useStates } from './useStates';
import { useStoreForm } from './useStoreForm';

/** What customers read of the shop, and what the back end has to know of it. */
function StoreInformation() {
  const isLaunching = flagOf(useParams('STORE_INFORMATION').onboarding_completion_task);
  const logo = useAppSelector((state) => logoAddressOf(getStoreDetails(state)));
  const isVerified = useAppSelector(getReachedTier) === 2;
  const countries = useAppSelector(getCountriesFromStoreForSelect);
  const form = useStoreForm(isLaunching);
  const { country, logo: picked } = form.values;
  const { states, isLoading, hasFailed, retry } = useStates(country);
  useEffect(() => {
    dispatch(getCountries());
  }, []);

  const chooseCountry = (chosen: string | number | boolean) => {
    if (chosen !== country) void form.setValues((values) => ({ ...values, country: String(chosen), state: '' }));
  };
  const loadPlaces = () => {
    if (countries.length === 0) dispatch(getCountries());
    retry();
  };
  return (
    <FormScreen
      title={isLaunching ? undefined : 'Store Information'}
      form={form}
      hasHeaderSave={false}
      saveTitle={isLaunching ? 'Complete Setup' : 'Save'}
      isSaveDisabled={!form.isValid}
    >
      {isLaunching ? (
        <SignupHeader
          title="Setup your store"
          subTitle="Connect with customers in your area. Upload business logo, add your store details and start selling!"
        />
      ) : null}
      <AttachmentReceipt
        imageUrl={picked ?? logo}
        onSelectResult={({ uri, base64 }) => {
          void form.setFieldValue('logo', { uri, base64: base64 ?? '' });
        }}
        noun="logo"
        disabled={form.isLocked}
        multiple={false}
        freeStyleCropEnabled
        containerStyle={[styles.logo, isLaunching && styles.low]}
      />
      <FormInput name="business_name" label="Business Name" inputType="textCapWords" maxLength={255} disabled={isVerified} />
      <FormInput name="name" label="Company Name" inputType="textCapWords" maxLength={255} required />
      <FormInput name="subtitle" label="Tagline" placeholder="Your business slogan e.g Peak- It's in you" maxLength={255} />
      <SelectInput name="business_sector" label="Business sector" options={ZAVLO_BUSINESS_SECTORS} required />
      <FormInput name="description" label="Description" multiline maxLength={255} />
      <CurrencySelectInput />
      <FormInput name="phone" label="Contact Phone" inputType="phone" maxLength={255} required />
      <FormInput name="instagram_handle" label="@Instagram Handle" inputType="email" />
      <FormInput name="street" label="Address" inputType="textAddress" multiline maxLength={255} />
      <View style={styles.pair}>
        <SelectInput name="country" label="Select country" options={countries} required setFieldValue={chooseCountry} containerStyle={styles.half} />
        <SelectInput name="state" label="Select state" options={states} disabled={!states} isLoading={isLoading} required containerStyle={styles.half} />
      </View>
      {hasFailed ? <RetryLine text="The states could not be loaded" retry={loadPlaces} /> : null}
      <View style={styles.pair}>
        <FormInput name="city" label="City" inputType="textCapWords" maxLength={255} containerStyle={styles.half} />
        <FormInput name="zip" label="Zip Code" inputType="zip" maxLength={6} containerStyle={styles.half} />
      </View>
    </FormScreen>
  );
}

export default () => (
  <LoadedRecord of="store" title="Store Information">
    <StoreInformation />
  </LoadedRecord>
);

const styles = StyleSheet.create({
  logo: { marginBottom: 4 },
  low: { height: 120 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
