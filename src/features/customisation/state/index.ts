export * as CustomizationActions from './actions';
export * as CustomizationConstants from '../constants';
export { CustomizationReducer } from './reducer';
