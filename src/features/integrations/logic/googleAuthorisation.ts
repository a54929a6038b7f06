import { env } from '@/platform/env';
import { queryText } from '@/utils/url';

/** The page on which the merchant lets the app manage the shop's business profile. */
export const googleAuthAddress = (client: { id: string; comesBackTo: string }, state: string) =>
  `${env.GOOGLE_AUTH_URL}?${queryText({
    client_id: client.id,
    redirect_uri: client.comesBackTo,
    response_type: 'code',
    scope: env.GOOGLE_BUSINESS_SCOPE,
    prompt: 'consent',
    access_type: 'offline',
    state,
  })}`;

/** Whether the page came back with a permission, and for this very question. */
export function isAllowed(address: string | undefined, state: string): boolean {
  const given = new URLSearchParams(address?.split('?')[1]?.split('#')[0]);
  return given.get('state') === state && Boolean(given.get('code'));
}
