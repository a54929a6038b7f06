import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { CustomizationState } from '../types';
import type * as actions from './actions';

const initialState: CustomizationState = {
  config: null,
  themeColors: null,
};

export const CustomizationReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'customization/SET_CUSTOMIZATION_CONFIG': (state, { config }) => ({ ...state, config }),
  'customization/SET_THEME_COLORS': (state, { themeColors }) => ({ ...state, themeColors }),
});
