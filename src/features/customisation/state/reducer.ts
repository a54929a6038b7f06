import { sliceReducer } from '@/state/slice';
import type { CustomizationState } from '../types';

export const initialState: CustomizationState = {
  config: null,
  themeColors: null,
};

export const CustomizationReducer = sliceReducer()(initialState, {});
