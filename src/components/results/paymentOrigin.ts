import { env } from '@/platform/env';

/** Of a web page's address; none of anything else. */
export function originOf(address: unknown): string | undefined {
  try {
    const { protocol, origin } = new URL(String(address));
    return /^https?:$/.test(protocol) ? origin : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Whether a page may report how the payment at `url` went. The customer passes pages of banks on the way, so only those count that
 * come from where the payment began, from the back end or from the hosts in the settings.
 */
export function mayReportPayment(origin: string, url: string): boolean {
  return [originOf(url), originOf(env.ENDPOINT_API)].includes(origin) || env.PAYMENT_CALLBACK_HOSTS.includes(origin.replace(/^https?:\/\//, ''));
}
