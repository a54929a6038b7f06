import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { Typography } from '@/theme';
import { noteTyping } from '@/utils/deeds';

/** A bare field of text in the theme's sizes. Forms use `FormInput`. */
export function TextInput({ ref, style, onChangeText, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  const report = (text: string) => {
    noteTyping();
    onChangeText?.(text);
  };
  return <NativeTextInput {...props} ref={ref} onChangeText={report} style={[Typography.bodyBig, style]} allowFontScaling={false} />;
}
