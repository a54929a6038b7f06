import { useRef, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { FormikProvider } from 'formik';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Divider } from '@/components/display/Divider';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { SwitchInput } from '@/components/forms/SwitchInput';
import { Header } from '@/components/headers/Header';
import { Screen } from '@/components/headers/Screen';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { goBack } from '@/navigation/core/navigate';
import { Colors, Layout, Typography } from '@/theme';
import { isEmailInvalid, isPhoneInvalid } from '../logic/contacts';
import type { CustomerRecord } from '../types';
import { AddressSection } from './AddressSection';
import { ToggleRow } from './ToggleRow';
import { useCustomerForm, type CustomerFormOptions } from './useCustomerForm';

const detailFields = ['email', 'handle', 'notes'];

/** Without a customer it adds one. */
export function CustomerForm({ customer, ...options }: CustomerFormOptions & { customer?: CustomerRecord }) {
  const { isForMessaging = false, shouldExpandContactDetails = false } = options;
  const canGoBack = useNavigation().canGoBack();
  const scroller = useRef<ScrollView>(null);
  const isEmailWrong = customer !== undefined && isEmailInvalid(customer);
  const isPhoneWrong = customer !== undefined && isPhoneInvalid(customer);
  const [isDetailsOpen, setDetailsOpen] = useState(shouldExpandContactDetails || isEmailWrong);
  const [isAddressOpen, setAddressOpen] = useState(false);
  const showInvalid = (fields: string[]) => {
    if (fields.length === 0) return;
    if (fields.some((field) => detailFields.includes(field))) setDetailsOpen(true);
    scroller.current?.scrollTo({ y: 0 });
  };
  const { form, submit, isLocked, fillAddressees, addressees, typeAddressee, isShippingSame, setShippingSame } = useCustomerForm(customer, options, showInvalid);
  const address = { handleAddresseeChange: typeAddressee, disabled: isLocked };

  return (
    <Screen>
      <Header
        title={customer ? 'Edit Customer' : 'Add Customer'}
        left={canGoBack}
        handleLeftPress={() => goBack()}
        right
        rightComponent={<Text style={styles.save}>Save</Text>}
        handleRightPress={submit}
        isRightDisabled={isLocked}
      />
      <FormikProvider value={form}>
        <KeyboardAvoidingView behavior="padding" style={Layout.screen}>
          <ScrollView ref={scroller} keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled" style={Layout.screen}>
            <FormWrapper style={styles.fields}>
              <FormInput name="name" label="Name" inputType="textName" maxLength={255} disabled={isLocked} handleValueChange={(name) => fillAddressees({ name })} />
              <FormInput
                name="phone" label="Phone Number" inputType="phone" maxLength={255} disabled={isLocked}
                handleValueChange={(phone) => fillAddressees({ phone })}
                hasCustomError={isPhoneWrong && !form.touched.phone}
                customError="This phone number is incorrect"
              />
              {isForMessaging ? null : (
                <View>
                  <View style={styles.hint}>
                    <Icon name="info" size={18} color={Colors.primary} />
                    <Text style={styles.hintText}>The following fields are optional</Text>
                  </View>
                  <ToggleRow title="More Details" isOpen={isDetailsOpen} handlePress={() => setDetailsOpen(!isDetailsOpen)} />
                </View>
              )}
              {isDetailsOpen || isForMessaging ? (
                <>
                  <FormInput
                    name="email" label="Email Address" inputType="email" maxLength={255} disabled={isLocked}
                    hasCustomError={isEmailWrong && !form.touched.email}
                    customError="This email address is incorrect"
                  />
                  <FormInput
                    name="handle" label="Handle" inputType="textUsername" leftTextAffix="@" placeholder="username" maxLength={255}
                    disabled={isLocked || isForMessaging}
                  />
                  <FormInput name="notes" label="Notes" multiline disabled={isLocked} />
                </>
              ) : null}
              <Divider />
              <ToggleRow title="Address" isOpen={isAddressOpen} handlePress={() => setAddressOpen(!isAddressOpen)} />
              {isAddressOpen ? (
                <AddressSection {...address} title="Billing Address" index={0} addressee={addressees[0]}>
                  <View style={styles.switch}>
                    <Text style={styles.switchText}>Use as shipping address</Text>
                    <SwitchInput aria-label="Use as shipping address" value={isShippingSame} setFieldValue={setShippingSame} disabled={isLocked} />
                  </View>
                </AddressSection>
              ) : null}
              {isAddressOpen && !isShippingSame ? (
                <>
                  <Divider />
                  <AddressSection {...address} title="Shipping Address" index={1} addressee={addressees[1]} />
                </>
              ) : null}
            </FormWrapper>
          </ScrollView>
          <BottomActions><PrimaryButton title="Save" handlePress={submit} loading={isLocked} /></BottomActions>
        </KeyboardAvoidingView>
      </FormikProvider>
    </Screen>
  );
}

const styles = StyleSheet.create({
  save: { ...Typography.bodyBigMedium, color: Colors.primary },
  fields: { padding: 16, gap: 12 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hintText: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
  switch: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  switchText: { ...Typography.bodySmall, flexShrink: 1, textAlign: 'right' },
});
