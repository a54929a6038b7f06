import * as themes from '@/features/themes/constants';
import * as constants from '../constants';

export * as CustomizationActions from './actions';
export const CustomizationConstants = { ...constants, ...themes };
export { CustomizationReducer } from './reducer';
