import { useImperativeHandle, useRef, useState, type ComponentProps, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { IconName } from '@/components/icons/Icon';
import { Colors, Typography } from '@/theme';
import { bound } from './bound';
import { Affix, FieldIcon, WordButton, type IconStyle } from './FieldEnds';
import { FieldMessage } from './FieldMessage';
import { hintsFor, type InputType } from './inputTypes';
import { OutlinedField, type FieldRef, type OutlinedFieldProps } from './OutlinedField';
import type { Focusable, FormControlProps } from './types';
import { useTypedNumber } from './useTypedNumber';

interface FormInputRef extends Focusable {
  toggleSecureTextEntry: () => void;
}

/** `defaultValue` is the text to start with where the caller gives no `value`. */
type FieldSettings = Omit<OutlinedFieldProps, 'ref' | 'value' | 'error' | 'onSubmitEditing' | 'required' | 'right'>;

export interface FormInputProps extends FieldSettings, Omit<FormControlProps<string | number | null, string>, 'disabled'> {
  ref?: Ref<FormInputRef>;
  inputType?: InputType;
  /** Settings of the text field; they beat those given to the control itself. */
  textInputProps?: FieldSettings & { handleTextChange?: (text: string) => void };
  required?: boolean;
  /** Takes nothing but a number, by the type, and reports it as a plain one. Amounts take `MoneyInput`. */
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
  ref,
  inputType,
  textInputProps = {},
  required,
  value,
  handleValueChange,
  onChangeText,
  forceNumber = false,
  leftTextAffix,
  leftIcon,
  leftIconStyle,
  onLeftIconPress,
  rightTextAffix,
  rightTextAffixAction,
  rightIcon,
  rightIconStyle,
  onRightIconPress,
  hasCustomRightComponent = false,
  rightComponent,
  secureTextEntry = inputType === 'password',
  hasCustomError = false,
  customError,
  footerComponent,
  error,
  touched = false,
  containerStyle,
  textInputStyle,
  errorContainerStyle,
  errorStyle,
  defaultValue,
  ...settings
}: FormInputProps) {
  const field = useRef<FieldRef>(null);
  const [isMasked, setMasked] = useState(inputType === 'password');
  const { handleTextChange, defaultValue: start = defaultValue, ...fieldProps } = textInputProps;
  const multiline = fieldProps.multiline ?? settings.multiline ?? false;
  const disabled = fieldProps.disabled ?? settings.disabled ?? false;
  // Left to itself, the field keeps the text that it started with and what is typed into it.
  const [own, setOwn] = useState(start);
  const { shown, read } = useTypedNumber(field, forceNumber ? inputType : undefined, value === undefined ? own : value);

  const toggleSecureTextEntry = () => {
    setMasked((wasMasked) => !wasMasked);
    field.current?.focus();
  };
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), toggleSecureTextEntry }), []);

  const report = (typed: string) => {
    const text = read(typed);
    if (own !== undefined) setOwn(text);
    handleTextChange?.(text);
    fieldProps.onChangeText?.(text);
    handleValueChange?.(text);
    onChangeText?.(text);
  };

  const left = leftIcon ? (
    <FieldIcon name={leftIcon} look={leftIconStyle} handlePress={onLeftIconPress} />
  ) : leftTextAffix ? (
    <Affix text={leftTextAffix} />
  ) : undefined;
  const right = hasCustomRightComponent ? (
    <View style={styles.custom}>{rightComponent}</View>
  ) : secureTextEntry ? (
    <WordButton text={isMasked ? 'Show' : 'Hide'} field={fieldProps.label ?? settings.label} handlePress={toggleSecureTextEntry} disabled={shown === ''} />
  ) : rightTextAffix ? (
    <Affix text={rightTextAffix} handlePress={rightTextAffixAction} disabled={disabled} />
  ) : rightIcon ? (
    <FieldIcon name={rightIcon} look={rightIconStyle} handlePress={onRightIconPress} disabled={disabled} />
  ) : undefined;
  const hasError = touched && Boolean(error);

  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <OutlinedField
          height={multiline ? 80 : undefined}
          left={left}
          {...settings}
          {...fieldProps}
          {...hintsFor(inputType)}
          ref={field}
          required={required}
          value={shown}
          onChangeText={report}
          disabled={disabled}
          error={hasError || hasCustomError}
          secureTextEntry={isMasked}
          right={right}
          style={textInputStyle}
        />
      </View>
      <FieldMessage
        text={hasError ? error : hasCustomError ? error || customError : undefined}
        containerStyle={errorContainerStyle}
        style={[styles.message, errorStyle]}
      />
      {footerComponent ? <View style={styles.footer}>{footerComponent}</View> : null}
    </View>
  );
}

/** The text field bound to the field `name` of its form. */
export const FormInput = bound(FormInputComponent, { isText: true, isChained: true });

/** The field for an amount of money: "1,500", "1500,50" and "₦1 500" may be typed or pasted. It reports a text that `amountOf` reads. */
export const MoneyInput = ({
  inputType = 'numberDecimal',
  ...props
}: Omit<ComponentProps<typeof FormInput>, 'inputType' | 'forceNumber'> & {
  /** "percentage" for a field that takes a share in place of an amount: a comma never parts thousands there. */
  inputType?: 'numberDecimal' | 'percentage';
}) => <FormInput {...props} inputType={inputType} forceNumber />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  custom: { justifyContent: 'center', marginRight: 8 },
  message: { ...Typography.bodyMedium, color: Colors.red },
  footer: { flexDirection: 'row', marginTop: 8 },
});
