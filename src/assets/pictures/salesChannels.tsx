import type { ReactElement } from 'react';
import Svg, { Circle, Path, Text as SvgText } from 'react-native-svg';
import { Colors, Fonts } from '@/theme';

/** A sign that calls the channel to mind and its colour. */
type Mark = [sign: string, color: string];

const store: Mark = ['M5 10l1.6-4h10.8L19 10M5 10h14M6 10v8h12v-8M10 18v-4h4v4', Colors.primary];
const globe: Mark = ['M12 5a7 7 0 1 0 0 14 7 7 0 0 0 0-14M5 12h14M12 5c3.4 4 3.4 10 0 14M12 5c-3.4 4-3.4 10 0 14', Colors.primary];

const marks: Record<string, Mark> = {
  default: store,
  'walk-in': store,
  instagram: [
    'M8.5 5.5h7a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-7a3 3 0 0 1-3-3v-7a3 3 0 0 1 3-3zM12 9.2a2.8 2.8 0 1 0 0 5.6 2.8 2.8 0 0 0 0-5.6M15.8 8.2v.01',
    '#D6246E',
  ],
  whatsapp: ['M5.5 18.5l1-3.4a6.7 6.7 0 1 1 2.5 2.4zM9.6 9.4c.1 2.8 2.2 4.9 5 5', '#1FA855'],
  facebook: ['M15 6h-.8a2.5 2.5 0 0 0-2.5 2.5V18.5M8.8 12h5.6', '#1877F2'],
  twitter: [
    'M5 16.8c6 2.7 12.4-1.2 12.2-8.3l1.6-1.8-2.3.3c-2-1.6-4.8-.3-4.6 2.3-2.4 0-4.4-1-5.9-2.8-.9 2.6-.1 4.6 1.7 5.9l-1.6-.2c.5 1.6 1.5 2.6 3 3-1.2.9-2.6 1.5-4.1 1.6z',
    '#1D9BF0',
  ],
  jiji: ['M13 9.5v7a2.4 2.4 0 0 1-3.8 2M13 5.9v.01', '#2E9E4F'],
  jumia: ['M12 5.5l1.9 4.2 4.6.5-3.4 3.1.9 4.5L12 15.5l-4 2.3.9-4.5-3.4-3.1 4.6-.5z', '#F08312'],
  paystack: ['M6.5 7.5h11M6.5 10.8h11M6.5 14.1h11M6.5 17.4h5.5', '#0C9BCB'],
  flutterwave: ['M5 13.5c2.5-6 4.7 3.5 7.2-.5S16.5 13 19 10', '#F19A1A'],
  konga: ['M9.2 5.8v12.4M15.5 9l-6.3 5M11.6 12.2l4.2 6', '#E0067A'],
  snapchat: [
    'M12 5.3a3.7 3.7 0 0 0-3.7 3.7v3l-1.9 1.3 1.9 1a4 4 0 0 1-2 2.3c2 .1 2 1.6 3 1.5 1 0 1.7.7 2.7.7s1.7-.7 2.7-.7c1 .1 1-1.4 3-1.5a4 4 0 0 1-2-2.3l1.9-1-1.9-1.3v-3A3.7 3.7 0 0 0 12 5.3z',
    '#DDB100',
  ],
  website: globe,
  tiktok: ['M13 5.5v9.7a2.9 2.9 0 1 1-2.9-2.9M13 5.5c.3 2.4 1.9 4 4.4 4.2', Colors.black],
  amazon: ['M8 6.5h8v5H8zM5.5 14.8c4 3.3 8.8 3.3 12.6.3M15.8 14.5l2.6.3-.5 2.6', Colors.lightYellowish],
  pos: store,
  others: ['M7.5 12v.01M12 12v.01M16.5 12v.01', Colors.grey6],
};

/** A long text beside it must not shrink it. */
const whole = { flexShrink: 0 };

function Logo({ mark: [sign, own], isChosen, size = 36 }: { mark: Mark; isChosen: boolean; size?: number }) {
  const color = isChosen ? own : Colors.grey6;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden style={whole}>
      <Circle cx={12} cy={12} r={12} fill={color} fillOpacity={isChosen ? 1 : 0.1} />
      <Path d={sign} stroke={isChosen ? Colors.white : color} strokeWidth={1.7} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/** A channel's sign with its name. The text keeps the room that its widest letters would take. */
const NamedLogo = ({ mark: [sign, color], name }: { mark: Mark; name: string }) => (
  <Svg width={32 + name.length * 9} height={24} fill="none" role="img" aria-label={name}>
    <Circle cx={12} cy={12} r={12} fill={color} fillOpacity={0.1} />
    <Path d={sign} stroke={color} strokeWidth={1.7} strokeLinecap="round" strokeLinejoin="round" />
    <SvgText x={32} y={17} fontFamily={Fonts.CalibreMedium} fontSize={15} fill={Colors.black}>
      {name}
    </SvgText>
  </Svg>
);

/** Where an order came from, beside its texts. One from elsewhere shows the sign of a shop. */
export const SalesChannelLogo = ({ origin, size }: { origin: string; size: number }) => <Logo mark={marks[origin] ?? store} isChosen size={size} />;

type Logos = Record<string, { logo: ReactElement } | undefined>;

const logos = (origins: string[], isChosen: boolean): Logos =>
  Object.fromEntries(origins.map((origin) => [origin, { logo: <Logo mark={marks[origin] ?? store} isChosen={isChosen} /> }]));

/** Of the chosen channel. */
export const SALES_CHANNEL_LOGO_ICONS = logos(Object.keys(marks), true);
/** Of the others. Orders of the website and the till aren't entered by hand: they have no logo here. */
export const RECORD_SALES_CHANNEL_LOGO_ICONS = logos(
  Object.keys(marks).filter((origin) => origin !== 'website' && origin !== 'pos'),
  false,
);

const names: Record<string, string> = {
  'walk-in': 'Physical sale',
  default: 'Physical sale',
  pos: 'Physical sale',
  website: 'Website',
  instagram: 'Instagram',
  whatsapp: 'WhatsApp',
  facebook: 'Facebook',
  twitter: 'Twitter',
  jiji: 'Jiji',
  jumia: 'Jumia',
  paystack: 'Paystack',
  flutterwave: 'Flutterwave',
  konga: 'Konga',
  snapchat: 'Snapchat',
  amazon: 'Amazon',
  tiktok: 'Tiktok',
};
/** Large, with the channel's name. There is none for "others". */
export const SALES_CHANNEL_LOGOS: Logos = Object.fromEntries(
  Object.entries(names).map(([origin, name]) => [origin, { logo: <NamedLogo mark={marks[origin] ?? store} name={name} /> }]),
);
