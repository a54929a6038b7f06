import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { Typography } from '@/theme';

/** A bare field of text in the theme's sizes. Forms use `FormInput`. */
export function TextInput({ ref, style, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  return <NativeTextInput {...props} ref={ref} style={[Typography.bodyBig, style]} allowFontScaling={false} />;
}
