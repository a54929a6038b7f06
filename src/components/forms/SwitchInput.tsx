import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Switch, View } from 'react-native';
import { Colors } from '@/theme';
import { bound } from './bound';
import type { FormControlProps } from './types';

type SwitchProps = ComponentProps<typeof Switch>;

interface SwitchInputProps
  extends
    Omit<SwitchProps, 'value' | 'onValueChange' | 'style'>,
    Pick<FormControlProps<boolean | null, boolean>, 'value' | 'setFieldValue' | 'setFieldTouched' | 'containerStyle'> {
  /** The switch shows no text of its own. */
  'aria-label': string;
  /** Only says that the switch was flipped. The new value goes to `setFieldValue`. */
  handleValueChange?: () => void;
  inputStyle?: SwitchProps['style'];
}

/** A switch that shows what its caller says: it moves when `value` changes. */
export function SwitchInputComponent({
  value,
  disabled = false,
  handleValueChange,
  setFieldValue,
  setFieldTouched,
  containerStyle,
  inputStyle,
  ...settings
}: SwitchInputProps) {
  const isOn = Boolean(value);
  const thumbColor = isOn ? Colors.primary : Colors.white;
  const flip = () => {
    handleValueChange?.();
    setFieldValue?.(!isOn);
    setFieldTouched?.();
  };
  return (
    <View style={[styles.box, containerStyle]}>
      {/* The switch itself is smaller than a finger. */}
      <Pressable style={StyleSheet.absoluteFill} onPress={flip} disabled={disabled} accessible={false} tabIndex={-1} aria-hidden />
      <Switch
        trackColor={trackColor}
        thumbColor={thumbColor}
        {...webColors}
        {...settings}
        value={isOn}
        disabled={disabled}
        onValueChange={flip}
        style={[disabled && styles.disabled, inputStyle]}
      />
    </View>
  );
}

const trackColor = { true: `${Colors.primary}80`, false: Colors.grey2 };
/** Browsers have another name for the colour of the thumb while it is on. */
const webColors = { activeThumbColor: Colors.primary };

/** The switch bound to the field `name` of its form. */
export const SwitchInput = bound(SwitchInputComponent);

const styles = StyleSheet.create({
  box: { minWidth: 44, minHeight: 44, justifyContent: 'center', alignItems: 'center' },
  disabled: { opacity: 0.5 },
});
