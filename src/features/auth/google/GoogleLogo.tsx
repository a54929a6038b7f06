import Svg, { Path } from 'react-native-svg';

/** In the colours that Google asks for. */
export const GoogleLogo = ({ size = 20 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" strokeWidth={4} aria-hidden>
    <Path stroke="#EA4335" d="M18.4 5.6A9 9 0 0 0 4.2 7.5" />
    <Path stroke="#FBBC05" d="M4.2 7.5a9 9 0 0 0 0 9" />
    <Path stroke="#34A853" d="M4.2 16.5a9 9 0 0 0 13.6 2.4" />
    <Path stroke="#4285F4" d="M17.8 18.9A9 9 0 0 0 21 12h-9" />
  </Svg>
);
