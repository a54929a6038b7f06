export { hasAllRequiredMetaScopes } from './logic/hasAllRequiredMetaScopes';
export { fetchAllIntegrations, setMetaIntegration } from './state/actions';
export { getMetaIntegrations } from './state/selectors';
