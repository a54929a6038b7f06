import { useMemo } from 'react';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { replaceRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { useAppSelector } from '@/state/rootState';
import { getAccount, getStoreDetails } from '@/state/settings/selectors';
import { findDomain } from '../api/findDomain';
import { reloadDomains } from '../api/kept';
import { buyDomain } from '../api/requests';
import { showConnecting, showPurchased } from '../end/showEnd';
import { domainNamed, isFree } from '../logic/domain';
import { buyerSchema, buyerValues, purchaseRequest } from '../logic/purchase';
import type { DomainSearchResult } from '../types';

type Answer = Awaited<ReturnType<typeof buyDomain>>;
const dataOf = (answer: Answer) => (answer ? answer.data : undefined);

/** Asks for the buyer of a domain; the payment follows on the gateway's page, unless there is nothing to pay. */
export function useCheckout({ domainName, price }: DomainSearchResult) {
  const store = useAppSelector(getStoreDetails);
  const account = useAppSelector(getAccount);
  const record = useMemo(() => ({ store, account }), [store, account]);
  const isOwned = useAppSelector(({ domain }) => domainNamed(domainName, domain.domains) !== undefined);
  const isClaimed = (answer: Answer) => Boolean(dataOf(answer)?.is_free) && isFree(price);

  return useRecordForm({
    record,
    valuesOf: buyerValues,
    schema: buyerSchema,
    isReady: () => {
      // Paid for by now, on a page that was left before it could tell.
      if (isOwned) showConnecting();
      return !isOwned && store.id !== undefined;
    },
    send: (buyer) => buyDomain(store.id!, purchaseRequest(domainName, buyer)),
    isDone: (answer) => Boolean(dataOf(answer)),
    findMade: async (): Promise<Answer | undefined> => (isFree(price) && (await findDomain(store.id!, domainName)) ? { data: { is_free: true } } : undefined),
    handleDone: (answer) => {
      // Whoever has gone elsewhere meanwhile finds it among the domains.
      if (isClaimed(answer)) reloadDomains();
      void trackEvent(AnalyticsConstants.ZAVLO_DOMAIN_SUBSCRIPTION, { domain: domainName }, ['mixpanel', 'customer_io']);
    },
    staysOpen: (answer) => !isClaimed(answer) && !dataOf(answer)?.authorization_url,
    leave: (answer) => {
      const url = dataOf(answer)?.authorization_url;
      if (isClaimed(answer)) showConnecting();
      else if (url) replaceRoute('PAYSTACK_PAYMENT_GATEWAY', { url, handleSuccess: showPurchased, handleLeft: reloadDomains });
    },
    // A refusal leaves everything as it was, for another try.
    handleProblem: () => true,
    reload: reloadDomains,
    savesUnchanged: true,
  });
}
