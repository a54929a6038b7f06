import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { CustomizationConfig, CustomizationState, ThemeColor } from '../types';

const initialState: CustomizationState = {
  config: null,
  themeColors: null,
};

/** Understood, though no screen sends them: the website's screen keeps what it edits to itself. */
interface Unsent {
  setCustomizationConfig: (config: CustomizationConfig) => { type: 'customization/SET_CUSTOMIZATION_CONFIG'; payload: { config: CustomizationConfig } };
  setThemeColors: (themeColors: ThemeColor[]) => { type: 'customization/SET_THEME_COLORS'; payload: { themeColors: ThemeColor[] } };
}

export const CustomizationReducer = sliceReducer<CreatorsOf<Unsent>>()(initialState, {
  'customization/SET_CUSTOMIZATION_CONFIG': (state, { config }) => ({ ...state, config }),
  'customization/SET_THEME_COLORS': (state, { themeColors }) => ({ ...state, themeColors }),
});
