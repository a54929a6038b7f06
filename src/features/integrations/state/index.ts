export * as IntegrationsActions from './actions';
export * as IntegrationsConstants from '../constants';
export { IntegrationsReducer } from './reducer';
