export * as ProductActions from './actions';
export * as ProductConstants from '../constants';
export { ProductReducer } from './reducer';
export * as ProductUtils from '../logic/search';
