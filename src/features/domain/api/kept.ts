import { useDispatch } from 'react-redux';
import { queryCache } from '@/services/queryCache';
import { fetchStoreInfo } from '@/state/settings/actions';
import { fetchDomains } from '../state/actions';
import { dnsRecordsKey } from './queries';

export const refreshDnsRecords = (domainId: number) => queryCache.invalidateQueries({ queryKey: dnsRecordsKey(domainId) });

/** After a purchase, a renewal or a connection: the notices of domains that are about to expire come with the store's record. */
export function useReloadDomains() {
  const dispatch = useDispatch();
  return () => {
    dispatch(fetchDomains());
    dispatch(fetchStoreInfo());
  };
}
