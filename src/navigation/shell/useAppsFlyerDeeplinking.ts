import { useEffect } from 'react';
import { ROUTES } from '@/constants/routes';
import { attribution, type DeepLinkData } from '@/platform/outside/appsFlyer';
import { supportChat } from '@/platform/outside/supportChat';
import { handleDeeplinkNavigation, isRouteKey } from '../core/links';

function follow({ deepLinkStatus, data }: DeepLinkData) {
  // Whatever its type says: anyone can write a link.
  const value: unknown = data?.deep_link_value;
  if (deepLinkStatus === 'NOT_FOUND' || typeof value !== 'string') return;
  if (value === 'open_support') {
    supportChat.showFaqs();
    return;
  }
  const key = value.toUpperCase();
  if (isRouteKey(key)) handleDeeplinkNavigation({ value: ROUTES[key], subValue: data.deep_link_sub1, props: data });
}

/** Links that the attribution service has made out: each names a route. */
export const useAppsFlyerDeeplinking = () => useEffect(() => attribution.onDeepLink(follow), []);
