export * as StoreSetupActions from './actions';
export * as StoreSetupConstants from '../constants';
export { StoreSetupReducer } from './reducer';
export * as StoreSetupUtils from '../logic/onboardingSteps';
