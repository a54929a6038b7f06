/*
 * Renders the customer form for adding and editing, with optional details and addresses in
 * sections that open and close. `useCustomerForm` provides the values and what the form does with
 * them; this component owns which sections are open. The two meet in the callback that receives
 * the wrong fields, and in `fillAddressees`, which copies the name and phone being typed into the
 * addresses of a new customer.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { DisclosureRow } from '@/components/lists/DisclosureRow';
import { Note } from '@/components/text/Note';
import { addresseeOf } from '../logic/customerForm';
import { readCustomer } from '../logic/readCustomer';
import type { CustomerRecord } from '../types';
import { AddressSection } from './AddressSection';
import { useCustomerForm, type CustomerFormOptions } from './useCustomerForm';

/**
 * The fields in the closable details section; an input added there belongs here too, or its error
 * could stay hidden.
 */
const detailFields = ['email', 'handle', 'notes'];

/** Without a customer it adds one. */
export function CustomerForm({ customer, ...options }: CustomerFormOptions & { customer?: CustomerRecord }) {
  const { isForMessaging = false, shouldExpandContactDetails = false } = options;
  const { isEmailInvalid: isEmailWrong, isPhoneInvalid: isPhoneWrong } = readCustomer(customer);
  // Sets the state at the first render; an email found wrong in a later record doesn't open the
  // section by itself.
  const [isDetailsOpen, setDetailsOpen] = useState(shouldExpandContactDetails || isEmailWrong);
  const [isAddressOpen, setAddressOpen] = useState(false);
  // An error in a closed section has no input on screen to show it, so the section that holds the
  // field is opened. Whatever is wrong in either address arrives under the one name `addresses`.
  const form = useCustomerForm(customer, options, (wrong) => {
    if (wrong.some((field) => detailFields.includes(field))) setDetailsOpen(true);
    if (wrong.includes('addresses')) setAddressOpen(true);
  });
  const { isShippingSame } = form.values;
  const fillAddressees = (known: { name?: string; phone?: string }) => {
    // Keyed by index: with one address for both, 0 alone is filled, otherwise 1 as well; spreading
    // `false` adds nothing. The addresses of an existing customer don't follow a new name or
    // phone.
    if (!customer) form.fill({ addresses: { 0: addresseeOf(known), ...(!isShippingSame && { 1: addresseeOf(known) }) } });
  };

  return (
    <FormScreen title={customer ? 'Edit Customer' : 'Add Customer'} form={form}>
      <FormInput name="name" label="Name" inputType="textName" maxLength={255} handleValueChange={(name) => fillAddressees({ name })} />
      <FormInput
        name="phone"
        label="Phone Number"
        inputType="phone"
        maxLength={255}
        handleValueChange={(phone) => fillAddressees({ phone })}
        hasCustomError={isPhoneWrong && !form.touched.phone}
        customError="This phone number is incorrect"
      />
      {isForMessaging ? null : (
        <View>
          <Note>The following fields are optional</Note>
          <DisclosureRow title="More Details" isOpen={isDetailsOpen} handlePress={() => setDetailsOpen(!isDetailsOpen)} />
        </View>
      )}
      {isDetailsOpen || isForMessaging ? (
        <>
          <FormInput
            name="email"
            label="Email Address"
            inputType="email"
            maxLength={255}
            hasCustomError={isEmailWrong && !form.touched.email}
            customError="This email address is incorrect"
          />
          <FormInput name="handle" label="Handle" inputType="textUsername" leftTextAffix="@" placeholder="username" maxLength={255} disabled={isForMessaging} />
          <FormInput name="notes" label="Notes" multiline />
        </>
      ) : null}
      <Divider />
      <DisclosureRow title="Address" isOpen={isAddressOpen} handlePress={() => setAddressOpen(!isAddressOpen)} />
      {isAddressOpen ? <AddressSection title="Billing Address" name="addresses[0]" hasShippingSwitch /> : null}
      {isAddressOpen && !isShippingSame ? (
        <>
          <Divider />
          <AddressSection title="Shipping Address" name="addresses[1]" />
        </>
      ) : null}
    </FormScreen>
  );
}
