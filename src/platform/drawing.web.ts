import type { ComponentType } from 'react';
import type { PathProps, SvgProps } from 'react-native-svg';

/**
 * For plain icons, of which a screen holds dozens: the browser's own elements, without the library's wrappers. They take attributes and a
 * style that is one object; what is pressed or moved needs the library.
 */
export const Svg = 'svg' as unknown as ComponentType<SvgProps>;
export const Path = 'path' as unknown as ComponentType<PathProps>;
