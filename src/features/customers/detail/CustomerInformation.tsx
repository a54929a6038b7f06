import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InvalidContactNotice } from '../contacts/InvalidContactNotice';
import { InvalidMark } from '../contacts/InvalidMark';
import { isEmailInvalid, isPhoneInvalid } from '../logic/contacts';
import { formatCustomerAddress, shownName } from '../logic/names';
import type { CustomerRecord } from '../types';
import { Section } from './Section';

const titles = { email: 'Invalid email address', phone: 'Invalid phone number' };

/** What is known of a customer. What isn't takes its section along. */
export function CustomerInformation({ customer }: { customer: CustomerRecord }) {
  const { bottom } = useSafeAreaInsets();
  const [notice, setNotice] = useState<keyof typeof titles>();
  const { email, phone, alternative_phone, handle, billing_address, shipping_address, notes } = customer;
  const markOf = (kind: keyof typeof titles) => <InvalidMark label={titles[kind]} handlePress={() => setNotice(kind)} />;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + 16 }}>
      <Section label="Name" value={shownName(customer)} />
      {email ? <Section label="Email Address" value={email} mark={isEmailInvalid(customer) && markOf('email')} /> : null}
      {phone ? <Section label="Phone Number" value={[phone, alternative_phone].filter(Boolean).join(', ')} mark={isPhoneInvalid(customer) && markOf('phone')} /> : null}
      {handle ? <Section label="Handle" value={handle} /> : null}
      {billing_address?.street ? <Section isTall label="Billing Address" value={formatCustomerAddress(billing_address)} /> : null}
      {shipping_address ? <Section isTall label="Shipping Address" value={formatCustomerAddress(shipping_address)} /> : null}
      {notes ? <Section isTall label="Notes" value={notes} /> : null}
      <InvalidContactNotice title={notice ? titles[notice] : ''} kind={notice} handleDismiss={() => setNotice(undefined)} />
    </ScrollView>
  );
}
