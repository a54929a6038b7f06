import { Circle, Path } from 'react-native-svg';
import { paint } from './paint';

interface PlateProps {
  d: string;
  color: string;
  ground: string;
  spark?: string;
}

/** What the three pictures of a result share, on a field of 150 by 150: a ground, a thick plate, and a few sparks when there is reason for them. */
export const Plate = ({ d, color, ground, spark }: PlateProps) => (
  <>
    <Circle cx={75} cy={75} r={64} fill={ground} />
    {spark ? (
      <>
        <Path
          fill={spark}
          d="M121 31c.8 4.7 2.3 6.2 7 7-4.7.8-6.2 2.3-7 7-.8-4.7-2.3-6.2-7-7 4.7-.8 6.2-2.3 7-7ZM26 96c.6 3.3 1.7 4.4 5 5-3.3.6-4.4 1.7-5 5-.6-3.3-1.7-4.4-5-5 3.3-.6 4.4-1.7 5-5Z"
        />
        <Circle cx={30} cy={44} r={4} fill={spark} />
        <Circle cx={125} cy={100} r={3} fill={spark} />
      </>
    ) : null}
    <Path fill={color} d={d} transform="translate(0 6)" />
    <Path fill={paint.shade} d={d} transform="translate(0 6)" />
    <Path fill={color} d={d} />
  </>
);
