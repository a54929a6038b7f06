import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

/** Screens take the shadow from a button or a bar by `elevation: 0`. Ours is drawn as a box shadow, the same on every phone. */
export const isFlat = (style: StyleProp<ViewStyle>) => StyleSheet.flatten(style)?.elevation === 0;
