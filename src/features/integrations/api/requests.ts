/*
 * Sends the requests for the Meta connection and for the payment methods used with it. The
 * functions only hand back the answer, so a caller must look at `success` itself.
 */
import { internalAPIResource, Request } from '@/services/rest';
import {
  DISCONNECT_FBE_INTEGRATION_URL,
  FETCH_PAYMENT_METHODS_URL,
  GET_FBE_INTEGRATION_URL,
  UPDATE_CUSTOMER_CHARGE_URL,
  UPDATE_PAYMENT_METHODS_URL,
} from '../constants';
import type { IntegrationPaymentMethods, MetaIntegration } from '../types';

/** Each of these was done only if its answer's `success` is true. */
interface Answer {
  success?: boolean;
}

/**
 * `integration` may be null or absent even in an answer that came through.
 */
export const fetchMetaIntegration = (signal?: AbortSignal) =>
  Request.get<Answer & { integration?: MetaIntegration | null }>({ path: GET_FBE_INTEGRATION_URL(), signal });
export const unlinkMeta = () => Request.post<Answer>({ path: DISCONNECT_FBE_INTEGRATION_URL() });
export const fetchPaymentMethods = (signal?: AbortSignal) =>
  Request.get<Answer & { payment_methods?: IntegrationPaymentMethods }>({ path: FETCH_PAYMENT_METHODS_URL(), signal });
/**
 * `Required` makes the caller send the whole set of methods, not just the changed one.
 */
export const changePaymentMethods = (methods: Required<IntegrationPaymentMethods>) =>
  Request.post<Answer>({ path: UPDATE_PAYMENT_METHODS_URL(), body: methods });
/**
 * Goes out as a POST whose body names PUT as the method. The flag may come back as a number, so
 * test it for truth, not against `true`.
 */
export const changeCustomerCharge = (charge_customer: boolean) =>
  internalAPIResource().post<Answer & { data?: { charge_customer?: boolean | number } }>(UPDATE_CUSTOMER_CHARGE_URL(), { _method: 'PUT', charge_customer });
