export { DISCONNECT_META_INTEGRATION, fetchAllIntegrations, SET_META_INTEGRATION, setMetaIntegration } from './state/actions';
export { getMetaIntegrations, isMetaConnected } from './state/selectors';
