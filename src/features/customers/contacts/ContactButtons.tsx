import { IconButton } from '@/components/buttons/IconButton';
import { openExternally } from '@/platform/browser';
import { callAddressOf, whatsAppAddressOf } from '../logic/contacts';
import { readCustomer } from '../logic/readCustomer';
import type { CustomerRecord } from '../types';

/** Call a customer or write to them. `name` is what a screen reader calls the customer. */
export function ContactButtons({ customer, name }: { customer: CustomerRecord; name: string }) {
  const disabled = !readCustomer(customer).phone;
  return (
    <>
      <IconButton icon="phone" label={`Call ${name}`} disabled={disabled} handlePress={() => openExternally(callAddressOf(customer))} />
      <IconButton icon="whatsapp" label={`WhatsApp ${name}`} disabled={disabled} handlePress={() => openExternally(whatsAppAddressOf(customer))} />
    </>
  );
}
