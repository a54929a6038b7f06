import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { PersonCard } from './parts/PersonCard';
import { Tick } from './parts/Tick';

/** An identity card that says who somebody is. */
export const IdentityPaper = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <PersonCard x={8} y={17} scale={0.42} />
    <Tick x={47} y={42} r={7} />
  </Canvas>
);
