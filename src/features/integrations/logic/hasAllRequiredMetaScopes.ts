import { META_INTEGRATION_SCOPES_REQUIRED } from '../constants';

/** Whether the connection to the shop's business page may do all that the app needs. */
export const hasAllRequiredMetaScopes = (scopes: unknown): boolean =>
  Array.isArray(scopes) && META_INTEGRATION_SCOPES_REQUIRED.every((scope) => scopes.includes(scope));
