export { hasAllRequiredMetaScopes } from './logic/hasAllRequiredMetaScopes';
export { DISCONNECT_META_INTEGRATION, fetchAllIntegrations, setMetaIntegration } from './state/actions';
export { getMetaIntegrations } from './state/selectors';
