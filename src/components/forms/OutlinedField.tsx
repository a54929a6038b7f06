import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, type TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { TextInput } from '@/components/text/TextInput';
import { Colors } from '@/theme';
import { FieldFrame, type FieldLook } from './FieldFrame';
import { fieldState } from './fieldState';

export type FieldRef = Pick<NativeTextInput, 'focus' | 'blur' | 'clear' | 'setSelection'>;

export interface OutlinedFieldProps extends FieldLook, TextInputProps {
  ref?: Ref<FieldRef>;
  value: string;
  error?: boolean;
  /** Stands in the field, before its text. */
  left?: ReactNode;
  right?: ReactNode;
}

/** A text field in the look of the app's forms. */
export function OutlinedField({
  ref,
  label,
  required = false,
  disabled = false,
  height,
  error = false,
  left,
  right,
  value,
  placeholder,
  editable = true,
  multiline = false,
  onFocus,
  onBlur,
  style,
  ...props
}: OutlinedFieldProps) {
  const input = useRef<NativeTextInput>(null);
  const [isFocused, setFocused] = useState(false);
  useImperativeHandle(ref, () => input.current!, []);
  const isRaised = isFocused || value !== '' || Boolean(left);
  return (
    <FieldFrame
      label={label}
      required={required}
      disabled={disabled}
      height={height}
      isRaised={isRaised}
      isFocused={isFocused}
      end={right ? 44 : undefined}
      hasError={error}
      handlePress={disabled ? undefined : () => input.current?.focus()}
    >
      {left}
      <TextInput
        aria-label={label ?? placeholder}
        placeholderTextColor={Colors.textDeepGrey}
        selectionColor={Colors.primary}
        {...props}
        {...fieldState(required, error)}
        ref={input}
        value={value}
        placeholder={isRaised || !label ? placeholder : undefined}
        editable={editable && !disabled}
        multiline={multiline}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, multiline && styles.lines, left ? styles.besideLeft : null, disabled && styles.disabled, style]}
      />
      {right}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  // A line height of its own would cut letters in a field of one line.
  input: { flex: 1, minWidth: 0, lineHeight: undefined, paddingHorizontal: 12, paddingVertical: 0 },
  // Three lines fill a field of 80, the first where its label was. A margin, unlike a padding, keeps what is scrolled away from showing under the label.
  lines: { lineHeight: 22, marginTop: 10, marginBottom: 2, textAlignVertical: 'top' },
  besideLeft: { paddingLeft: 0 },
  disabled: { color: Colors.grey7 },
});
