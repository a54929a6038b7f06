import { object, string } from 'yup';
import type { CustomerAddress, CustomerFormProps, CustomerRecord, CustomerRequest } from '../types';
import { addresseesOf, followCustomer, type Addressees } from './addressees';

/** What the form's own fields hold; the addressees and the choice of one address for both stand beside them. */
export interface CustomerFormValues extends CustomerRequest {
  email: string;
  addresses: [billing: CustomerAddress, shipping: CustomerAddress];
}

export const customerSchema = object({
  // Keyboards like to put a blank behind a completed address.
  email: string().trim().email('Please enter a valid email address'),
  phone: string().min(11, 'Please enter a valid phone number').when(['name', 'handle'], {
    is: (name?: string | null, handle?: string) => !name && !handle,
    then: (rule) => rule.required('At least one means of identification is required for a customer'),
  }),
});

/** Their place says what the addresses are for, whatever stands in the record. */
export function getInitialCustomerAddress(stored: CustomerAddress | undefined, isBilling: 1 | 0): CustomerAddress {
  const { country = 'Nigeria', email, state, city, street, zip } = stored ?? {};
  return {
    country, email: email ?? '', state: state ?? '', city: city ?? '', street: street ?? '', zip: zip ?? '',
    default: isBilling, type: isBilling ? 'BILLING' : 'SHIPPING',
  };
}

function valuesOf(customer: CustomerRecord | undefined): CustomerFormValues {
  const addresses: CustomerFormValues['addresses'] = [getInitialCustomerAddress(customer?.addresses?.[0], 1), getInitialCustomerAddress(customer?.addresses?.[1], 0)];
  if (!customer) {
    const [billing, shipping] = addresses;
    return { name: '', email: '', phone: '', handle: '', notes: '', addresses: [{ ...billing, name: '' }, { ...shipping, name: '' }] };
  }
  const { name = null, email, phone, handle, notes } = customer;
  return { name, email: email ?? '', phone: phone ?? '', handle: handle ?? '', notes: notes ?? '', addresses };
}

const compared = ['country', 'first_name', 'last_name', 'street', 'city', 'state', 'zip', 'phone', 'email', 'alternative_phone'] as const;

const hasOneAddress = ({ billing_address: billing, shipping_address: shipping }: CustomerRecord) =>
  Boolean(billing && shipping && compared.every((field) => (billing[field] ?? '') === (shipping[field] ?? '')));

/** How the form opens, for a new customer or for one that exists. */
export function startOf(customer: CustomerRecord | undefined, known: CustomerFormProps['customInitialFormValues'] = {}) {
  const values: CustomerFormValues = { ...valuesOf(customer), ...known };
  return {
    values,
    addressees: customer ? addresseesOf(customer) : followCustomer(addresseesOf(), values, true),
    isShippingSame: customer ? hasOneAddress(customer) : true,
  };
}

/** The country alone is no address: it is there from the start. */
const hasContent = ({ first_name, last_name, phone, state, street, city, email, zip }: CustomerAddress) =>
  [first_name, last_name, phone, state, street, city, email, zip].some(Boolean);

/** What is sent. Fields that are undefined are no part of it. */
export function customerRequest({ email, addresses, ...values }: CustomerFormValues, addressees: Addressees, isShippingSame: boolean): CustomerRequest {
  const billing = { ...addresses[0], ...addressees[0] };
  const shipping: CustomerAddress = isShippingSame ? { ...billing, default: 0, type: 'SHIPPING' } : { ...addresses[1], ...addressees[1] };
  const filled = [billing, shipping].filter(hasContent);
  return { ...values, email: email.trim() || undefined, addresses: filled.length > 0 ? filled : undefined };
}
