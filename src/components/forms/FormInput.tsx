import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type TextStyle } from 'react-native';
import type { IconName } from '@/components/icons/Icon';
import { Colors, Typography } from '@/theme';
import { bound } from './bound';
import { fieldIcon, leftAffix, RightAffix, RightEnd, WordButton, type IconStyle } from './FieldEnds';
import { FieldMessage } from './FieldMessage';
import { filterNumber, hintsFor, type InputType } from './inputTypes';
import { OutlinedField, type FieldRef, type OutlinedFieldProps } from './OutlinedField';
import type { Focusable, FormControlProps } from './types';

export interface FormInputRef extends Focusable {
  toggleSecureTextEntry: () => void;
}

type FieldSettings = Omit<OutlinedFieldProps, 'ref' | 'value' | 'error' | 'onSubmitEditing' | 'required'>;

export interface FormInputProps extends FieldSettings, Omit<FormControlProps<string | number | null, string>, 'disabled'> {
  ref?: Ref<FormInputRef>;
  inputType?: InputType;
  /** Settings of the text field; they beat those given to the control itself. */
  textInputProps?: FieldSettings & { handleTextChange?: (text: string) => void };
  required?: boolean;
  /** Keeps what is no part of a number from being reported. */
  forceNumber?: boolean;
  leftTextAffix?: string;
  leftIcon?: IconName;
  leftIconStyle?: IconStyle;
  onLeftIconPress?: () => void;
  rightTextAffix?: string;
  rightTextAffixAction?: () => void;
  rightIcon?: IconName;
  rightIconStyle?: IconStyle;
  onRightIconPress?: () => void;
  hasCustomRightComponent?: boolean;
  rightComponent?: ReactNode;
  /** Gives the field a word that shows and hides its text. */
  secureTextEntry?: boolean;
  /** Shows a message also when the field was not touched. */
  hasCustomError?: boolean;
  customError?: string;
  footerComponent?: ReactNode;
  textInputStyle?: StyleProp<TextStyle>;
  onSubmitEditing?: () => void;
}

/** The text field of every form, driven by its caller. */
export function FormInputComponent({
  ref, inputType, textInputProps = {}, required, value, handleValueChange, onChangeText, forceNumber = false,
  leftTextAffix, leftIcon, leftIconStyle, onLeftIconPress, rightTextAffix, rightTextAffixAction, rightIcon, rightIconStyle, onRightIconPress,
  hasCustomRightComponent = false, rightComponent, secureTextEntry = inputType === 'password', hasCustomError = false, customError,
  footerComponent, error, touched = false, containerStyle, textInputStyle, errorContainerStyle, errorStyle, ...settings
}: FormInputProps) {
  const field = useRef<FieldRef>(null);
  const [isMasked, setMasked] = useState(inputType === 'password');
  const [endWidth, setEndWidth] = useState(0);
  const { handleTextChange, ...fieldProps } = textInputProps;
  const { multiline = false } = fieldProps;
  const disabled = fieldProps.disabled ?? settings.disabled ?? false;
  const toggleSecureTextEntry = () => {
    setMasked((wasMasked) => !wasMasked);
    field.current?.focus();
  };
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), toggleSecureTextEntry }), []);

  const report = (typed: string) => {
    const text = forceNumber ? filterNumber(typed, inputType) : typed;
    handleTextChange?.(text);
    fieldProps.onChangeText?.(text);
    handleValueChange?.(text);
    onChangeText?.(text);
  };

  const left = leftIcon ? fieldIcon(leftIcon, leftIconStyle, onLeftIconPress) : leftTextAffix ? leftAffix(leftTextAffix) : undefined;
  const end = secureTextEntry
    ? <WordButton text={isMasked ? 'Show' : 'Hide'} handlePress={toggleSecureTextEntry} disabled={!value} />
    : rightTextAffix ? <RightAffix text={rightTextAffix} handlePress={rightTextAffixAction} disabled={disabled} /> : null;
  const hasEnd = end !== null || hasCustomRightComponent;
  const hasError = touched && Boolean(error);
  // Left to itself, the field keeps the text that it started with and what is typed into it.
  const isUncontrolled = value === undefined && (fieldProps.defaultValue ?? settings.defaultValue) !== undefined;

  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <OutlinedField
          dense={!multiline}
          height={multiline ? 80 : undefined}
          left={left}
          {...settings}
          {...fieldProps}
          {...hintsFor(inputType)}
          ref={field}
          required={required}
          value={isUncontrolled ? undefined : String(value ?? '')}
          onChangeText={report}
          disabled={disabled}
          error={hasError || hasCustomError}
          secureTextEntry={isMasked}
          right={end || !rightIcon ? undefined : fieldIcon(rightIcon, rightIconStyle, onRightIconPress, disabled)}
          contentStyle={[settings.contentStyle, fieldProps.contentStyle, hasEnd && { paddingRight: endWidth + 12 }]}
          style={textInputStyle}
        />
        {hasEnd ? (
          <RightEnd onLayout={({ nativeEvent }: LayoutChangeEvent) => setEndWidth(nativeEvent.layout.width)}>
            {end}
            {hasCustomRightComponent ? rightComponent : null}
          </RightEnd>
        ) : null}
      </View>
      <FieldMessage text={hasError ? error : hasCustomError ? error || customError : undefined} containerStyle={errorContainerStyle} style={[styles.message, errorStyle]} />
      {footerComponent ? <View style={styles.footer}>{footerComponent}</View> : null}
    </View>
  );
}

/** The text field bound to the field `name` of its form. */
export const FormInput = bound(FormInputComponent, { isText: true, isChained: true });

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  message: { ...Typography.bodyMedium, color: Colors.red },
  footer: { flexDirection: 'row', marginTop: 8 },
});
