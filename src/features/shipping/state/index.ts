export * as ShippingActions from './actions';
export * as ShippingConstants from '../constants';
export { ShippingReducer } from './reducer';
export * as ShippingSelectors from './selectors';
