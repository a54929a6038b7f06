/*
 * Splits one code string over a row of boxes. A change in a box goes to onChangeText, which keeps
 * the digits, has editCode work out the whole new code, stores it and hands it to the parent, then
 * moves the focus one box on. The boxes keep no text of their own: each shows the character of the
 * code at its index, so after an edit in one box the others follow by themselves.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextInput as NativeTextInput, type TextInputKeyPressEvent, type TextStyle, type ViewStyle } from 'react-native';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { TextInput } from '@/components/text/TextInput';
import { Colors, Typography } from '@/theme';
import { editCode } from './editCode';

interface OTPInputProps {
  inputCount: number;
  inputStyle?: StyleProp<TextStyle>;
  otpContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Gets the whole code after every change. */
  handleTextChange?: (code: string) => void;
  /** At the keyboard's action key. */
  handleSubmit?: () => void;
  error?: string;
  autoFocus?: boolean;
}

/** A code of digits, each in a box of its own. */
export function OTPInput({
  inputCount,
  inputStyle,
  otpContainerStyle,
  containerStyle,
  handleTextChange,
  handleSubmit,
  error,
  autoFocus = false,
}: OTPInputProps) {
  const [code, setCode] = useState('');
  const [focused, setFocused] = useState<number>();
  // The native inputs by index, kept in a ref because they serve to move the focus and nothing is
  // drawn from them.
  const boxes = useRef<(NativeTextInput | null)[]>([]);

  const onChangeText = (index: number) => (text: string) => {
    // Non-digits go before the cut, so that separators take no room: with six boxes, "123-4567"
    // becomes "123456".
    const digits = text.replace(/\D/g, '').slice(0, inputCount);
    // A letter is no deletion.
    if (text && !digits) return;
    // The code has no gaps. "9" typed at index 1 of "123" gives "193", and an emptied box there
    // gives "13"; a digit typed at index 4 of "12" is appended as "125".
    const next = editCode(code, index, digits);
    setCode(next);
    handleTextChange?.(next);
    // An emptied box keeps the focus here. Behind the last box there is no input, so the focus
    // stays where it is.
    if (digits) boxes.current[index + 1]?.focus();
  };
  // Needed beside onChangeText because Backspace in an empty box changes no text. In the first box
  // there is nothing at index -1 and the focus stays.
  const onKeyPress =
    (index: number) =>
    ({ nativeEvent: { key } }: TextInputKeyPressEvent) => {
      // The key still has to do its work in this box.
      if (key === 'Backspace') setTimeout(() => boxes.current[index - 1]?.focus(), 0);
    };

  return (
    <View style={containerStyle}>
      <View style={[styles.row, otpContainerStyle]}>
        {Array.from({ length: inputCount }, (_, index) => (
          <TextInput
            key={index}
            ref={(box) => {
              boxes.current[index] = box;
            }}
            aria-label={`Digit ${index + 1} of ${inputCount}`}
            {...{ 'aria-invalid': Boolean(error) }}
            value={code[index] ?? ''}
            onChangeText={onChangeText(index)}
            onKeyPress={onKeyPress(index)}
            onSubmitEditing={handleSubmit}
            onFocus={() => setFocused(index)}
            onBlur={() => setFocused(undefined)}
            autoFocus={autoFocus && index === 0}
            selectTextOnFocus
            keyboardType="number-pad"
            // The first box takes a whole code, however it is written.
            maxLength={index === 0 ? undefined : 1}
            autoComplete={index === 0 ? 'one-time-code' : 'off'}
            style={[styles.box, inputStyle, index === focused && styles.focused, Boolean(error) && styles.wrong]}
          />
        ))}
      </View>
      <FieldMessage text={error} style={styles.message} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  box: {
    ...Typography.header1,
    flexShrink: 1,
    minWidth: 0,
    padding: 0,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.grey,
    backgroundColor: Colors.white,
    // The border shows the focus; a browser would add a frame of its own.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderWidth: 2, borderColor: Colors.primary },
  wrong: { borderColor: Colors.red },
  message: { ...Typography.bodyMedium, color: Colors.red },
});
