import type { Domain } from '../types';

export const FETCH_DOMAINS = 'domains/FETCH_DOMAINS';

export const fetchDomains = (page = 1) => ({ type: FETCH_DOMAINS, payload: page }) as const;
/** Adds a later page to the list. */
export const setDomains = (domains: Domain[] = []) => ({ type: 'domains/SET_DOMAINS', payload: { domains } }) as const;
export const refreshDomains = (domains: Domain[] = []) => ({ type: 'domains/REFRESH_DOMAIN', payload: { domains } }) as const;
export const setDomainUIState = (uiState: string) => ({ type: 'domain/SET_DOMAIN_UI_STATE', payload: { uiState } }) as const;
