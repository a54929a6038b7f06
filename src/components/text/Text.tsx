import { createContext, useContext } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';
import { Typography } from '@/theme';

export type { TextProps };

/** A text inside another one goes on in that one's style. */
const InsideText = createContext(false);

/** The app's text: in the theme's sizes, whatever font size the phone is set to. */
export function Text({ style, children, ...props }: TextProps) {
  const isInside = useContext(InsideText);
  return (
    <NativeText {...props} style={isInside ? style : [Typography.bodyBig, style]} allowFontScaling={false}>
      {typeof children === 'string' ? children : <InsideText value>{children}</InsideText>}
    </NativeText>
  );
}
