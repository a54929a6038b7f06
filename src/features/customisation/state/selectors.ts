import { createSelector } from 'reselect';
import type { RootState } from '@/state/rootState';
import type { ThemeColor } from '../types';

// Nothing uses these so far.

const none = {};
export const getAllThemeColors = ({ customization }: RootState) => customization.themeColors ?? none;
export const getCustomizationConfig = ({ customization }: RootState) => customization.config ?? none;
export const getFormattedThemeColors = createSelector(getAllThemeColors, Object.values<ThemeColor>);
