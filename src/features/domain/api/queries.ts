import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { useAppSelector } from '@/state/rootState';
import { getStoreId } from '@/state/settings/selectors';
import { acceptedAnswer, recordsOf } from '@/utils/answer';
import type { DnsRecord, DomainPayment } from '../types';
import { fetchDnsRecords, fetchDomainPayments } from './requests';

export const dnsRecordsKey = (domainId: number | undefined) => [QUERY_KEYS.ZAVLO_DNS_RECORDS, { domainId }];

/** Every shop asks for its own. */
export const domainPaymentsKey = (name: string) => [QUERY_KEYS.ZAVLO_DOMAIN_PAYMENTS, { name }];

/** An answer without its list is a failure, not a domain that has nothing. */
function listIn<Item>(list: Item[] | undefined): Item[] {
  if (!Array.isArray(list)) throw new Error('The answer holds no list');
  return recordsOf(list) as Item[];
}

export const useDnsRecords = (domainId: number | undefined) =>
  useQuery({
    queryKey: dnsRecordsKey(domainId),
    queryFn: async ({ signal }) => {
      const { data } = acceptedAnswer(await fetchDnsRecords(domainId!, signal));
      return listIn<DnsRecord>(data?.hosts);
    },
    enabled: domainId !== undefined,
  });

/** What the shop has paid for a domain, the newest first. */
export function useDomainPayments(name: string) {
  const storeId = useAppSelector(getStoreId);
  return useQuery({
    queryKey: [...domainPaymentsKey(name), storeId],
    queryFn: async ({ signal }) => {
      const { data } = acceptedAnswer(await fetchDomainPayments(storeId!, name, signal));
      return listIn<DomainPayment>(data).reverse();
    },
    enabled: storeId !== undefined && name !== '',
  });
}
