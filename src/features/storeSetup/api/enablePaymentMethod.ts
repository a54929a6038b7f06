import { Request } from '@/services/rest';
import { UPDATE_PAYMENT_METHOD_API } from '@/state/settings/urls';

/** Switches the website's payment gateway on. Any answer that says nothing against it means that it is. */
export const enablePaymentMethod = (charge_customer: boolean) =>
  Request.post<unknown>({ path: UPDATE_PAYMENT_METHOD_API(), body: { charge_customer } });
