/*
 * Draws a half-length figure in layers: hair behind everything, then clothes, neck, head, and an
 * optional hand with a phone in front. The head is a group of its own, moved down by 5, so all
 * that belongs to the face is measured in that group. Two switches choose between hair and
 * headcloth and add the phone.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';

interface PersonProps {
  x: number;
  y: number;
  scale: number;
  /**
   * Used as a key of paint, so a new skin needs a colour of the same name there.
   */
  skin: 'cocoa' | 'chestnut';
  /**
   * Colours the body and the sleeve alike; the sleeve is drawn last, over the upper end of the
   * bare arm.
   */
  top: string;
  /** A cloth wound round the head; without it the hair shows. */
  wrapped?: boolean;
  phone?: boolean;
}

/**
 * Measured within the head's group: its lower corners at -25 lie at -20 in the figure.
 */
const wrap = 'M-15.5-25C-21-36-17-50-3-52.5 8-54.5 20-50 20.5-39 20.8-33 18-28 15.5-25 8-31.5-8-31.5-15.5-25Z';
/**
 * Shares the wrap's lower edge and right side but leaves out its crown, so the shade falls on the
 * lower part only; change both together.
 */
const fold = 'M-15.5-25C-8-38 6-44 20.5-39 20.8-33 18-28 15.5-25 8-31.5-8-31.5-15.5-25Z';

/** A person from the waist up; x, y is the base of the neck. */
export const Person = ({ x, y, scale, skin, top, wrapped = false, phone = false }: PersonProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    {wrapped ? null : <Circle cx={0} cy={-25} r={22} fill={paint.hair} />}
    <Path fill={top} d="M-32 74V29C-32 13-23 7-9 3.5H9C23 7 32 13 32 29V74Z" />
    <Path fill={paint[skin]} d="M-7-10H7V3.5C7 13-7 13-7 3.5Z" />
    <Path fill={paint.shade} d="M-7-4H7V2C3 6-3 6-7 1Z" />
    <G transform="translate(0 5)">
      <Circle cx={-14} cy={-20} r={3.5} fill={paint[skin]} />
      <Circle cx={14} cy={-20} r={3.5} fill={paint[skin]} />
      <Ellipse cx={0} cy={-21} rx={14} ry={17} fill={paint[skin]} />
      <Circle cx={-5} cy={-21} r={1.4} fill={paint.hair} />
      <Circle cx={6} cy={-21} r={1.4} fill={paint.hair} />
      <Path fill={paint.white} d="M-3-13H4C3.5-9-2.5-9-3-13Z" />
      <Path fill={wrapped ? paint.clay : paint.hair} d={wrapped ? wrap : 'M-16-24C-18-46 18-46 16-24 9-32.5-8-33-16-24Z'} />
      {wrapped ? <Path fill={paint.warmShade} d={fold} /> : null}
    </G>
    {phone ? (
      <>
        <Path stroke={paint.shade} strokeWidth={2} strokeLinecap="round" d="M17 36V74" />
        <Path stroke={paint[skin]} strokeWidth={8.5} strokeLinecap="round" strokeLinejoin="round" d="M29 46L30 54 17 41" />
        <Rect x={5} y={17} width={17} height={29} rx={3.5} fill={paint.deep} transform="rotate(-8 13 31)" />
        <Circle cx={9.5} cy={23.5} r={1.6} fill={paint.sage} />
        <Path stroke={paint[skin]} strokeWidth={4.5} strokeLinecap="round" d="M20 37L13 35M20 42L14 40.5" />
        <Path stroke={top} strokeWidth={14} strokeLinecap="round" d="M25 27L28.5 43" />
      </>
    ) : null}
  </G>
);
