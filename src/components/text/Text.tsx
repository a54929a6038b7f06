import { createContext, isValidElement, useContext, type ReactNode } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';
import { Typography } from '@/theme';

/** A text inside another one goes on in that one's style. */
const InsideText = createContext(false);

const canDraw = (child: unknown) => typeof child !== 'object' || child === null || Array.isArray(child) || isValidElement(child);
/** The back end may send a record in the place of a text. Drawing it would end the app. */
const drawable = (children: ReactNode): ReactNode => {
  if (Array.isArray(children)) return children.every(canDraw) ? children : children.filter(canDraw);
  return canDraw(children) ? children : null;
};

/** The app's text: in the theme's sizes, whatever font size the phone is set to. */
export function Text({ style, children, ...props }: TextProps) {
  const isInside = useContext(InsideText);
  return (
    <NativeText {...props} style={isInside ? style : [Typography.bodyBig, style]} allowFontScaling={false}>
      {typeof children === 'string' ? children : <InsideText value>{drawable(children)}</InsideText>}
    </NativeText>
  );
}
