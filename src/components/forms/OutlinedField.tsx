import { useState, type ComponentProps, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { TextInput as PaperInput } from 'react-native-paper';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';
import { Colors, Typography } from '@/theme';

type PaperProps = ComponentProps<typeof PaperInput>;
type Drawn = Parameters<NonNullable<PaperProps['render']>>[0];

export interface OutlinedFieldProps extends Omit<PaperProps, 'label' | 'ref' | 'theme'> {
  ref?: Ref<FieldRef>;
  label?: string;
  /** Puts a red mark behind the label. */
  required?: boolean;
  height?: number;
  /** For a field that only shows what was chosen elsewhere: it has no input, which a browser would let the keyboard reach. */
  isChoice?: boolean;
  theme?: object;
}
export type FieldRef = Pick<TextInputHandles, 'focus' | 'blur' | 'clear'>;
type TextInputHandles = { focus: () => void; blur: () => void; clear: () => void };

/** The component kit's lines and placeholders are light; a label that is to be read has a darker grey. */
const theme = { ...Typography.paperTheme, colors: { ...Typography.paperTheme.colors, placeholder: Colors.grey6 } };

const drawInput = ({ ref, ...props }: Drawn) => <TextInput {...props} ref={ref as never} />;

function drawChoice({ style, value, placeholder, placeholderTextColor, onLayout }: Drawn) {
  const { fontFamily, fontSize, lineHeight, color, textAlign, ...box } = StyleSheet.flatten(style as StyleProp<TextStyle>);
  return (
    <View style={[box, styles.choice]} onLayout={onLayout}>
      <Text numberOfLines={1} style={{ fontFamily, fontSize, lineHeight, textAlign, color: value ? color : placeholderTextColor }}>{value || placeholder}</Text>
    </View>
  );
}

/** The label in the outline has room for a small mark only. */
function useIsRaised({ value, defaultValue, onFocus, onBlur }: Pick<OutlinedFieldProps, 'value' | 'defaultValue' | 'onFocus' | 'onBlur'>) {
  const [isFocused, setFocused] = useState(false);
  const watch: Pick<PaperProps, 'onFocus' | 'onBlur'> = {
    onFocus: (event) => {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setFocused(false);
      onBlur?.(event);
    },
  };
  return [isFocused || Boolean(value ?? defaultValue), watch] as const;
}

/** The look of every field of a form: an outline that the label sits on. */
export function OutlinedField({ ref, label, required = false, height, isChoice = false, style, contentStyle, ...props }: OutlinedFieldProps) {
  const [isRaised, watch] = useIsRaised(props);
  return (
    <PaperInput
      mode="outlined"
      dense
      theme={theme}
      outlineColor={Colors.grey}
      placeholderTextColor={Colors.grey}
      underlineColor="transparent"
      maxFontSizeMultiplier={1}
      aria-label={label ?? props.placeholder}
      render={drawInput}
      {...props}
      {...watch}
      {...(isChoice && { editable: false, render: drawChoice })}
      {...{ 'aria-required': required, 'aria-invalid': Boolean(props.error) }}
      ref={ref as never}
      label={label && required ? <>{label}<Text style={isRaised ? styles.smallMark : styles.mark}> * </Text></> : label}
      contentStyle={[height !== undefined && { height }, contentStyle]}
      style={[styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: { ...Typography.bodyBig, flex: 1 },
  choice: { justifyContent: 'center' },
  smallMark: { color: Colors.red },
  mark: { color: Colors.red, fontSize: 24 },
});
