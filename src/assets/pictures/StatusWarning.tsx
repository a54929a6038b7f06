/*
 * Lays a white exclamation mark over an amber plate with three rounded corners.
 */
import { Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Plate } from './parts/Plate';

/**
 * Symmetric about x = 75, where the mark's bar and dot stand, so a sideways shift must move both.
 */
const sign = 'M65 33.5a11.5 11.5 0 0 1 20 0l30 52a11.5 11.5 0 0 1-10 17.3H45a11.5 11.5 0 0 1-10-17.3Z';

/** Look here first: a warning sign. */
export const StatusWarning = (props: PictureProps) => (
  <Canvas field={[150, 150]} {...props}>
    <Plate d={sign} color={paint.amber} ground={paint.cream} />
    <Path stroke={paint.white} strokeWidth={8} strokeLinecap="round" d="M75 54v20M75 88v.01" />
  </Canvas>
);
