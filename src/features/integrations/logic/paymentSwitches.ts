import type { IntegrationPaymentMethods } from '../types';

export type PaymentMethodName = keyof IntegrationPaymentMethods;

/** The two switches after one of them was flipped. The last way to pay can't be turned off: the other one comes on. */
export function switched(methods: Required<IntegrationPaymentMethods>, method: PaymentMethodName, isOn: boolean): Required<IntegrationPaymentMethods> {
  const next = { ...methods, [method]: isOn };
  const other = method === 'paystack' ? 'bank_transfer' : 'paystack';
  return next.paystack || next.bank_transfer ? next : { ...next, [other]: true };
}
