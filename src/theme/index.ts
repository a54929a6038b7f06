export { Colors } from './colors';
export { Fonts } from './fonts';
export { Layout, StyleConstants } from './layout';
export { Typography } from './typography';
