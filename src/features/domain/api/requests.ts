import { internalAPIResource, Request } from '@/services/rest';
import { holding } from '@/utils/answer';
import {
  ADD_DOMAIN_RECORDS_URL,
  DELETE_DOMAIN_RECORDS_URL,
  DOMAIN_LIST_PAGINATION_LIMIT,
  DOMAINS_PAYMENTS_URL,
  EDIT_DOMAIN_RECORDS_URL,
  FETCH_DOMAIN_INFO_URL,
  FETCH_DOMAIN_RECORDS_URL,
  FETCH_DOMAINS_URL,
  INITIATE_DOMAIN_PAYMENT_URL,
  INTEGRATE_EXISTING_DOMAIN_URL,
  RENEW_DOMAIN_URL,
  SEARCH_DOMAIN_URL,
  UPDATE_STORE_URL,
} from '../constants';
import type { DnsRecord, DnsRecordRequest, Domain, DomainPayment, DomainPurchaseRequest, DomainSearchResult } from '../types';

/** The newest stand on the first page. */
export const fetchDomainPage = (storeId: number, page: number, signal?: AbortSignal) =>
  internalAPIResource().get<{ data?: Domain[] }>(FETCH_DOMAINS_URL(storeId), { params: { page, limit: DOMAIN_LIST_PAGINATION_LIMIT }, signal });
export const fetchDomain = (id: number, signal: AbortSignal) =>
  Request.get<{ meta?: Domain }>({ path: FETCH_DOMAIN_INFO_URL(id), tellsServerError: true, signal });
/** The same for a look in the background, which says nothing when it fails. */
export const lookAtDomain = async (id: number) => holding('meta', await internalAPIResource().get<{ meta?: Domain }>(FETCH_DOMAIN_INFO_URL(id))).meta;
/** Those for all domains. */
export const fetchPaymentPage = (storeId: number, page: number, signal: AbortSignal) =>
  Request.get<{ data?: DomainPayment[] }>({ path: DOMAINS_PAYMENTS_URL(storeId), queryParams: { page }, signal });
export const fetchDomainPayments = (storeId: number, name: string, signal: AbortSignal) =>
  Request.get<{ data?: DomainPayment[] }>({ path: DOMAINS_PAYMENTS_URL(storeId), queryParams: { filter_domain_name: encodeURIComponent(name) }, signal });

/** Names like the one that is looked for, with what they cost. */
export const searchDomains = (storeId: number, searchTerm: string, signal: AbortSignal) =>
  Request.post<{ data?: DomainSearchResult[] }>({ path: SEARCH_DOMAIN_URL(storeId), body: { searchTerm }, signal });
/** Starts a purchase, which goes on at the address in the answer; a free domain is claimed at once. */
export const initiatePayment = (storeId: number, body: DomainPurchaseRequest) =>
  Request.post<{ data?: { authorization_url?: string; is_free?: boolean } }>({ path: INITIATE_DOMAIN_PAYMENT_URL(storeId), body });
export const renewDomain = (id: number) => Request.post<{ data?: { authorization_url?: string } }>({ path: RENEW_DOMAIN_URL(id) });
/** Makes it the address of the shop's website; done only if `status` is true. */
export const publishDomain = (storeId: number, id: number) =>
  Request.post<{ status?: boolean; message?: string }>({ path: UPDATE_STORE_URL(storeId, id), body: {} });
/** For one that was bought elsewhere; done only if there is `data`. */
export const connectDomain = (domain_name: string) => Request.post<{ data?: unknown }>({ path: INTEGRATE_EXISTING_DOMAIN_URL(), body: { domain_name } });

export const fetchDnsRecords = (id: number, signal?: AbortSignal) =>
  Request.get<{ data?: { hosts?: DnsRecord[] } }>({ path: FETCH_DOMAIN_RECORDS_URL(id), signal });
export const addDnsRecord = (id: number, body: DnsRecordRequest) => Request.post<unknown>({ path: ADD_DOMAIN_RECORDS_URL(id), body });
export const changeDnsRecord = (id: number, body: DnsRecordRequest & { host_id: string }) => Request.post<unknown>({ path: EDIT_DOMAIN_RECORDS_URL(id), body });
export const deleteDNSRecord = (id: number, host_id: string) => Request.post<unknown>({ path: DELETE_DOMAIN_RECORDS_URL(id), body: { host_id } });
