import { QUERY_KEYS } from '@/constants/queryKeys';
import { fetchAllOrders } from '@/features/orders/public';
import { fetchAllProducts } from '@/features/products/public';
import { queryCache, refreshQueries } from '@/services/queryCache';
import { dispatch, stateNow } from '@/state/dispatch';
import { fetchStoreInfo, updateStoreInfo } from '@/state/settings/actions';
import { getStoreDetails } from '@/state/settings/selectors';
import { readDomain } from '../logic/domain';
import { fetchDomains } from '../state/actions';
import { dnsRecordsKey, domainPaymentsKey } from './queries';

/** After a change of its DNS records. Ends when what is shown is new. */
export const fetchDomainDetails = (id: number, name: string) =>
  Promise.all([dnsRecordsKey(id), domainPaymentsKey(name)].map((queryKey) => queryCache.invalidateQueries({ queryKey })));

/**
 * After a purchase, a renewal or a connection, and whenever one may have been made: the notices of domains that run out come with the
 * store's record, and whoever still reads them pays a second time.
 */
export function reloadDomains() {
  dispatch(fetchDomains());
  dispatch(fetchStoreInfo());
  refreshQueries(QUERY_KEYS.ZAVLO_DOMAIN_PAYMENTS);
}

/** At once: whoever has just paid would read on the home page that the domain runs out. */
export function forgetExpiry(id: number) {
  const { about_to_expire, expired_domains } = getStoreDetails(stateNow());
  const others = (domains?: object[]) => domains?.filter((domain) => readDomain(domain).id !== id);
  dispatch(updateStoreInfo({ about_to_expire: others(about_to_expire), expired_domains: others(expired_domains) }));
}

/** At once: whatever else fails to load, nobody is sent to the old address, which leads nowhere any more. */
export const showNewAddress = (name: string) => dispatch(updateStoreInfo({ url: name, url_link: `https://${name}` }));

/** The shop has another address. Products, orders and collections all carry links that begin with it. */
export function refreshStoreAddress() {
  dispatch(fetchStoreInfo());
  dispatch(fetchAllProducts(1));
  dispatch(fetchAllOrders());
  void queryCache.invalidateQueries();
}
