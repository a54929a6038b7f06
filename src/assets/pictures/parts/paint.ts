import { Colors } from '@/theme/colors';

/**
 * The colours that every picture is painted in. Greens lead; sun and clay are for one or two small things per picture.
 * Light falls from above: shade lies on what turns away from it, shine on what turns towards it.
 */
export const paint = {
  deep: Colors.splash,
  dark: Colors.primaryDarkLight,
  green: Colors.primary,
  fresh: Colors.primaryLight,
  ground: Colors.lighterGreen,
  white: Colors.white,
  sun: Colors.lightOrange2,
  amber: Colors.yellow1,
  clay: Colors.orange,
  red: Colors.red,
  blush: Colors.wine,
  cream: Colors.taintedYellow,
  // The theme's green in white, in steps that the theme lacks.
  mist: '#D6EDE0',
  mint: '#B3DDC5',
  sage: '#7FC79F',
  // People.
  hair: '#20282C',
  cocoa: '#6F4433',
  chestnut: '#8F5B3E',
  shade: 'rgba(6, 60, 50, 0.18)',
  warmShade: 'rgba(190, 90, 20, 0.26)',
  shine: 'rgba(255, 255, 255, 0.2)',
} as const;
