import { Dimensions } from 'react-native';

/** The phone that the app was drawn for, in points. */
export const GUIDELINE_BASE_WIDTH = 390;
export const GUIDELINE_BASE_HEIGHT = 844;

// Read once: sizes don't change while the app runs.
const window = Dimensions.get('window');

export const scaleHorizontal = (size: number) => (window.width / GUIDELINE_BASE_WIDTH) * size;
export const scaleVertical = (size: number) => (window.height / GUIDELINE_BASE_HEIGHT) * size;
/** Follows the width only in part: by half unless told otherwise. */
export const moderateScale = (size: number, factor = 0.5) => size + (scaleHorizontal(size) - size) * factor;
