import { Text as NativeText, type TextProps } from 'react-native';
import { Typography } from '@/theme';

export type { TextProps };

/** The app's text: in the theme's sizes, whatever font size the phone is set to. */
export function Text({ style, ...props }: TextProps) {
  return <NativeText {...props} style={[Typography.bodyBig, style]} allowFontScaling={false} />;
}
