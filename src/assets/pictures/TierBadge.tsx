/*
 * Draws a shield as two stacked shapes, the smaller leaving a rim of the larger, then one star or
 * two by tier.
 */
import { Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';

/**
 * Centred on 0, 0, so that scaling keeps it in place and translate alone sets its position.
 */
const star = 'M0-4.2L1.3-1.4 4.3-1 2.1 1.1 2.7 4.1 0 2.6-2.7 4.1-2.1 1.1-4.3-1-1.3-1.4Z';

/** The badge of a tier: a grey one with a star, a golden one with two. */
export const TierBadge = ({ tier, ...props }: PictureProps & { tier: 1 | 2 }) => {
  // The tier is taken out of the props before the rest go on to Canvas.
  const [plate, edge] = tier === 1 ? [paint.sage, paint.dark] : [paint.amber, paint.clay];
  return (
    <Canvas field={[30, 30]} {...props}>
      <Path fill={edge} d="M15 1.5L26 5.5V14c0 7.5-4.5 12-11 14.5C8.5 26 4 21.5 4 14V5.5Z" />
      <Path fill={plate} d="M15 4.2L23.6 7.3V14c0 6-3.4 9.6-8.6 11.8C9.8 23.6 6.4 20 6.4 14V7.3Z" />
      {tier === 1 ? (
        <Path fill={paint.white} d={star} transform="translate(15 14.5) scale(1.25)" />
      ) : (
        [11, 19].map((x) => <Path key={x} fill={paint.white} d={star} transform={`translate(${x} 14.5) scale(0.85)`} />)
      )}
    </Canvas>
  );
};
