export * as SettingsActions from './actions';
export * as SettingsConstants from './urls';
export { SettingsReducer } from './reducer';
export * as SettingsSelectors from './selectors';
