import { object, string } from 'yup';
import { textOf } from '@/utils/answer';
import { areObjectsEqual } from '@/utils/object';
import type { CustomerAddress, CustomerFormProps, CustomerRecord, CustomerRequest } from '../types';

export interface CustomerFormValues extends Omit<CustomerRequest, 'addresses'> {
  email: string;
  /** Billing and shipping by their places, not as a list: so each of their fields follows a newer record by itself. */
  addresses: Record<0 | 1, CustomerAddress>;
  /** The billing address serves as the shipping address too. */
  isShippingSame: boolean;
}

const isBlank = (text?: string | null) => !text?.trim();

export const customerSchema = object({
  // Keyboards like to put a space after a completed address.
  email: string().trim().email('Please enter a valid email address'),
  phone: string()
    .min(11, 'Please enter a valid phone number')
    .when(['name', 'handle'], {
      is: (name?: string | null, handle?: string) => isBlank(name) && isBlank(handle),
      then: (rule) => rule.required('At least one means of identification is required for a customer'),
    }),
});

/** Their place says what the addresses are for, whatever stands in the record. */
export function getInitialCustomerAddress(stored: CustomerAddress | undefined, isBilling: 1 | 0): CustomerAddress {
  const { country = 'Nigeria', email, state, city, street, zip, first_name, last_name, phone, alternative_phone } = stored ?? {};
  return {
    country,
    email: textOf(email),
    state: textOf(state),
    city: textOf(city),
    street: textOf(street),
    zip: textOf(zip),
    first_name: textOf(first_name),
    last_name: textOf(last_name),
    phone: textOf(phone),
    // The form doesn't show it: it goes back as it came.
    alternative_phone: textOf(alternative_phone),
    default: isBilling,
    type: isBilling ? 'BILLING' : 'SHIPPING',
  };
}

const compared = ['country', 'first_name', 'last_name', 'street', 'city', 'state', 'zip', 'phone', 'email', 'alternative_phone'] as const;

const hasOneAddress = ({ billing_address: billing, shipping_address: shipping }: CustomerRecord) =>
  Boolean(billing && shipping && compared.every((field) => (billing[field] ?? '') === (shipping[field] ?? '')));

/**
 * Whom an address is for, as far as the customer's own name or phone says it. The first two words of a name count, and a last name
 * stays when the second word goes.
 */
export function addresseeOf({ name, phone }: { name?: string | null; phone?: string }): Partial<CustomerAddress> {
  const [first_name, last_name] = name?.split(' ') ?? [];
  return { ...(first_name !== undefined && { first_name }), ...(last_name && { last_name }), ...(phone !== undefined && { phone }) };
}

/** What the form holds for a customer, or for a new one of whom something may be `known`. */
export function customerValues(customer: CustomerRecord | undefined, known: CustomerFormProps['customInitialFormValues'] = {}): CustomerFormValues {
  const billing = getInitialCustomerAddress(customer?.addresses?.[0], 1);
  const shipping = getInitialCustomerAddress(customer?.addresses?.[1], 0);
  if (!customer) {
    const addresses = { 0: { ...billing, name: '', ...addresseeOf(known) }, 1: { ...shipping, name: '' } };
    return { name: '', email: '', phone: '', handle: '', notes: '', addresses, isShippingSame: true, ...known };
  }
  const { name = null, email, phone, handle, notes } = customer;
  return {
    name: name && textOf(name),
    email: textOf(email),
    phone: textOf(phone),
    handle: textOf(handle),
    notes: textOf(notes),
    addresses: { 0: billing, 1: shipping },
    isShippingSame: hasOneAddress(customer),
  };
}

/** The country alone is not an address: it is there from the start. */
const hasContent = ({ first_name, last_name, phone, state, street, city, email, zip }: CustomerAddress) =>
  [first_name, last_name, phone, state, street, city, email, zip].some(Boolean);

/** What is sent. Fields that are undefined are not part of it. */
export function customerRequest({ name, email, addresses, isShippingSame, ...values }: CustomerFormValues): CustomerRequest {
  const { 0: billing, 1: shipping } = addresses;
  const filled = [billing, isShippingSame ? { ...billing, default: 0, type: 'SHIPPING' as const } : shipping]
    .filter(hasContent)
    .map(({ alternative_phone, ...address }) => ({ ...address, ...(alternative_phone && { alternative_phone }) }));
  return { ...values, name: name && name.trim(), email: email.trim() || undefined, addresses: filled.length > 0 ? filled : undefined };
}

/** What a customer is told by, however it was written: the back end may cut off blanks and leave out what is empty. */
const personOf = (values: CustomerFormValues): unknown => {
  const { provider: _provider, provider_id: _id, avatar: _avatar, ...person } = customerRequest(values);
  return JSON.parse(JSON.stringify(person, (_key, value: unknown) => (typeof value === 'string' ? value.trim() || undefined : (value ?? undefined))));
};
/** Whether a customer is what these values of a new one have become: all that was typed agrees. */
export const isCustomerOf = (customer: CustomerRecord, values: CustomerFormValues) => areObjectsEqual(personOf(customerValues(customer)), personOf(values));

/**
 * The back end's answer about a customer who came from a conversation may not say yet which user that is. The conversation would then offer
 * to add the same person again.
 */
export function withSocialCredentials(saved: CustomerRecord, { provider, provider_id }: Pick<CustomerRequest, 'provider' | 'provider_id'>): CustomerRecord {
  if (!provider || !provider_id || saved.customer_social_credentials?.length) return saved;
  return { ...saved, customer_social_credentials: [{ provider, provider_id }] };
}
