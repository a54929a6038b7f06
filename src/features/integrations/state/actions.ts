import type { ActionCallback } from '@/state/slice';
import type { IntegrationPaymentMethods, MetaIntegration } from '../types';

export const FETCH_ALL_INTEGRATIONS = 'integrations/FETCH_ALL_INTEGRATIONS';
export const FETCH_PAYMENT_METHODS = 'integrations/FETCH_PAYMENT_METHODS';
export const UPDATE_CUSTOMER_CHARGE = 'integrations/UPDATE_CUSTOMER_CHARGE';
export const DISCONNECT_META_INTEGRATION = 'integrations/DISCONNECT_META_INTEGRATION';
export const SET_META_INTEGRATION = 'integrations/SET_META_INTEGRATION';

/** `callback` hears once it is over, however it went. */
export const fetchAllIntegrations = (callback: ActionCallback | null = null) => ({ type: FETCH_ALL_INTEGRATIONS, callback }) as const;
/** Null: the shop's page is not connected. */
export const setMetaIntegration = (metaIntegration: MetaIntegration | null) => ({ type: SET_META_INTEGRATION, payload: { metaIntegration } }) as const;
export const disconnectMetaIntegration = () => ({ type: DISCONNECT_META_INTEGRATION }) as const;
export const setIntegrationsOnboardingStatus = (integrationsOnboardingStatus: number) =>
  ({ type: 'integrations/SET_INTEGRATIONS_ONBOARDING_STATE', payload: { integrationsOnboardingStatus } }) as const;

export const fetchAllPaymentMethods = () => ({ type: FETCH_PAYMENT_METHODS }) as const;
/** Those that are left out stay as they are. */
export const setPaymentMethods = (paymentMethods: IntegrationPaymentMethods) =>
  ({ type: 'integrations/SET_PAYMENT_METHODS', payload: { paymentMethods } }) as const;
/** Lets the customer pay the charge of online payments, or the shop. `callback` hears whether the request is still under way. */
export const updateCustomerCharge = (desiredState = false, callback?: (isBusy: boolean) => void) =>
  ({ type: UPDATE_CUSTOMER_CHARGE, desiredState, callback }) as const;

export const setGMBConnectionStatus = (status: string) => ({ type: 'integrations/SET_GMB_STATUS', payload: { status } }) as const;
export const setGMBOnboardingStatus = (status: number) => ({ type: 'integrations/SET_GMB_ONBOARDING_STATUS', payload: { status } }) as const;
