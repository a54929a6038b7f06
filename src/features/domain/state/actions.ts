import type { ActionCallback } from '@/state/slice';
import type { Domain, DomainCallback, DomainPayment } from '../types';

export const FETCH_DOMAINS = 'domains/FETCH_DOMAINS';
export const FETCH_DOMAIN_INFO = 'domain/FETCH_DOMAIN_INFO';
export const FETCH_DOMAIN_PAYMENT_HISTORY = 'domain/FETCH_DOMAIN_PAYMENT_HISTORY';

export const fetchDomains = (page = 1, callback: ActionCallback | null = null) => ({ type: FETCH_DOMAINS, payload: page, callback }) as const;
/** Adds a later page to the list. */
export const setDomains = (domains: Domain[] = []) => ({ type: 'domains/SET_DOMAINS', payload: { domains } }) as const;
export const refreshDomains = (domains: Domain[] = []) => ({ type: 'domains/REFRESH_DOMAIN', payload: { domains } }) as const;
export const setDomainUIState = (uiState: string) => ({ type: 'domain/SET_DOMAIN_UI_STATE', payload: { uiState } }) as const;

/** For whoever knows only the id: the callback gets the domain, which the store doesn't keep. */
export const fetchDomainInfo = (domainID: number, callback: DomainCallback) => ({ type: FETCH_DOMAIN_INFO, payload: { domainID, callback } }) as const;
/** Has the home screen announce that the website is now at this domain. */
export const setDomainLiveModal = (isDomainLiveModalVisible: boolean, liveDomain: string) =>
  ({ type: 'domain/SET_DOMAIN_LIVE_MODAL', payload: { isDomainLiveModalVisible, liveDomain } }) as const;

// The payments for all domains of the shop. Nothing asks for them so far: a domain's page loads its own.
export const fetchDomainPaymentHistory = (page: number) => ({ type: FETCH_DOMAIN_PAYMENT_HISTORY, payload: page }) as const;
export const setDomainPaymentHistory = (paymentHistory: DomainPayment[]) =>
  ({ type: 'domain/SET_DOMAIN_PAYMENT_HISTORY', payload: { paymentHistory } }) as const;
