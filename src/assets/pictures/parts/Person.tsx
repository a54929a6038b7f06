import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';

const { hair } = paint;

/** What sits on the head, in front of and behind it. The head is 28 wide, its chin at 0, -2. */
const heads = {
  wrap: (cloth: string) => ({
    behind: null,
    front: (
      <>
        <Path fill={cloth} d="M-15.5-25C-21-36-17-50-3-52.5 8-54.5 20-50 20.5-39 20.8-33 18-28 15.5-25 8-31.5-8-31.5-15.5-25Z" />
        <Path fill={paint.warmShade} d="M-15.5-25C-8-38 6-44 20.5-39 20.8-33 18-28 15.5-25 8-31.5-8-31.5-15.5-25Z" />
      </>
    ),
  }),
  short: () => ({ behind: null, front: <Path fill={hair} d="M-15-22C-17-38-9-45 1-45 11-45 17-37 15-22L13-27C11-33 6-34.5 0-34.5-7-34.5-11-33-13-27Z" /> }),
  bun: () => ({
    behind: <Circle cx={2} cy={-47} r={10} fill={hair} />,
    front: <Path fill={hair} d="M-15-21C-18-36-9-43.5 1-43.5 11-43.5 17.5-36 15-21 13-29 7-32 1-33-7-32-13-29-15-21Z" />,
  }),
  round: () => ({ behind: <Path fill={hair} d="M0-52C13-52 23-43 23-30S14-9 0-9-23-17-23-30-13-52 0-52Z" />, front: <Path fill={hair} d="M-16-24C-18-46 18-46 16-24 9-32.5-8-33-16-24Z" /> }),
} as const;

/** The arm at the right, from the shoulder to what it holds. */
const arms = {
  rest: (skin: string, top: string) => (
    <>
      <Path stroke={top} strokeWidth={13} strokeLinecap="round" d="M25.5 27L29 54" />
      <Path stroke={skin} strokeWidth={8.5} strokeLinecap="round" d="M30 62L14 68" />
    </>
  ),
  phone: (skin: string, top: string) => (
    <>
      <Path stroke={skin} strokeWidth={8.5} strokeLinecap="round" strokeLinejoin="round" d="M29 46L30 54 17 41" />
      <Rect x={5} y={17} width={17} height={29} rx={3.5} fill={paint.deep} transform="rotate(-8 13 31)" />
      <Circle cx={9.5} cy={23.5} r={1.6} fill={paint.sage} />
      <Path stroke={skin} strokeWidth={4.5} strokeLinecap="round" d="M20 37L13 35M20 42L14 40.5" />
      <Path stroke={top} strokeWidth={14} strokeLinecap="round" d="M25 27L28.5 43" />
    </>
  ),
} as const;

interface PersonProps { x: number; y: number; scale?: number; skin?: 'cocoa' | 'chestnut' | 'honey'; head?: keyof typeof heads; arm?: keyof typeof arms; top?: string; cloth?: string; children?: ReactNode }

/** A person from the waist up; x, y is the base of the neck. Arms and what they hold are drawn on top by the picture. */
export function Person({ x, y, scale = 1, skin = 'cocoa', head = 'short', arm, top = paint.green, cloth = paint.clay, children }: PersonProps) {
  const { behind, front } = heads[head](cloth);
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <G transform="translate(0 5)">{behind}</G>
      <Path fill={top} d="M-32 74V29C-32 13-23 7-9 3.5H9C23 7 32 13 32 29V74Z" />
      <Path fill={paint[skin]} d="M-7-10H7V3.5C7 13-7 13-7 3.5Z" />
      <Path fill={paint.shade} d="M-7-4H7V2C3 6-3 6-7 1Z" />
      <G transform="translate(0 5)">
        <Circle cx={-14} cy={-20} r={3.5} fill={paint[skin]} />
        <Circle cx={14} cy={-20} r={3.5} fill={paint[skin]} />
        <Ellipse cx={0} cy={-21} rx={14} ry={17} fill={paint[skin]} />
        <Circle cx={-5} cy={-21} r={1.4} fill={hair} />
        <Circle cx={6} cy={-21} r={1.4} fill={hair} />
        <Path fill={paint.white} d="M-3-13H4C3.5-9-2.5-9-3-13Z" />
        {front}
      </G>
      {arm ? <Path stroke={paint.shade} strokeWidth={2} strokeLinecap="round" d="M17 36V74" /> : null}
      {arm ? arms[arm](paint[skin], top) : null}
      {children}
    </G>
  );
}
