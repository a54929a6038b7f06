export { Colors } from './colors';
export { Fonts } from './fonts';
export { Layout, StyleConstants } from './layout';
export { Shadows } from './shadows';
export { Typography } from './typography';
