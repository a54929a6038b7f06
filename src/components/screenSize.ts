import { Dimensions, PixelRatio } from 'react-native';

/** Read once, when the app loads: sizes don't change while it runs. */
const window = Dimensions.get('window');
export const screenWidth = Math.round(window.width);
export const screenHeight = Math.round(window.height);

/** Of the phone that the first screens were drawn for. `scaleIfScreenSmall` has one of its own. */
const DRAWN_HEIGHT = 812;
const SMALL_HEIGHT = 700;

export const scaleIfScreenSmall = (size: number) => (screenHeight >= SMALL_HEIGHT ? size : (size * screenHeight) / SMALL_HEIGHT);
export const getHeight = (size: number) => PixelRatio.roundToNearestPixel((screenHeight * size) / DRAWN_HEIGHT);

/** Of the phone that newer screens were drawn for. */
export const GUIDELINE_BASE_HEIGHT = 844;
export const scaleVertical = (size: number) => (window.height / GUIDELINE_BASE_HEIGHT) * size;

interface ScrollMeasurements {
  layoutMeasurement: { height: number };
  contentOffset: { y: number };
  contentSize: { height: number };
}

/** Whether a scroller is within 20 points of its end: time to load more. */
export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: ScrollMeasurements) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - 20;

// The same for widths. Nothing uses these so far.
const DRAWN_WIDTH = 375;
export const getWidth = (size: number) => PixelRatio.roundToNearestPixel((screenWidth * size) / DRAWN_WIDTH);
export const GUIDELINE_BASE_WIDTH = 390;
export const scaleHorizontal = (size: number) => (window.width / GUIDELINE_BASE_WIDTH) * size;
/** Follows the width only in part: by half unless told otherwise. */
export const moderateScale = (size: number, factor = 0.5) => size + (scaleHorizontal(size) - size) * factor;
