import { flagOf, idOf, reader, textOf } from '@/utils/answer';

/** What is shown of a payment terminal. Without an id there is none. */
export const readTerminal = reader(({ id, bank_name, account_name, account_number, banner, whatsapp_phone_numbers }) => ({
  id: idOf(id),
  bank_name: textOf(bank_name),
  account_name: textOf(account_name),
  account_number: textOf(account_number),
  banner: textOf(banner),
  whatsapp_phone_numbers: Array.isArray(whatsapp_phone_numbers) ? whatsapp_phone_numbers.map(textOf).filter(Boolean) : [],
}));

export const readPaymentMethod = reader(({ display, enabled, charge_customer }) => ({
  display: flagOf(display),
  enabled: flagOf(enabled),
  charge_customer: flagOf(charge_customer),
}));
