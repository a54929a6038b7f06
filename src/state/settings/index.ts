import { banks } from '@/constants/banks';
import * as bankHelpers from './banks';
import * as selectors from './selectors';
import * as urls from './urls';

export * as SettingsActions from './actions';
export const SettingsConstants = { ...urls, banks };
export { SettingsReducer } from './reducer';
export const SettingsSelectors = { ...selectors, ...bankHelpers };
