import { UPDATE_CUSTOMER_URL } from '@/features/customers/constants';
import type { CustomerRecord } from '@/features/customers/types';
import type { MetaIntegration } from '@/features/integrations/types';
import { internalAPIResource, Request } from '@/services/rest';
import type { StoreInfo } from '@/state/settings/types';
import { FETCH_STORE_INFO_URL } from '@/state/settings/urls';
import { holding } from '@/utils/answer';
import {
  CREATE_MESSAGING_CAMPAIGN_URL,
  FETCH_MESSAGING_CAMPAIGNS_URL,
  FETCH_MESSAGING_CREDIT_BUY_AUTH_URL,
  FETCH_MESSAGING_CREDIT_PLANS_URL,
  LOAD_CAMPAIGN_BY_ID,
  LOAD_CAMPAIGN_ESTIMATE_URL,
  RETRY_FAILED_CAMPAIGN_BY_ID,
  SAVE_IGID_URL,
} from '../constants';
import type { CampaignEstimate, CampaignRequest, CreditPayment, MessagingCampaign, MessagingCreditPlan } from '../types';

type Id = number | string;

// These give an operation for a query.
export const fetchCampaigns = (signal?: AbortSignal) => async () => {
  const answer = await internalAPIResource().get<{ campaigns?: MessagingCampaign[] } | null>(FETCH_MESSAGING_CAMPAIGNS_URL(), { signal });
  // A failure, not a shop without campaigns.
  if (!Array.isArray(answer?.campaigns)) throw new Error('The answer holds no campaigns');
  return { campaigns: answer.campaigns };
};
export const fetchCampaignById = (id: Id, signal?: AbortSignal) => async () =>
  holding('campaign', await internalAPIResource().get<{ campaign?: MessagingCampaign }>(LOAD_CAMPAIGN_BY_ID(id), { signal }));
export const fetchMessingCreditPlans = (signal?: AbortSignal) => () =>
  internalAPIResource().get<{ plans: MessagingCreditPlan[] }>(FETCH_MESSAGING_CREDIT_PLANS_URL(), { signal });

// These are sent at once.
/** The shop's own record tells how many credits are left. */
export const fetchCredits = async () => holding('store', await internalAPIResource().get<{ store?: StoreInfo }>(FETCH_STORE_INFO_URL())).store;
/** Keeps who the shop is on Instagram. Nobody has asked for it, so nobody hears that it failed. */
export const saveInstagramId = (integration_id: MetaIntegration['id'], igid: string) =>
  Request.post<{ integration?: MetaIntegration }>({ path: SAVE_IGID_URL(), body: { integration_id, igid }, tellsServerError: false });
/** Says which of the shop's customers somebody on Instagram is. */
export const linkCustomer = (id: Id, person: { handle?: string; provider_id?: string; avatar?: string | null }) =>
  Request.put<{ success?: boolean; customer?: CustomerRecord }>({ path: UPDATE_CUSTOMER_URL(id), body: { ...person, provider: 'instagram' } });
export const fetchCampaignEstimate = (campaign: CampaignRequest) => internalAPIResource().post<CampaignEstimate | null>(LOAD_CAMPAIGN_ESTIMATE_URL(), campaign);
/** It is on its way only if the answer's `campaign` has an id. */
export const sendCampaign = (campaign: CampaignRequest) =>
  internalAPIResource().post<{ campaign?: MessagingCampaign } | null>(CREATE_MESSAGING_CAMPAIGN_URL(), campaign);
export const deleteCampaign = (id: Id) => internalAPIResource().delete<unknown>(LOAD_CAMPAIGN_BY_ID(id));
/** Sends it again to those whom it did not reach. */
export const retryCampaign = (id: Id) => internalAPIResource().post<unknown>(RETRY_FAILED_CAMPAIGN_BY_ID(id), {});
/** Begins a purchase of credits, which is paid for on the page that the answer names. */
export const fetchBuyMCAuthURL = (purchase: { plan_id: Id; redirect_url: string }) =>
  internalAPIResource().post<{ data?: Pick<CreditPayment, 'authorization_url'> } | null>(FETCH_MESSAGING_CREDIT_BUY_AUTH_URL(), purchase);
