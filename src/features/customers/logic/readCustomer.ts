import { flagOf, isRecord, reader, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';

export const fullName = ({ first_name, last_name }: Record<string, unknown>) => `${textOf(first_name)} ${textOf(last_name)}`.trim();

/** What is shown of a customer. Never send it back: the back end gets the record as it came. */
export const readCustomer = reader((customer) => {
  const [email, phone] = [textOf(customer.email), textOf(customer.phone)];
  return {
    /** Empty for one without a name. */
    name: textOf(customer.name) || fullName(customer),
    email,
    phone,
    alternative_phone: textOf(customer.alternative_phone),
    handle: textOf(customer.handle),
    notes: textOf(customer.notes),
    description: textOf(customer.description),
    avatar: textOf(customer.avatar),
    country: isRecord(customer.address) ? textOf(customer.address.country) : '',
    isEmailInvalid: email !== '' && !flagOf(customer.email_valid),
    isPhoneInvalid: phone !== '' && !flagOf(customer.phone_valid),
  };
});

export const readGroup = reader(({ name, customers_count }) => ({ name: textOf(name), count: amountOf(customers_count) }));
