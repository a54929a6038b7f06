import { Dimensions, PixelRatio } from 'react-native';

const window = Dimensions.get('window');

/** Read once, when the app loads. */
export const screenWidth = Math.round(window.width);
export const screenHeight = Math.round(window.height);

/** The phones that the sizes were drawn for. `scaleIfScreenSmall` has a height of its own. */
const DRAWN_WIDTH = 375;
const DRAWN_HEIGHT = 812;
const SMALL_HEIGHT = 700;

export const scaleIfScreenSmall = (size: number) => (screenHeight >= SMALL_HEIGHT ? size : (size * screenHeight) / SMALL_HEIGHT);
export const getWidth = (size: number) => PixelRatio.roundToNearestPixel((screenWidth * size) / DRAWN_WIDTH);
export const getHeight = (size: number) => PixelRatio.roundToNearestPixel((screenHeight * size) / DRAWN_HEIGHT);

interface ScrollMeasurements {
  layoutMeasurement: { height: number };
  contentOffset: { y: number };
  contentSize: { height: number };
}

/** Whether a scroller is within 20 points of its end: time to load more. */
export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: ScrollMeasurements) => (
  layoutMeasurement.height + contentOffset.y >= contentSize.height - 20
);
