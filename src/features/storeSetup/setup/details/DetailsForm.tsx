/*
 * Draws the fields of the business details and keeps the address in step with the name. The
 * values, errors and submit state live in the surrounding Formik form, so this component must be
 * rendered inside one. Typing a name rewrites the address, and a refused submit scrolls back to
 * the text fields if one of them is at fault. While a submit runs, the inputs are locked.
 */
import { useEffect, useRef } from 'react';
import { useFormikContext } from 'formik';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { RangeSelector } from '@/components/forms/RangeSelector';
import { Note } from '@/components/text/Note';
import { Text } from '@/components/text/Text';
import { env } from '@/platform/env';
import { besideKeyboard } from '@/platform/keyboard';
import { Colors, Typography } from '@/theme';
import { getSubdomainFromStoreName } from '../../logic/basicSetup';
import type { BasicSetupData } from '../../types';
import { SetupHeader } from '../SetupHeader';

/**
 * The chosen text itself becomes the form's value and is sent on as it stands, so rewording a
 * range changes the saved data too.
 */
const weeklyOrders = ['0-10', '11-50', '51-100', '101-500', '501+'];
const staff = ['None', '1-2', '3-5', '6+'];
const stores = ['None', '1', '2', '3', '4', '5+'];

export function DetailsForm() {
  const { setValues, setFieldTouched, errors, isSubmitting, submitCount } = useFormikContext<BasicSetupData>();
  const scroller = useRef<ScrollView>(null);
  // On a small phone both text fields are out of sight when the last question is answered.
  const isRefused = submitCount > 0 && !isSubmitting && Boolean(errors.store_name || errors.subdomain);
  // The flag drops while a submit runs and rises again if it is refused, so every refused try
  // scrolls anew, not just the first. Errors set from the server's answer count as well.
  useEffect(() => {
    if (isRefused) scroller.current?.scrollTo({ y: 0 });
  }, [isRefused]);

  // Both fields change as one: otherwise the new name would be judged together with the old address.
  const changeName = (name: string) => {
    // Marked as touched so that a fault in the derived address can show although nobody typed
    // there. The last `false` skips the validation, which would still see the old values.
    void setFieldTouched('subdomain', true, false);
    // 'My Shop' gives the address 'myshop'. An address typed by hand is replaced as soon as the
    // name changes again.
    void setValues((values) => ({ ...values, store_name: name, subdomain: getSubdomainFromStoreName(name) }));
  };
  return (
    <ScrollView ref={scroller} {...besideKeyboard} contentContainerStyle={styles.content}>
      <SetupHeader title="You're almost done" subTitle="Tell us a little bit about your business." />
      <FormWrapper>
        <FormInput
          name="store_name"
          inputType="textCapWords"
          textInputProps={{ label: 'Business Name', disabled: isSubmitting }}
          onChangeText={changeName}
          containerStyle={styles.field}
        />
        <FormInput
          name="subdomain"
          inputType="textUsername"
          textInputProps={{ label: 'Store URL', disabled: isSubmitting }}
          rightTextAffix={`.${env.STOREFRONT_DOMAIN}`}
          containerStyle={styles.address}
        />
        <Note style={styles.hint}>
          You can upgrade your website domain later to <Text style={styles.emphasis}>.com, .com.ng</Text> or any domain of your choice.
        </Note>
        <View pointerEvents={isSubmitting ? 'none' : 'auto'}>
          <RangeSelector name="orders_per_week" title="How many orders do you get weekly?" ranges={weeklyOrders} />
          <RangeSelector name="staff_number" title="How many staff do you have?" ranges={staff} />
          <RangeSelector name="number_of_stores" title="How many physical stores do you have?" ranges={stores} />
        </View>
      </FormWrapper>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  field: { marginBottom: 16 },
  address: { marginBottom: 12 },
  hint: { marginBottom: 24 },
  emphasis: { ...Typography.bodyMediumSemiBold, color: Colors.primary },
});
