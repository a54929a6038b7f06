/*
 * Lists a customer's details as labelled rows and explains contacts that don't work. The record
 * goes through `readCustomer` for its plain values, while the two addresses come straight from the
 * record. A mark beside an email or phone sets `notice`, which opens the one
 * `InvalidContactNotice` at the end of the list; dismissing it clears `notice` again.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LabelledRow } from '@/components/lists/LabelledRow';
import { InvalidContactNotice } from '../contacts/InvalidContactNotice';
import { InvalidMark } from '../contacts/InvalidMark';
import { formatCustomerAddress } from '../logic/names';
import { readCustomer } from '../logic/readCustomer';
import type { CustomerRecord } from '../types';

const titles = { email: 'Invalid email address', phone: 'Invalid phone number' };

/** What is known of a customer. What isn't takes its section along. */
export function CustomerInformation({ customer }: { customer: CustomerRecord }) {
  const { bottom } = useSafeAreaInsets();
  // Undefined while the notice is closed; otherwise the key that picks both its title and its
  // body.
  const [notice, setNotice] = useState<keyof typeof titles>();
  // A billing address is shown only with a street; a shipping address shows without one too, for
  // example as "Ada, Ikeja".
  const { billing_address, shipping_address } = customer;
  // Without an `alternative_phone` the phone row reads "0803", with one "0803, 0805";
  // `filter(Boolean)` keeps a stray comma away.
  const { name, email, phone, alternative_phone, handle, notes, isEmailInvalid, isPhoneInvalid } = readCustomer(customer);
  const markOf = (kind: keyof typeof titles) => <InvalidMark label={titles[kind]} handlePress={() => setNotice(kind)} />;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + 16 }}>
      <LabelledRow label="Name" value={name} />
      {email ? <LabelledRow label="Email Address" value={email} mark={isEmailInvalid && markOf('email')} /> : null}
      {phone ? (
        <LabelledRow label="Phone Number" value={[phone, alternative_phone].filter(Boolean).join(', ')} mark={isPhoneInvalid && markOf('phone')} />
      ) : null}
      {handle ? <LabelledRow label="Handle" value={handle} /> : null}
      {billing_address?.street ? <LabelledRow isTall label="Billing Address" value={formatCustomerAddress(billing_address)} /> : null}
      {shipping_address ? <LabelledRow isTall label="Shipping Address" value={formatCustomerAddress(shipping_address)} /> : null}
      {notes ? <LabelledRow isTall label="Notes" value={notes} /> : null}
      <InvalidContactNotice title={notice ? titles[notice] : ''} kind={notice} handleDismiss={() => setNotice(undefined)} />
    </ScrollView>
  );
}
