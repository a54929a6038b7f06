import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { hasSucceeded, isRecord } from '@/utils/answer';
import type { MetaIntegration } from '../types';
import { hasAllRequiredMetaScopes } from './hasAllRequiredMetaScopes';

export interface Outcome {
  event: string;
  properties?: object;
  /** Only once the connection may do all that the app needs. */
  integration?: MetaIntegration;
}

/** What has come of an attempt to connect, by what the back end then says: what the browser reports doesn't count. */
export function checkIntegration(answer: unknown): Outcome {
  if (!isRecord(answer) || !hasSucceeded(answer)) return { event: AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_FAILURE };
  const { integration } = answer as { integration?: MetaIntegration | null };
  if (!integration?.scopes?.length) return { event: AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_FAILURE_NO_SCOPES };
  if (!hasAllRequiredMetaScopes(integration.scopes)) return { event: AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_FAILURE_SCOPES_INCOMPLETE };
  return { event: AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_SUCCESS, integration };
}
