import { IconButton } from '@/components/buttons/IconButton';
import { open } from '@/platform/browser';
import { callAddressOf, whatsAppAddressOf } from '../logic/contacts';
import type { CustomerRecord } from '../types';

/** Call a customer or write to them. `name` is what a screen reader calls the customer. */
export const ContactButtons = ({ customer, name }: { customer: CustomerRecord; name: string }) => (
  <>
    <IconButton icon="phone" label={`Call ${name}`} disabled={!customer.phone} handlePress={() => open(callAddressOf(customer))} />
    <IconButton icon="whatsapp" label={`WhatsApp ${name}`} disabled={!customer.phone} handlePress={() => open(whatsAppAddressOf(customer))} />
  </>
);
